/*
 * Builds a two-page tutorial with two different cards from the current theme, a pair of one and a
 * single one of the other. The PageTurner exists first, since the pages take it as an argument,
 * and gets them through m_panels; begin is stored as its AtEnd.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Two pages: find what belongs together, and feed the torch.</summary>
static class Tutorial
{
    public static SceneObject Build(Action begin)
    {
        IReadOnlyList<Thing> things = ThemeBook.Now.Things;
        // Both indexes are read without a check, so the theme must have at least two things.
        Picture first = Cards.Face(things[0].Picture, colour: Mint), second = Cards.Face(things[1].Picture, colour: Rose);
        var tutorial = new PageTurner { AtEnd = begin };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("pairs"), TutorialPage.Window(
                Steps.Small(), Card(first, -300), Card(second, -158), Card(first, -16), Right(-300), Right(-16), TutorialPage.LeadsTo((90, -30), 0.75f),
                new SceneObject("Crows", at: (296, -104), scale: 1.5f) { Animals.Rooster.View(flip: true), new Prop(Pictures.Crow, at: (-64, 76), scale: -0.5f) { new Sway(6) } },
                Hand(-295, -11))),
            new TutorialPage(tutorial, Texts.Get("torch"), TutorialPage.Window(
                Steps.Small(), Card(Pictures.Special(JPP_Cards.Bonus), -270), TutorialPage.LeadsTo((-150, 8)),
                Panels.Burning(60, 0.7f), TutorialPage.LeadsTo((150, 8), 0.75f), Panels.Burning(270, 1.5f), Hand(-262))),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    static Prop Card(Picture picture, float x) => new(picture, at: (x, 6), scale: 0.95f);

    /// <summary>
    /// Takes the same x as the card it marks and adds the offset itself: Right(-300) lands at -252,
    /// beside the middle of Card(first, -300).
    /// </summary>
    static Prop Right(float x) => new(Ui.Right, at: (x + 48, 86), scale: 1.1f);

    static SceneObject Hand(params float[] stops) => new("Hand") { new PointingHand([.. stops.Select(x => new Vector2(x, -14))]) };
}
