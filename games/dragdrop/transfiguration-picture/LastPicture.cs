namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The window throws its whole picture on the floor, and on the three friends who stand in it.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(Room());

    public static void WithStory(Scene scene)
    {
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Hut.Music) });
        ClosingStory.Build(scene, AppConstants.Theme.transfiguracaojesus, Room());
    }

    static SceneObject Room() => new("Hut")
    {
        new Prop(Pictures.Room),
        new Prop(Pictures.OnTheFloor, at: (0, -180)),
        new Person(Hut.Peter, at: (-270, -270), scale: 1.4f, Gesture.Cheer),
        new Person(Hut.James, at: (0, -300), scale: 1.4f, Gesture.Cheer),
        new Person(Hut.John, at: (270, -270), scale: 1.45f, Gesture.Cheer),
    };
}
