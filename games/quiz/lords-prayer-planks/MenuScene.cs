namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>Jesus kneels between his friends; the first words of the prayer hang in the trees.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        string[] words = Texts.Get("menu").Split(' ');
        scene.Add(
            Garden.Land(() => 0.4f),
            new Prop(Pictures.Rope, at: (0, 130)),
            new SceneObject("Left", at: (-360, 130)) { Hanging(words[0]) }, new SceneObject("Right", at: (360, 130)) { Hanging(words[1]) },
            new Person(Cast.Peter, at: (-310, -320), scale: 1.7f, Gesture.Pray), new Person(Cast.Jesus, at: (0, -330), scale: 1.8f, Gesture.Kneel), new Person(Cast.John, at: (310, -320), scale: 1.7f, Gesture.Pray, facesLeft: true),
            Garden.Trunks(),
            new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Garden.Music }));
    }

    /// <summary>A plank that only hangs there.</summary>
    public static SceneObject Hanging(string word) => new("Swing")
    {
        new Sway(3, 3.1f), new Prop(Pictures.Cords), new Prop(Pictures.Plank),
        new SceneObject("Word", at: (0, Pictures.PlankMiddle)) { new Label(word, new TextStyle(42, Cocoa, Weight.Bold) { Width = 236, Lines = 1 }) },
    };
}
