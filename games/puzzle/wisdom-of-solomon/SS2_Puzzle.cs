namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>What both riddles share: one end each, and a tutorial that can be opened again while the clock waits.</summary>
public abstract class SS2_Puzzle : PanelGame
{
    readonly FirstOnly end = new();

    public required SceneObject youWinPanel, youLosePanel;

    /// <summary>The pages of its tutorial.</summary>
    public required Func<PageTurner, TutorialPage[]> tutorialCanvas;

    /// <summary>Holds whatever opens over the riddle.</summary>
    public SceneObject panels { get; } = new("Panels", order: 20);

    public bool IsPlaying => shouldStartTimer && !end.IsTaken;

    /// <summary>Opens the tutorial once more, unless one is there.</summary>
    public void InstantiateTutorialCanvas()
    {
        if (IsPlaying && !HasTutorial) panels.Add(Hud.Tutorial(this, isOpenedAgain: true));
    }

    protected static bool HasTutorial => Scenes.Find<SS2_CanvasController>() is not null;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        shouldStartTimer = !HasTutorial;
    }

    /// <summary>Only the first result stands.</summary>
    /// <param name="after">Seconds in which the child sees what has happened.</param>
    protected bool End(SceneObject panel, AudioClip sound, float after)
    {
        if (!end.Take()) return false;
        shouldStartTimer = false;
        sound.Play();
        Object.Later(after, () => panel.Active = true);
        return true;
    }
}

public static class SS2_AudioController
{
    public static readonly AudioClip
        dropSound = Sounds.Effect("drop"), dragSound = Sounds.Effect("pick-up"),
        youWinSound = Sounds.Effect("level-up"), youLoseSound = Sounds.Effect("harp-down"),
        jumpSound = Sounds.Effect("jump"), landSound = Sounds.Effect("land"),
        rightSound = Sounds.Effect("fits"), noSound = Sounds.Effect("knock"), backSound = Sounds.Effect("boing");

    public static readonly AudioClip menuMusic = Sounds.Music("quiz-show", new Dress(Shift: 1, Pace: 0.86f, Lead: "horn"));
}

public sealed class SS2_MenuManager : PanelMenu;

public sealed class SS2_VictoryManager : PanelVictory
{
    public void CallVictory() => Congratulations();
}
