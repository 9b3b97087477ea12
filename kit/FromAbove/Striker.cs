using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// A bear, a lion: it stands up, the place at which it looks darkens, then its paw comes down there. Whoever has left by then is safe.
/// <code>
/// var bear = new Striker(Animals.Bear, at) { OnHit = LoseHeart };
/// bear.Strike(hero.WorldPosition);
/// </code>
/// </summary>
public sealed class Striker : SceneObject
{
    /// <summary>From standing up to the strike.</summary>
    public const float Waits = 1.2f;

    const float Down = 0.7f, Large = 1.15f;

    static readonly Vector2 struck = new(1, 1.25f);

    static readonly Picture paw = Pen.Draw(pen =>
    {
        SKColor dark = Clear(Mix(Pomegranate, Night, 0.45f), 0.85f);
        pen.Mark(Shape.Oval(0, 0, 48, 46), Clear(Coral, 0.55f));
        pen.Mark(Shape.Blob(0, -4, 22, 8, 20, 28, 0, 26, -20, 28, -22, 8), dark);
        foreach (var (x, y) in new[] { (-29f, -6f), (-11f, -24f), (11f, -24f), (29f, -6f) }) pen.Mark(Shape.Oval(x, y, 8, 10), dark);
    });

    readonly AudioClip growl = Sounds.Effect("lion"), thud = Sounds.Effect("stone-drop");
    readonly SceneObject shadow = new Prop(paw, scale: Field.Pixel, name: "Shadow", order: Field.Flat + 5) { Alpha = 0 };
    readonly SceneObject[] poses;
    readonly Steps steps;

    /// <param name="at">Where its feet are.</param>
    public Striker(Beast animal, Vector2 at) : base("Striker", at)
    {
        poses = [.. new[] { Doing.Stand, Doing.Rear, Doing.Strike }.Select(does =>
            new SceneObject($"{does}", scale: Large * Field.Pixel, order: Field.OrderAt(at.Y)) { new AnimalView(animal with { Does = does }) })];
        Add(poses);
        Add(shadow);
        Add(steps = new Steps(this));
        Show(0);
    }

    /// <summary>Somebody tagged "Player" was in the place.</summary>
    public Action? OnHit { get; init; }

    /// <summary>The paw has come down, whoever was there.</summary>
    public Action? OnStruck { get; init; }

    public bool IsStriking { get; private set; }

    /// <summary>It goes on looking to where it has struck last.</summary>
    public bool FacesLeft { get; private set; }

    public void Strike(Vector2 place)
    {
        if (IsStriking) return;
        IsStriking = true;
        shadow.WorldPosition = place;
        steps.Begin();
    }

    void Show(int pose)
    {
        for (int i = 0; i < poses.Length; i++) poses[i].Alpha = i == pose ? 1 : 0;
    }

    IEnumerator<Wait> StrikeOnce()
    {
        FacesLeft = shadow.WorldPosition.X < WorldPosition.X;
        foreach (SceneObject pose in poses) pose.Find<AnimalView>()!.FacesLeft = FacesLeft;
        Show(1);
        growl.Play(0.6f);
        for (float near = 0; near < 1; near += Time.Delta / Waits)
        {
            (shadow.Alpha, shadow.Scale) = (0.25f + 0.75f * near, new Vector2(Field.Pixel * (0.5f + 0.5f * near)));
            yield return Wait.Frame;
        }
        Show(2);
        thud.Play();
        if (Colliders.InBox(shadow.WorldPosition, struck).Any(it => it.Object.Tag == "Player")) OnHit?.Invoke();
        OnStruck?.Invoke();
        yield return Wait.Seconds(Down);
        shadow.Alpha = 0;
        Show(0);
        IsStriking = false;
    }

    sealed class Steps(Striker striker) : Component
    {
        public void Begin() => Run(striker.StrikeOnce());
    }
}
