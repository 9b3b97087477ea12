/*
 * Puts together the story pages shown around the game: Before has the king's hall, the house and
 * the river, After has the finding and the return to the mother. Both build each page from a
 * scenery and its actors through the helpers at the end. The order of the array is the order of
 * the telling, so a page can't be moved without its text.
 */
namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>What the papyrus tells, to look at: a picture for each of its pages.</summary>
static class StoryPictures
{
    /// <summary>
    /// Shared by people and by things that lie on land; the latter add 30 or 40 so that they sit
    /// slightly above the line.
    /// </summary>
    const float Ground = -300;

    /// <summary>
    /// One is a copy without anything in her hand, to which a page can give something else, such as
    /// the cooking pot; the other keeps what Cast gave her.
    /// </summary>
    static readonly Figure mother = Cast.MosesMother with { InRight = null, Stance = Pose.Stand }, withBaby = Cast.MosesMother;

    /// <summary>How the baby came to the river.</summary>
    public static SceneObject[] Before() =>
    [
        Page(Scenery.PharaohsHall,
            Person(Cast.Pharaoh with { Mood = Mood.Angry }, -290, Gesture.Point, scale: 1.75f),
            Person(withBaby with { Mood = Mood.Sad }, 150, left: true),
            Person(Cast.Miriam with { Mood = Mood.Surprised }, 340, left: true)),
        Page(Scenery.House,
            Person(mother with { InRight = Held.CookingPot, Stance = Pose.Hold }, -260),
            new Prop(Pictures.EmptyBasket, at: (0, Ground + 40), scale: 2.2f),
            Person(Cast.Miriam with { InRight = Held.Hay, Stance = Pose.Hold }, 260, left: true)),
        Page(Scenery.River, new Prop(Pictures.Shore),
            Person(Cast.Miriam, -430),
            Person(mother with { Mood = Mood.Calm }, -230, Gesture.Wave),
            Floating(Pictures.Basket)),
    ];

    /// <summary>How the princess found him.</summary>
    public static SceneObject[] After() =>
    [
        Page(Scenery.River, new Prop(Pictures.Shore),
            Person(Cast.Maid, -440),
            Person(Cast.PharaohsDaughter with { InRight = null, Mood = Mood.Surprised }, -200, Gesture.Point),
            Floating(Pictures.CryingBasket)),
        Page(Scenery.Egypt,
            Person(Cast.PharaohsDaughter, -330),
            new Prop(Pictures.BasketOnLand, at: (-110, Ground + 30), scale: 1.7f),
            Person(Cast.Miriam, 130, Gesture.Wave, left: true),
            Person(mother, 330, left: true)),
        Page(Scenery.Egypt,
            Person(Cast.PharaohsDaughter, -260),
            Person(withBaby, 0, scale: 1.8f),
            Person(Cast.Miriam, 250, Gesture.Cheer, left: true)),
    ];

    /// <summary>
    /// Made inactive, so that the pages don't all show at once.
    /// </summary>
    static SceneObject Page(Picture scenery, params SceneObject[] actors) => new("Picture", active: false) { new Prop(scenery), actors };

    /// <summary>
    /// Whoever stands right of the middle is given left: true, as Miriam at 340, and so looks back
    /// towards the others. The scale lies on the object around the view, not on the view itself.
    /// </summary>
    static SceneObject Person(Figure figure, float x, Gesture? gesture = null, bool left = false, float scale = 1.65f) =>
        new("Person", at: (x, Ground), scale: scale) { new FigureView(figure, gesture) { FacesLeft = left } };

    /// <summary>
    /// Used for the calm basket and the crying one alike: only the picture differs, so the reeds
    /// stand in the same place both times.
    /// </summary>
    static SceneObject Floating(Picture basket) => new("Among the reeds", at: (190, -190))
    {
        new Prop(Pictures.Reeds, at: (70, 30), scale: 1.9f),
        new Prop(basket, scale: 2.1f) { new Sway(3, 2.4f) },
        new Prop(Pictures.Reeds, at: (-130, -60), scale: 1.5f),
    };
}
