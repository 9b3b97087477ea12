namespace Kelmo.Games.TorreDeBabel1;

/// <summary>How the game ends: all set off in different directions, and a stork moves into the tower. Or the pile has reached the clouds.</summary>
static class LastPicture
{
    const float Ground = -320;

    static readonly Picture Nest = Pen.Draw(Things.Nest);

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Desert.In(Daylight.Evening)),
        new Prop(Pictures.HalfBuilt, at: (-60, -300), scale: 1.05f),
        new SceneObject("Stork", at: (-65, -84), scale: 0.7f) { new Prop(Nest, scale: 1.1f), new SceneObject("Bird", at: (0, 18)) { Animals.Stork.View() } },
        Leaves(Cast.MasterBuilder, -490, 1.75f), Leaves(Cast.BrickCarrier, -295, 1.6f),
        Leaves(Cast.BrickMaker, 170, 1.6f), Leaves(Cast.RopePuller, 355, 1.75f));

    /// <summary>The bricks have poked the cloud, and it rains on the master builder alone.</summary>
    public static Why Rained() => new(Pictures.Pile,
        new Prop(Scenery.Desert, scale: 0.5f),
        new Person(Cast.MasterBuilder with { InRight = null, Mood = Mood.Sad }, at: (150, Why.Ground), scale: 0.64f, Gesture.Sad),
        new Prop(Pictures.Poked, at: (0, 92)));

    /// <summary>Away from the tower, with a last wave.</summary>
    static Person Leaves(Figure figure, float x, float size) =>
        new(figure with { InRight = null, OnHead = null, Stance = Pose.Stand }, at: (x, Ground), size, Gesture.Wave, facesLeft: x < 0);
}
