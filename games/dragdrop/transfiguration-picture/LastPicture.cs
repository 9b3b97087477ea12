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
        new Prop(Pictures.Sunlight, at: (0, Pictures.WindowY)),
        new Prop(Pictures.OnTheFloor, at: (0, -180)),
        InLight(Hut.Peter, (-490, -215), Rose),
        InLight(Hut.James, (-330, -290), Sun),
        InLight(Hut.John, (400, -235), Lilac),
    };

    /// <summary>Who stands in coloured light has its colour.</summary>
    static Person InLight(Figure who, Place at, SKColor colour)
    {
        var friend = new Person(who, at, scale: 1.4f, Gesture.Cheer);
        friend.View.Tint = Mix(colour, Milk, 0.6f);
        return friend;
    }
}
