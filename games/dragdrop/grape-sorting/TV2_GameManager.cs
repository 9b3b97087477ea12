using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Counts the time, and leads to the next screen. All that happens in the yard goes over its dispatcher.</summary>
sealed class TV2_GameManager(Timer clock) : Component
{
    /// <summary>The full barrel, or the last heart, before something covers it.</summary>
    public const float SecondsToSee = 1.4f;

    /// <summary>How long a wish lasts.</summary>
    const float WishSeconds = 2;

    float m_timer;

    public EventDispatcher Dispatcher { get; } = new();

    protected override void OnCreated()
    {
        clock.Setup(null, () => Dispatcher.Emit(new OnTimeEnd()));
        Dispatcher.Subscribe<OnStartLevel>(_ => m_timer = WishSeconds);
        Dispatcher.Subscribe<OnLoadVictory>(_ => Object.Later(SecondsToSee, () => Scenes.Load("TV2_Victory")));
        Dispatcher.Subscribe<OnRestartGame>(_ =>
        {
            Dispatcher.Emit(new OnCloseMenus());
            Dispatcher.Emit(new OnStartLevel());
        });
        Dispatcher.Subscribe<OnCloseGame>(_ =>
        {
            Dispatcher.Emit(new OnCloseMenus());
            Scenes.Load("TV2_Menu");
        });
    }

    protected override void OnFrame()
    {
        m_timer -= Time.Delta;
        if (m_timer > 0) return;
        m_timer = WishSeconds;
        Dispatcher.Emit(new OnLoadRandomGrape());
    }
}
