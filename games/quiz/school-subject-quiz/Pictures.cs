/*
 * Paints the quiz's pictures with Pen, from shapes and mixed colours. The static fields are filled
 * in the order they stand, when the class is first used, and scenes and score popup take them from
 * here. Two things follow the selected week: Front picks one of the boards prepared here, and Room
 * makes a schoolroom on demand and keeps it. DrawBoard is shared by whatever shows a blackboard,
 * and Fitted brings the things of the school subjects to a common size.
 */
using System.Collections.Concurrent;

namespace Kelmo.Games.Marnova;

static class Pictures
{
    /// <summary>
    /// Stands above the boards that DrawBoard paints with it: static fields are filled from top to
    /// bottom, and a colour read too early would still be the empty default.
    /// </summary>
    static readonly SKColor wood = Mix(Clay, Straw, 0.2f), slate = Mix(Cypress, Night, 0.25f);

    /// <summary>
    /// The week's number modulo the length picks the wall, in Front and in Room alike, so both rest
    /// on the same colour: week 33 gives 33 % 6 = 3, the lilac. Another number of colours shifts
    /// the weeks to other walls.
    /// </summary>
    static readonly SKColor[] walls =
        [Mint, Mix(Sky, Linen, 0.3f), Mix(Apricot, Linen, 0.5f), Mix(Lilac, Linen, 0.4f), Mix(Sun, Linen, 0.6f), Mix(Rose, Linen, 0.4f)];

    /// <summary>
    /// Keyed by the week alone: the look counts only when a week's room is first made, and a later
    /// call with another look gets the stored picture.
    /// </summary>
    static readonly ConcurrentDictionary<AppConstants.Theme, Picture> rooms = new();

    public static readonly Figure Doctor = Cast.DoctorRavevod with { InRight = null, Stance = Pose.Stand };

    public static readonly Picture Desk = Indoors.Counter(Clay, height: 264);

    /// <summary>Carved into the desk where the green button comes: after the choice this is next.</summary>
    public static readonly Picture TickInWood = Pen.Draw(pen =>
    {
        // The pale oval lies 3 lower than the dark one that follows, so a light rim is left at the
        // bottom and the round looks hollowed out.
        pen.Mark(Shape.Oval(0, 3, 56, 56), Clear(Milk, 0.25f));
        pen.Mark(Shape.Oval(0, 0, 56, 56), Clear(Mix(Clay, Plum, 0.35f), 0.55f));
        pen.Stroke(Shape.Svg($"M-24 2L-6 20L26 -18"), Clear(Plum, 0.35f), 13);
    });

    /// <summary>On which the question stands, for who can read it.</summary>
    public static readonly Picture Sign = Pen.Draw(pen => pen.Fill(Shape.Box(-390, -34, 780, 68, 34), Milk, 5));

    /// <summary>
    /// The spread runs through the walls at once, so they must be filled before this line. One
    /// front for each wall keeps the index in Front valid.
    /// </summary>
    static readonly Picture[] fronts = [.. walls.Select(wall => Land.Wide(land =>
    {
        land.Wall(Mix(wall, Linen, 0.35f));
        DrawBoard(land.Pen, 100, 20, 1080, 500);
        land.Grain();
    }))];

    public static readonly Picture ScoreBoard = Pen.Draw(pen => DrawBoard(pen, -460, -240, 920, 480));

    /// <summary>Paper for a question and its answer, on the board.</summary>
    public static readonly Picture Slip = Pen.Draw(pen => pen.Fill(Shape.Box(-55, -98, 110, 196, 14), Milk, 5));

    /// <summary>An exercise book: what lies on its cover is a subject, and no answer.</summary>
    public static readonly Picture Card = Pen.Draw(pen =>
    {
        pen.Line = 6;
        // The pages come before the cover and lie 14 further right and 6 lower, so only a rim of
        // them peeps out.
        pen.Fill(Shape.Box(-158, -226, 338, 384, 18), Linen, 6);
        SKPath cover = Shape.Box(-172, -232, 338, 384, 18);
        pen.Fill(cover, Mix(Sun, Apricot, 0.25f), 12);
        // The strip is larger than the cover at the left, top and bottom, and is held to the
        // cover's outline. It ends at -120, and the white round sits about midway between there
        // and the cover's right edge at 166.
        pen.Inlay(Shape.Box(-180, -240, 60, 400, 0), Coral, cover, 5);
        pen.Fill(Shape.Oval(22, -36, 122, 122), Milk, 5);
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Line = 5;
        DrawBoard(pen, -96, -80, 192, 130);
        pen.Stroke(Shape.Svg($"M-66 -34L-50 -14L-20 -52"), Mix(Olive, Milk, 0.6f), 10);
        pen.At(48, 78, 0.9f, () => Things.Globe(pen));
        pen.At(-52, 80, 0.62f, () => Things.Flask(pen, Coral));
    });

