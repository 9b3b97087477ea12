namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The window throws its whole picture on the floor, and on the three friends who stand in it.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(Room());

    public static void WithStory(Scene scene)
    {
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Hall.Music) });
        ClosingStory.Build(scene, AppConstants.Theme.transfiguracaojesus, Room());
    }

    static SceneObject Room() => new("Hall")
    {
        new Prop(Pictures.Morning),
        InLight(Hall.Peter, (-420, -250), Rose),
        InLight(Hall.James, (-250, -320), Sun),
        InLight(Hall.John, (310, -260), Lilac),
    };

    /// <summary>Who stands in coloured light has its colour.</summary>
    static Person InLight(Figure who, Place at, SKColor colour)
    {
        var friend = new Person(who, at, scale: 1.4f, Gesture.Cheer);
        friend.View.Tint = Mix(colour, Milk, 0.6f);
        return friend;
    }
}
