namespace Kelmo.Games.DrawingEasy;

/// <summary>The week's land on a bright day, in which the book stands, and two friends beside it.</summary>
static class Outside
{
    public static SceneObject[] Friends() =>
    [
        new Person(StoryLook.Now.People[0] with { Mood = Mood.Happy }, at: (-560, -338), scale: 1.1f),
        Animal(),
    ];

    /// <summary>The first screens: the book lies there open, and its pencils around it.</summary>
    public static SceneObject[] WithPencilsAround() =>
    [
        new Prop(StoryLook.Now.LandAt(Daylight.Noon)),
        .. Friends(),
        new Prop(Pictures.Book, at: (6, -86), scale: 1.14f),
        new Prop(Pictures.Scribble, at: (0, -284)),
    ];

    static SceneObject Animal()
    {
        const float High = 120;
        Animal animal = StoryLook.Now.Animals.FirstOrDefault() ?? Animals.Sheep;
        return new SceneObject("Visitor", at: (556, -190), scale: High / animal.Standing.Bounds.Height) { new AnimalView(animal) { FacesLeft = true } };
    }
}
