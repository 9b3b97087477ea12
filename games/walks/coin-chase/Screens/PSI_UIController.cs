namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Leads from the king's invitation over two cards to the play, and to one of its three ends.</summary>
public sealed class PSI_UIController : TimedHud
{
    const float FadeSeconds = 0.5f;

    /// <summary>A card opens and closes like a blind.</summary>
    const float Folded = 0.2f;

    readonly FirstOnly end = new();

    /// <summary>The clock; the name is the one of its label.</summary>
    public required Label text;

    public required HeartRow lifeDisplay;

    /// <summary>The invitation; what stands around the play; the two cards; the last picture.</summary>
    public required SceneObject background, gameplay, tutorial1, tutorial2, victoryBackground;

    public required EndPanel timeText, lifeText;

    public required Cover Fade;

    public required AudioClip victorySound, gameOverSound, timeOverSound, lifeOverSound;

    public static PSI_UIController Instance => Running<PSI_UIController>();

    protected override Label ClockLabel => text;

    static PSI_GameManager Game => PSI_GameManager.instance;

    public void goToGameplay()
    {
        Game.changedLevel();
        Through(() =>
        {
            background.Active = false;
            gameplay.Active = true;
            Unfold(tutorial1);
        });
    }

    public void goToTutorial2() => Fold(tutorial1, () => Unfold(tutorial2));

    public void startGame() => Fold(tutorial2, () => Game.SetGameState(true));

    public void finishGame()
    {
        Game.changedLevel();
        Game.FinishGame();
    }

    public void decreaseLife() => lifeDisplay.Show(Game.lives);

    public void victory()
    {
        if (!End(victorySound)) return;
        Game.setVictoryMusic();
        Through(() =>
        {
            gameplay.Active = false;
            victoryBackground.Active = true;
        });
    }

    public void defeatTime() => Lose(timeOverSound, timeText);

    public void defeatLife() => Lose(lifeOverSound, lifeText);

    /// <summary>Who has just lost his last heart is still dizzy; that end comes first.</summary>
    protected override void OnTimeUp()
    {
        if (Game.lives > 0) defeatTime();
    }

    protected override void OnCreated()
    {
        (min, sec) = (2, 30);
        base.OnCreated();
        Fade.FadeTo(0, 2 * FadeSeconds);
    }

    void Lose(AudioClip sound, EndPanel panel)
    {
        if (!End(sound)) return;
        Through(() =>
        {
            gameOverSound.Play();
            panel.Active = true;
        });
    }

    bool End(AudioClip sound)
    {
        if (!end.Take()) return false;
        Game.SetGameState(false);
        sound.Play();
        Game.changedLevel();
        return true;
    }

    void Through(Action change) => Fade.FadeTo(1, FadeSeconds).Then(() =>
    {
        change();
        Fade.FadeTo(0, FadeSeconds);
    });

    static void Unfold(SceneObject card)
    {
        card.Scale = new Vector2(1, Folded);
        card.Active = true;
        card.ScaleTo(Vector2.One, FadeSeconds);
    }

    static void Fold(SceneObject card, Action next) => card.ScaleTo(new Vector2(1, Folded), FadeSeconds).Then(() =>
    {
        card.Active = false;
        next();
    });
}
