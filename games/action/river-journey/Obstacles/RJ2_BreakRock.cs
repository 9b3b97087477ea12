namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>A rock that breaks when it is touched while the hammer, which wanders about, is over it.</summary>
public sealed class RJ2_BreakRock : Component
{
    const float Unit = 72;

    static readonly Template pebbles = Bursts.Of(14, 360, 1, Pictures.Pebble, Bursts.Star);

    readonly FirstOnly broken = new();
    readonly AudioClip miss = Sounds.Effect("knock");

    Vector2 endPosition;

    /// <summary>The hammer.</summary>
    public required SceneObject target;

    /// <summary>Stops Mary until all rocks are broken.</summary>
    public required RJ2_ObjectsID validator;

    /// <summary>For each sixtieth of a second.</summary>
    public float speed = 2.4f;

    /// <summary>How many rocks lie there.</summary>
    public int totalBroken;

    public AudioClip? breakSound;

    public bool OnPoint { get; private set; }

    protected override void OnCreated() => Choose();

    protected override void OnFrame()
    {
        if (!RJ2_GameManager.Instance.GetGameState() || broken.IsTaken) return;
        if (RJ2_ObstacleController.instance.Waits) Wander();
        OnPoint = Object.Get<BoxCollider>().Contains(target.WorldPosition);
        target.Get<Image>().Picture = OnPoint ? Pictures.ReadyHammer : Pictures.Hammer;
        if (!Finger.IsOn(Object)) return;
        if (OnPoint) Break();
        else if (Input.Pointer.WentDown)
        {
            miss.Play(0.6f);
            Object.ShakePosition(7, 0.3f);
        }
    }

    void Wander()
    {
        Vector2 left = endPosition - target.Position;
        float step = speed * 60 * Time.Delta;
        if (left.Length() > step) target.Position += Vector2.Normalize(left) * step;
        else Choose();
    }

    void Choose() => endPosition = Object.Position + new Vector2(Chance.Between(-2, 2), Chance.Between(-1, 2)) * Unit;

    void Break()
    {
        broken.Take();
        breakSound.Play();
        target.TurnTo(70, 0.12f, Ease.InQuad).Then(target.Destroy);
        pebbles.Copy(at: Object.WorldPosition);
        Object.Get<Image>().Picture = Pictures.Rubble;
        Object.FadeTo(0, 1, Ease.InQuad).Then(() =>
        {
            Object.Destroy();
            RJ2_ObstacleController journey = RJ2_ObstacleController.instance;
            journey.addTotalBroken();
            if (journey.getTotalBroken() < totalBroken) return;
            journey.setTotalBroken();
            validator.solved = true;
            journey.setMoving(true);
        });
    }
}
