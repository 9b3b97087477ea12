namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Picks up the box with the wanted letter, takes it to the end of the bridge, and is shocked by red ones.</summary>
public sealed class RJ_Kiro : Component, IContactListener
{
    const float ShockSeconds = 3, SafeSeconds = 2, FlickerSeconds = 0.4f;

    static readonly Template stars = Bursts.Stars();

    readonly AudioClip pickUp = Sounds.Effect("pick-up"), rightBox = Sounds.Effect("fits"), shockSound = Sounds.Effect("boing");

    /// <summary>Carries, is shocked, and has his own feet under control.</summary>
    public bool carrying, paralised, canMove = true;

    bool walks;

    public required FigureView View { get; init; }

    /// <summary>Over his head: what he carries hangs here.</summary>
    public required SceneObject CarryPoint { get; init; }

    /// <summary>With his hair on end, in place of himself.</summary>
    public required SceneObject Shock { get; init; }

    public required Bridge[] bridge;

    /// <summary>His feet moved in the last frame.</summary>
    public bool IsWalking { get; private set; }

    /// <summary>To the right, or with a number below 0 to the left.</summary>
    public void Look(float way) => View.FacesLeft = way < 0;

    /// <summary>He goes on in this frame.</summary>
    public void Walk() => walks = true;

    public void OnContactBegin(Collider other) => Touch(other);

    public void OnContactStay(Collider other) => Touch(other);

    protected override void OnAfterFrame()
    {
        if (Time.Delta == 0) return;
        View.Do(Poses.Of(walks, carrying));
        IsWalking = walks;
        walks = false;
    }

    static RJ_GameManager Game => RJ_GameManager.instance;

    static RJ_UIController Screen => RJ_UIController.instance;

    void Touch(Collider other)
    {
        if (!Game.isPlaying) return;
        if (other.Object.Find<RJ_Box>() is RJ_Box box) Meet(box);
        if (carrying && other.Object.Name == $"extremeRightLimit{Game.idLevel}") Deliver();
        if (other.Object.Name == "Cave") Game.victory();
    }

    void Meet(RJ_Box box)
    {
        if (box.letter is null)
        {
            if (!paralised) Run(BeShocked(box));
        }
        else if (box.letter == Screen.getNextLetter() && !carrying && !box.picked && !paralised)
        {
            carrying = true;
            box.PickUp(CarryPoint);
            pickUp.Play();
        }
    }

    void Deliver()
    {
        carrying = false;
        int cell = Screen.quoteIndex;
        Bridge built = bridge[Game.idLevel];
        built.Lay(CarryPoint.Children[0], cell);
        Get<RJ_KiroController>().ReachTo(built.Reached);
        rightBox.Play();
        stars.Copy(at: Object.WorldPosition + new Vector2(40, 0));
        Screen.addQuoteIndex();
    }

    IEnumerator<Wait> BeShocked(RJ_Box box)
    {
        box.Object.Destroy();
        shockSound.Play();
        paralised = true;
        canMove = false;
        View.Object.Alpha = 0;
        Shock.Active = true;
        for (float time = 0; time < ShockSeconds; time += FlickerSeconds)
        {
            foreach (SceneObject look in Shock.Children) look.Active = look.Index == (int)MathF.Round(time / FlickerSeconds) % 2;
            yield return Wait.Seconds(MathF.Min(FlickerSeconds, ShockSeconds - time));
        }
        Shock.Active = false;
        View.Object.Alpha = 1;
        canMove = true;
        Screen.hit();
        yield return Wait.Seconds(SafeSeconds);
        paralised = false;
    }
}
