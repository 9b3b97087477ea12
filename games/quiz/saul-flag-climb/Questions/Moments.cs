/*
 * Holds a small drawing for each known question, found by its English words, and the cards told
 * between levels. A Moment is a delegate that draws around 0 with y downwards, and a Gap;
 * MissingPiece draws the frame, runs the delegate inside it and lays a square of 96 over the Gap.
 * What a drawing puts there is hidden, so hints belong outside that square. The helpers at the end
 * draw what several moments share, and their order matters: what is drawn later lies in front.
 */
using SkiaSharp;

namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>What a question asks, drawn for who can't read it: a moment of the story in which one thing is missing, and what is left of it tells what.</summary>
/// <param name="Gap">The middle of what is missing, y downwards.</param>
sealed record Moment(SKPoint Gap, Action<Pen> Draw);

/// <summary>One for each question in questions.txt, by its English words.</summary>
static class Moments
{
    /// <summary>A moment is so wide and high, around 0.</summary>
    public const float Width = 190, Height = 236;

    /// <summary>Where feet are.</summary>
    const float Ground = 108;

    /// <summary>
    /// The other two are copies of saul with another mood, so saul has to be set first; a change to
    /// him reaches all three.
    /// </summary>
    static readonly Figure saul = Cast.Paul with { InRight = null, Stance = Pose.Stand }, blind = saul with { Mood = Mood.Asleep }, glad = saul with { Mood = Mood.Laugh };

