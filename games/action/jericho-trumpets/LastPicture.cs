namespace Kelmo.Games.MurosDeJerico;

/// <summary>How the game ends: where the wall stood one sees far into the land, and Rahab waves before her house.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add([.. Plain(), .. Winners()]);

    public static SceneObject[] Plain() =>
    [
        new Prop(Pictures.Plain),
        new Prop(Pictures.House, at: (-420, -170), scale: 0.95f),
        new Person(Cast.Rahab, at: (-250, -250), scale: 1.25f, Gesture.Wave),
    ];

    /// <summary>A dove sits in one of the trumpets.</summary>
    public static SceneObject[] Winners() =>
    [
        new Person(Cast.Joshua with { Mood = Mood.Laugh }, at: (60, -320), scale: 1.45f, Gesture.Cheer),
        new Person(Pictures.Priest(SignedColour.Red), at: (270, -300), scale: 1.25f, Gesture.Cheer),
        new Person(Pictures.Priest(SignedColour.Blue), at: (450, -260), scale: 1.15f, Gesture.Cheer),
    ];
}
