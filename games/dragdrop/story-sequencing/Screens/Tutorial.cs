/*
 * Builds the two pages that teach the game with its own numbers and rings, but with an apple for a
 * story. The first page shows a number being carried to its ring, the second a check that finds
 * two mistakes. The page turner holds the pages and is given the action for the end, which starts
 * the game.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>Two pages that show it with another story, which can only go one way: an apple is eaten.</summary>
static class Tutorial
{
    const float Hook = -62;

    /// <summary>
    /// The right order is whole, bitten, core, but the pages hang them as core, whole, bitten. So
    /// 3, 1, 2 would be right there, and on the second page only the 1 is.
    /// </summary>
    static readonly Picture whole = Example(0), bitten = Example(1), core = Example(2);

    public static SceneObject Build(Action atEnd)
    {
        // The turner has to exist first, because each page is given it; its pages are set
        // afterwards.
        var tutorial = new PageTurner { AtEnd = atEnd };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("drag"), TutorialPage.Window(
                Lawn(), Hung(core, -240), Hung(whole, 0), Hung(bitten, 240), Ring(-240), Ring(0), Ring(240),
                TutorialPage.Carry(new Prop(Pictures.Numbers[0], at: (-122, -76), scale: 0.66f), new(0, Hook)))),
            new TutorialPage(tutorial, Texts.Get("check"), TutorialPage.Window(
                Lawn(), Hung(core, -120), Hung(whole, 60), Hung(bitten, 240),
                Wrong(Pictures.Numbers[1], -120), new Prop(Pictures.RightNumbers[0], at: (60, Hook), scale: 0.66f), Wrong(Pictures.Numbers[2], 240),
                new Prop(Why.Heart, at: (-286, 84), scale: 0.5f),
                new Prop(RoundButton.Look(Icon.Check, Olive, radius: 60), at: (-290, -30), scale: 0.9f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-276, -24)) })),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    /// <summary>Waits for its number.</summary>
    static Prop Ring(float x) => new(Pictures.Ring, at: (x, Hook), scale: 0.66f);

    static SceneObject Wrong(Picture number, float x) => new("Wrong", at: (x, Hook), scale: 0.66f)
    {
        new Prop(number), new Prop(Ui.Wrong, at: (40, 38), scale: 0.9f),
    };

    static Prop Lawn() => new(Garden.Piece);

    static Prop Hung(Picture picture, float x) => new(picture, at: (x, 32), scale: 0.72f);

    static Picture Example(int bites) => Ui.Framed(Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-110, -90, 220, 180, 0), Mix(Sky, Milk, 0.4f));
        pen.Mark(Shape.Oval(0, 110, 170, 66), Mix(Straw, Milk, 0.3f));
        pen.At(0, 6, 1.08f, () => DrawApple(pen, bites));
    }, SkiaSharp.SKRect.Create(-110, -90, 220, 180)), 220, 180);

    /// <param name="bites">0: it is whole, 1: one side has been bitten off, 2: only the core is left.</param>
    static void DrawApple(Pen pen, int bites)
    {
        SKPath apple = Shape.Svg($"M0 -36C-24 -56 -68 -48 -68 -2C-68 40 -34 66 -14 62Q0 56 14 62C34 66 68 40 68 -2C68 -48 24 -56 0 -36Z"), left = apple, skin = apple;
        // Take picks the sides: none for 0, the right one for 1, and the left one as well for 2.
        foreach (int side in new[] { 1, -1 }.Take(bites))
        {
            // The bite out of the skin is 12 larger in each radius than the one out of the flesh,
            // so a pale rim of flesh shows along it.
            SKPath Bite(float more) => Shape.Oval(side * 74, -18, 44 + more, 26 + more).Plus(Shape.Oval(side * 72, 18, 48 + more, 28 + more));
            left = left.Minus(Bite(0));
            skin = skin.Minus(Bite(12));
        }
        pen.Stroke(Shape.Curve(0, -34, 2, -52, 10, -68), Chestnut, 9);
        pen.Fill(Shape.Svg($"M10 -56C18 -78 44 -80 54 -70C46 -52 26 -46 10 -56Z"), Meadow, 4);
        pen.Fill(left, Linen, 6);
        pen.Mark(skin, Pomegranate);
        if (bites == 0) pen.Stroke(Shape.Curve(-46, -8, -42, -26, -28, -34), Clear(Milk, 0.7f), 9);
        if (bites == 2) foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 8, 4, 4, 8), Cocoa);
    }
}
