namespace Kelmo.Games.TesouroCeu;

/// <summary>How the game ends: the chest stands open, its three pictures shine, and the week's people are glad.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        ChestScene.OpenRoom(scene);
        scene.Add(new Onlookers([new(-520, -345), new(420, -345)], scale: 1.2f, Gesture.Cheer));
    }
}
