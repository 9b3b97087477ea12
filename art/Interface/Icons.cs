/*
 * Turns an Icon into a single outline and marks it twice, once as shade and once in its colour.
 * Outline picks one of six methods by where the icon stands in the enum, and that method builds
 * the path from boxes, ovals, polygons and lines turned into bands. Since a sign has one colour,
 * inner details such as folds, slots and faces are holes made with Minus. Coordinates run from
 * about -30 to 30 with y downwards, and where parts meet, the order of Plus and Minus decides what
 * stays visible.
 */
namespace Art;

/// <summary>Draws signs, 60 wide around 0. Each is one flat shape with a little shade below it.</summary>
public static class Icons
{
    public static void Draw(Pen pen, Icon icon, SKColor colour, SKColor below)
    {
        SKPath sign = Outline(icon);
        // The shade goes first and lies 4 lower, so the sign covers all of it but a rim at the
        // lower edges.
        pen.Mark(sign.Move(0, 4), below);
        pen.Mark(sign, colour);
    }

    /// <summary>A sign as a picture by itself.</summary>
    public static Picture Of(Icon icon, SKColor colour, float size = 60) => Pen.Draw(pen => pen.At(0, 0, size / 60, () => Draw(pen, icon, colour, Clear(colour, 0.25f))));

    /// <summary>
    /// The arms are tried from top to bottom, so each takes the enum values after the bound before
    /// it: what is declared after Menu and up to Chart goes to Answer. The order of the enum is
    /// therefore part of this code. A new icon needs a place within the right range and an arm in
    /// the method for that range, or it ends in Unknown.
    /// </summary>
    static SKPath Outline(Icon icon) => icon switch
    {
        <= Icon.Menu => Way(icon),
        <= Icon.Chart => Answer(icon),
        <= Icon.EyeOff => Medium(icon),
        <= Icon.Download => Tool(icon),
        <= Icon.Basket => Deed(icon),
        _ => Account(icon),
    };

    /// <summary>
    /// In Replay the arc flags 1 0 take the long way round anticlockwise and leave a gap at the
    /// right, where the arrowhead sits. The door of Home is a notch in the outline itself, from x =
    /// -7 to 7. The folds of Map are cut at x = -10 and 10, where its edges bend.
    /// </summary>
    static SKPath Way(Icon icon) => icon switch
    {
        Icon.Play => Shape.Round(7, -14, -25, 27, 0, -14, 25),
        Icon.Pause => Shape.Box(-19, -22, 14, 44, 6).Plus(Shape.Box(5, -22, 14, 44, 6)),
        Icon.Replay => Line($"M17 -13A22 22 0 1 0 22 5", 10).Plus(Shape.Round(3, 26, -28, 27, -2, 4, -8)),
        Icon.Home => Shape.Round(6, 0, -29, 30, -1, 20, 2, 20, 25, 7, 25, 7, 8, -7, 8, -7, 25, -20, 25, -20, 2, -30, -1),
        Icon.Back or Icon.Left => Line($"M22 0H-18M-2 -18L-20 0L-2 18", 12),
        Icon.Next or Icon.Right => Line($"M-22 0H18M2 -18L20 0L2 18", 12),
        Icon.Up => Line($"M0 22V-18M-18 -2L0 -20L18 -2", 12),
        Icon.Down => Line($"M0 -22V18M-18 2L0 20L18 2", 12),
        Icon.Turn => Line($"M-16 -22H-8A26 26 0 0 1 18 4", 9).Plus(Shape.Round(3, 3, 3, 33, 3, 18, 25)).Plus(Shape.Box(-28, -8, 32, 32, 6)),
        Icon.Skip => Line($"M-26 -9C-25 -25 -3 -24 -4 -8C-5 0 -15 0 -15 8M-15 21V21.1", 8.5f).Plus(Line($"M9 -17L25 0L9 17", 10)),      // another question
        Icon.Undo => Line($"M-14 -10H8A15 15 0 0 1 8 20H-8", 10).Plus(Shape.Round(3, -30, -10, -10, -27, -10, 7)),
        Icon.Exit => Line($"M2 -22H-22V22H2", 10).Plus(Line($"M-4 0H20M12 -12L24 0L12 12", 10)),
        Icon.Map => Shape.Round(4, -28, -18, -10, -25, 10, -18, 28, -25, 28, 18, 10, 25, -10, 18, -28, 25).Minus(Line($"M-10 -18V12M10 -12V18", 4.5f)),
        Icon.Menu => Line($"M-20 -16H20M-20 0H20M-20 16H20", 10),
        _ => throw Unknown(icon),
    };

