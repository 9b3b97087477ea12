/*
 * Holds a small scene for each question, found by its English words, with the point where the
 * answer is missing, and three cards in Told. Of falls back to a picture of the question's topic
 * when no scene has those words, while Has only tells whether there is one. A scene is a delegate
 * that draws with the pen it is given, mostly through the helpers at the end, which share Ground
 * as the line for feet. All places are measured from the middle with y downwards, so Ground at 108
 * lies 10 above the lower edge at 118.
 */
using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>What a question asks, drawn for who can't read it: a scene in which one thing is missing.</summary>
/// <param name="Gap">The middle of what is missing, y downwards.</param>
sealed record Thought(SKPoint Gap, Action<Pen> Draw);

/// <summary>One for each question in questions.txt, by its English words.</summary>
static class Thoughts
{
    /// <summary>A thought is so wide and high, around 0.</summary>
    public const float Width = 190, Height = 236;

    /// <summary>Where feet are.</summary>
    const float Ground = 108;

    /// <summary>
    /// The other two are copies of saul, so he must come first: static fields are set in the order
    /// they are written.
    /// </summary>
    static readonly Figure saul = Cast.Paul with { InRight = null, Stance = Pose.Stand }, blind = saul with { Mood = Mood.Asleep }, glad = saul with { Mood = Mood.Laugh };

    /// <summary>
    /// The keys must equal Ask.En to the letter, capitals and question mark too, or Of falls back.
    /// A key written twice raises no error here: the later scene replaces the earlier one.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Thought> all = new Dictionary<string, Thought>
    {
        ["How was Saul when he set out?"] = new(new(-8, -42), pen => Rides(pen, -6, 1)),
        ["What did Saul have in his bag?"] = new(new(30, -40), pen =>
        {
            Stands(pen, saul, -52, 0.62f, Pose.Point);
            pen.At(34, Ground, 0.9f, () => Things.Sack(pen, Linen));
        }),
        ["Where was Saul going?"] = new(new(44, -68), pen =>
        {
            Way(pen, -60, 70, 16, -4);
            Rides(pen, -26, 0.72f);
        }),
        ["Where did the light come from?"] = new(new(0, -62), pen =>
        {
            // The light comes first, because what is drawn later covers what is there; otherwise
            // the beams would lie over Saul.
            Beams(pen, 0, -62);
            Stands(pen, saul with { Mood = Mood.Surprised }, 0, 0.62f, Pose.Kneel);
        }),
        ["Which name did the voice call?"] = new(new(18, -40), pen =>
        {
            Beams(pen, -70, -104);
            // The bubble has its middle on the gap. At 112 it shows a rim of 8 around the 96 that
            // ThoughtBubble draws there, and its tail points to where the beams begin.
            Says(pen, 18, -40, -58, -88);
            Stands(pen, saul with { Mood = Mood.Surprised }, 10, 0.55f, Pose.Kneel);
        }),
        ["How many days was Saul blind?"] = new(new(0, -62), pen =>
        {
            pen.At(-66, 2, 1, () => Ui.Centred(Pen.Draw(Things.SunWithRays), 48).Draw(pen.Canvas));
            pen.At(66, 2, 1, () => Ui.Centred(Pen.Draw(Things.Moon), 44).Draw(pen.Canvas));
            Stands(pen, blind, 0, 0.78f, Pose.Sit);
        }),
        ["What did Saul eat in those days?"] = new(new(38, -8), pen =>
        {
            Stands(pen, blind, -44, 0.85f, Pose.Stand);
            pen.At(38, Ground, 0.62f, () => Things.Table(pen));
        }),
        ["Where did Saul wait?"] = new(new(0, -58), pen =>
        {
            Stands(pen, blind, -32, 0.66f, Pose.Sit);
            pen.At(52, Ground, 0.6f, () => Things.Hourglass(pen));
        }),
        ["Who told Ananias where Saul was?"] = new(new(-42, -50), pen =>
        {
            // Here the bubble holds the one who is spoken of, so it stands beside the gap at -42
            // and not around it.
            Says(pen, 48, -50, 4, -44, size: 56);
            pen.At(48, -50, 0.48f, () => blind.DrawPortrait(pen));
            Stands(pen, Cast.Ananias, 20, 0.6f, Pose.Think);
        }),
        ["How did Ananias feel on his way to Saul?"] = new(new(-36, -26), pen =>
        {
            Stands(pen, Cast.Ananias with { InRight = null, InLeft = null }, -36, 0.86f, Pose.Walk(0.1f));
            Stands(pen, blind, 56, 0.56f, Pose.Sit);
        }),
        ["How was Saul when he could see again?"] = new(new(-30, -26), pen =>
        {
            Stands(pen, Cast.Ananias with { Mood = Mood.Laugh }, 52, 0.62f, Pose.Welcome);
            Stands(pen, saul, -30, 0.86f, Pose.Stand);
        }),
        ["What made Saul strong again?"] = new(new(-50, 50), pen =>
        {
            Stands(pen, glad, 42, 0.72f, Pose.Cheer);
            pen.At(42, -22, 1, () => Things.Rock(pen));
        }),
        ["What did Saul go down the wall in?"] = new(new(16, 50), pen =>
        {
            Masonry(pen);
            // The rope ends at 20, behind the gap for the basket, which reaches from 2 to 98 when
            // it is 96 high. So no wall is seen between them.
            Rope(pen, 16, -74, 20);
            pen.At(16, -16, 0.62f, () => glad.DrawPortrait(pen));
        }),
        ["When did Saul go down the wall?"] = new(new(40, -60), pen =>
        {
            // The lower wall leaves sky for the gap, whose answer is a time of day.
            Masonry(pen, top: -20);
            Rope(pen, -34, -30, 40);
            InBasket(pen, -34, 84);
        }),
        ["What held the basket?"] = new(new(10, -36), pen =>
        {
            // No rope is drawn, since it is the answer: the gap sits where it would hang, above
            // the basket.
            Masonry(pen);
            InBasket(pen, 10, 100);
        }),
    };

