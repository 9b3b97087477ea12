using SkiaSharp;

namespace Kelmo.Games.FiguraMaluca;

/// <summary>Makes toys of people and animals. Animals stand upright, as they do in toy shops.</summary>
static class ToyMaker
{
    /// <summary>Toys have longer bodies than people: else their middle would be too thin to be tapped.</summary>
    const float Longer = 1.22f;

    const float Neck = -118, HeadWidth = 104, HeadHeight = 98;

    /// <summary>Of a person's body nothing above this is seen: there is the head, which may be another one's.</summary>
    static readonly SKPath shoulders = Shape.Box(-200, -112, 400, 200, 0);

    public static readonly Toy Grumo = Of(Animals.Grumo, null), Hen = Of(Animals.Hen, null), King = Of(Cast.King, null);

    /// <summary>Nothing for what has no head and feet.</summary>
    public static Toy? Of(Thing thing) => thing.Person is Figure person ? Of(person, thing)
        : Films.Wardrobe.Knows(thing.Drawn) && Films.Wardrobe.Role(thing.Drawn, 0) is Animal animal and (Beast or Lizard or Bird { Neck: < 30 }) ? Of(animal, thing)
        : null;

    static Toy Of(Figure person, Thing? thing)
    {
        Figure head = person with { HeadSize = 1, Mood = Mood.Happy };
        // What hangs down from a head would be left on the shoulders of others.
        Figure body = head with
        {
            Size = 1,
            Wide = 1,
            Cloak = null,
            Wings = null,
            Head = Head.None,
            Hair = Hair.None,
            Beard = Beard.None,
            OnHead = null,
            InLeft = null,
            InRight = person.HeldBehind || person.InRight is null ? null : InMiddle(person.InRight),
            HeldBehind = false,
        };
        return new Toy(
            pen => pen.At(0, Neck - 34, 1, () => head.DrawPortrait(pen)),
            pen => Stretched(pen, () => pen.Inside(shoulders, () => body.Draw(pen, Pose.Stand, shadow: false))), person, thing);
    }

    /// <summary>What somebody holds is made so small that neither neck nor waist cuts it.</summary>
    static Action<Pen> InMiddle(Action<Pen> held)
    {
        const float Hand = -62, Top = -94, Bottom = -50;
        SKRect room = Pen.Draw(held).Bounds;
        float scale = MathF.Min(1, (Bottom - Top - 0.1f) / room.Height);
        float up = Math.Clamp(0, Top - Hand - room.Top * scale, Bottom - Hand - room.Bottom * scale);
        return pen => pen.At(0, up, scale, () => held(pen));
    }

    static Toy Of(Animal animal, Thing? thing)
    {
        Coat coat = Coat.Of(animal);
        return new Toy(pen =>
        {
            SKRect room = animal.Head.Bounds;
            float scale = MathF.Min(HeadWidth / room.Width, HeadHeight / room.Height);
            pen.At(-room.MidX * scale, Neck + 1 - room.Bottom * scale, scale, () => animal.DrawHead(pen));
        }, pen => Stretched(pen, () => coat.DrawBody(pen)), coat, thing);
    }

    static void Stretched(Pen pen, Action draw) => pen.At(0, 0, 1, () =>
    {
        pen.Canvas.Scale(1, Longer);
        draw();
    });
}
