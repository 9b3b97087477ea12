/*
 * Builds the card game's tutorial as one scene object. Build makes the PageTurner before the
 * pages, because each TutorialPage takes the turner that it belongs to; then it hands the finished
 * pages back through m_panels. The caller's begin goes into AtEnd, and the small helpers below
 * place what the pages show.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Two pages: find what belongs together while the torch burns, and feed it.</summary>
static class Tutorial
{
    public static SceneObject Build(Action begin)
    {
        Picture first = Cards.Face(ThemeBook.Now.Things[0].Picture, colour: Mint);
        var tutorial = new PageTurner { AtEnd = begin };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("pairs"), TutorialPage.Window(
                Daybreak.At(0), Card(first, -290), Card(Pictures.Back, -140), Card(first, 10), Right(-290), Right(10), BurnsDown(250), Hand(-285, 15))),
            new TutorialPage(tutorial, Texts.Get("torch"), TutorialPage.Window(
                Daybreak.At(0), Card(Pictures.Special(JPP_Cards.Bonus), -270), TutorialPage.LeadsTo((-150, 8)),
                Panels.Burning(60, 0.7f), TutorialPage.LeadsTo((150, 8), 0.75f), Panels.Burning(270, 1.5f), Hand(-262))),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    /// <summary>The time that there is: again and again the flame gets smaller.</summary>
    static SceneObject BurnsDown(float x)
    {
        const float Seconds = 6, Highest = 1.5f, Lowest = 0.5f;
        SceneObject torch = Panels.Burning(x, Highest);
        torch.Scale *= 1.3f;
        // The flame is found by its name, so Panels.Burning must keep a child called "Flame"; the
        // exclamation mark checks nothing when it runs.
        SceneObject flame = torch.Child("Flame")!;
        // The remainder runs from 0 to 1 every 6 seconds: after 3 seconds the scale is 1.0, near
        // the end almost 0.5, and then it jumps back to 1.5.
        torch.Add(new EachFrame(() => flame.Scale = new Vector2(float.Lerp(Highest, Lowest, (float)(Time.Now / Seconds % 1)))));
        return torch;
    }

    static Prop Card(Picture picture, float x) => new(picture, at: (x, 6), scale: 0.95f);

    static Prop Right(float x) => new(Ui.Right, at: (x + 48, 86), scale: 1.1f);

    static SceneObject Hand(params float[] stops) => new("Hand") { new PointingHand([.. stops.Select(x => new Vector2(x, -14))]) };
}