    /// <summary>What is told after each level, on a card: the next one asks for it.</summary>
    public static readonly IReadOnlyList<Picture> Told =
    [
        Card(pen =>
        {
            // The suns stand at -54, 0 and 54, and at 52 wide they just don't touch.
            for (int i = -1; i <= 1; i++) pen.At(i * 54, -78, 1, () => Ui.Centred(Pen.Draw(Things.SunWithRays), 52).Draw(pen.Canvas));
            Stands(pen, blind, -36, 0.78f, Pose.Sit);
            pen.At(50, Ground, 0.52f, () => Things.Table(pen));
        }),
        Card(pen =>
        {
            // The night reaches from -118 down to 2, and the wall, which begins at -34, is drawn
            // over its lower part. The other way round the sky would hide the battlements.
            pen.Mark(Shape.Box(-Width / 2, -Height / 2, Width, 120, 14), Mix(Denim, Night, 0.4f));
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
    public static Thought Of(Question question) => all.GetValueOrDefault(question.Ask.En) ?? new(new(0, -56), pen =>
    {
        // The topic fills 2 to 106, below a gap of 96 around -56, which ends at -8. Without a
        // topic nothing is drawn, and only the gap is left to see.
        if (QuestionTopic.Of(question, ThemeBook.Now.Things) is Picture about) pen.At(0, 54, 1, () => Ui.Centred(about, 104).Draw(pen.Canvas));
    });

    /// <summary>Whether it has a drawing of its own.</summary>
    public static bool Has(Question question) => all.ContainsKey(question.Ask.En);

    /// <summary>
    /// The frame is 10 larger than a thought on each side, 210 by 256, so a scene made for Width
    /// and Height fits in. The line is set back to 4 before draw, as ThoughtBubble does, so that
    /// figures look alike in both.
    /// </summary>
    static Picture Card(Action<Pen> draw) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Box(-Width / 2 - 10, -Height / 2 - 10, Width + 20, Height + 20, 24), Milk, 6);
        pen.Line = 4;
        draw(pen);
    });

