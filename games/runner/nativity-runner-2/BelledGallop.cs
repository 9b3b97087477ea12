using SkiaSharp;

namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The camel gallops as long as the land runs past, and at each leap its bells ring.</summary>
sealed class BelledGallop(Living rider) : Visual
{
    /// <summary>One leap of the sound "gallop", which holds four of them.</summary>
    public const float Leap = 0.4f;

    /// <summary>The bell of the sound library as small ones, in tune with the music.</summary>
    static readonly float[] pitches = [2.378f, 3.175f];

    readonly Picture standing = rider.Standing;
    readonly Picture[] steps = [.. rider.Movement];
    readonly AudioClip bell = Sounds.Effect("bell");
    LaneManager manager = null!;
    float camera, time;
    bool runs;

    /// <summary>In this ride.</summary>
    public int Rings { get; private set; }

    public override IEnumerable<Picture> Pictures => [standing, .. steps];

    public override SKRect Bounds => standing.Bounds;

    public override void Draw(Painter painter) => painter.Draw(runs ? steps[(int)(time / Leap * steps.Length) % steps.Length] : standing, Object, RestScale);

    protected override void OnFirstFrame()
    {
        manager = Scenes.Find<LaneManager>()!;
        camera = Camera.Position.X;
    }

    protected override void OnFrame()
    {
        if (manager.State == LaneManager.GameState.Pause) time = 0;   // the gallop is heard from its beginning again
        if (Time.Scale == 0) return;
        runs = Camera.Position.X > camera;
        camera = Camera.Position.X;
        if (!runs) return;
        int leaps = (int)(time / Leap);
        time += Time.Delta;
        if (manager.State == LaneManager.GameState.Running && (Rings == 0 || (int)(time / Leap) > leaps)) Ring();
    }

    void Ring()
    {
        if (!AudioController.Instance.IsSoundMuted) World.Current.Mixer.Play(bell, 0.3f, loop: false).Pitch = pitches[Rings % 2];
        Rings++;
    }
}
