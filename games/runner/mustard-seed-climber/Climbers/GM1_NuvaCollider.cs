/*
 * Reacts when Nuva touches a shield or a snake, and picks the gesture that fits her speed. The
 * contact sets a new speed in GM1_GameController; OnFrame then compares that speed with the base
 * and changes her gesture only when flying begins or ends. A bite shows its own gesture at once.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>What a snake and a shield do to Nuva.</summary>
public sealed class GM1_NuvaCollider : Component, IContactListener
{
    const float Pulled = 5, Bitten = 1, ShieldWaitsAt = 8;

    /// <summary>Hand over hand, beside the branch that she holds on to.</summary>
    public static readonly Gesture Climbs = new(0.9f, 8, (t, _) => Reach(MathF.Sin(t * MathF.Tau)), Loop: true) { Mood = Mood.Happy, EmptyHands = true };

    /// <summary>The shield pulls her up with both arms.</summary>
    public static readonly Gesture Flies = Gesture.Cheer with { Holds = pen => pen.At(0, 8, 0.56f, () => Things.Shield(pen, Denim)) };

    readonly AudioClip hiss = Sounds.Effect("snake"), ouch = Sounds.Effect("boing");

    /// <summary>
    /// Hands and feet swing against each other: at up = 1 the left hand is at -108 and the right at
    /// -76, at -1 the other way round. Bob takes the absolute value, so it is the same for both
    /// sides.
    /// </summary>
    static Pose Reach(float up) => new(new(42, -92 - 16 * up), new(44, -92 + 16 * up), Bob: 3 * MathF.Abs(up), Tilt: 2 * up)
    {
        LeftFoot = new(8, -12 - 9 * up), RightFoot = new(18, -12 + 9 * up), Turn = Pose.Aside, Shift = new(-40, 0), InAir = true,
    };

    public BoxCollider m_collider = null!;

    bool flies;

    public required FigureView Nuva { get; init; }

    public required Template Stars { get; init; }

    public void OnContactBegin(Collider other)
    {
        GM1_GameController game = GM1_GameController.instance;
        if (other.Object.Name == "Shield")
        {
            other.Object.Get<AudioSource>().Play();
            // The stars need the place where the shield was caught, so they come before its Y is
            // changed.
            Stars.Copy(at: other.Object.WorldPosition);
            game.ChangeSpeed(Pulled);
            other.Object.Get<GM1_ObstaclesController>().StartFallBegin();
            other.Object.Y = ShieldWaitsAt;
        }
        else if (other.Object.Name == "Snake")
        {
            hiss.Play();
            ouch.Play();
            Nuva.Do(Gesture.Oops);
            game.ChangeSpeed(Bitten);
            // With its collider off, the same snake can't bite twice.
            other.Enabled = false;
            GM1_HudController.Found?.AddError();
        }
    }

    protected override void OnCreated() => m_collider = Get<BoxCollider>();

    protected override void OnFrame()
    {
        GM1_GameController game = GM1_GameController.instance;
        // The comparison of speeds binds tighter than ==, so this returns as long as flies still
        // tells the truth.
        if (flies == game.GetSpeed() > game.m_speedBase) return;
        flies = !flies;
        if (flies) Nuva.Do(Flies);
        else if (game.GetSpeed() == game.m_speedBase) Nuva.Do(Climbs);                   // else she was bitten, and shows that
    }
}
