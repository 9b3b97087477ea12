namespace MuralhasDeJerico2;

/// <summary>The walls lie there like cards, and Kiro's car stands on top with its flag. Or a snake sits on it.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        scene.Add(new Prop(Scenery.Desert));
        (float X, float Y, float Angle, float Size)[] walls =
        [
            (-430, -190, 74, 1.4f), (430, -190, -74, 1.4f),
            (-270, -262, 82, 1.6f), (270, -262, -82, 1.6f),
            (-60, -310, 88, 1.7f), (150, -320, -90, 1.7f),
        ];
        foreach (var (x, y, angle, size) in walls) scene.Add(new Prop(Pictures.Wall, at: (x, y), scale: size) { Angle = angle });
        scene.Add(
            new Person(Cast.Joshua with { Mood = Mood.Laugh }, at: (-510, -330), scale: 1.6f, Gesture.Cheer),
            new Person(Cast.Rahab with { Mood = Mood.Laugh }, at: (-370, -345), scale: 1.5f, Gesture.Cheer),
            new Prop(Pictures.Flag, at: (-95, -120), scale: 1.5f), new Prop(Pictures.KiroCar[0], at: (0, -180), scale: 1.9f),
            new Prop(Pictures.GrumoCar[0], at: (430, -350), scale: 1.5f));
    }

    /// <summary>A snake has made itself at home on the bonnet, and one wheel rolls on alone.</summary>
    public static SceneObject[] SnakeInTheCar() =>
    [
        new Prop(Scenery.Jericho, at: (0, 60), scale: 0.5f),
        new Prop(Pictures.KiroCar[0], at: (90, Why.Ground + 4), scale: 1.15f) { Angle = -7 },
        new Prop(Pictures.Snake, at: (175, Why.Ground + 66), scale: 0.75f),
        new Prop(Pictures.Wheel, at: (262, Why.Ground), scale: 0.75f),
    ];

    /// <summary>Kiro's car beside the board with its best times.</summary>
    public static SceneWindow BestTimes(BestThree times) => EndPanel.Window(
        new Prop(Scenery.Jericho, at: (0, 40), scale: 0.5f), new Prop(Pictures.FallenWall, at: (-236, -66), scale: 1.8f),
        new Prop(Pictures.KiroCar[0], at: (-205, -88), scale: 0.72f),
        new SceneObject("Paper", at: (72, 0)) { new Image(Pictures.Board) }, new SceneObject("Times", at: (72, 0)) { times });
}
