namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>
/// A person as a wooden figure that is cut at neck and waist. All have the same neck, the same waist and stand alike, so
/// that any head fits on any body.
/// </summary>
sealed class Figurine
{
    /// <summary>How high over the feet the middle of each part is, in units of a person.</summary>
    public const float HeadAt = 142, TorsoAt = 86, LegsAt = 28;

    /// <summary>So much larger than people the figure on the turntable is.</summary>
    public const float Scale = 2.15f;

    const float Waist = -57, Hands = 39;

    static readonly Pose stance = new(new(-46, -78), new(46, -78)) { Turn = 0 };

    /// <summary>What belongs to the body: all above the waist, and the hands beside it.</summary>
    static readonly SKPath upper = Shape.Round(0, -140, -260, 140, -260, 140, -30, Hands, -30, Hands, Waist, -Hands, Waist, -Hands, -30, -140, -30);

    static readonly SKPath lower = Shape.Box(-60, Waist, 120, 80, 0);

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
    }

    public void DrawLegs(Pen pen)
    {
        pen.Fill(Shape.Box(-9, Waist - 10, 18, 20, 5), Straw, 4);
        pen.Inside(lower, () => (headless with { InLeft = null, InRight = null }).Draw(pen, stance, shadow: false));
        pen.Fill(Shape.Oval(0, Waist + 1, 30, 4), Sand, 2);           // fresh wood where it was cut
    }

    static Picture Part(float middle, Action<Pen> draw) => Pen.Draw(pen => pen.At(0, middle * Scale, Scale, () => draw(pen)));
}
