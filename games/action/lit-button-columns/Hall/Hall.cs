namespace Kelmo.Games.SansaoEDalila;

/// <summary>
/// The feast hall on a sunny day: Samson between the pillars, who pushes whenever the child does. The golden crack runs up with each
/// push, and the roof opens to the sky.
/// </summary>
sealed class Hall : Component
{
    const float PillarX = 282;

    /// <summary>Where he can push: above and below his hands, on both pillars.</summary>
    public static readonly (float X, float Y)[] Places = [(-PillarX, 92), (-PillarX, -166), (PillarX, 92), (PillarX, -166)];

    const float Floor = -338, Eaves = 262, Trembles = 0.4f, Leans = 1.5f, Opens = 210, Joined = 16, Strong = 2.5f, Weak = 2.1f;

    readonly Person samson = new(Cast.Samson, at: (0, Floor), scale: Strong, Pushing.Hold, also: [Pushing.Heave, Gesture.Oops, Gesture.Pray], name: "Samson");
    readonly Image leftCrack = new() { From = FillFrom.Bottom }, rightCrack = new() { From = FillFrom.Bottom, Flip = true };
    readonly SceneObject roof = new("Roof"), left = new Prop(Pictures.Roof, at: (0, Eaves)), right = new Prop(Pictures.Roof, at: (0, Eaves), flip: true);
    readonly SceneObject friends = new("Friends")
    {
        new Person(Cast.BoyWithBowl, at: (-560, Floor), scale: 1.4f), new SceneObject("Lamb", at: (520, Floor), scale: 1.35f) { Animals.Lamb.View(flip: true) },
    };

    readonly Picture[] cracks = Pictures.GoldenCracks;
    float open;

    public static Hall instance => Scenes.Find<Hall>()!;

    public Image LeftPillar { get; } = new(Pictures.Pillars[0]);

    /// <summary>How much of the level is done: so far up the pillars the crack has run, and so wide the roof stands open.</summary>
    public Image Crack => leftCrack;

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

    /// <summary>Before he pushes he asks to be strong again.</summary>
    public void Pray()
    {
        samson.Scale = new Vector2(Weak);
        samson.View.Do(Gesture.Pray);
    }

    /// <summary>He is strong again, and puts his hands to the pillars.</summary>
    public void TakePillars()
    {
        samson.ScaleTo(Strong, 0.5f, Ease.OutBack);
        samson.View.Do(Pushing.Hold);
    }

    /// <summary>Each level has its own. Before the last one everybody else has gone out: soon stones will fall.</summary>
    public void BeginCrack(int level)
    {
        leftCrack.Picture = rightCrack.Picture = cracks[level];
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
        rightCrack.Fill = leftCrack.Fill;
        open = Smooth.Approach(open, leftCrack.Fill, perSecond: 8);
        (left.X, right.X) = (Joined - Opens * open, Opens * open - Joined);
    }

    static SceneObject Pillar(string name, float x, Image look, Image crack) => new(name, at: (x, Floor)) { look, new SceneObject("Crack") { crack } };
}
