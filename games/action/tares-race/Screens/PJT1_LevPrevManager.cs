namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Shows the card of the level that lies ready, and begins it.</summary>
public sealed class PJT1_LevPrevManager : Component
{
    readonly FirstOnly begun = new();

    /// <summary>One for each level.</summary>
    public SceneObject[] m_panels = [];

    public void UnloadScene()
    {
        if (!begun.Take()) return;
        Scenes.Remove("LevelPreview");
        Scenes.Add("HUD");
        PJT1_GameManager.instance.BeginPlay();
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < m_panels.Length; i++) m_panels[i].Active = i == PJT1_GameManager.Level - 1;
    }
}
