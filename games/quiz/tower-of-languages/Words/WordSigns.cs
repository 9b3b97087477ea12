using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.TorreDeBabel2;

/// <summary>
/// What each of the story's words means, as a small picture. It stands in the question and in the word book, so that a child
/// who can't read yet finds the right page.
/// </summary>
static class WordSigns
{
    const float Size = 112;

    /// <summary>In the order of words.json.</summary>
    public static readonly IReadOnlyList<Picture> All =
    [
        Sign(Wardrobe.Picture("God's light")),
        Sign(Ui.Heart),
        Sign(Heads(0, 1, 3, 2)),
        Sign(Pen.Draw(Things.UnfinishedTower)),
        Sign(Pen.Draw(pen =>                                          // made
        {
            pen.At(0, 0, 1, () => Things.Bricks(pen));
            pen.At(34, -60, 1.3f, () => Held.Hammer(pen), 30);
        })),
        Sign(Pen.Draw(pen =>                                          // speak
        {
            Pictures.Builders[1].DrawPortrait(pen);
            pen.At(76, -58, 1, () => DrawBubble(pen, () => Icons.Draw(pen, Icon.Sound, Pomegranate, Clear(Plum, 0.2f))));
        })),
        Sign(Pen.Draw(pen =>                                          // languages
        {
            pen.At(-16, -38, 1, () => Ui.Language("en").Draw(pen.Canvas));
            pen.At(16, 38, 1, () => Ui.Language("ja").Draw(pen.Canvas));
        }, SKRect.Create(-86, -76, 172, 152))),
        Sign(Pen.Draw(pen =>                                          // different
        {
            pen.Line = 7;
            pen.Fill(Shape.Oval(-52, 0, 44, 44), Coral, 8);
            pen.Fill(Shape.Round(8, 54, -50, 104, 44, 4, 44), Lake, 8);
        })),
        Sign(Pen.Draw(pen =>                                          // they
        {
            foreach (int side in new[] { -1, 1 }) pen.At(side * 46, 0, 1, () => (Pictures.Builders[side < 0 ? 0 : 3] with { InRight = null }).Draw(pen, Pose.Stand));
        })),
        Sign(Pen.Draw(pen =>                                          // confused
        {
            (Pictures.Builders[0] with { Mood = Mood.Surprised }).DrawPortrait(pen);
            foreach (int side in new[] { -1, 1 })
                pen.At(side * 66, -56, 1.4f, () => Icons.Draw(pen, Icon.Help, Pomegranate, Clear(Plum, 0.2f)), side * 16);
        }, SKRect.Create(-92, -96, 184, 150))),
        Sign(Pen.Draw(pen =>                                          // gave up
        {
            (Pictures.Builders[3] with { Mood = Mood.Sad }).DrawPortrait(pen);
            pen.At(52, 46, 0.6f, () => Things.Bricks(pen));
            pen.At(62, 34, 1, () => Ui.Wrong.Draw(pen.Canvas));
        })),
    ];

    static Picture Sign(Picture drawing) => Ui.Centred(drawing, Size);

    static Picture Heads(params int[] builders) => Pen.Draw(pen =>
    {
        foreach (var (i, who) in builders.Index()) pen.At((i % 2 - 0.5f) * 112, i / 2 * 96, 1, () => Pictures.Builders[who].DrawPortrait(pen));
    });

    static void DrawBubble(Pen pen, Action inside)
    {
        pen.Line = 5;
        pen.Fill(Shape.Oval(0, 0, 52, 44).Plus(Shape.Round(3, -30, 20, -58, 52, -4, 36)), Milk, 0);
        inside();
    }
}
