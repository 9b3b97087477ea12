/*
 * Makes both panels of a lost level beforehand and shows the fitting one after a pause. Their
 * buttons only emit events, and TV2_GameManager does the restarting and leaving.
 */
using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The panels of a lost level.</summary>
sealed class TV2_UI_MenusManager(EventDispatcher events) : Component
{
    /// <summary>
    /// Made along with the component, so the panel can be placed in a scene before OnCreated runs.
    /// </summary>
    public EndPanel LifeDeathMenu { get; } = Lost(events, "lost.lives", new Why(Pictures.BurstBarrel, Pictures.PurpleKiro));

    public EndPanel TimeDeathMenu { get; } = Lost(events, "lost.time", new Why(Why.Time, Pictures.PurpleKiro));

    protected override void OnCreated()
    {
        events.Subscribe<OnLoseAllLife>(_ => Show(LifeDeathMenu));
        events.Subscribe<OnTimeEnd>(_ => Show(TimeDeathMenu));
        // Closes both, whichever was open, before a restart or on the way to the menu.
        events.Subscribe<OnCloseMenus>(_ => LifeDeathMenu.Active = TimeDeathMenu.Active = false);
    }

    void Show(EndPanel panel) => Object.Later(TV2_GameManager.SecondsToSee, () => panel.Active = true);

    static EndPanel Lost(EventDispatcher events, string term, Why why) =>
        new(Texts.Get("lost"), Texts.Get(term), again: () => events.Emit(new OnRestartGame()), leave: () => events.Emit(new OnCloseGame()), why: why);
}
