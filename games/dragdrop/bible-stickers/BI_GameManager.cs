using Kelmo.Games.Biblia.Events;

namespace Kelmo.Games.Biblia;

/// <summary>A level of stickers, whose parts talk through its dispatcher.</summary>
public sealed class BI_GameManager : Drawing
{
    public readonly EventDispatcher EventDispatcher = new();

    public required bool IsFinalScene;

    /// <summary>The next level; none after the last one.</summary>
    public required string? m_sceneToLoad;

    protected override void OnCreated() => EventDispatcher.Subscribe<LoadNextLevel>(OnLevelComplete);

    protected override void Win() => EventDispatcher.Emit(new LevelComplete());

    void OnLevelComplete(LoadNextLevel done)
    {
        if (IsFinalScene) CongratulationsController.Show("GameSelection");
        else GoTo(m_sceneToLoad!);
    }
}
