namespace Kelmo.Games.Generics;

/// <summary>
/// A mouse is one finger: it can't hold an arrow and tap "jump" at the same time. So a jump that is tapped alone goes on to the side to
/// which he last ran, if there is something to cross, and until he is over it. Who last ran back, where nothing is in the way, leaps on to
/// the right: else he would hop on the spot for ever. The other arrow ends it; keys know nothing of it.
/// It lies on the button to jump.
/// </summary>
/// <param name="steers">Where an arrow sends him now: below 0 to the left, above 0 to the right, 0 nowhere.</param>
/// <param name="crosses">What lies before him on that side, -1 or 1; nothing if he had better jump on the spot.</param>
public sealed class LeapOn(Func<float> steers, Func<bool> stands, Func<float, Crossing?> crosses) : Component, IPressable
{
    Crossing? crossing;
    float last = 1, sincePress = EarlyPress.JustBefore;
    bool isHeld, isInAir, wasThrown;

    /// <summary>In water each stroke takes him on.</summary>
    public Func<bool> Swims { get; init; } = () => false;

    /// <summary>What he came down on throws him up: he leaps on from there.</summary>
    public Func<bool> IsThrown { get; init; } = () => false;

    /// <summary>For a game that knows the way: to which side a jump leads, whichever way he ran last.</summary>
    public Func<float, float> Turns { get; init; } = side => side;

    /// <summary>Done in every frame in which he flies there. Who steers him in another way asks for the <see cref="Way"/>.</summary>
    public Action? Left { get; init; }

    public Action? Right { get; init; }

    /// <summary>Where he flies by himself: -1, 1, or 0 for nowhere.</summary>
    public float Way { get; private set; }

    public void OnPress(Pointer pointer)
    {
        (isHeld, sincePress) = (true, 0);
        if (!isInAir || Swims()) Begin();                             // the button itself may have sent him up already
    }

    public void OnRelease(Pointer pointer) => isHeld = false;

    protected override void OnDisabled() => (isHeld, Way) = (false, 0);

    protected override void OnFrame()
    {
        sincePress += Time.Delta;
        bool hasLanded = isInAir && stands(), hasSetOff = !isInAir && !stands(), isThrown = IsThrown(), leapsOn = isThrown && !wasThrown && crossing is not null;
        (isInAir, wasThrown) = (!stands(), isThrown);
        if (steers() is not 0 and float side) (last, Way) = (MathF.Sign(side), MathF.Sign(side) == Way ? Way : 0);
        else if (leapsOn || (hasLanded && (isHeld || sincePress < EarlyPress.JustBefore)) || (hasSetOff && isHeld && Way == 0)) Begin();
        else if (hasLanded || (!isInAir && sincePress > EarlyPress.JustBefore) || crossing?.IsDone == true) Way = 0;
        (Way < 0 ? Left : Way > 0 ? Right : null)?.Invoke();
    }

    void Begin()
    {
        if (steers() == 0) last = Turns(last);
        crossing = steers() != 0 ? null : Swims() ? Crossing.ToTheEnd : crosses(last);
        if (crossing is null && last < 0 && steers() == 0 && crosses(1) is Crossing wayOn) (crossing, last) = (wayOn, 1);
        Way = crossing is null ? 0 : last;
    }
}
