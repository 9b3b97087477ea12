namespace Art;

/// <summary>
/// Somebody on an animal's back: <c>new Rider(Animals.Camel, Cast.Kiro).Moving(seconds: 0.55f)</c> gallops on the spot, with
/// the rider bobbing and holding on; a <see cref="LivingView"/> does so while its object moves.
/// </summary>
public sealed record Rider(Animal Mount, Figure Person) : Living
{
    /// <summary>Riders are a little smaller than people on foot, so that the animal looks as if it could carry them.</summary>
    const float Most = 0.82f;

    protected override void DrawBody(Pen pen, Moment at)
    {
        Animal mount = Mount is Beast beast ? beast with { Gallops = true } : Mount;
        Wear wear = Person.Wear == Wear.Robe ? Wear.Tunic : Person.Wear;                 // under a long hem nobody sees a leg
        Figure person = Person with { Wear = wear, InLeft = null, InRight = null, HeldBehind = false, Size = MathF.Min(Person.Size, Most) };
        SKPoint saddle = mount.SaddleAt(at), neck = mount.NeckAt(at);
        (saddle, neck) = (new(saddle.X * mount.Size, saddle.Y * mount.Size), new(neck.X * mount.Size, neck.Y * mount.Size));
        float foot = saddle.Y + 46 * person.Size;
        Pose pose = at.Moves ? Pose.Ride((at.Phase + 0.3f) % 1) : Pose.Ride(0.5f) with { Lean = 2 };
        SKPoint hold = new(MathF.Min(neck.X - saddle.X, 52 * person.Size), Math.Clamp(neck.Y - foot, -94 * person.Size, -64 * person.Size));
        pose = person.Reach(person.Reach(pose, hold, true), new(hold.X - 5, hold.Y + 5), false);
        mount.Draw(pen, at);
        pen.At(saddle.X, foot, 1, () => person.Draw(pen, pose, at.Blink ? Look.Blink : Look.Open));
    }
}
