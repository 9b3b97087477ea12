/*
 * Draws one framed scene per virtue and keeps it for later calls. Of paints the card, sky and
 * meadow, then Draw adds the figures for the virtue through Stand, Two or Give. These share the
 * line Ground, so that people stand equally deep in the meadow in every scene.
 */
using System.Collections.Concurrent;
using SkiaSharp;
using static Brotevo.Question;

namespace Brotevo;

/// <summary>What a virtue means, as a small scene: most children who see it can't read its name.</summary>
static class VirtuePicture
{
    const float Width = 216, Height = 158, Frame = 9, Ground = 56;

    static readonly ConcurrentDictionary<QuestionTheme, Picture> drawn = new();

    /// <summary>
    /// Later calls for the same virtue get the stored picture. Two threads asking at once may both
    /// run the drawing, but one result is kept and both receive it.
    /// </summary>
    public static Picture Of(QuestionTheme virtue) => drawn.GetOrAdd(virtue, _ => Pen.Draw(pen =>
    {
        Wood.Box(pen, Width, Height, 34, Milk, 7, gleam: false);
        // The field is the card less its frame on all sides: it starts at (-99, -70) and measures
        // 198 by 140.
        SKPath field = Shape.Box(Frame - Width / 2, Frame - Height / 2, Width - 2 * Frame, Height - 2 * Frame, 26);
        pen.Mark(field, Mix(Sky, Milk, 0.4f));
        // The meadow begins at y 40, 16 above the line on which feet are set, so figures stand in
        // the grass and not on its edge.
        pen.Mark(Shape.Box(-Width, Ground - 16, 2 * Width, Height, 0), Mix(Meadow, Milk, 0.25f), field);
        pen.Inside(field, () => Draw(pen, virtue));
    }));

    /// <summary>
    /// What is drawn later covers what came before, so the order within a case matters. A virtue
    /// without a case would leave just sky and meadow.
    /// </summary>
    static void Draw(Pen pen, QuestionTheme virtue)
    {
        switch (virtue)
        {
            case QuestionTheme.FÉ:
                // Three beams slant down to the left and widen from 12 to 32. The first runs from
                // x 50..62 at the top to -56..-24 on the ground, the last from 86..98 to 24..56.
                // Kiro comes after them and kneels in front.
                for (int i = 0; i < 3; i++) pen.Mark(Shape.Round(3, 50 + 18 * i, -90, 62 + 18 * i, -90, 40 * i - 24, Ground, 40 * i - 56, Ground), Clear(Sun, 0.6f));
                Stand(pen, Cast.Kiro, Pose.Kneel, 0);
                break;
            case QuestionTheme.LEALDADE:
                pen.At(0, -48, 0.8f, () => Things.RainCloud(pen));
                Two(pen, Cast.Kiro, Cast.Nuva, Touch.ArmInArm);
                break;
            case QuestionTheme.HONESTIDADE:
                Give(pen, Things.MoneyBag, Cast.Trader);
                break;
            case QuestionTheme.GRATIDÃO:
                Give(pen, Things.Bouquet, Cast.Nuva);
                break;
            case QuestionTheme.BONDADE:
                Give(pen, Things.Loaf, Cast.PoorWoman);
                break;
            case QuestionTheme.RESPEITO:
                Two(pen, Cast.Grandfather, Cast.Kiro, Touch.ArmInArm);
                break;
            case QuestionTheme.PERDÃO:
                Two(pen, Cast.Father, Cast.YoungerSon, Touch.Hug);
                break;
            case QuestionTheme.AMOR:
                pen.At(0, 0, 1.6f, () => Things.Heart(pen, Coral));
                Two(pen, Cast.Jesus, Cast.Kiro, Touch.Hug);
                break;
            case QuestionTheme.SABEDORIA:
                Stand(pen, Cast.Kiro, Pose.Carry with { Tilt = 8 }, 0);
                pen.At(2, 24, 0.4f, () => Things.OpenBook(pen));
                break;
            case QuestionTheme.OBEDIÊNCIA:
                Stand(pen, Cast.Shepherd, Pose.Point, 26);
                pen.At(-50, Ground, 0.75f, () => Animals.Lamb.Draw(pen));
                break;
        }
    }

    static void Stand(Pen pen, Figure who, Pose pose, float x, bool looksLeft = false) => pen.At(x, Ground, 0.64f, () => who.Draw(pen, pose), flip: looksLeft);

    static void Two(Pen pen, Figure first, Figure second, Touch touch) => pen.At(0, Ground, 0.64f, () => new Pair(first, second, touch).Draw(pen));

    /// <summary>Kiro holds something out to somebody.</summary>
    static void Give(Pen pen, Action<Pen> thing, Figure other)
    {
        // The other one is drawn first, so that Kiro's outstretched hand and the thing in it lie
        // on top. The with expression makes a changed copy, and Cast.Kiro keeps its own hand for
        // the other scenes.
        Stand(pen, other, Pose.Welcome, 46, looksLeft: true);
        Stand(pen, Cast.Kiro with { InRight = hand => hand.At(0, 0, 0.6f, () => thing(hand)) }, Pose.Point, -52);
    }
}
