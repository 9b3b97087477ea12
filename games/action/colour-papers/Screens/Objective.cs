/*
 * Builds the card shown before a level: a tutorial page with the balcony and a row of papers, one
 * for each asked colour with its tally below.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Before a level: which papers it asks for.</summary>
static class Objective
{
    /// <summary>
    /// From one paper to the next. Three colours stand at x -147, 0 and 147, two at -73.5 and 73.5.
    /// </summary>
    const float Wide = 147;

    /// <summary>
    /// The number counts from 0 but the text keys from 1, so card 0 reads objective.1.
    /// </summary>
    public static SceneObject Card(int number, OSI_LevelSettings level, Action begin) => new($"Objective {number}", active: false)
    {
        Ui.Dimmed(0.35f),
        new TutorialPage(Texts.Get($"objective.{number + 1}"), begin, say: null, TutorialPage.Window(
            [
                new Prop(Pictures.Balcony, at: (0, 20), scale: 0.62f),
                .. level.Asked.Select((colour, i) => Wanted(colour, (i - (level.Asked.Count - 1) / 2f) * Wide)),
            ])),
    };

    static SceneObject Wanted(SignedColour colour, float x) => new("Wanted", at: (x, 22))
    {
        new SceneObject("Paper", scale: 1.05f) { new Sway(4, 2), new Image(Pictures.Paper(colour)) },
        new Tally(Pictures.Paper(colour), at: (0, -96)) { Scale = new(0.88f), Count = OSI_UIController.quantityToBeCollected },
    };
}
