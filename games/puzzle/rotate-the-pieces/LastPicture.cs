namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>How the game ends, seen from a balcony: Paul stands in the middle of a mosaic, and people sit around on it.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        Mosaic sea = Mosaic.All[1];
        scene.Add(
            new Prop(Pictures.Floor),
            new SceneObject("Mosaic", at: (0, -40), scale: 1.36f) { new Prop(Pictures.FrameOf(sea)), new Prop(sea.Empty) },
            Sitting(Cast.Thinker, -430, -60), Sitting(Cast.Damaris, -222, -20), Sitting(Cast.Dionysius, 222, -20), Sitting(Cast.VaseMerchant, 430, -60),
            new Person(Cast.Paul, at: (0, -178), scale: 1.2f, Gesture.Welcome),
            Sitting(Cast.Children[1], -290, -170), Sitting(Cast.Children[2], 290, -170),
            new Foreground(Front.Rail, Corner.Left, size: 0.98f), new Foreground(Front.Rail, Corner.Right, size: 0.98f));
    }

    static Person Sitting(Figure figure, float x, float y) => new(figure with { Mood = Mood.Happy }, at: (x, y), scale: 1.15f, Gesture.Sit);
}