    /// <summary>
    /// The dot of the question mark in Help is a line only 0.1 long, which its width of 11 makes
    /// visible. The bars of Chart start at different heights but all end at y = 24. The ribbon of
    /// Gift begins at -10, below the lid's top at -14, so a strip of lid still joins both halves.
    /// </summary>
    static SKPath Answer(Icon icon) => icon switch
    {
        Icon.Check => Line($"M-20 2L-6 17L21 -15", 13),
        Icon.Close => Line($"M-16 -16L16 16M16 -16L-16 16", 13),
        Icon.Plus => Line($"M-20 0H20M0 -20V20", 13),
        Icon.Minus => Line($"M-20 0H20", 13),
        Icon.Help => Line($"M-11 -11C-10 -27 14 -26 13 -10C12 -1 0 -2 0 8M0 22V22.1", 11),
        Icon.Star => Shape.Star(0, 2, 30),
        Icon.Heart => Shape.Heart(0, 1, 25),
        Icon.Bulb => Shape.Svg($"M-9 12C-9 4 -20 0 -20 -11A20 20 0 0 1 20 -11C20 0 9 4 9 12Z").Plus(Line($"M-6 19H6M-3 27H3", 5.5f)),
        Icon.Trophy => Shape.Svg($"M-16 -26H16V-8C16 4 8 10 0 10S-16 4 -16 -8Z").Plus(Line($"M-16 -20H-26C-26 -8 -22 -4 -14 -2M16 -20H26C26 -8 22 -4 14 -2", 5.5f)).Plus(Line($"M0 8V20M-12 24H12", 8)),
        Icon.Crown => Shape.Round(4, -28, -14, -13, -1, 0, -24, 13, -1, 28, -14, 21, 14, -21, 14).Plus(Line($"M-18 22H18", 7)),
        Icon.Gift => Shape.Box(-23, -2, 46, 28, 5).Plus(Shape.Box(-27, -14, 54, 13, 4)).Minus(Line($"M0 -10V26", 5))
            .Plus(Line($"M0 -15C-20 -14 -18 -31 -8 -27Q-2 -24 0 -15C20 -14 18 -31 8 -27Q2 -24 0 -15", 5)),
        Icon.Flag => Line($"M-16 -24V26", 8).Plus(Shape.Svg($"M-14 -25Q-2 -32 8 -24T26 -24V2Q16 8 6 2T-14 2Z")),
        Icon.Chart => Shape.Box(-26, 2, 14, 22, 4).Plus(Shape.Box(-7, -12, 14, 36, 4)).Plus(Shape.Box(12, -26, 14, 50, 4)),
        _ => throw Unknown(icon),
    };

    /// <summary>
    /// Each pair of on and off shares one base shape, so a change to Speaker or Lid shows in both.
    /// SoundOff puts its cross beside the speaker, while EyeOff is struck through.
    /// </summary>
    static SKPath Medium(Icon icon) => icon switch
    {
        Icon.Sound => Speaker.Plus(Line($"M12 -10Q19 0 12 10M21 -19Q34 0 21 19", 7)),
        Icon.SoundOff => Speaker.Plus(Line($"M13 -9L29 9M29 -9L13 9", 8)),
        Icon.Music => Notes,
        Icon.Ear => Line($"M-15 -6C-17 -32 18 -33 18 -8C18 4 6 6 5 16C3 28 -10 27 -11 18M-4 -6C-4 -16 8 -16 7 -7C6 -1 0 0 0 5", 7),
        Icon.Eye => Lid,
        Icon.EyeOff => Struck(Lid),
        _ => throw Unknown(icon),
    };

    /// <summary>
    /// The slots of Trash are cut before the lid and handle are added, so that they can only pierce
    /// the bin.
    /// </summary>
    static SKPath Tool(Icon icon) => icon switch
    {
        Icon.Brush => Line($"M25 -25L4 0", 9).Plus(Shape.Svg($"M-6 -2L8 11C10 24 -10 30 -27 25C-18 20 -22 2 -6 -2Z")),
        Icon.Eraser => Shape.Round(6, -28, 8, 4, -24, 27, -2, -4, 26, -12, 26).Minus(Line($"M-13 -8L11 16", 4.5f)),
        Icon.Trash => Shape.Round(5, -20, -11, 20, -11, 16, 27, -16, 27).Minus(Line($"M-6 -1V16M6 -1V16", 5)).Plus(Line($"M-23 -18H23M-6 -25H6", 7)),
        Icon.Download => Line($"M0 -25V7M-13 -4L0 9L13 -4", 10).Plus(Line($"M-23 12V23H23V12", 8)),
        _ => throw Unknown(icon),
    };

