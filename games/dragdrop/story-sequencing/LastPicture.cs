/*
 * Builds the closing picture: the garden, Daniel, and four lions made from two shared pictures,
 * one lying and one asleep. The lower pair is larger, 1.9 against 1.7, so it seems to lie nearer.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>How the game ends: the lions lie around Daniel in the garden.</summary>
static class LastPicture
{
    static readonly Picture lion = (Animals.Lion with { Does = Doing.Lie }).Standing, asleep = (Animals.Lion with { Does = Doing.Sleep }).Standing;

    public static void Build(Scene scene) => scene.Add(
        Garden.Build(),
        new Prop(lion, at: (-420, -212), scale: 1.7f),
        new Prop(asleep, at: (350, -212), scale: 1.7f, flip: true),
        new Person(Cast.Daniel with { Mood = Mood.Laugh }, at: (-20, -264), scale: 1.7f, Gesture.Cheer),
        new Prop(asleep, at: (-230, -308), scale: 1.9f),
        new Prop(lion, at: (190, -312), scale: 1.9f, flip: true));
}