    /// <summary>
    /// The key has to equal Ask.En letter for letter, capitals and question mark too. If the
    /// wording of a question changes and the key doesn't, nothing fails: Of just gives the plain
    /// picture instead.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Moment> all = new Dictionary<string, Moment>
    {
        ["Who was Saul angry with?"] = new(new(42, -4), pen =>
        {
            Stands(pen, saul with { Mood = Mood.Angry }, -48, 0.8f, Pose.Point);
            pen.At(-48, -96, 1, () => Ui.Centred(Pen.Draw(Things.ThunderCloud), 64).Draw(pen.Canvas));
        }),
        ["What did Saul have in his bag?"] = new(new(44, -58), pen =>
        {
            Stands(pen, saul, -54, 0.62f, Pose.Point);
            // Three scrolls in a fan, drawn before the sack so that they seem to stick out of it.
            foreach (var (x, tilt) in new[] { (16f, -24f), (40, 2), (62, 26) }) pen.At(x, 26, 0.36f, () => Things.Scroll(pen), tilt);
            pen.At(38, Ground, 0.9f, () => Things.Sack(pen, Linen));
        }),
        ["Where was Saul going?"] = new(new(30, -46), pen =>
        {
            // Centred on the gap and 186 along its longer side, so the gap of 96 hides only the
            // middle and the rest of the city still shows.
            pen.At(30, -46, 1, () => Ui.Centred(Pen.Draw(Things.City), 186).Draw(pen.Canvas));
            Way(pen, -10, 40, 40, 14);
            Rides(pen, -30, 0.62f);
        }),
        ["Where did the light come from?"] = new(new(0, -62), pen =>
        {
            // The beams start in the middle of the gap, so that their source is what is missing.
            Beams(pen, 0, -62);
            Stands(pen, saul with { Mood = Mood.Surprised }, 0, 0.62f, Pose.Kneel);
        }),
        ["Which name did the voice call?"] = new(new(18, -40), pen =>
        {
            Beams(pen, -70, -104);
            // The bubble is 112 wide and the gap 96, so a rim of 8 stays visible around it and
            // shows that the answer is something said.
            Says(pen, 18, -40, -58, -88);
            Stands(pen, saul with { Mood = Mood.Surprised }, 10, 0.55f, Pose.Kneel);
        }),
        ["Who led Saul by the hand?"] = new(new(46, -10), pen =>
        {
            Stands(pen, Cast.PaulsCompanion with { InRight = null, InLeft = null }, 46, 0.8f, Pose.Walk(0.1f));
            Stands(pen, blind, -40, 0.8f, Pose.Point);
        }),
        ["How many days was Saul blind?"] = new(new(36, -56), pen =>
        {
            // One sun for each day, at y = -82, -24 and 34. They stay left of the gap, which
            // begins at x = -12, so the days can be counted.
            for (int i = 0; i < 3; i++) pen.At(-66, i * 58 - 82, 1, () => Ui.Centred(Pen.Draw(Things.SunWithRays), 50).Draw(pen.Canvas));
            Stands(pen, blind, 34, 0.74f, Pose.Sit);
        }),
        ["Where did Saul wait?"] = new(new(0, -58), pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.At(side * 66, 86, 0.95f, () => Things.House(pen, Lake));
            Stands(pen, blind, 0, 0.6f, Pose.Sit);
        }),
        ["Who told Ananias where Saul was?"] = new(new(-42, -50), pen =>
        {
            Beams(pen, -42, -104);
            Says(pen, 48, -50, 4, -44, size: 56);
            // Drawn after the bubble, so that Saul's face appears in it as what is spoken about.
            pen.At(48, -50, 0.48f, () => blind.DrawPortrait(pen));
            Stands(pen, Cast.Ananias, 20, 0.6f, Pose.Think);
        }),
        ["Who came into the house and helped Saul?"] = new(new(-44, -30), pen =>
        {
            pen.At(-44, Ground, 1.1f, () => Things.OpenDoor(pen));
            Stands(pen, blind, 48, 0.7f, Pose.Sit);
        }),
        ["What did Ananias baptize Saul with?"] = new(new(26, -56), pen =>
        {
            Stands(pen, Cast.Ananias with { InRight = null, InLeft = null }, -54, 0.7f, Pose.Point);
            Stands(pen, glad, 40, 0.62f, Pose.Kneel);
            // The gap ends at y = -8; the drops are centred below it, at 6 to 20, to be seen
            // falling on Saul.
            foreach (var (x, y) in new[] { (4f, 8f), (26, 16), (50, 6), (72, 20) }) pen.At(x, y, 0.34f, () => Things.Raindrop(pen));
        }),
        ["What made Saul strong again?"] = new(new(38, -18), pen =>
        {
            Stands(pen, glad, -48, 0.8f, Pose.Cheer);
            pen.At(38, Ground, 0.62f, () => Things.Table(pen));
        }),
        ["What did Saul go down the wall in?"] = new(new(16, 50), pen =>
        {
            Masonry(pen);
            // The gap covers y = 2 to 98, so the rope runs into it at 20. The basket itself isn't
            // drawn: it is the answer.
            Rope(pen, 16, -74, 20);
            pen.At(16, -16, 0.62f, () => glad.DrawPortrait(pen));
        }),
        ["When did Saul go down the wall?"] = new(new(40, -60), pen =>
        {
            // The sky ends at y = 2 and the wall begins at -20, so the wall has to come later to
            // cover the sky's lower edge.
            Night(pen);
            // All stars stay left of the gap, whose edge is at x = -8: the nearest, at -22, is 20
            // wide and ends at -12.
            foreach (var (x, y) in new[] { (-76f, -96f), (-50, -64), (-22, -100), (-80, -40) }) pen.At(x, y, 1, () => Ui.Centred(Pen.Draw(Things.Star), 20).Draw(pen.Canvas));
            Masonry(pen, top: -20);
            Rope(pen, -34, -30, 40);
            InBasket(pen, -34, 84);
        }),
        ["What held the basket?"] = new(new(10, -36), pen =>
        {
            Masonry(pen);
            // The gap hides y = -84 to 12, so only a short piece of rope is seen above it and
            // another below, which lead the eye to what is missing.
            Rope(pen, 10, -100, 20);
            InBasket(pen, 10, 100);
        }),
    };

    /// <summary>What is told after each level, on a card: the next one asks for it.</summary>
    public static readonly IReadOnlyList<Picture> Told =
    [
        Card(pen =>
        {
            for (int i = -1; i <= 1; i++) pen.At(i * 54, -78, 1, () => Ui.Centred(Pen.Draw(Things.SunWithRays), 52).Draw(pen.Canvas));
            Stands(pen, blind, -36, 0.78f, Pose.Sit);
            pen.At(50, Ground, 0.52f, () => Things.Table(pen));
        }),
        Card(pen =>
        {
            Night(pen);
            pen.At(56, -74, 1, () => Ui.Centred(Pen.Draw(Things.Moon), 52).Draw(pen.Canvas));
            Masonry(pen, top: -34);
            Rope(pen, -14, -42, 30);
            InBasket(pen, -14, 84);
        }),
        Card(pen =>
        {
            pen.At(0, -76, 0.9f, () => Things.Heart(pen, Coral));
            Stands(pen, Cast.Jesus with { Stance = Pose.Welcome }, -44, 0.74f, Pose.Welcome);
            Stands(pen, glad, 46, 0.74f, Pose.Cheer);
        }),
    ];

    /// <summary>A question that nobody has drawn yet shows whom or what it speaks of.</summary>
    public static Moment Of(Question question) => all.GetValueOrDefault(question.Ask.En) ?? new(new(0, -56), pen =>
    {
        // The picture of the topic fills y = 2 to 106 and the gap -104 to -8, so they don't touch.
        // If no topic is found, only the gap remains.
        if (QuestionTopic.Of(question, ThemeBook.Now.Things) is Picture about) pen.At(0, 54, 1, () => Ui.Centred(about, 104).Draw(pen.Canvas));
    });

    /// <summary>Whether it has a drawing of its own.</summary>
    public static bool Has(Question question) => all.ContainsKey(question.Ask.En);

    /// <summary>
    /// The card reaches 10 beyond a moment on each side, 210 by 256, as there is no frame around it
    /// here.
    /// </summary>
    static Picture Card(Action<Pen> draw) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Box(-Width / 2 - 10, -Height / 2 - 10, Width + 20, Height + 20, 24), Milk, 6);
        pen.Line = 4;
        draw(pen);
    });

    /// <summary>
    /// Puts the feet at Ground whatever the size, so that figures of different sizes stand on one
    /// line.
    /// </summary>
    static void Stands(Pen pen, Figure who, float x, float size, Pose pose) => pen.At(x, Ground, size, () => who.Draw(pen, pose));

    static void Rides(Pen pen, float x, float size) => pen.At(x, Ground, size, () => new Rider(Animals.Horse, saul).Draw(pen));

    /// <summary>
    /// Pal.Night has to be written out, because within this class the bare name means this method.
    /// </summary>
    static void Night(Pen pen) => pen.Mark(Shape.Box(-Width / 2, -Height / 2, Width, 120, 14), Mix(Denim, Pal.Night, 0.4f));

    /// <summary>
    /// The foot is the bottom of the basket. The portrait comes first, so that the basket covers
    /// its lower part and Saul seems to sit inside.
    /// </summary>
    static void InBasket(Pen pen, float x, float foot)
    {
        pen.At(x, foot - 62, 0.58f, () => glad.DrawPortrait(pen));
        pen.At(x, foot, 0.6f, () => Things.Basket(pen));
    }

    /// <summary>
    /// The middle is 3 to the side, so the rope hangs in a slight curve.
    /// </summary>
    static void Rope(Pen pen, float x, float from, float to) => pen.Fill(Shape.Tube(Shape.Curve(x, from, x + 3, (from + to) / 2, x, to), 8), Straw, 3);

    /// <summary>Dots that lead from one place to another.</summary>
    static void Way(Pen pen, float x, float toX, float y, float toY)
    {
        // Division by 3f gives 0, 1/3, 2/3 and 1, so the first and last dots lie exactly on the
        // two ends; a whole 3 would put three dots on the start.
        for (int i = 0; i < 4; i++) pen.Mark(Shape.Oval(float.Lerp(x, toX, i / 3f), float.Lerp(y, toY, i / 3f), 6, 6), Sun);
    }

    static void Beams(Pen pen, float x, float y)
    {
        // Three beams lie on one another, from wide to narrow, so the light is strongest in the
        // middle. They spread around x = 0 at the ground, wherever they start: the widest from -92
        // to 92.
        foreach (var (near, far) in new[] { (10f, 92f), (6, 60), (3, 30) })
            pen.Gradient(Shape.Round(2, x - near, y, x + near, y, far, Ground, -far, Ground), y, Ground, Clear(Sun, 0.5f), Clear(Sun, 0.16f));
    }

    /// <summary>A bubble that comes from somebody's mouth.</summary>
    static void Says(Pen pen, float x, float y, float fromX, float fromY, float size = 112)
    {
        float r = size / 2;
        pen.Piece(() =>
        {
            // The tail is drawn before the box, which hides its broad end; only the point towards
            // the mouth sticks out.
            pen.Fill(Shape.Round(2, fromX, fromY, x, y - r * 0.6f, x, y + r * 0.6f), Mix(Sky, Milk, 0.4f), 3);
            pen.Fill(Shape.Box(x - r, y - r, size, size, 20), Mix(Sky, Milk, 0.4f), 4);
        });
    }

    /// <summary>The wall of Damascus.</summary>
    static void Masonry(Pen pen, float top = -84)
    {
        SKPath wall = Shape.Box(-Width / 2, top, Width, Ground - top, 10);
        pen.Mark(wall, Mix(Linen, Clay, 0.18f));
        // Battlements at x = -91, -41, 9 and 59. They begin 16 above the wall and are 24 high, so
        // they reach 8 into it and leave no seam.
        for (int i = 0; i < 4; i++) pen.Mark(Shape.Box(i * 50 - Width / 2 + 4, top - 16, 30, 24, 4), Mix(Linen, Clay, 0.18f));
        // The remainders scatter the stones, but the same way each time. With top = -84, stone 5
        // gets x = 355 % 160 - 88 = -53 and y = -68 + 185 % 156 = -39. The divisor for y shrinks
        // with the wall, which keeps stones above the ground; top has to stay less than Ground -
        // 36.
        for (int i = 0; i < 9; i++) pen.Mark(Shape.Box(i * 71 % 160 - 88, top + 16 + i * 37 % (Ground - top - 36), 34, 13, 4), Clear(Lilac, 0.35f), wall);
    }
}