    /// <summary>
    /// Cards depends on its order: the back card is turned, then a box 3 larger on every side than
    /// the front card is cut from it, and only then is the front card added. That leaves a gap of 3
    /// between them; without it both would melt into one blot.
    /// </summary>
    static SKPath Deed(Icon icon) => icon switch
    {
        Icon.Hand => Shape.Svg($"M-9 -24A6.5 6.5 0 0 1 4 -24V-4C10 -9 25 -8 25 3C25 18 18 28 3 28C-10 28 -16 19 -22 6C-24 0 -16 -4 -12 2L-9 6Z"),
        Icon.Jump => Shape.Oval(0, -17, 8.5f, 8.5f).Plus(Line($"M0 -3V3", 13)).Plus(Line($"M-20 -27L-13 -8L0 -4L13 -8L20 -27M-2 6L-14 2L-10 14M2 6L14 2L10 14", 7)).Plus(Shape.Oval(0, 26, 17, 4)),
        Icon.Throw => Shape.Oval(14, -14, 13, 13).Plus(Line($"M-25 24Q-22 6 -8 -2M-10 25Q-6 15 2 10", 7)),
        Icon.Drop => Shape.Drop(0, 3, 24),
        Icon.Shield => Shape.Svg($"M0 -28Q12 -19 24 -20V0Q22 18 0 29Q-22 18 -24 0V-20Q-12 -19 0 -28Z").Minus(Line($"M0 -12V14M-10 -3H10", 6)),
        Icon.Key => Ring(-13, -8, 10.5f, 8).Plus(Line($"M-5 0L20 23M13 17L20 9M5 10L11 3", 8)),
        Icon.Magnifier => Ring(-6, -6, 15.5f, 8).Plus(Line($"M8 8L23 23", 11)),
        Icon.Cards => Turned(Shape.Box(-24, -22, 28, 42, 5), -12).Minus(Turned(Shape.Box(-8, -23, 34, 48, 7), 10)).Plus(Turned(Shape.Box(-5, -20, 28, 42, 5), 10)),
        Icon.Basket => Shape.Round(6, -27, -4, 27, -4, 19, 26, -19, 26).Minus(Line($"M-14 10H14", 4.5f)).Plus(Line($"M-18 -4C-18 -32 18 -32 18 -4", 7)),
        _ => throw Unknown(icon),
    };

    /// <summary>
    /// Refresh is made of two halves that mirror each other through 0: every coordinate of one is
    /// the negative of the other's, so change them together. In Child the eyes and mouth are holes,
    /// and the curl is added last.
    /// </summary>
    static SKPath Account(Icon icon) => icon switch
    {
        Icon.Parent => Person(-9, -4, 1).Plus(Person(17, 9, 0.62f)),
        Icon.Child => Shape.Oval(0, 2, 25, 24).Minus(Line($"M-9 -3V0M9 -3V0", 7)).Minus(Line($"M-10 11Q0 20 10 11", 5)).Plus(Line($"M0 -20Q-2 -30 8 -28", 6)),
        Icon.User => Person(0, 0, 1.15f),
        Icon.Lock => Line($"M-12 -4V-13A12 12 0 0 1 12 -13V-4", 8).Plus(Shape.Box(-20, -6, 40, 31, 8)),
        Icon.Settings => Gear(),
        Icon.Mail => Shape.Box(-28, -20, 56, 40, 7).Minus(Line($"M-21 -13L0 4L21 -13", 5)),
        Icon.Phone => Shape.Box(-17, -28, 34, 56, 8).Minus(Shape.Box(-10.5f, -20, 21, 32, 2)).Minus(Shape.Oval(0, 19.5f, 3.5f, 3.5f)),
        Icon.Bell => Shape.Svg($"M0 -28C15 -27 18 -14 18 -3C18 8 26 10 25 16H-25C-26 10 -18 8 -18 -3C-18 -14 -15 -27 0 -28Z").Plus(Line($"M-4 24H4", 8)),
        Icon.Calendar => Shape.Box(-25, -20, 50, 46, 7).Minus(Shape.Box(-18, -6, 36, 25, 3)).Plus(Line($"M-12 -26V-17M12 -26V-17", 7)).Plus(Shape.Heart(0, 7, 8)),
        Icon.Clock => Ring(0, 0, 22, 8).Plus(Line($"M0 -11V0L8 6", 6.5f)),
        Icon.Globe => Ring(0, 0, 24, 6).Plus(Line($"M-23 0H23M0 -23C-15 -10 -15 10 0 23C15 10 15 -10 0 -23", 5)),
        Icon.Refresh => Line($"M-20 -4A21 21 0 0 1 16 -13M20 4A21 21 0 0 1 -16 13", 8).Plus(Shape.Round(2, 23, -25, 24, -4, 5, -9)).Plus(Shape.Round(2, -23, 25, -24, 4, -5, 9)),
        _ => throw Unknown(icon),
    };

