/*
 * Builds the opening story from the texts under "invitation" and one composed picture, and passes
 * the caller's action on to StoryPages; GameScene gives goToGameplay there, which closes this
 * picture and unfolds the first card.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Why all these coins are gathered: the week's own reason.</summary>
static class Invitation
{
    public static StoryPages Make(Action begin) => new([Texts.All("invitation")], [Picture()], begin);

    static SceneObject Picture() => new("Invitation")
    {
        new Prop(Pictures.Treasury),
        new MouseChest(at: (60, -205), scale: 1.5f),
        new Person(Cast.King with { Mood = Mood.Laugh }, at: (-320, -330), scale: 2, Gesture.Welcome),
        new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (330, -330), scale: 1.9f, Gesture.Cheer),
        new Prop(Pictures.Bag, at: (180, -345), scale: 1.2f), new Prop(Pictures.Bag, at: (-120, -348), scale: 1.2f),
        new Prop(Pictures.Heap, at: (-590, -360), scale: 1.6f),
    };
}
