/*
 * Builds the start menu in front of the story's land, with a glass that has nearly run down and up
 * to four people of the week beside it.
 */
namespace Kelmo.Games.Tavurin;

/// <summary>Kiro leans on the large glass, and the week's people have come to look on.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        StoryLook look = StoryLook.Now;
        var menu = new StartMenu(VN_Menu.StartGame, VN_Menu.Exit);
        // Moves both 170 to the left, into the middle of what the glass leaves free. The menu must
        // have children of these names, or this throws.
        foreach (string name in new[] { "Title", "Play" }) menu.Child(name)!.X -= Hourglass.Room / 2;
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Pictures.Music(look)), new RemembersMute() },
            new Prop(look.LandAt(Daylight.Noon)),
            new SceneObject("People") { look.People.Take(4).Select((who, i) => new Person(who, at: (-520 + i * 165, -330 + i % 2 * 24), scale: 1.3f)) },
            new Hourglass(look, share: 0.9f),
            new Person(Cast.Kiro, at: (216, -335), scale: 1.5f, Gesture.Wave, facesLeft: true) { Angle = Hourglass.Lean },
            menu);
    }
}