    /// <summary>
    /// Ends at x = 1, which leaves the right side free for the waves or the cross.
    /// </summary>
    static SKPath Speaker => Shape.Round(5, -28, -10, -16, -10, 1, -25, 1, 25, -16, 10, -28, 10);

    /// <summary>
    /// Each head lies 6 to the left of its stem and is wide enough to cover the stem's lower end.
    /// </summary>
    static SKPath Notes => Line($"M-9 17V-17L21 -23V11", 6.5f).Plus(Shape.Round(2, -12, -20, 24, -27, 24, -15, -12, -8)).Plus(Shape.Oval(-15, 18, 9.5f, 7.5f)).Plus(Shape.Oval(15, 12, 9.5f, 7.5f));

    /// <summary>
    /// The ring takes away a band around the middle and leaves the disc inside it standing as the
    /// pupil.
    /// </summary>
    static SKPath Lid => Shape.Svg($"M-30 0Q0 -38 30 0Q0 38 -30 0Z").Minus(Ring(0, 0, 9, 5));

    static SKPath Person(float x, float y, float size)
    {
        // The head ends at y = -1.5 and the shoulders begin at 2, so a gap of 3.5 keeps them
        // apart; it shrinks with the size.
        SKPath person = Shape.Oval(0, -13, 11, 11.5f).Plus(Shape.Svg($"M-20 24C-22 4 -10 2 0 2S22 4 20 24Q0 29 -20 24Z"));
        // Scales first and moves afterwards, so x and y are units of the sign and do not grow with
        // the size.
        SKMatrix place = SKMatrix.CreateScaleTranslation(size, size, x, y);
        return Shape.Build(b => b.AddPath(person, in place, SKPathAddMode.Append));
    }

    /// <summary>
    /// Eight discs of radius 7 stand 21 from the middle, so they overlap the body of radius 19 and
    /// reach out to 28. Their centres are about 16 apart, which leaves a gap of 2 between
    /// neighbouring teeth; larger or more teeth would close it.
    /// </summary>
    static SKPath Gear()
    {
        SKPath gear = Shape.Oval(0, 0, 19, 19);
        for (int i = 0; i < 8; i++)
        {
            float angle = i * MathF.Tau / 8;
            gear = gear.Plus(Shape.Oval(21 * MathF.Cos(angle), 21 * MathF.Sin(angle), 7, 7));
        }
        return gear.Minus(Shape.Oval(0, 0, 8.5f, 8.5f));
    }

    /// <summary>Crossed out: this is off.</summary>
    static SKPath Struck(SKPath sign) => sign.Minus(Line($"M-24 -24L24 24", 17)).Plus(Line($"M-24 -24L24 24", 7.5f));

    static SKPath Ring(float x, float y, float radius, float width) => Shape.Tube(Shape.Oval(x, y, radius, radius), width);

    /// <summary>
    /// One path may hold several strokes, each begun with M, as in the cross of Close. Callers need
    /// the dollar sign even without values to insert, since a plain string does not convert to
    /// FormattableString.
    /// </summary>
    static SKPath Line(FormattableString path, float width) => Shape.Tube(Shape.Svg(path), width);

    /// <summary>
    /// Turns around 0 and not around the shape's own middle, so a shape that lies off centre also
    /// moves. Positive degrees go clockwise, as y points down.
    /// </summary>
    static SKPath Turned(SKPath path, float degrees)
    {
        SKMatrix turn = SKMatrix.CreateRotationDegrees(degrees);
        return Shape.Build(b => b.AddPath(path, in turn, SKPathAddMode.Append));
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that a switch arm can throw it in place of
    /// a path.
    /// </summary>
    static ArgumentOutOfRangeException Unknown(Icon icon) => new(nameof(icon), icon, null);
}
