namespace Kelmo.Games.MurosDeJerico;

/// <summary>How the game ends: where the wall stood one sees far into the land, and Rahab waves before her house.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add([.. Plain(), .. Winners()]);

    public static SceneObject[] Plain() =>
    [
        new Prop(Pictures.Plain),
        new Prop(Pictures.House, at: (-470, -170), scale: 0.95f),
        new Prop(Pictures.Rubble, at: (20, -160), scale: 0.9f), new Prop(Pictures.Rubble, at: (236, -150), scale: 0.75f),
        new Prop(Pictures.Rubble, at: (480, -165), scale: 1.1f),
        new Person(Cast.Rahab, at: (-290, -260), scale: 1.3f, Gesture.Wave),
    ];

    public static SceneObject[] Winners() =>
    [
        new Person(Cast.Joshua with { Mood = Mood.Laugh }, at: (-60, -325), scale: 1.45f, Gesture.Cheer),
        new Person(Pictures.Priest(SignedColour.Red), at: (130, -300), scale: 1.25f, Gesture.Cheer),
        new Person(Pictures.Priest(SignedColour.Blue), at: (320, -280), scale: 1.2f, Gesture.Cheer),
    ];

    /// <summary>Somebody lives in the trumpet; and beside it stands what sounded otherwise.</summary>
    public static Why BirdInTrumpet(Mistake mistake) => new(birdInTrumpet, new City(top: 10, new Image(Pictures.Cracks[0])), mistake);

    /// <summary>What a right answer has done to the wall.</summary>
    /// <param name="answers">How many were right by now.</param>
    public static SceneWindow Shaken(Func<int> answers)
    {
        var cracks = new Image(Pictures.Cracks[0]);
        var city = new City(top: 70, cracks, -1.5f, 1.5f) { Scale = new Vector2(0.5f) };
        city.Add(new WhenShown(() => cracks.Picture = Pictures.Cracks[Math.Min(answers(), Pictures.Cracks.Length - 1)]));
        return EndPanel.Window(
            city, new Prop(Pictures.Ground, at: (0, -112), scale: 0.5f),
            new Person(Cast.Joshua with { Mood = Mood.Laugh }, at: (-20, -92), scale: 0.72f, Gesture.Cheer));
    }

    static readonly Picture birdInTrumpet = Pen.Draw(pen => pen.At(-10, -84, 1.1f, () =>
    {
        pen.At(62, 96, 0.8f, () => Animals.Sparrow.Draw(pen), flip: true);
        Horns.Draw(pen, 0);
    }));
}