    static void Stands(Pen pen, Figure who, float x, float size, Pose pose) => pen.At(x, Ground, size, () => who.Draw(pen, pose));

    static void Rides(Pen pen, float x, float size) => pen.At(x, Ground, size, () => new Rider(Animals.Horse, saul).Draw(pen));

    /// <summary>
    /// The head comes before the basket, whose rim then covers its lower part. It is 62 above foot:
    /// with foot at 100 the portrait is at 38.
    /// </summary>
    static void InBasket(Pen pen, float x, float foot)
    {
        pen.At(x, foot - 62, 0.58f, () => glad.DrawPortrait(pen));
        pen.At(x, foot, 0.6f, () => Things.Basket(pen));
    }

    static void Rope(Pen pen, float x, float from, float to) => pen.Fill(Shape.Tube(Shape.Curve(x, from, x + 3, (from + to) / 2, x, to), 8), Straw, 3);

    /// <summary>Dots that lead from one place to another.</summary>
    static void Way(Pen pen, float x, float toX, float y, float toY)
    {
        // Dividing by 3 puts the first and the last of the four dots right on the ends: from -60
        // to 70 they are at about -60, -17, 27 and 70.
        for (int i = 0; i < 4; i++) pen.Mark(Shape.Oval(float.Lerp(x, toX, i / 3f), float.Lerp(y, toY, i / 3f), 6, 6), Sun);
    }

    static void Beams(Pen pen, float x, float y)
    {
        // Three see-through cones lie over each other, so the middle is brightest. Only their
        // upper end follows x; on the ground they spread around 0, so a light at -70 falls aslant
        // into the scene.
        foreach (var (near, far) in new[] { (10f, 92f), (6, 60), (3, 30) })
            pen.Gradient(Shape.Round(2, x - near, y, x + near, y, far, Ground, -far, Ground), y, Ground, Clear(Sun, 0.5f), Clear(Sun, 0.16f));
    }

    /// <summary>A bubble that comes from somebody's mouth.</summary>
    static void Says(Pen pen, float x, float y, float fromX, float fromY, float size = 112)
    {
        float r = size / 2;
        pen.Piece(() =>
        {
            // The tail runs to the middle of the bubble, and the box that is drawn after it hides
            // that broad end.
            pen.Fill(Shape.Round(2, fromX, fromY, x, y - r * 0.6f, x, y + r * 0.6f), Mix(Sky, Milk, 0.4f), 3);
            pen.Fill(Shape.Box(x - r, y - r, size, size, 20), Mix(Sky, Milk, 0.4f), 4);
        });
    }

    /// <summary>The wall of Damascus.</summary>
    static void Masonry(Pen pen, float top = -84)
    {
        SKPath wall = Shape.Box(-Width / 2, top, Width, Ground - top, 10);
        pen.Mark(wall, Mix(Linen, Clay, 0.18f));
        // Four battlements, 50 apart, begin at -91, -41, 9 and 59. Each reaches 8 down into the
        // wall, so that no seam is seen.
        for (int i = 0; i < 4; i++) pen.Mark(Shape.Box(i * 50 - Width / 2 + 4, top - 16, 30, 24, 4), Mix(Linen, Clay, 0.18f));
        // The remainders scatter the bricks without chance, so the wall looks the same each time:
        // the first three begin at -88, -17 and 54. The height left after taking off 36 keeps them
        // above the foot of the wall; it must stay above zero, so top has to be less than 72.
        for (int i = 0; i < 9; i++) pen.Mark(Shape.Box(i * 71 % 160 - 88, top + 16 + i * 37 % (Ground - top - 36), 34, 13, 4), Clear(Lilac, 0.35f), wall);
    }
}
