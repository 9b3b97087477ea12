namespace Kelmo.Games.Generics;

/// <summary>
/// How far it still is, for who can't read a clock: a small hero goes along a line, to whom he hopes to meet.
/// <code>new WayToGo(Cast.Kiro, Cast.Jesus, () => 1 - seconds / 90f)</code>
/// </summary>
public sealed class WayToGo : SceneObject
{
    const float Length = 330, Height = 16, Seconds = 1;

    /// <param name="gone">From 0 to 1, asked in every frame; where it counts in steps, the hero glides.</param>
    public WayToGo(Figure hero, Figure goal, Func<float> gone) : base("Way to go", Place.Top(54))
    {
        var line = new ProgressBar(height: Height, width: Length);
        var walker = new Prop(Portraits.Round(hero, Sun, radius: 34), at: (-Length / 2, 0), name: "Hero");
        Add(line);
        Add(new Prop(Portraits.Round(goal, Sky, radius: 40), at: (Length / 2 + 20, 0), name: "Goal"));
        Add(walker);
        Add(new EachFrame(() =>
        {
            line.Value += (Math.Clamp(gone(), 0, 1) - line.Value) * MathF.Min(1, Time.Delta / Seconds);
            walker.X = (line.Value - 0.5f) * Length;
        }));
    }
}
