/*
 * Builds the screen after a lost game: the day room behind an EndPanel with the ways back to game
 * and menu. Dance supplies the panel's picture of the reason, the smoking candle and three guests
 * on the bed.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>It was too loud for too long: ball, cat and cake dance on the bed.</summary>
static class GameOverScene
{
    public static void Build(Scene scene)
    {
        // Both button actions call this component, which joins the scene as part of "Over".
        var screens = new JEO1_ScenesController();
        scene.Add(
            new Prop(Room.ByDay),
            new Canvas
            {
                new SceneObject("Over") { screens, new PlayAtStart(Sounds.Effect("harp-down")) },
                new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"),
                    again: () => screens.LoadScene("Game"), leave: () => screens.LoadScene("JesusEnsinaOrar1Main"), why: Dance()) { Active = true },
            });
    }

    static Why Dance()
    {
        // The height on which the dancers stand, set by hand for this bed: whoever moves or scales
        // the bed must adapt it.
        const float Mattress = -44;
        return new Why(Pictures.CandleOut,
            new Prop(Room.ByDay, at: (0, 40), scale: 0.55f),
            new Prop(Pictures.Bed, at: (120, Why.Ground - 12), scale: 1.35f),
            Dancer(Guests.Ball, 30, Mattress, 0.6f), Dancer(Guests.Cat, 120, Mattress, 0.55f), Dancer(Guests.Cake, 210, Mattress, 0.6f));
    }

    /// <summary>
    /// The sway is on the outer object and the guest's own movement in the child, so the two add
    /// up.
    /// </summary>
    static SceneObject Dancer(Guest guest, float x, float y, float size) => new("Dancer", at: (x, y), scale: guest.Size * size)
    {
        new Sway(8, 0.8f), new SceneObject("Guest") { guest.Plays.Moving(seconds: 0.7f) },
    };
}
