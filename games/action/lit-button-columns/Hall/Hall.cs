namespace Kelmo.Games.SansaoEDalila;

/// <summary>
/// The feast hall: guests on the gallery, and Samson between the pillars, who pushes whenever the child does. The crack
/// follows the bar, everything trembles.
/// </summary>
/// <param name="cracked">How far up the crack is, from 0 to 1.</param>
sealed class Hall(Func<float> cracked) : Component
{
    /// <summary>Where the pillars stand, from the middle.</summary>
    public const float PillarX = 248;

    const float Floor = -338, Trembles = 0.4f, Leans = 1.5f;

    public static readonly Crowd Guests = new(Seating.Gallery, People: 16);

    readonly Person samson = new(Cast.Samson, at: (0, Floor), scale: 1.8f, Pushing.Hold, also: [Pushing.Heave, Gesture.Oops, Gesture.Pray], name: "Samson");
    readonly Image leftCrack = new() { From = FillFrom.Bottom }, rightCrack = new() { From = FillFrom.Bottom, Flip = true };
    readonly CrowdView guests = new(Guests);
    readonly SceneObject gallery = new("Gallery", at: (0, 44));
    readonly Picture[] cracks = Pictures.Cracks;
    readonly SceneObject[] tables = [Table(-1), Table(1)];

    public static Hall instance => Scenes.Find<Hall>()!;

    public Image LeftPillar { get; } = new(Pictures.Pillars[0]);

    public Image RightPillar { get; } = new(Pictures.Pillars[0]) { Flip = true };

    public SceneObject Build()
    {
        gallery.Add(guests);
        return new SceneObject("Hall")
        {
            this,
            new Prop(Pictures.Room), gallery, Fire(-500), Fire(500),
            Pillar("Left pillar", -PillarX, LeftPillar, leftCrack), Pillar("Right pillar", PillarX, RightPillar, rightCrack),
            samson, tables,
        };
    }

    public static SceneObject Fire(float x) => new("Fire", at: (x, -150)) { new SceneObject("Flame", at: (0, 62), scale: 1.5f) { new Flame() }, new Image(Pictures.FireBowl) };

    /// <summary>In a lower corner, with cups.</summary>
    public static SceneObject Table(int side) => new("Table", at: (side * 512, -360))
    {
        new Prop(Pictures.Table, flip: side > 0),
        new[] { -92f, 0, 92 }.Select(x => new Prop(Pictures.Cup, at: (x, 68), scale: 1.35f, name: "Cup")),
    };

    /// <summary>Before he pushes.</summary>
    public void Pray() => samson.View.Do(Gesture.Pray);

    public void TakePillars() => samson.View.Do(Pushing.Hold);

    /// <summary>Each level has its own.</summary>
    public void BeginCrack(int level)
    {
        leftCrack.Picture = rightCrack.Picture = cracks[level];
        leftCrack.Fill = rightCrack.Fill = 0;
    }

    /// <summary>The last level has begun: soon all arms will go up. They are drawn meanwhile.</summary>
    public static void PrepareFall() => Scenes.PaintAhead(new SceneObject("Guests") { new CrowdView(Guests) { Also = [Stir.Cheer] } });

    public void Push()
    {
        samson.View.Do(Pushing.Heave);
        gallery.ShakePosition(5, Trembles);
        foreach (SceneObject cup in tables.SelectMany(table => table.Children).Where(it => it.Name == "Cup")) cup.ShakeAngle(9, Trembles);
    }

    /// <summary>That wasn't the moment.</summary>
    public void Slip() => samson.View.Do(Gesture.Oops);

    /// <summary>A stone has come down: he pushes once more, the pillars lean by a jerk, and all arms go up.</summary>
    public void Fall()
    {
        samson.View.Do(Pushing.Heave);
        guests.Do(Stir.Cheer);
        gallery.ShakePosition(9, Trembles);
        LeftPillar.Object.Angle += Leans;
        RightPillar.Object.Angle -= Leans;
    }

    protected override void OnFrame() => leftCrack.Fill = rightCrack.Fill = Smooth.Approach(leftCrack.Fill, cracked(), perSecond: 6);

    static SceneObject Pillar(string name, float x, Image look, Image crack) => new(name, at: (x, Floor)) { look, new SceneObject("Crack") { crack } };
}
