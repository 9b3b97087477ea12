/*
 * Shows the aim of the game as one small moving picture, using the menu's heart as its example.
 * Flowers draws the heart twice: complete in the window, and growing bed by bed in the garden. The
 * delays tell the story in order, first the flowers, then the large picture together with the
 * small one in the first frame.
 */
namespace Kelmo.Games.JardimDeSalomao;

/// <summary>What it is all for: what is in the king's window grows in the beds, and the first of five frames gets its picture.</summary>
static class Goal
{
    const float Drawn = 0.46f, Sown = 0.31f, GrowsAfter = 0.6f, Row = 0.09f, PictureAfter = 2;

    public static TutorialPage Page(Action next) => new(Texts.Get("goal"), next, say: null, TutorialPage.Window(
        new Prop(Pictures.Lawn), new Prop(Pictures.Wall, at: (-176, 0)),
        new SceneObject("Window", at: (-292, -12), Drawn)
        {
            new Prop(Pictures.Window), new SceneObject("Drawing", scale: Pictures.Drawn) { Flowers(grow: false) },
        },
        new SceneObject("Garden", at: (-46, 0), Sown) { new Prop(Pictures.Paths), Flowers(grow: true) },
        TutorialPage.LeadsTo(at: (92, 10), scale: 0.7f),
        new Prop(Pictures.Reward, at: (254, 30)) { new PopIn(PictureAfter) },
        new SceneObject("Frames", at: (254, -94), scale: 0.64f) { Enumerable.Range(0, 5).Select(Frame) }));

    static SceneObject Frame(int number) => new("Frame", at: ((number - 2) * 74, 0))
    {
        new Prop(Pictures.EmptyFrame),
        new Prop(Pictures.FirstFramed, active: number == 0) { new PopIn(PictureAfter) },
    };

    /// <summary>The heart, as large as there is room.</summary>
    static SceneObject Flowers(bool grow)
    {
        Section section = Section.Around(Pictures.Heart);
        var flowers = new SceneObject("Flowers", at: section.Offset, section.Scale);
        foreach (var (i, digit) in Pictures.Heart.Index())
        {
            if (digit == '0') continue;
            var flower = new Prop(Pictures.Beds[digit - '0'], Pictures.PlaceOf(i));
            // Column plus row sets the delay, so the heart grows diagonally from the upper left:
            // bed 23 is in row 2, column 3, and waits 0.6 + 5 * 0.09 = 1.05.
            if (grow) flower.Add(new PopIn(GrowsAfter + (i % SS1_DrawInfos.Side + i / SS1_DrawInfos.Side) * Row));
            flowers.Add(flower);
        }
        return flowers;
    }
}
