/*
 * Builds the start screen and sets the game back to its first level. Build lays four cards, of
 * which the open ones share one face, then adds the garden, the figures and the menu with its
 * music.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Two open cards are alike, and behind them light shines out of the tomb.</summary>
static class MenuScene
{
    static readonly (float X, float Y, float Angle, bool IsOpen)[] cards = [(-490, -150, 8, true), (-320, -190, -5, false), (-150, -150, 4, true), (20, -200, -8, false)];

    public static void Build(Scene scene)
    {
        // The level number outlives a restart from the pause, so coming through the menu has to
        // reset it, or the next game would begin where the last one stopped.
        JRL1_GameController.Forget();
        Picture face = Cards.Face(ThemeBook.Now.Things[0].Picture, colour: Sun);
        scene.Add(
            Garden.Day(),
            new SceneObject("Cards")
            {
                cards.Select(card => new Prop(card.IsOpen ? face : Pictures.Back, at: (card.X, card.Y), scale: 1.15f) { Angle = card.Angle }),
            },
            new SceneObject("Butterfly", at: (-296, -118), scale: 1) { new AnimalView(Animals.Butterfly) },
            new Person(Story.Friends[0], at: (190, -330), scale: 1.4f, Gesture.Wave), new Person(Cast.Kiro, at: (552, -338), scale: 1.4f, Gesture.Sit),
            new Canvas("Front") { Garden.Blossom() },
            new StartMenu(new MenuController { m_soundTrack = Garden.Music }));
    }
}
