/*
 * Builds the opening scene in the kitchen, with the family, the animals and some food, and lays
 * the start menu over it. The menu's controller is given the kitchen tune, the same clip that
 * belongs to the first level.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

/// <summary>Martha has something on her mind, and the cat on hers.</summary>
static class MenuScene
{
    /// <summary>
    /// The cat rears at x 330, just left of the fish at 520, so moving one means moving the other.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new Prop(Bethany.Kitchen),
        new Prop(Pen.Draw(Things.BreadBasket), at: (-560, -190), scale: 1.1f),
        new Person(Cast.Lazarus, at: (-130, -200), scale: 1.25f, Gesture.Sit), new Person(Cast.MaryOfBethany, at: (30, -190), scale: 1.25f, Gesture.Sit),
        new SceneObject("Hen", at: (180, -215), scale: 1.2f) { Animals.HenWithChicks.View() },
        new Person(Cast.Martha, at: (-390, -330), scale: 2, Gesture.Think),
        new Prop(Pictures.Jar, at: (-590, -372), scale: 1.9f),
        new SceneObject("Cat", at: (330, -318), scale: 2.1f) { (Animals.Cat with { Does = Doing.Rear }).View() },
        new Prop(Pen.Draw(Things.FishOnPlate), at: (520, -250), scale: 1.5f),
        new StartMenu(new MenuController { m_soundTrack = Songs.Kitchen }));
}
