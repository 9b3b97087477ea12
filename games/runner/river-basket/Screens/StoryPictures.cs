/*
 * Composes the pictures for the story before the game and the one after it, three pages each.
 * Before and After return the pages in the order in which they are told, so they have to stay in
 * step with the texts they are paired with. Page, Standing and Floating do the placing.
 */
namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>What the papyrus tells, to look at: a picture for each of its pages.</summary>
static class StoryPictures
{
    /// <summary>
    /// The height at which figures stand; things on the ground lie a little higher, such as the
    /// tarred basket at -260.
    /// </summary>
    const float Ground = -300;

    /// <summary>
    /// Changed copies, so the figure in Cast stays as it is: once with empty hands, once just as
    /// Cast has her.
    /// </summary>
    static readonly Figure mother = Cast.MosesMother with { InRight = null, Stance = Pose.Stand }, withBaby = Cast.MosesMother;

    /// <summary>How the baby came to the river.</summary>
    public static SceneObject[] Before() =>
    [
        Page(Scenery.PharaohsHall,
            Standing(Cast.Pharaoh with { Mood = Mood.Angry }, -330, Gesture.Point, scale: 1.75f),
            Standing(Cast.PrisonGuard with { InRight = null, Mood = Mood.Sad }, -90),
            Standing(withBaby with { Mood = Mood.Sad }, 170),
            Standing(Cast.Miriam with { Mood = Mood.Surprised }, 340)),
        Page(Scenery.House,
            Standing(mother with { InRight = Held.CookingPot, Stance = Pose.Hold }, -260),
            new Prop(Pictures.TarredBasket, at: (0, Ground + 40), scale: 2.2f),
            Standing(Cast.Miriam with { InRight = Held.Hay, Stance = Pose.Hold }, 260)),
        Page(Scenery.River, new Prop(Pictures.Shore),
            Standing(Cast.Miriam, -430),
            Standing(mother with { Mood = Mood.Calm }, -230, Gesture.Wave),
            Floating(Pictures.Basket)),
    ];

    /// <summary>How the princess found him.</summary>
    public static SceneObject[] After() =>
    [
        Page(Scenery.River, new Prop(Pictures.Shore),
            Standing(Cast.Maid, -440),
            Standing(Cast.PharaohsDaughter with { InRight = null, Mood = Mood.Surprised }, -200, Gesture.Point),
            Floating(Pictures.CryingBasket)),
        Page(Scenery.Egypt,
            Standing(Cast.PharaohsDaughter, -330),
            new Prop(Pictures.BasketOnLand, at: (-110, Ground + 30), scale: 1.7f),
            Standing(Cast.Miriam, 130, Gesture.Wave),
            Standing(mother, 330)),
        Page(Scenery.Egypt,
            Standing(Cast.PharaohsDaughter, -260),
            Standing(withBaby, 0, scale: 1.8f),
            Standing(Cast.Miriam, 250, Gesture.Cheer)),
    ];

    /// <summary>
    /// Starts inactive, so a page stays hidden until it is switched on. The scenery goes in before
    /// the actors.
    /// </summary>
    static SceneObject Page(Picture scenery, params SceneObject[] actors) => new("Picture", active: false) { new Prop(scenery), actors };

    /// <summary>
    /// Only x is chosen, so all figures of a page share one ground line.
    /// </summary>
    static Person Standing(Figure figure, float x, Gesture? gesture = null, float scale = 1.65f) => new(figure, at: (x, Ground), scale, gesture);

    /// <summary>
    /// The basket goes in between two clumps of reeds, and only the basket sways. Positions count
    /// from the middle of the group: the first reeds, at (70, 30), come to (260, -160).
    /// </summary>
    static SceneObject Floating(Picture basket) => new("Among the reeds", at: (190, -190))
    {
        new Prop(Pictures.Reeds, at: (70, 30), scale: 1.9f),
        new Prop(basket, scale: 2.1f) { new Sway(3, 2.4f) },
        new Prop(Pictures.Reeds, at: (-130, -60), scale: 1.5f),
    };
}
