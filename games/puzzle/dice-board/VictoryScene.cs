/*
 * Builds the closing scene: story pages on a canvas get the whirlwind and the summit as pictures,
 * and the game manager's FinishGame is called at their end.
 */
namespace Kelmo.Games.EliasEliseu2;

/// <summary>The end of the story, which begins the tale of the burnt track.</summary>
static class VictoryScene
{
    public static void Build(Scene scene) => scene.Add(new Canvas
    {
        new StoryPages(Texts.Story("end"), [Whirlwind(), LastPicture.Summit()], atEnd: EE2_GameManager.instance.FinishGame),
    });

    static SceneObject Whirlwind() => new("Whirlwind")
    {
        new Prop(Scenery.Heaven),
        new Prop(wind, at: (-40, -330), scale: 2.6f), new Prop(chariot, at: (-60, -220), scale: 1.7f),
        new Person(Cast.Elijah, at: (-80, -150), scale: 1.1f, Gesture.Welcome),
        new SceneObject("Horse", at: (230, -230), scale: 1.5f) { new AnimalView(Animals.HorseOfFire) },
    };

    /// <summary>
    /// Drawn once, when the class is first used; each Whirlwind only places them anew, at its own
    /// scale.
    /// </summary>
    static readonly Picture wind = Pen.Draw(Things.Whirlwind), chariot = Pen.Draw(Things.Chariot);
}
