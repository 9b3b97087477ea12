/*
 * Paints a small framed scene for a virtue's key and keeps it, so that asking again gives the same
 * picture. Of lays the board, the sky and a strip of meadow, then Draw picks the figures by key,
 * kept inside the field within the frame. The helpers after it set figures on one ground line, y =
 * 56 with y growing downwards, and what is painted later covers what came before.
 */
using System.Collections.Concurrent;

namespace Kelmo.Games.Generics;

/// <summary>What a virtue means, as a small scene: most children who see it can't read its name, which is <c>Texts.Get("faith")</c>.</summary>
public static class VirtuePicture
{
    const float Width = 216, Height = 158, Frame = 9, Ground = 56;

    /// <summary>
    /// Two threads that ask for a new key at once may both draw it, but GetOrAdd keeps one picture
    /// and gives it to both.
    /// </summary>
    static readonly ConcurrentDictionary<string, Picture> drawn = new();

    /// <param name="virtue">One of <see cref="Question.Virtues"/>.</param>
    public static Picture Of(string virtue) => drawn.GetOrAdd(virtue, _ => Pen.Draw(pen =>
    {
        Wood.Box(pen, Width, Height, 34, Milk, 7, gleam: false);
        SKPath field = Shape.Box(Frame - Width / 2, Frame - Height / 2, Width - 2 * Frame, Height - 2 * Frame, 26);
        pen.Mark(field, Mix(Sky, Milk, 0.4f));
        // The green begins at y = 40 and the field ends at 70, so feet at 56 stand within it.
        pen.Mark(Shape.Box(-Width, Ground - 16, 2 * Width, Height, 0), Mix(Meadow, Milk, 0.25f), field);
        pen.Inside(field, () => Draw(pen, virtue));
    }));

    /// <summary>
    /// A key without a case adds no figures, and the bare sky and meadow are kept for it.
    /// </summary>
    static void Draw(Pen pen, string virtue)
    {
        switch (virtue)
        {
            case "faith":
                // The first beam goes from x 50 to 62, above the field, down to -56 to -24 on the
                // ground. Each further one moves 18 at the top but 40 at the bottom, so they fan
                // out.
                for (int i = 0; i < 3; i++) pen.Mark(Shape.Round(3, 50 + 18 * i, -90, 62 + 18 * i, -90, 40 * i - 24, Ground, 40 * i - 56, Ground), Clear(Sun, 0.6f));
                Stand(pen, Cast.Kiro, Pose.Kneel, 0);
                break;
            case "loyalty":
                ShareUmbrella(pen, Cast.Nuva);
                break;
            case "honesty":
                Give(pen, Things.MoneyBag, Cast.Trader);
                break;
            case "gratitude":
                Give(pen, Things.Bouquet, Cast.Nuva);
                break;
            case "kindness":
                Give(pen, Things.Loaf, Cast.PoorWoman);
                break;
            case "respect":
                Two(pen, Cast.Grandfather, Cast.Kiro, Touch.ArmInArm);
                break;
            case "forgiveness":
                Two(pen, Cast.Father, Cast.YoungerSon, Touch.Hug);
                break;
            case "love":
                pen.At(0, 0, 1.6f, () => Things.Heart(pen, Coral));
                Two(pen, Cast.Jesus, Cast.Kiro, Touch.Hug);
                break;
            case "wisdom":
                Stand(pen, Cast.Kiro, Pose.Carry with { Tilt = 8 }, 0);
                pen.At(2, 24, 0.4f, () => Things.OpenBook(pen));
                break;
            case "obedience":
                Stand(pen, Cast.Shepherd, Pose.Point, 26);
                pen.At(-50, Ground, 0.75f, () => Animals.Lamb.Draw(pen));
                break;
        }
    }

    static void Stand(Pen pen, Figure who, Pose pose, float x, bool looksLeft = false) => pen.At(x, Ground, 0.64f, () => who.Draw(pen, pose), flip: looksLeft);

    static void Two(Pen pen, Figure first, Figure second, Touch touch) => pen.At(0, Ground, 0.64f, () => new Pair(first, second, touch).Draw(pen));

    /// <summary>In the rain Kiro stays beside somebody.</summary>
    static void ShareUmbrella(Pen pen, Figure friend)
    {
        foreach (var (x, y) in new[] { (-84, -44), (-72, 0), (-88, 36), (84, -48), (72, -6), (88, 30) }) pen.Fill(Shape.Drop(x, y, 8), Sky, 2);
        // Shrinks the two to fit below the umbrella, yet keeps their feet on the ground: 56 * 0.86
        // + 8 is about 56.
        pen.At(0, 8, 0.86f, () =>
        {
            Stand(pen, friend, Pose.Stand, 38, looksLeft: true);
            pen.Fill(Shape.Box(-3, -52, 6, 72, 2), Honey, 3);
            Stand(pen, Cast.Kiro, Pose.Point, -40);
        });
        // Comes last, so that it covers the upper end of the stick.
        pen.Fill(Shape.Svg($"M-68 -28Q-58 -64 0 -64T68 -28Q50 -38 34 -28Q17 -38 0 -28Q-17 -38 -34 -28Q-50 -38 -68 -28Z"), Coral, 4);
    }

    /// <summary>Kiro holds something out to somebody.</summary>
    static void Give(Pen pen, Action<Pen> thing, Figure other)
    {
        Stand(pen, other, Pose.Welcome, 46, looksLeft: true);
        // The with makes a copy, so Cast.Kiro himself is left as he was.
        Stand(pen, Cast.Kiro with { InRight = hand => hand.At(0, 0, 0.6f, () => thing(hand)) }, Pose.Point, -52);
    }
}
