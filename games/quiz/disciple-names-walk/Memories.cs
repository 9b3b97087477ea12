/*
 * Draws one small framed scene for each friend, once, when the class is first used. Outside and
 * Inside choose the colours of air and ground and pass on to Of, which paints the background and
 * then runs the scene's own drawing, cut off at the frame. Stands and Supper put figures and a
 * laid table into it. TipController picks a picture by the friend's index, so the order of All has
 * to stay that of the friends.
 */
namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>What each friend tells of himself, as a small picture for who can't read it.</summary>
static class Memories
{
    /// <summary>
    /// The middle of a picture is 0, 0 and y grows downwards, so it reaches from -68 to 68 and feet
    /// at 54 stand 14 above its lower edge.
    /// </summary>
    const float Width = 200, Height = 136, Ground = 54;

    /// <summary>
    /// Static fields are set from top to bottom, so this one and friends stay above All, whose
    /// drawings read both.
    /// </summary>
    static readonly SKPath frame = Shape.Box(-Width / 2, -Height / 2, Width, Height, 24);

    static readonly IReadOnlyList<Figure> friends = Cast.Disciples;

    /// <summary>In the order of the friends.</summary>
    public static readonly IReadOnlyList<Picture> All =
    [
        Of(Mix(Sky, Milk, 0.35f), Lake, pen =>
        {
            pen.Mark(Shape.Svg($"M-110 30Q-90 18 -70 30T-30 30T10 30T50 30T90 30T130 30V80H-110Z"), Lake);
            Stands(pen, friends[0], 0, pose: Pose.Walk(0.2f), foot: 50);
            // Drawn after him, so that the nearer wave passes in front of his feet.
            pen.Mark(Shape.Svg($"M-120 54Q-100 42 -80 54T-40 54T0 54T40 54T80 54T120 54V80H-120Z"), Mix(Lake, Sky, 0.45f));
        }),
        Outside(pen =>
        {
            Stands(pen, friends[0], -66);
            Stands(pen, friends[1], -14, pose: Pose.Point);
            Stands(pen, Cast.Jesus, 62);
        }),
        Outside(pen =>
        {
            Stands(pen, friends[3], 62);
            Stands(pen, friends[2], -62);
            pen.At(0, Ground + 4, 0.6f, () => Things.FullNet(pen));
        }),
        Inside(pen =>
        {
            Stands(pen, Cast.Jesus, -26);
            Stands(pen, friends[3], 28);
            Supper(pen);
        }),
        Outside(pen =>
        {
            Stands(pen, friends[5], -62);
            Stands(pen, friends[4], -4, pose: Pose.Point);
            Stands(pen, Cast.Jesus, 66);
        }),
        Outside(pen =>
        {
            pen.At(0, Ground, 0.62f, () => Things.FigTree(pen));
            Stands(pen, friends[5], -4, size: 0.5f, pose: Pose.Sit);
        }),
        Outside(pen =>
        {
            Stands(pen, friends[6], -40);
            // Figure, table, coins: each covers part of the one before, so he seems to sit behind
            // the table with the money on top.
            pen.At(-38, Ground + 6, 0.5f, () => Things.Table(pen));
            pen.At(-38, Ground - 26, 0.42f, () => Things.PileOfCoins(pen));
            Stands(pen, Cast.Jesus with { Stance = Pose.Welcome }, 58);
        }),
        Inside(pen =>
        {
            Stands(pen, friends[7] with { Mood = Mood.Surprised }, -46);
            // The glow comes after the friend and before Jesus, so it shines behind Jesus only.
            pen.Mark(Shape.Oval(46, -8, 54, 62), Clear(Sun, 0.45f));
            Stands(pen, Cast.Jesus with { Stance = Pose.Welcome }, 46);
        }),
        Outside(pen =>
        {
            Stands(pen, friends[2], -36, size: 0.6f);
            Stands(pen, friends[8], 40, size: 0.42f);
        }),
        Inside(pen =>
        {
            Stands(pen, Cast.Jesus, -34);
            Stands(pen, friends[9], 34);
            Supper(pen);
            new TextBlock("?", new TextStyle(46, Pomegranate, Weight.Bold)).Draw(pen.Canvas, 78, -38);
        }),
        Outside(pen =>
        {
            Stands(pen, friends[0], -52);
            Stands(pen, friends[10], 52);
            // Two short strokes at -8 and 8 make an equals sign between the two figures.
            foreach (int line in new[] { -1, 1 }) pen.Stroke(Shape.Curve(-13, line * 8, 13, line * 8), Pomegranate, 8);
        }),
        Outside(pen =>
        {
            Stands(pen, friends[11], -40);
            pen.At(40, Ground, 0.8f, () => Things.MoneyBag(pen));
        }),
    ];

    static Picture Outside(Action<Pen> draw) => Of(Mix(Sky, Milk, 0.35f), Mix(Meadow, Milk, 0.2f), draw);

    static Picture Inside(Action<Pen> draw) => Of(Mix(Apricot, Milk, 0.5f), Mix(Clay, Linen, 0.3f), draw);

    /// <summary>
    /// The fixed bounds give each picture the same size, whatever its drawing holds.
    /// </summary>
    static Picture Of(SKColor air, SKColor ground, Action<Pen> draw) => Pen.Draw(pen =>
    {
        pen.Mark(frame, air);
        pen.Inside(frame, () =>
        {
            // The ground begins at 32, so feet at 54 stand well inside it. It runs on to 92, past
            // the lower edge, and the frame cuts off the rest.
            pen.Mark(Shape.Box(-Width / 2, Ground - 22, Width, 60, 0), ground);
            draw(pen);
        });
    }, SkiaSharp.SKRect.Create(-Width / 2, -Height / 2, Width, Height));

    /// <summary>
    /// Without a pose the figure keeps its own stance, which is why some callers pass a changed
    /// copy of the figure instead.
    /// </summary>
    static void Stands(Pen pen, Figure who, float x, float size = 0.54f, Pose? pose = null, float foot = Ground) =>
        pen.At(x, foot, size, () => who.Draw(pen, pose ?? who.Stance));

    /// <summary>
    /// Call it after the figures: the table top starts at 30, above their feet, and has to hide
    /// their legs.
    /// </summary>
    static void Supper(Pen pen)
    {
        pen.Fill(Shape.Box(-92, 30, 184, 50, 8), Clay, 4);
        pen.At(-50, 32, 0.4f, () => Things.Loaf(pen));
        pen.At(56, 32, 0.4f, () => Things.Goblet(pen));
    }
}
