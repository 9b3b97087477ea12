namespace Art;

/// <summary>
/// Somebody alive, who walks, flies or swims as soon as the object is moved, whoever moves it, and looks where it goes. At
/// rest they blink. <c>new SceneObject("Rider", at) { new LivingView(new Rider(Animals.Camel, Cast.WiseMan)), new Patrol(...) }</c>
/// </summary>
public class LivingView(Living living) : Visual
{
    const float Stride = 90, Slowest = 0.8f, Fastest = 2.6f;          // units for one whole movement; movements in a second
    const float StandsAfter = 0.1f;                                   // seconds; what physics moves rests in some frames

    readonly Picture standing = living.Standing, blinking = living.Blinking;
    readonly Picture[] steps = [.. living.Going.Movement], rests = living.RestSeconds > 0 ? [.. living.Movement] : [];
    readonly float cycle = living.RestSeconds > 0 ? living.RestSeconds : Living.BlinkEvery;
    Vector2 last;
    float phase, still = StandsAfter, time;

    public bool FacesLeft { get; set; }

    public bool IsMoving => still < StandsAfter || Hovers;

    /// <summary>It is in the air, and goes on beating its wings where it has arrived.</summary>
    public bool Hovers { get; set; }

    public override IEnumerable<Picture> Pictures => [standing, blinking, .. steps, .. rests];

    public override SKRect Bounds => Mirrored(standing.Bounds, FacesLeft);

    public override void Draw(Painter painter) => painter.Draw(Now, Object, RestScale, FacesLeft);

    protected override void OnCreated()
    {
        last = Object.WorldPosition;
        time = MathF.Abs(last.X) * 0.01f % cycle;                // no two of a kind blink together
    }

    protected override void OnFrame()
    {
        Vector2 way = (Object.WorldPosition - last) / MathF.Max(Object.WorldScale, 0.0001f);
        last = Object.WorldPosition;
        time = (time + Time.Delta) % cycle;
        still = way.Length() > 0.1f ? 0 : still + Time.Delta;
        if (MathF.Abs(way.X) > 0.1f && FacesLeft != way.X < 0 && !Object.IsSwinging()) FacesLeft = way.X < 0;      // who only trembles doesn't turn
        if (IsMoving) phase = (phase + Math.Clamp(way.Length() / Stride, Slowest * Time.Delta, Fastest * Time.Delta)) % 1;
    }

    Picture Now =>
        IsMoving ? steps[(int)(phase * steps.Length) % steps.Length]
        : rests.Length > 0 ? rests[(int)(time / cycle * rests.Length) % rests.Length]
        : time > Living.BlinkEvery - Living.BlinkSeconds ? blinking : standing;
}

/// <summary><c>new SceneObject("Dog", at) { new AnimalView(Animals.Dog), new Patrol(...) }</c></summary>
public sealed class AnimalView(Animal animal) : LivingView(animal);
