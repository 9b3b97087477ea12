namespace Kelmo.Games.SansaoEDalila;

/// <summary>
/// A place on a pillar where Samson can push. A ring closes in on it for a second; for the next half second it is golden, and
/// a tap counts. Eyes and ears expect the tap a little later than the gold: there the ring reaches the button, and there
/// falls the fourth beat, a bell after three drums. So who taps with the beat isn't too early.
/// </summary>
public sealed class SD1_ButtonBehaviour : Component
{
    const float Closing = 1, Beat = 0.4f;
    const int Drums = 3;

    /// <summary>A wrong tap shakes it so long.</summary>
    const float Shaking = 1;

    /// <summary>The ring, the button's first child.</summary>
    public required SceneObject circleBorder;

    public required Picture normalSprite, clickedSprite;

    /// <summary>While its ring closes.</summary>
    public required Picture litSprite;

    /// <summary>When it has closed: only now there is a hand on it.</summary>
    public required Picture nowSprite;

    /// <summary>The golden ring, which goes on from there.</summary>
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

    /// <summary>Seconds in which a tap counts. For a child who is led the ring waits: a small finger comes later than the eye.</summary>
    static float Open => Led.Now ? 1.2f : 0.5f;

    /// <summary>Whether a tap counts that comes in so many seconds.</summary>
    public bool CanClickIn(float seconds) => Time.Now + seconds > opens && Time.Now + seconds < opens + Open;

    /// <summary>Tapped in the right moment, and in a wrong one.</summary>
    public bool clicked, nonclicked;

    double sparedUntil, opens = double.MinValue;

    static SD1_UIManager Ui => SD1_UIManager.instance;

    static bool IsPractice => Ui.GetTutorialState();

    /// <summary>Lights it once; for practice again and again, until it is hit.</summary>
    public void BorderCycle()
    {
        Rest();
        Object.ToFront();                                             // its ring is larger than it is
        Run(Cycle());
    }

    public void Rest()
    {
        StopRoutines();
        circleBorder.StopTweens();
        GoDark();
    }

    public void Click()
    {
        bool rests = IsPractice ? tutorialButton!.Active : !SD1_GameManager.instance.GetGameState();
        if (rests) return;
        if (canClick) Hit();
        else if (Time.Now >= sparedUntil) Miss();
        else return;
        sparedUntil = Time.Now + DoubleTap.Seconds;                           // also after a good one
    }

    protected override void OnCreated() => originalScale = circleBorder.Scale.X;

    IEnumerator<Wait> Cycle()
    {
        do
        {
            clicked = nonclicked = false;
            opens = Time.Now + Closing;
            OpenRing();
            Get<Image>().Picture = litSprite;
            Run(CountIn());
            yield return circleBorder.ScaleTo(1, Closing, Ease.Linear);
            canClick = true;
            if (circleBorder.Active) Shine();
            yield return Wait.Seconds(Open);
            GoDark();
        }
        while (IsPractice);
        if (clicked || nonclicked || !SD1_GameManager.instance.GetGameState() || !Ui.Move.IsMade) yield break;
        timeOutSound.Play();
        Ui.DecreaseLife();
    }

    IEnumerator<Wait> CountIn()
    {
        for (int drum = 1; drum <= Drums; drum++)
        {
            beatSound.Play(0.3f + 0.15f * drum);
            yield return Wait.Seconds(Beat);
        }
        if (canClick) nowSound.Play();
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
        GoDark();
        Ui.ButtonSuccessfulPressed();
    }

    void Miss()
    {
        nonclicked = true;
        wrongClickSound.Play();
        Get<Image>().Picture = clickedSprite;
        Object.ShakePosition(5, Shaking);
        Object.Later(Shaking, () => Get<Image>().Picture = circleBorder.Active ? litSprite : normalSprite);
        if (IsPractice) return;
        HideRing();
        Ui.DecreaseLife();
    }

    void GoDark()
    {
        canClick = false;
        HideRing();
        Get<Image>().Picture = normalSprite;
    }

    void OpenRing()
    {
        HideRing();
        circleBorder.Scale = new Vector2(originalScale);
        circleBorder.Alpha = 1;
        circleBorder.Active = true;
    }

    void Shine()
    {
        Get<Image>().Picture = nowSprite;
        circleBorder.Alpha = 0;
        shine.Scale = Vector2.One;
        shine.Active = true;
        shine.ScaleTo(PushButton.Closed, Drums * Beat - Closing, Ease.Linear);
    }

    void HideRing()
    {
        shine.StopTweens();
        circleBorder.Active = shine.Active = false;
    }
}
