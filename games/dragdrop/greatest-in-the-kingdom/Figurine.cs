namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>
/// A person as a wooden figure that is cut at neck and waist. All have the same neck, the same waist and stand alike, so
/// that any head fits on any body.
/// </summary>
sealed class Figurine
{
    /// <summary>How high over the feet the middle of each part is, in units of a person.</summary>
    public const float HeadAt = 142, TorsoAt = 90, LegsAt = 33;

    /// <summary>So much larger than people the figure on the turntable is.</summary>
    public const float Scale = 2.15f;

    const float Waist = -66;

    /// <summary>So much around the middle of a part can be touched at least.</summary>
    const float Reach = 42;

    static readonly Pose stance = new(new(-46, -82), new(46, -82)) { Turn = 0 };

    static readonly SKPath upper = Shape.Box(-150, -300, 300, 300 + Waist, 0), lower = Shape.Box(-150, Waist, 300, 150, 0);

    readonly Figure headless;

    public Figurine(Figure person)
    {
        Person = person with { Stance = stance };
        headless = Person with { HeadSize = 0.01f, Hair = Hair.None, Head = Art.Head.None, Beard = Beard.None, OnHead = null };
        Head = Part(HeadAt, DrawHead);
        Torso = Part(TorsoAt, DrawTorso);
        Legs = Part(LegsAt, DrawLegs);
        Whole = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 46);
            Person.Draw(pen, stance, shadow: false);
        });
    }

    /// <summary>Alive, as soon as the three parts are together.</summary>
    public Figure Person { get; }

    public Picture Head { get; }

    public Picture Torso { get; }

    public Picture Legs { get; }

    public Picture Whole { get; }

    public void DrawHead(Pen pen) => pen.At(0, -140, 1, () => Person.DrawPortrait(pen));

    public void DrawTorso(Pen pen)
    {
        pen.Fill(Shape.Box(-9, -124, 18, 20, 5), Straw, 4);           // the peg for the head
        pen.Inside(upper, () => headless.Draw(pen, stance, shadow: false));
        pen.Stroke(Shape.Curve(-26, Waist - 1, 26, Waist - 1), Cocoa, 3.5f);
        pen.Inside(lower, () =>                                       // what hangs down from the hands
        {
            if (Person.InRight is Action<Pen> right) pen.At(stance.Right.X, stance.Right.Y, 1, () => right(pen));
            if (Person.InLeft is Action<Pen> left) pen.At(stance.Left.X, stance.Left.Y, 1, () => left(pen), flip: true);
        });
    }

    public void DrawLegs(Pen pen)
    {
        pen.Inside(Shape.Box(-42, Waist, 84, 150, 0), () => (headless with { InLeft = null, InRight = null }).Draw(pen, stance, shadow: false));
        pen.Fill(Shape.Box(-29, Waist - 4, 58, 10, 4), Person.Belt ?? Chestnut, 3);      // a waistband, or they look like a stool
    }

    static Picture Part(float middle, Action<Pen> draw)
    {
        void Drawn(Pen pen) => pen.At(0, middle * Scale, Scale, () => draw(pen));
        SkiaSharp.SKRect bounds = Pen.Draw(Drawn).Bounds;
        bounds.Union(new(-Reach * Scale, -Reach * Scale, Reach * Scale, Reach * Scale));
        return Pen.Draw(Drawn, bounds);
    }
}
