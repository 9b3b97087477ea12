namespace MuralhasDeJerico2;

/// <summary>The walls lie there like cards, and Kiro's car stands on top with its flag. Or a palm lies on it.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        scene.Add(new Prop(Scenery.Desert.In(Daylight.Dawn)));
        (float X, float Y, float Angle, float Size)[] walls = [(-430, -190, 74, 1.4f), (430, -190, -74, 1.4f), (-270, -262, 82, 1.6f), (270, -262, -82, 1.6f), (-60, -310, 88, 1.7f), (150, -320, -90, 1.7f)];
        foreach (var (x, y, angle, size) in walls) scene.Add(new Prop(Pictures.Wall, at: (x, y), scale: size) { Angle = angle });
        scene.Add(
            new Person(Cast.Joshua with { Mood = Mood.Laugh }, at: (-510, -330), scale: 1.6f, Gesture.Cheer), new Person(Cast.Rahab with { Mood = Mood.Laugh }, at: (-370, -345), scale: 1.5f, Gesture.Cheer),
            new Prop(Pictures.Flag, at: (-95, -120), scale: 1.5f), new Prop(Pictures.KiroCar[0], at: (0, -180), scale: 1.9f),
            new Prop(Pictures.GrumoCar[0], at: (430, -350), scale: 1.5f));
    }

    /// <summary>One wheel rolls on alone, and Grumo waves as he passes.</summary>
    public static SceneObject[] UnderThePalm() =>
    [
        new Prop(Pictures.Night, at: (0, 60), scale: 0.5f),
        new Prop(Pictures.GrumoCar[0], at: (230, -40), scale: 0.6f),
        new Prop(Pictures.KiroCar[0], at: (70, Why.Ground), scale: 0.95f), new Prop(Pictures.Palm, at: (190, Why.Ground + 6), scale: 0.95f) { Angle = 72 },
        new Prop(Pictures.Wheel, at: (250, Why.Ground), scale: 0.6f),
    ];
}
