namespace Art;

/// <summary>
/// A window into a small scene that tells without words why a game was lost: on the left what ran out, on the right who is
/// sad about it.
/// <code>
/// Why hearts = Why.Hearts, time = new(Why.Time, Cast.David);
/// Why bag = new(Why.Bag, new Prop(Pictures.Brook), new Prop(Pictures.TangledSling, at: (140, -80)));
/// </code>
/// </summary>
public sealed class Why : SceneObject
{
    public const float Width = 600, Height = 236, Ground = -98;

    static readonly Picture room = Pen.Draw(pen =>
    {
        SKPath window = Shape.Box(-Width / 2, -Height / 2, Width, Height, 24);
        pen.Gradient(window, -Height / 2, 60, Mix(Lilac, Sky, 0.4f), Mix(Rose, Linen, 0.4f));
        pen.Mark(Shape.Oval(-60, 190, 420, 150), Mix(Mint, Lilac, 0.4f), window);
        pen.Mark(Shape.Oval(120, 196, 420, 140), Mix(Mint, Lilac, 0.2f), window);
    });

    readonly Image sign;

    /// <param name="scene">What stands in the window, behind the reason on the left; the feet are on the <see cref="Ground"/>. A background comes first.</param>
    public Why(Picture reason, params SceneObject[] scene) : base("Why")
    {
        IsFarOff = true;                                              // nobody waits for it when a game opens
        sign = new Image(reason);
        Add(new SceneWindow(Width, Height,
        [
            new Prop(room),
            .. scene.Length > 0 ? scene : [Sad(Cast.Kiro)],
            new SceneObject("Reason", at: (-150, 0)) { new PopIn(0.35f), new SceneObject("Sign") { new Sway(5, 2.2f), sign } },
        ]));
    }

    public Why(Picture reason, Figure hero) : this(reason, Sad(hero)) { }

    /// <summary>For a game that can be lost in two ways: set it before the panel is shown.</summary>
    public Picture Reason { get => sign.Picture!; set => sign.Picture = value; }

    public static implicit operator Why(Picture reason) => new(reason);

    /// <summary>Sits there with a long face.</summary>
    static Person Sad(Figure hero) => new(hero with { Mood = Mood.Sad }, at: (155, Ground), scale: 1.3f, Gesture.Sit);

    /// <summary>No heart is whole any more.</summary>
    public static readonly Picture Hearts = Pen.Draw(pen =>
    {
        DrawBroken(pen, -78, 18, 0.95f, -12);
        DrawBroken(pen, 78, 18, 0.95f, 12);
        DrawBroken(pen, 0, -12, 1.5f, 0);
    });

    /// <summary>One heart less, for a game that goes on.</summary>
    public static readonly Picture Heart = Pen.Draw(pen => DrawBroken(pen, 0, 0, 1.5f, 0));

    /// <summary>The clock rings.</summary>
    public static readonly Picture Time = Pen.Draw(pen =>
    {
        pen.Line = 5;
        foreach (int side in new[] { -1, 1 })
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M{side * 26} 44L{side * 40} 66"), 12), Clay, 3);
            pen.At(side * 42, -56, 1, () => pen.Fill(Shape.Svg($"M-24 10A24 24 0 0 1 24 10Z"), Coral, 5), side * 38);
            pen.Stroke(Shape.Curve(side * 78, -68, side * 92, -46, side * 94, -22), Clear(Cocoa, 0.55f), 6);
            pen.Stroke(Shape.Curve(side * 96, -82, side * 113, -52, side * 114, -18), Clear(Cocoa, 0.35f), 6);
        }
        pen.Fill(Shape.Box(-5, -80, 10, 18, 4), Clay, 2);
        pen.Fill(Shape.Oval(0, 0, 62, 62), Sun, 9);
        pen.Fill(Shape.Oval(0, 0, 45, 45), Milk, 0);
        for (int hour = 0; hour < 12; hour++) pen.At(0, 0, 1, () => pen.Mark(Shape.Box(-2, -40, 4, hour % 3 == 0 ? 10 : 6, 2), Mushroom), hour * 30);
        pen.Stroke(Shape.Svg($"M0 0V-30"), Pomegranate, 8);
        pen.Stroke(Shape.Svg($"M0 0V-19"), Cocoa, 8);
        pen.Mark(Shape.Oval(0, 0, 7, 7), Cocoa);
    });

    /// <summary>Nothing is left in it but a moth.</summary>
    public static readonly Picture Bag = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.At(0, 82, 1.25f, () =>
        {
            pen.Piece(() =>
            {
                SKPath sack = Shape.Svg($"M-42 -78C-36 -62 -56 -40 -62 -16C-66 -2 -48 0 -34 0H40C56 0 64 -4 58 -18C50 -40 34 -60 42 -78Z");
                pen.Fill(sack, Sand, 8);
                pen.Stroke(Shape.Curve(-24, -60, -30, -36, -18, -18), Shade(Sand), 4, sack);
                pen.Stroke(Shape.Curve(18, -58, 26, -34, 38, -22), Shade(Sand), 4, sack);
                pen.Fill(Shape.Oval(0, -78, 44, 17), Linen, 4);
            });
            pen.Mark(Shape.Oval(0, -77, 35, 11), Mix(Cocoa, Chestnut, 0.4f));
        });
        pen.Stroke(Shape.Curve(10, -30, 26, -48, 14, -62, 40, -74), Clear(Cocoa, 0.3f), 4);
        pen.Line = 4;
        pen.At(56, -78, 1, () =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(0, 2, side * 22, -20, side * 26, 2, side * 8, 10), Lilac, 3);
            pen.Fill(Shape.Oval(0, 1, 4.5f, 11), Heather, 2);
        }, 24);
    });

    /// <summary>Two halves that lean away from each other.</summary>
    static void DrawBroken(Pen pen, float x, float y, float scale, float degrees) => pen.At(x, y, scale, () =>
    {
        pen.Line = 5 / scale;
        SKPath heart = Shape.Heart(0, 0, 40), left = Shape.Svg($"M-60 -60H2L-7 -22L8 -8L-6 10L4 60H-60Z");
        foreach (int side in new[] { -1, 1 })
            pen.At(side * 7, 0, 1, () => pen.Fill(side < 0 ? heart.And(left) : heart.Minus(left), Pomegranate, 6), side * 9);
    }, degrees);
}
