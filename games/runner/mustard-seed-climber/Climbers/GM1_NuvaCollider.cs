namespace Kelmo.Games.GraoMostarda1;

/// <summary>What a snake and a shield do to Nuva.</summary>
public sealed class GM1_NuvaCollider : Component, IContactListener
{
    const float Pulled = 5, Bitten = 1, ShieldWaitsAt = 8;

    /// <summary>Hand over hand, and one sees her face.</summary>
    public static readonly Gesture Climbs = new(0.9f, 8, (t, _) => Reach(MathF.Sin(t * MathF.Tau)), Loop: true) { Mood = Mood.Happy, EmptyHands = true };

    /// <summary>The shield pulls her up with both arms.</summary>
    public static readonly Gesture Flies = Gesture.Cheer with { Holds = pen => pen.At(0, 8, 0.56f, () => Things.Shield(pen, Denim)) };

    readonly AudioClip hiss = Sounds.Effect("snake"), ouch = Sounds.Effect("boing");

    static Pose Reach(float up) => new(new(-48, -122 - 16 * up), new(48, -122 + 16 * up), Bob: 3 * MathF.Abs(up), Tilt: 3 * up)
    {
        LeftFoot = new(-13, -12 - 9 * up), RightFoot = new(13, -12 + 9 * up),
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
            other.Enabled = false;
            GM1_HudController.Found?.AddError();
        }
    }

    protected override void OnCreated() => m_collider = Get<BoxCollider>();

    protected override void OnFrame()
    {
        GM1_GameController game = GM1_GameController.instance;
        if (flies == game.GetSpeed() > game.m_speedBase) return;
        flies = !flies;
        if (flies) Nuva.Do(Flies);
        else if (game.GetSpeed() == game.m_speedBase) Nuva.Do(Climbs);                   // else she was bitten, and shows that
    }
}
