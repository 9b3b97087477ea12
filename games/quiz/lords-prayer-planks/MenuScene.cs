namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>Jesus kneels between his friends; two words of the prayer hang in the trees.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        string[] words = [Verse.All[0].Missing[0], Verse.All[1].Missing[0]];
        scene.Add(
            Garden.Land(() => 0.4f),
            new Prop(Pictures.Rope, at: (0, 140)),
            new SceneObject("Left", at: (-360, 140)) { Hanging(words[0]) }, new SceneObject("Right", at: (360, 140)) { Hanging(words[1]) },
            new Person(Cast.Peter, at: (-330, -320), scale: 1.25f, Gesture.Pray),
            new Person(Cast.Jesus, at: (0, -330), scale: 1.75f, Gesture.Kneel),
            new Person(Cast.John, at: (330, -320), scale: 1.25f, Gesture.Pray, facesLeft: true),
            Garden.Trunks(),
            new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Garden.Music }));
    }

    /// <summary>A plank that only hangs there.</summary>
    public static SceneObject Hanging(string word) => new("Swing")
    {
        new Sway(3, 3.1f), new Prop(Pictures.Cords), new Prop(Pictures.Plank),
        new Prop(Signs.Of(word)!, Pictures.SignOnPlank, Pictures.SignScale),
        new SceneObject("Text", Pictures.TextOnPlank) { new Label(word, Pictures.OnPlank) },
    };
}
