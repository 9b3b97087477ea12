/*
 * Fills a scene with the closing tableau: the backdrop of Nineveh, the plant with Jonah sitting by
 * it, and a kneeling crowd, king and cow. VictoryScene calls Build before it adds its balloons.
 */
namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Before the gate of Nineveh all are sorry, from the king to the cows; Jonah sits under his leafy plant.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Nineveh),
        new Prop(Pictures.Plant, at: (-455, -270), scale: 1.15f),
        new Person(Pictures.Jonah with { Mood = Mood.Happy }, at: (-380, -300), scale: 1.4f, Gesture.Sit),
        new Person(Sorry(Cast.Crowd[4]), at: (330, -215), scale: 1.1f, Gesture.Kneel),
        new Person(Sorry(Cast.Crowd[2]), at: (-205, -225), scale: 1.1f, Gesture.Kneel),
        new Person(Cast.KingOfNineveh, at: (60, -262), scale: 1.3f, Gesture.Kneel),
        new Person(Sorry(Cast.Crowd[1]), at: (210, -275), scale: 1.2f, Gesture.Kneel),
        new Person(Sorry(Cast.Crowd[5]), at: (-90, -300), scale: 1.2f, Gesture.Kneel),
        new SceneObject("Cow", at: (470, -300), scale: 1.3f) { new AnimalView(Animals.Cow with { Rug = Mushroom }) { FacesLeft = true } });

    /// <summary>
    /// Makes a changed copy, so the figure in Cast keeps its own clothes for other scenes. The king
    /// doesn't go through here.
    /// </summary>
    static Figure Sorry(Figure person) => person with { Cloth = Mushroom, Pattern = Pattern.Patches, Trim = null, Cloak = null, InRight = null };
}
