namespace Art;

public static partial class ThemeMap
{
    /// <summary>The cloud of a theme, of the one that was played last, and of one that is still to come.</summary>
    public static readonly Picture Cloud = CloudOf(Milk), LastCloud = CloudOf(Sun), LockedCloud = CloudOf(Mix(Lilac, Linen, 0.45f));

    /// <summary>The lock on a cloud, in place of its number.</summary>
    public static readonly Picture Lock = Pen.Draw(pen => Icons.Draw(pen, Icon.Lock, Plum, Mix(Lilac, Milk, 0.3f)));

    public static readonly SKColor NumberColour = Denim, LastNumberColour = Pomegranate;

    public static TextStyle Number(SKColor colour) => new(42, colour, Weight.Bold);

    static Picture CloudOf(SKColor colour) => Pen.Draw(pen => pen.At(0, 0, 0.9f, () =>
    {
        pen.Mark(Shape.Oval(0, 44, 56, 10), Clear(Plum, 0.28f));
        pen.Line = 5;
        pen.Fill(Shape.Svg($"M-52 26C-78 26 -80 -8 -56 -12C-56 -40 -22 -48 -8 -32C8 -54 50 -44 50 -14C78 -10 76 26 52 26Z"), colour, 8);
    }));
}
