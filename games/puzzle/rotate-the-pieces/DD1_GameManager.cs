using Dravon.Mekto;

namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>Leads one mosaic: its squares spin, the child turns them back, and then the picture comes alive.</summary>
public sealed class DD1_GameManager : Component
{
    /// <summary>The whole mosaic is seen so long before its squares spin.</summary>
    const float Seen = 0.9f;

    const float Looking = 3, ChecksAgainAfter = 4, Admired = 2, LeavingSeconds = 5;

    public required IReadOnlyList<DD1_PieceBehaviour> allPieces;

    /// <summary>The whole picture, the words about it, the way on.</summary>
    public required SceneObject fullImage, textHolder, continuarButton;

    /// <summary>Gets up from the picture and goes there.</summary>
    public required SceneObject hero;

    public required Vector2 leaves;

    /// <summary>Explains the game once more, over it.</summary>
    public required SceneObject tutorialCanvas;

    readonly AudioClip comemoracao = Sounds.Effect("cheer"), desenhoCompleto = Sounds.Effect("harp-up"), rattle = Sounds.Effect("drum-roll");
    readonly FirstOnly leaving = new();
    double checksFrom;

    /// <summary>Squares can be turned.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>The child has turned a square: from now on there is something to ask about.</summary>
    public bool HasTurned { get; set; }

    public bool CanCheck => IsPlaying && Time.Now >= checksFrom;

    /// <summary>Checks that found something wrong.</summary>
    public int Mistakes { get; private set; }

    public IEnumerable<DD1_PieceBehaviour> Wrong => allPieces.Where(piece => piece.imWrong);

    /// <summary>The child has asked whether all is right.</summary>
    public void ClickCheckButton(IReadOnlyList<Component> wrong)
    {
        if (wrong.Count == 0)
        {
            IsPlaying = false;
            Run(LevelDone());
            return;
        }
        Mistakes++;
        Led.Loses();                                                  // nothing else can be lost here
        checksFrom = Time.Now + ChecksAgainAfter;
        rattle.Play(0.4f);
        foreach (DD1_PieceBehaviour piece in wrong.Cast<DD1_PieceBehaviour>()) piece.ShowWrong(Looking);
    }

    public void ClickContinue()
    {
        if (leaving.Take()) MinigameManager.instance!.PlayNext();
    }

    public void DisplayTutorial() => tutorialCanvas.Active = true;

    public void Congratulations()
    {
        if (leaving.Take()) CongratulationsController.Show("GameSelection");
    }

    protected override void OnFirstFrame() => Object.Later(Seen, () =>
    {
        foreach (DD1_PieceBehaviour piece in allPieces) piece.RotateRandom();
        IsPlaying = true;
    });

    IEnumerator<Wait> LevelDone()
    {
        desenhoCompleto.Play();
        fullImage.Active = true;
        fullImage.Alpha = 0;
        fullImage.FadeTo(1, 0.4f);
        yield return Wait.Seconds(Admired);
        comemoracao.Play(0.5f);
        hero.Find<Animator>()!.SetBool("Goes", true);
        hero.SlideTo(leaves, LeavingSeconds, Ease.InSine);
        yield return Wait.Seconds(Admired);
        textHolder.Active = true;
        continuarButton.Active = true;
    }
}

public sealed class DD1_MenuManager : PanelMenu
{
    public void ClickPlayButton() => GoToSceneASync(Athens.Scene);
}
