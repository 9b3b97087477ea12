namespace Kelmo.Games.DaviEGolias;

/// <summary>
/// The sling over David's hand. It goes round by itself, first slowly, then faster, and fastest while a ring is on
/// something: now!
/// </summary>
sealed class Sling : Component
{
    const float Wide = 58, High = 17, Over = 26;                      // the ring that the stone draws, seen from behind
    const float Ready = 15, Now = 27;

    /// <summary>So long it is empty after a throw.</summary>
    public const float LoadSeconds = 0.35f;

    public required FigureView body;
    public required SceneObject stone, swish;
    public required Line cord;
    public required Func<bool> isOnTarget;
    public AudioClip? swing;

    float turn, speed;

    public static Sling instance => Scenes.Find<Sling>()!;

    /// <returns>Where the stone leaves it.</returns>
    public Vector2 LetGo()
    {
        Vector2 from = stone.WorldPosition;
        body.Do(Gesture.SlingThrow);
        swing.Play(0.7f);
        speed = 0;
        stone.Active = cord.Enabled = false;
        Object.CancelCalls(Load);
        Object.Later(LoadSeconds, Load);
        return from;
    }

    /// <summary>David turns round and is glad.</summary>
    public void Celebrate()
    {
        Object.Active = false;
        body.Do(Gesture.Cheer);
    }

    protected override void OnCreated()
    {
        cord.Add(Vector2.Zero);
        cord.Add(Vector2.Zero);
        Load();
    }

    protected override void OnFrame()
    {
        speed = Smooth.Approach(speed, isOnTarget() ? Now : Ready, perSecond: 4);
        turn += speed * Time.Delta;
        var (far, aside) = MathF.SinCos(turn);
        stone.Position = new Vector2(Wide * aside, Over + High * far);
        cord.Move(1, stone.Position);
        swish.Alpha = Math.Clamp((speed - 8) / (Now - 8), 0, 1) * (stone.Active ? 0.9f : 0);
    }

    void Load() => stone.Active = cord.Enabled = true;
}
