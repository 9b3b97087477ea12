/*
 * Builds the feast hall as one tree of objects and moves what is in it. Callers pose Samson, shake
 * the cups or tip the pillars through short actions, while the crack's height is pulled: each
 * frame asks Cracked and lets both cracks climb towards the answer. Build puts this component into
 * the tree it returns, so that the cups are laid out and the frames reach it.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>
/// The feast hall: guests on the gallery, and Samson between the pillars, who pushes whenever the child does. The crack
/// follows the bar, the cups tremble.
/// </summary>
sealed class Hall : Component
{
    /// <summary>Where the pillars stand, from the middle.</summary>
    public const float PillarX = 248;

    const float Floor = -338, Trembles = 0.4f, Falls = 2.4f;

    readonly Person samson = new(Cast.Samson, at: (0, Floor), scale: 1.8f, Pushing.Hold, also: [Pushing.Heave, Gesture.Oops, Gesture.Pray], name: "Samson");
    readonly Image leftCrack = Crack(), rightCrack = Crack(isRight: true);
    readonly SceneObject cups = new("Cups");
    readonly CrowdView guests = new(new Crowd(Seating.Gallery, People: 16)) { Also = [Stir.Cheer] };

    /// <summary>
    /// Searched for anew at each use; the ! only quiets the compiler, so it needs a hall in the
    /// scene.
    /// </summary>
    public static Hall instance => Scenes.Find<Hall>()!;

    public Image LeftPillar { get; } = new(Pictures.Pillars[0]);

    public Image RightPillar { get; } = new(Pictures.Pillars[0]) { Flip = true };

    /// <summary>How far up the crack is, from 0 to 1.</summary>
    public Func<float> Cracked { get; init; } = () => 0;

    /// <summary>
    /// Listed from back to front: Samson stands before the pillars, and the tables and cups before
    /// him.
    /// </summary>
    public SceneObject Build() => new("Hall")
    {
        this,
        new Prop(Pictures.Room),
        new SceneObject("Guests", at: (0, 44)) { guests },
        Fire(-500), Fire(500),
        Pillar("Left pillar", -PillarX, LeftPillar, leftCrack), Pillar("Right pillar", PillarX, RightPillar, rightCrack),
        samson,
        Table(-1), Table(1),
        cups,
    };

    /// <summary>Before he pushes.</summary>
    public void Pray() => samson.View.Do(Gesture.Pray);

    public void TakePillars() => samson.View.Do(Pushing.Hold);

    public void Push()
    {
        samson.View.Do(Pushing.Heave);
        foreach (SceneObject cup in cups.Children) cup.ShakeAngle(9, Trembles);
    }

    /// <summary>That wasn't the moment.</summary>
    public void Slip() => samson.View.Do(Gesture.Oops);

    public void Fall()
    {
        // The angles are targets, not steps, so a second call doesn't tip the pillars further.
        // InQuad starts slowly and gathers speed, as a falling thing does.
        LeftPillar.Object.TurnTo(12, Falls, Ease.InQuad);
        RightPillar.Object.TurnTo(-12, Falls, Ease.InQuad);
    }

    protected override void OnCreated()
    {
        // Three cups to a table: its middle at 512 and 92 to each side, 420 and 604, mirrored on
        // the left.
        foreach (float x in new[] { -604f, -512, -420, 420, 512, 604 }) cups.Add(new Prop(Pictures.Cup, at: (x, -292), scale: 1.35f, name: "Cup"));
    }

    /// <summary>
    /// Only the left crack is eased; the right one takes its new value, so the two can't drift
    /// apart.
    /// </summary>
    protected override void OnFrame() => leftCrack.Fill = rightCrack.Fill = Smooth.Approach(leftCrack.Fill, Cracked(), perSecond: 6);

    static Image Crack(bool isRight = false) => new(Pictures.Crack) { From = FillFrom.Bottom, Fill = 0, Flip = isRight };

    static SceneObject Pillar(string name, float x, Image look, Image crack) => new(name, at: (x, Floor)) { look, new SceneObject("Crack") { crack } };

    static SceneObject Fire(float x) => new("Fire", at: (x, -150)) { new SceneObject("Flame", at: (0, 62), scale: 1.5f) { new Flame() }, new Image(Pictures.FireBowl) };

    static Prop Table(int side) => new(Pictures.Table, at: (side * 512, -360), flip: side > 0, name: "Table");
}
