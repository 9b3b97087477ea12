/*
 * Builds a page turner with two drawn pages. The first shows the pictures out of order (hen, egg,
 * chick) while a number is carried to the ring under the egg; the second shows them in order with
 * their right numbers, beside the tick. The small helpers place pictures, rings and numbers in a
 * page's window.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>Two pages that show it with another story, which every child knows: the egg, the chick, the hen.</summary>
static class Tutorial
{
    /// <summary>
    /// Shared by the rings and the goal of the carried number, so that both stay at one height.
    /// </summary>
    const float Hook = -62;

    static readonly Picture egg = Example(pen => pen.At(0, 40, 1.5f, () => Things.Egg(pen))), chick = Example(pen => pen.At(0, 66, 1.5f, () => Animals.Chick.Draw(pen))),
        hen = Example(pen => pen.At(0, 76, 1.25f, () => Animals.Hen.Draw(pen)));

    public static SceneObject Build(Action atEnd)
    {
        var tutorial = new PageTurner { AtEnd = atEnd };
        // Set after construction, because each page takes the turner itself.
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("drag"), TutorialPage.Window(
                Wall(), Hung(hen, -240, 0.72f), Hung(egg, 0, 0.72f), Hung(chick, 240, 0.72f), Ring(-240), Ring(0), Ring(240),
                TutorialPage.Carry(new Prop(Pictures.Numbers[0], at: (-122, -76), scale: 0.66f), new(0, Hook)))),
            new TutorialPage(tutorial, Texts.Get("check"), TutorialPage.Window(
                Wall(), new Prop(RoundButton.Look(Icon.Check, Olive, radius: 60), at: (-290, 0)), TutorialPage.LeadsTo((-200, 0), 0.8f),
                Hung(egg, -40, 0.62f), Hung(chick, 110, 0.62f), Hung(hen, 260, 0.62f),
                Number(Pictures.RightNumbers[0], -40), Number(Pictures.RightNumbers[1], 110), Number(Pictures.RightNumbers[2], 260))),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    /// <summary>Waits for its number.</summary>
    static Prop Ring(float x) => new(Pictures.Ring, at: (x, Hook), scale: 0.66f);

    static Prop Wall() => new(Street.Bare);

    static Prop Hung(Picture picture, float x, float scale = 0.9f) => new(picture, at: (x, 32), scale);

    static Prop Number(Picture number, float x) => new(number, at: (x, -76), scale: 0.8f);

    static Picture Example(Action<Pen> draw) => Ui.Framed(Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-110, -90, 220, 180, 0), Mix(Sky, Milk, 0.4f));
        // The oval's centre lies below the picture's lower edge at 90, so just its upper part
        // shows, as a hill.
        pen.Mark(Shape.Oval(0, 110, 170, 66), Meadow);
        draw(pen);
    }, SkiaSharp.SKRect.Create(-110, -90, 220, 180)), 220, 180);
}
