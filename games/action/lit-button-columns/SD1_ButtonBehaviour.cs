namespace Kelmo.Games.SansaoEDalila;

/// <summary>
/// A place on a pillar where Samson can push. A ring closes around it within a second, with a drum beat for each third of
/// the way; then it shines and rings for half a second: now!
/// </summary>
public sealed class SD1_ButtonBehaviour : Component
{
    const float Closing = 1, Open = 0.5f;
    const int Beats = 3;

    /// <summary>A wrong tap shakes it so long. Meanwhile no further one costs a life: a double tap is one mistake.</summary>
    const float Shaking = 1;

    /// <summary>The ring, the button's first child.</summary>
    public required SceneObject circleBorder;

    public required Picture normalSprite, clickedSprite;

    /// <summary>While its ring closes.</summary>
    public required Picture litSprite;

    /// <summary>Rays around the closed ring.</summary>
    public required SceneObject shine;

    /// <summary>Fly off the pillar with a good push.</summary>
    public required Template chips;

    /// <summary>For practice: the way on, which comes with the first good tap.</summary>
    public SceneObject? tutorialButton;

    public AudioClip? rightClickSound, timeOutSound, wrongClickSound, beatSound, nowSound;

    /// <summary>Of the ring before it closes.</summary>
    public float originalScale;

    /// <summary>The ring has closed: this is the moment.</summary>
    public bool canClick;

    /// <summary>Tapped in the right moment, and in a wrong one.</summary>
    public bool clicked, nonclicked;

    double sparedUntil;

    static SD1_UIManager Ui => SD1_UIManager.instance;

    static bool IsPractice => Ui.GetTutorialState();

    /// <summary>Lights it once; for practice again and again, until it is hit.</summary>
    public void BorderCycle()
    {
        Rest();
        Run(Cycle());
    }

    public void Rest()
    {
        StopRoutines();
        circleBorder.StopTweens();
        canClick = false;
        HideRing();
        Get<Image>().Picture = normalSprite;
    }

    public void Click()
    {
        if (IsPractice ? tutorialButton!.Active : clicked || !SD1_GameManager.instance.GetGameState()) return;      // what was hit rests until it is lit again
        if (canClick) Hit();
        else if (Time.Now >= sparedUntil) Miss();
    }

    protected override void OnCreated() => originalScale = circleBorder.Scale.X;

    IEnumerator<Wait> Cycle()
    {
        do
        {
            clicked = nonclicked = false;
            OpenRing();
            Get<Image>().Picture = litSprite;
            circleBorder.ScaleTo(1, Closing, Ease.Linear);
            for (int beat = 1; beat <= Beats; beat++)
            {
                beatSound.Play(0.3f + 0.15f * beat);
                yield return Wait.Seconds(Closing / Beats);
            }
            canClick = true;
            shine.Active = circleBorder.Active;
            nowSound.Play();
            yield return Wait.Seconds(Open);
            canClick = false;
        }
        while (IsPractice);
        Rest();
        if (clicked || nonclicked || !SD1_GameManager.instance.GetGameState()) yield break;
        timeOutSound.Play();
        Spare();
        Ui.DecreaseLife();
    }

    void Hit()
    {
        clicked = true;
        World.Current.Log.Write("Yay");
        rightClickSound.Play();
        chips.Copy(Object.Parent!, Object.WorldPosition);
        if (IsPractice)
        {
            Rest();
            Get<Image>().Picture = clickedSprite;
            tutorialButton!.Active = true;
            return;
        }
        canClick = false;
        HideRing();
        Get<Image>().Picture = normalSprite;
        Ui.ButtonSuccessfulPressed();
    }

    void Miss()
    {
        nonclicked = true;
        wrongClickSound.Play();
        Spare();
        Get<Image>().Picture = clickedSprite;
        Object.ShakePosition(5, Shaking);
        Object.Later(Shaking, () => Get<Image>().Picture = circleBorder.Active ? litSprite : normalSprite);
        if (IsPractice) return;
        HideRing();
        Ui.DecreaseLife();
    }

    /// <summary>Who is a little late has lost one life, not two.</summary>
    void Spare() => sparedUntil = Time.Now + Shaking;

    void OpenRing()
    {
        circleBorder.Scale = new Vector2(originalScale);
        circleBorder.Active = true;
        shine.Active = false;
    }

    void HideRing() => circleBorder.Active = shine.Active = false;
}