    /// <summary>
    /// The keys are what a question carries in About. Subject looks them up directly, so a name
    /// that is missing here throws KeyNotFoundException.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Picture> subjects = new Dictionary<string, Picture>
    {
        ["science"] = Fitted(pen => Things.Flask(pen, Olive)),
        ["history"] = Fitted(pen => Things.Vase(pen, Coral)),
        ["language"] = Fitted(DrawLetters),
        ["geography"] = Fitted(DrawGlobe),
        ["foreign"] = Fitted(DrawHello),
        ["christian"] = Fitted(Things.OpenBook),
        ["math"] = Fitted(DrawAbacus),
    };

    /// <summary>The board from close by.</summary>
    public static Picture Front => fronts[(int)AppController.SELECTED_WEEK % walls.Length];

    /// <summary>What somebody has drawn on the board before the lesson.</summary>
    public static IEnumerable<Picture> ChalkDrawings(StoryLook look) => look.Things.Take(3).Select(thing => Material.Chalk.Of(Ui.Centred(thing, 170)));

    /// <summary>The big thing of a school subject, which stands on the desk.</summary>
    public static Picture Subject(string name) => subjects[name];

    /// <summary>
    /// When two threads ask at once, GetOrAdd may make the room twice, but both get the one that
    /// was stored.
    /// </summary>
    public static Picture Room(StoryLook look) =>
        rooms.GetOrAdd(AppController.SELECTED_WEEK, week => Indoors.School(look.LandAt(Daylight.Noon), walls[(int)week % walls.Length]));

    public static AudioClip Music(StoryLook look) => Sounds.Music("laboratory", look.Dress(new Dress(Shift: -2, Lead: "pizzicato")));

    static void DrawBoard(Pen pen, float x, float y, float width, float height)
    {
        // From back to front: shadow, wooden frame, slate set in by 20 on each side, and a faint
        // smear of chalk held to the slate.
        pen.Mark(Shape.Box(x + 6, y + 12, width, height, 18), Clear(Plum, 0.25f));
        pen.Mark(Shape.Box(x, y, width, height, 18), wood);
        SKPath board = Shape.Box(x + 20, y + 20, width - 40, height - 40, 8);
        pen.Gradient(board, y, y + height, slate, Mix(slate, Lake, 0.25f));
        pen.Mark(Shape.Oval(x + width * 0.6f, y + height * 0.6f, width * 0.3f, height * 0.16f), Clear(Milk, 0.05f), board);
    }

    /// <summary>
    /// Draws once to learn the bounds, then again scaled and moved, so the action must draw the
    /// same both times. The result stands with its bottom at y 0 and its middle at x 0.
    /// </summary>
    static Picture Fitted(Action<Pen> draw)
    {
        Picture thing = Pen.Draw(draw);
        return Pen.Draw(pen =>
        {
            // The tighter side decides: a thing 100 wide and 120 high could grow by 2 or by 1.5,
            // takes 1.5, and becomes 150 by 180.
            float scale = MathF.Min(200 / thing.Bounds.Width, 180 / thing.Bounds.Height);
            pen.At(-thing.Bounds.MidX * scale, -thing.Bounds.Bottom * scale, scale, () => draw(pen));
        });
    }

    static void DrawGlobe(Pen pen)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-44, -14, 88, 14, 7), Clay, 4);
            pen.Fill(Shape.Box(-6, -34, 12, 24, 4), Clay, 3);
        });
        pen.Stroke(Shape.Svg($"M-46 -50A64 64 0 1 1 40 -42"), Straw, 8);
        pen.At(0, -34, 1, () => Things.Globe(pen));
    }

    static void DrawLetters(Pen pen)
    {
        foreach (var (letter, x, y) in new[] { ("B", -46f, -40f), ("C", 46f, -40f), ("A", 0f, -126f) }) pen.At(x, y, 1, () => Things.LetterStone(pen, letter));
    }

    /// <summary>Somebody greets in English.</summary>
    static void DrawHello(Pen pen)
    {
        pen.Fill(Shape.Box(-90, -130, 180, 100, 40).Plus(Shape.Round(4, -50, -40, -62, 0, -14, -34)), Milk, 6);
        new TextBlock("Hello!", new TextStyle(50, Plum, Weight.Bold)).Draw(pen.Canvas, 0, -80);
    }

    static void DrawAbacus(Pen pen)
    {
        SKColor[] colours = [Coral, Sun, Lake, Olive];
        foreach (int row in Enumerable.Range(0, 4))
        {
            float y = -126 + row * 30;
            pen.Stroke(Shape.Svg($"M-80 {y}H80"), Cocoa, 4);
            // Row 0 has one bead at the left and row 3 has four; the others are pushed right. In
            // row 0 they stand at -62 and then at -1, 20, 41 and 62.
            for (int bead = 0; bead < 5; bead++) pen.Fill(Shape.Oval(bead <= row ? -62 + bead * 21 : 62 - (4 - bead) * 21, y, 11, 13), colours[row], 3);
        }
        // The frame comes last and covers the ends of the wires, which reach to 80 while the posts
        // begin at 78.
        pen.Piece(() =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 86 - 8, -154, 16, 154, 6), Clay, 4);
            foreach (float y in new[] { -158f, -16f }) pen.Fill(Shape.Box(-94, y, 188, 16, 6), Clay, 4);
        });
    }
}
