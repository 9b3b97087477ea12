namespace Kelmo.Games.MurosDeJerico;

/// <summary>How the game ends: where the wall stood one sees far into the land, and Rahab waves before her house.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add([.. Plain(), .. Winners()]);

    public static SceneObject[] Plain() =>
    [
        new Prop(Pictures.Plain),
        new Prop(Pictures.House, at: (-470, -170), scale: 0.95f),
        new Prop(Pictures.Rubble, at: (20, -160), scale: 0.9f), new Prop(Pictures.Rubble, at: (236, -150), scale: 0.75f), new Prop(Pictures.Rubble, at: (480, -165), scale: 1.1f),
        new Person(Cast.Rahab, at: (-290, -260), scale: 1.3f, Gesture.Wave),
    ];

    public static SceneObject[] Winners() =>
    [
        new Person(Cast.Joshua with { Mood = Mood.Laugh }, at: (-60, -325), scale: 1.45f, Gesture.Cheer),
        new Person(Pictures.Priest(SignedColour.Red), at: (130, -300), scale: 1.25f, Gesture.Cheer),
        new Person(Pictures.Priest(SignedColour.Blue), at: (320, -280), scale: 1.2f, Gesture.Cheer),
    ];

    /// <summary>Why it didn't sound right: somebody lives in there. The soldiers are glad of the rest.</summary>
    public static Why BirdInTrumpet() => new(birdInTrumpet,
        new City(top: 10, new Image(Pictures.Cracks[0]), 0.5f, 1.5f),
        new Person(Pictures.Priest(SignedColour.Red) with { Mood = Mood.Surprised }, at: (150, Why.Ground - 20), scale: 0.9f));

    static readonly Picture birdInTrumpet = Pen.Draw(pen => pen.At(-10, -84, 1.1f, () =>
    {
        pen.At(62, 96, 0.8f, () => Animals.Sparrow.Draw(pen), flip: true);
        Horns.Draw(pen, 0);
    }));
}
