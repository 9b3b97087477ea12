namespace Kelmo.Games.CuraDeNaama1;

/// <summary>The great captain kneels, so as to be as tall as his little servant girl, and thanks her.</summary>
static class LastPicture
{
    static readonly Picture avenue = StoryPictures.Scenery(level: 0, Daylight.Dawn);

    public static void Build(Scene scene) => scene.Add(Room());

    public static SceneObject Room() => new("Thanks")
    {
        new Prop(avenue),
        new SceneObject("Horse", at: (-440, -250), scale: 1.5f) { (Animals.Horse with { Does = Doing.Graze }).View() },
        new SceneObject("Naaman and the girl", at: (0, -320), scale: 1.95f) { new Pair(Cast.NaamanHealed, Cast.ServantGirl, Touch.Kneeling).View() },
        new Person(Cast.Kiro, at: (400, -250), scale: 1.6f, Gesture.Cheer),
    };

    /// <summary>Kiro sits on the road with stars round his head; the milestone says how far it was.</summary>
    public static Why Dizzy(Label reached) => new(Why.Time,
        new Prop(Lands.Orchards, at: (0, -30), scale: 0.6f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (60, Why.Ground), scale: 1.1f, Gesture.Sit),
        new DizzyStars(at: (60, 66), scale: 0.8f),
        new SceneObject("Milestone", at: (196, Why.Ground), scale: 1.15f)
        {
            new Image(Pictures.Milestone), new SceneObject("Number", at: (0, 70)) { reached },
        });
}
