namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Kiro, seen from behind: he steps from lane to lane, and sits down with stars round his head when he has bumped into something.</summary>
public sealed class CN1_KiroCollider : Component
{
    const float Dizzy = 3, SlideSeconds = 0.12f;

    static readonly PerRun<CN1_KiroCollider?> running = new();

    readonly AudioClip whoosh = Sounds.Effect("whoosh");

    /// <summary>The middle of each lane, from left to right.</summary>
    public float[] points = [.. Enumerable.Range(0, Road.Lanes).Select(lane => Road.At(lane, Road.Kiro).X)];

    /// <summary>How far a step goes.</summary>
    public float speed = Road.LaneWidth * Road.Kiro;

    public required Template dust;

    public required SceneObject dustParent;

    public AudioClip? hitSound;

    /// <summary>Slides to where he already is, so that the eye can follow.</summary>
    public required SceneObject Look { get; init; }

    public required SceneObject Stars { get; init; }

    public static CN1_KiroCollider instance => running.Value!;

    public int Lane => CN1_LevelController.instance.nextIndex;

    static CN1_GameManager Game => CN1_GameManager.instance;

    FigureView View => Look.Get<FigureView>();

    public void GoToRight()
    {
        if (Object.X < points[^1] - 1) Step(speed);
    }

    public void GoToLeft()
    {
        if (Object.X > points[0] + 1) Step(-speed);
    }

    /// <summary>One step towards the lane that a finger touches.</summary>
    public void GoTowards(Vector2 place)
    {
        int lane = Road.LaneAt(place);
        if (lane < Lane) GoToLeft();
        else if (lane > Lane) GoToRight();
    }

    public void Touch(CN1_ObstacleMovement obstacle)
    {
        if (!Game.IsWalking || !obstacle.IsDangerous) return;
        obstacle.Object.Destroy();
        dust.Copy(dustParent, Object.WorldPosition + new Vector2(0, 60));
        hitSound.Play();
        Run(Recover());
    }

    /// <summary>What he does while nothing happens to him.</summary>
    public void Do(Gesture gesture)
    {
        Stars.Active = false;
        View.Do(gesture);
    }

    protected override void OnCreated() => running.Value = this;

    void Step(float aside)
    {
        Object.X += aside;
        CN1_LevelController.instance.nextIndex = Array.FindIndex(points, x => MathF.Abs(x - Object.X) < speed / 2);
        whoosh.Play(0.25f);
        Look.StopTweens();
        Look.X -= aside;
        Look.SlideTo(Vector2.Zero, SlideSeconds);
    }

    IEnumerator<Wait> Recover()
    {
        Game.SetStopState(true);
        CN1_Floor.instance.StopAnim();
        CN1_Grass.instance.StopAnim();
        View.Do(Gesture.Stagger);
        Stars.Active = true;
        yield return Wait.Seconds(Dizzy);
        Game.SetStopState(false);
        CN1_Floor.instance.PlayAnim();
        CN1_Grass.instance.PlayAnim();
        if (!Game.isPlaying) yield break;                             // the time ran out meanwhile
        Do(Gesture.WalkUp);
        CN1_LevelController.instance.StartSpawns();
    }
}
