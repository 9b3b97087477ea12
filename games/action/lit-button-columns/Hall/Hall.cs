namespace Kelmo.Games.SansaoEDalila;

/// <summary>
/// The feast hall on a sunny day: Samson between the pillars, who pushes whenever the child does. The golden crack runs up with each
/// push, and the roof opens to the sky.
/// </summary>
/// <param name="cracked">How far up the crack is, from 0 to 1.</param>
sealed class Hall(Func<float> cracked) : Component
{
    /// <summary>Where the pillars stand, from the middle, and how high his hands are on them.</summary>
    public const float PillarX = 282, Hands = -88;

    const float Floor = -338, Eaves = 262, Trembles = 0.4f, Leans = 1.5f, Opens = 210, Joined = 16;

    readonly Person samson = new(Cast.Samson, at: (0, Floor), scale: 2.5f, Pushing.Hold, also: [Pushing.Heave, Gesture.Oops, Gesture.Pray], name: "Samson");
    readonly Image leftCrack = new() { From = FillFrom.Bottom }, rightCrack = new() { From = FillFrom.Bottom, Flip = true };
    readonly SceneObject roof = new("Roof"), left = new Prop(Pictures.Roof, at: (0, Eaves)), right = new Prop(Pictures.Roof, at: (0, Eaves), flip: true);
    readonly SceneObject friends = new("Friends")
    {
        new Person(Cast.BoyWithBowl, at: (-520, Floor), scale: 1.5f), new SceneObject("Lamb", at: (520, Floor), scale: 1.35f) { Animals.Lamb.View(flip: true) },
    };

    readonly Picture[] cracks = Pictures.GoldenCracks;
    float open;

    public static Hall instance => Scenes.Find<Hall>()!;

    public Image LeftPillar { get; } = new(Pictures.Pillars[0]);

    public Image RightPillar { get; } = new(Pictures.Pillars[0]) { Flip = true };

    public SceneObject Build()
    {
        roof.Add([left, right]);
        return new SceneObject("Hall")
        {
            this,
            new Prop(Pictures.Room), friends,
            Pillar("Left pillar", -PillarX, LeftPillar, leftCrack), Pillar("Right pillar", PillarX, RightPillar, rightCrack),
            roof, samson,
        };
    }

    /// <summary>Before he pushes.</summary>
    public void Pray() => samson.View.Do(Gesture.Pray);

    public void TakePillars() => samson.View.Do(Pushing.Hold);

    /// <summary>Each level has its own. Before the last one everybody else has gone out: soon stones will fall.</summary>
    public void BeginCrack(int level)
    {
        leftCrack.Picture = rightCrack.Picture = cracks[level];
        leftCrack.Fill = rightCrack.Fill = 0;
        friends.Active = level < cracks.Length - 1;
    }

    public void Push()
    {
        samson.View.Do(Pushing.Heave);
        roof.ShakePosition(6, Trembles);
    }

    /// <summary>That wasn't the moment.</summary>
    public void Slip() => samson.View.Do(Gesture.Oops);

    /// <summary>A stone has come down: he pushes once more, and the pillars lean by a jerk.</summary>
    public void Fall()
    {
        samson.View.Do(Pushing.Heave);
        roof.ShakePosition(9, Trembles);
        LeftPillar.Object.Angle += Leans;
        RightPillar.Object.Angle -= Leans;
    }

    protected override void OnFrame()
    {
        leftCrack.Fill = rightCrack.Fill = Smooth.Approach(leftCrack.Fill, cracked(), perSecond: 6);
        open = Smooth.Approach(open, cracked(), perSecond: 3);
        (left.X, right.X) = (Joined - Opens * open, Opens * open - Joined);
    }

    static SceneObject Pillar(string name, float x, Image look, Image crack) => new(name, at: (x, Floor)) { look, new SceneObject("Crack") { crack } };
}
