/*
 * Fills a scene with one canvas that holds a panel and the component that does its work, the
 * panel's buttons being tied to that component's methods. Build takes the component and both
 * actions as arguments, so other callers can show the same end panel with a handler of their own.
 */
namespace Kelmo.Games.Generics;

/// <summary>The screens that stop a game: the pause, and the end of a lost round.</summary>
public static class PauseScenes
{
    public const string PauseModal = "PauseModal";

    static readonly AudioClip opens = Sounds.Effect("panel-in"), lost = Sounds.Effect("harp-down");

    public static void BuildPause(Scene scene)
    {
        var pause = new PauseModalController();
        // Declared before it is made, because the mute action captures the variable and uses the
        // panel only once it is pressed.
        PausePanel panel = null!;
        panel = new PausePanel(pause.UnPause, pause.ReloadLevel, pause.QuitToMenu, mute: () =>
        {
            pause.MuteGameAudioToggle(!IsMuted);
            // Reads the mixer again, so the button shows the volume as it is after the toggle.
            panel.ShowMuted(IsMuted);
        })
        { Active = true };
        panel.ShowMuted(IsMuted);
        scene.Add(new Canvas(order: Above) { panel, new SceneObject("Pause") { pause, new PlayAtStart(opens) } });
    }

    public static void BuildGameOver(Scene scene)
    {
        var over = new GameOverModal();
        Build(scene, over, over.ReloadLevel, over.QuitLevel, GameOverModal.m_why);
    }

    /// <summary>Higher than everything that a game has on its screen.</summary>
    internal const int Above = 2000;

    internal static void Build(Scene scene, Component over, Action again, Action leave, Why? why)
    {
        var panel = new EndPanel(Texts.Get("almost"), Texts.Get("try-again"), again, leave, why: why) { Active = true };
        scene.Add(new Canvas(order: Above) { panel, new SceneObject("Game over") { over, new PlayAtStart(lost) } });
    }

    static bool IsMuted => World.Current.Mixer.Volume == 0;
}
