namespace Labirinto;

/// <summary>How far a wolf sees, and every how many seconds it looks.</summary>
sealed record EnemyInfo(float Distance = EnemyBehaviour.Sees, float RaycastTime = EnemyBehaviour.Every);

/// <summary>
/// A wolf goes to and fro on its way and looks ahead every two seconds. Who isn't in
/// its red light at that moment, or stands behind a house, isn't seen.
/// </summary>
sealed class EnemyBehaviour : Component
{
    /// <summary>On which Kiro is, so that neither drops nor jars hide him.</summary>
    public const int PlayerLayer = 9;

    public const float Sees = 5, Every = 2;

    const float OnePass = 10;

    readonly EnemyInfo m_enemyInfo;
    readonly Spline m_path;
    readonly Gaze gaze;
    float walked;

    EnemyBehaviour(Vector2[] corners, EnemyInfo info)
    {
        (m_enemyInfo, m_path) = (info, new Spline(corners, straight: true));
        gaze = new Gaze(() => HeadingIn(0), info.Distance, colour: Coral) { UntilLook = () => UntilLook, Order = Field.Flat + 2 };
    }

    public required Func<bool> Runs { get; init; }

    public required Action OnPlayerFound { get; init; }

    public float UntilLook { get; private set; }

    float Speed => m_path.Length / OnePass;

    public static SceneObject Wolf(Vector2[] way, EnemyInfo info, Func<bool> runs, Action found)
    {
        var wolf = new EnemyBehaviour(way, info) { Runs = runs, OnPlayerFound = found };
        return new SceneObject("Wolf's way")
        {
            new SceneObject("Wolf", at: way[0])
            {
                wolf, wolf.gaze,
                new SceneObject("Look", at: (0, -0.3f), scale: Pictures.WolfSize * Field.Pixel) { new AnimalView(Animals.Wolf), new ByHeight() },
            },
        };
    }

    /// <summary>Where it will be, if nobody stops it.</summary>
    public Vector2 PlaceIn(float seconds) => m_path.At(ShareAt(walked + Speed * seconds).Share);

    /// <summary>Where it will look, along one of the four directions.</summary>
    public Vector2 HeadingIn(float seconds)
    {
        var (share, isBack) = ShareAt(walked + Speed * seconds);
        var (y, x) = MathF.SinCos(m_path.AngleAt(Math.Clamp(share, 0.01f, 0.99f)) * MathF.PI / 180);
        Vector2 heading = MathF.Abs(x) > MathF.Abs(y) ? new(MathF.Sign(x), 0) : new(0, MathF.Sign(y));
        return isBack ? -heading : heading;
    }

    /// <summary>It looks at once, but whoever is led may first walk off.</summary>
    protected override void OnCreated() => UntilLook = Led.Now ? m_enemyInfo.RaycastTime : 0;

    protected override void OnFrame()
    {
        if (!Runs()) return;
        gaze.HasFound = false;
        walked += Speed * Time.Delta;
        Object.Position = PlaceIn(0);
        UntilLook -= Time.Delta;
        if (UntilLook > 0) return;
        UntilLook += m_enemyInfo.RaycastTime;
        if (!DoRayCast()) return;
        gaze.HasFound = true;
        OnPlayerFound();
    }

    bool DoRayCast()
    {
        var seen = Colliders.Ray(Object.WorldPosition, HeadingIn(0), m_enemyInfo.Distance, LayerMask.Of(Field.Layer, PlayerLayer));
        return seen?.Collider.Object.Layer == PlayerLayer;
    }

    /// <summary>There and back again, without end.</summary>
    (float Share, bool IsBack) ShareAt(float way)
    {
        float passes = way / m_path.Length % 2;
        return passes > 1 ? (2 - passes, true) : (passes, false);
    }
}
