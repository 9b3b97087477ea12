/*
 * Builds the start screen from the day room, the praying girl and three guests, with a StartMenu
 * that leads to "Tutorial".
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>She prays, and the ball looks round the corner.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Room.ByDay, order: -100), new CandleLight((-20, -170), default, scale: 0.8f),
        new Girl(-60, -335, 1.9f),
        new Candle(120, -325),
        Guest(Guests.Ball, -400, -330), Guest(Guests.Cat, 330, -320), Guest(Guests.Kite, -270, -170),
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = GameScene.Music }));

    /// <summary>
    /// Guests right of the middle are mirrored: the cat at 330 is, the ball at -400 isn't.
    /// </summary>
    static SceneObject Guest(Guest guest, float x, float y) => new("Guest", at: (x, y), scale: guest.Size * 1.1f)
    {
        guest.Leaves.Moving(flip: x > 0, seconds: 1.8f),
    };
}
