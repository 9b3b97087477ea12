/*
 * Builds the playing scene around one controller. The distractions share a door to leave by and
 * give the controller their behaviours; it also gets the gauge's needle, the last countdown and
 * the clock's label to drive. Girl and flame read the controller's state back through callbacks.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The girl in the middle, the gauge over her, and places all around from which somebody may come.</summary>
static class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: 4, Lead: "harp"));

    public static void Build(Scene scene)
    {
        var door = new Door();
        Gauge gauge = new(0, 158);
        // The order counts when several disturb at once: the helping hand points at the first one
        // at work in this list.
        Distraction[] distractions =
        [
            Distraction.Toy("Ball", Guests.Ball, Pictures.Basket, -400, -330, door), Distraction.Toy("Cake", Guests.Cake, Pictures.Plate, -300, -150, door),
            Distraction.Toy("Cat", Guests.Cat, Pictures.CatBed, 400, -330, door), Distraction.Toy("Kite", Guests.Kite, Pictures.Hook, 500, -110, door),
            Distraction.Thought(-290, 110, door), Distraction.Thought(290, 110, door),
        ];
        Label time = new("", Plate.Style);
        var game = new JEO1_GameController
        {
            m_spinner = gauge.Spinner, m_finalTime = gauge.Final, m_allDistractions = [.. distractions.Select(it => it.Behaviour)], m_clockText = time, m_audio = Sounds.Effect("bell"),
        };
        // The flame is given 0 while the room is quiet, 0.4 for one distraction (bonus 1.2) and
        // 2.4 for all six (bonus 2.2).
        scene.Add(
            new Prop(Room.ByCandle, order: -100), door, gauge,
            new Girl(0, -330, 2.3f, () => game.m_shouldSpin),
            new SceneObject("Candle", at: (176, -320), scale: 1.3f) { new Prop(Pictures.Candle), new SceneObject("Flame", at: (0, 86)) { new Flame(() => (game.m_bonus - 1) * 2) } },
            new SceneObject("Distractions") { distractions },
            new SceneObject("Game") { game, new BackgroundMusic(Music) },
            new SceneObject("Help", order: 5) { new IdleHelp(() => distractions.FirstOrDefault(it => it.Behaviour.m_isDistracting) is Distraction it ? new PointingHand(it.WorldPosition + new Vector2(0, 50)) : null) },
            new Canvas { TopRow.Pause("Game"), TopRow.Clock(time) });
    }
}
