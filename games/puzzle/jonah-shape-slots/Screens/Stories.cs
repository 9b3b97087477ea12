namespace Kelmo.Games.JonasFormas;

/// <summary>What happens before a level, where something happens.</summary>
static class Stories
{
    public static SceneObject? Of(int level, Action atEnd) => level switch
    {
        0 => Pages("flees", atEnd, new SceneObject("Harbour")
        {
            new Prop(Scenery.Harbour.In(Daylight.Dawn)), new Prop(ship, at: (330, -150), scale: 2),
            new Person(Cast.Jonah with { Mood = Mood.Surprised }, at: (-200, -310), scale: 1.7f, Gesture.Think),
        }),
        HJ2_LevelSettings.Sea => Pages("sinks", atEnd, new SceneObject("Sea")
        {
            new Prop(Scenery.UnderWater),
            new SceneObject("Great fish", at: (390, -80), scale: 1.45f) { new AnimalView(Animals.HungryFish) { FacesLeft = true } },
            new SceneObject("Before", at: (-490, -250))
            {
                new Sway(5, 3), new Person(Cast.Jonah with { Mood = Mood.Surprised }, at: default, scale: 1.35f, Gesture.Welcome),
            },
            TutorialPage.LeadsTo((-352, -90), scale: 1.2f),
            new SceneObject("Jonah", at: (-80, -90), scale: 1.2f) { new Image(Pictures.JonahFish), new FloatBehavior { m_floatSpeed = 0.5f, m_offset = 14 } },
        }),
        _ => null,
    };

    /// <summary>Nothing of the level behind it can be tapped.</summary>
    static StoryPages Pages(string story, Action atEnd, SceneObject picture) => new(Texts.Story(story), [picture], atEnd) { new TapArea(4000, 4000) };

    static readonly Picture ship = Pen.Draw(Things.Ship);
}
