namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The noise that somebody makes: it beats on both sides of him as long as he plays, or of the whole bubble of a thought.</summary>
sealed class Racket : SceneObject
{
    const float Beats = 3.2f, Aside = 98, AsideOfBubble = 122, Height = 82;

    static readonly Picture waves = Pen.Draw(pen =>
    {
        foreach (var (reach, thick) in new[] { (0f, 8f), (20f, 9f) })
            pen.Fill(Shape.Tube(Shape.Curve(reach, -18 - reach * 0.7f, reach + 12, 0, reach, 18 + reach * 0.7f), thick), Coral, 3);
    });

    float time;

    /// <summary>It is added to him, and so it grows with him; it must not.</summary>
    public Racket(Guest guest) : this((0, Height / guest.Size), 1 / guest.Size, Aside) { }

    Racket(Place at, float scale, float aside) : base("Racket", at: at, scale: scale)
    {
        SceneObject[] sides = [new Prop(waves, at: (aside, 0)), new Prop(waves, at: (-aside, 0), flip: true)];
        Add(sides);
        Add(new EachFrame(() =>
        {
            time += Time.Delta;
            float loud = 0.5f + 0.5f * MathF.Sin(time * Beats * MathF.Tau);
            foreach (SceneObject side in sides) (side.Alpha, side.Scale) = (0.6f + 0.4f * loud, new Vector2(0.85f + 0.2f * loud));
        }));
    }

    /// <summary>Without it a thought looks like part of the room, and nobody knows why the light goes on shrinking.</summary>
    public static Racket OfThought() => new((0, 0), 1, AsideOfBubble);
}
