/*
 * Sets up the menu: a picture of the beach with fish, box and hole, and a start menu that leads to
 * the first land or back to the shelf.
 */
namespace Kelmo.Games.HistoriaJonas2;

/// <summary>The fish has just left Jonah on the beach, and the road to Nineveh lies before him.</summary>
static class MenuScene
{
    /// <summary>
    /// The levels play this same clip as their music.
    /// </summary>
    public static readonly AudioClip Song = Sounds.Music("desert", new Dress(Pace: 1.04, Lead: "marimba"));

    public static void Build(Scene scene)
    {
        var menu = new HJ2_MenuManager { music = Song };
        // This is static and outlives a scene, so a value left from an earlier game is put back
        // here, each time the menu is built.
        HJ2_GameManager.shouldDestroyTutorialCanvas = false;
        scene.Add(
            new SceneObject("Menu") { menu },
            new Prop(Pictures.Beach),
            new SceneObject("Fish", at: (445, 95), scale: 0.58f)
            {
                new Swing { Vertical = 7, Frequency = 1.3f }, new SceneObject("Look") { new AnimalView(Animals.GreatFish) { FacesLeft = true } },
            },
            new Prop(Above.Palm, at: (-560, -110), scale: 2.3f), new Prop(Above.Rock, at: (-600, -290), scale: 2),
            new Prop(Above.Hole, at: (250, -215), scale: 2.3f), new Prop(Above.Bush, at: (560, -250), scale: 2.2f),
            new Prop(Above.Crate, at: (-65, -215), scale: 2.3f),
            new Person(Pictures.Jonah, at: (-250, -300), scale: 1.6f, Gesture.Push),
            new StartMenu(() => menu.GoToScene(Land.SceneOf(0)), WayOut.ToShelf));
    }
}
