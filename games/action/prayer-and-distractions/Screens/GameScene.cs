namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The girl in the middle, the gauge over her, and places all around from which somebody may come.</summary>
static class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: 4, Lead: "harp"));

    /// <summary>Seconds that the longest wait for the next visitor is longer than usual: somebody of four needs more than two to find and tap one.</summary>
    const float Kindness = 4;

    public static void Build(Scene scene)
    {
        var door = new Door();
        Gauge gauge = new(0, 170);
        Distraction[] distractions =
        [
            Distraction.Toy("Ball", Guests.Ball, Pictures.Basket, -380, -330, door), Distraction.Toy("Cake", Guests.Cake, Pictures.Plate, -300, -150, door),
            Distraction.Toy("Cat", Guests.Cat, Pictures.CatBed, 400, -330, door), Distraction.Toy("Kite", Guests.Kite, Pictures.Reel, 506, -136, door),
            Distraction.Thought(-290, 110, door), Distraction.Thought(290, 110, door),
        ];
        Label time = new("", Plate.Style);
        var game = new JEO1_GameController
        {
            m_spinner = gauge.Spinner, m_finalTime = gauge.Final, m_allDistractions = [.. distractions.Select(it => it.Behaviour)], m_clockText = time, m_audio = Sounds.Effect("bell"), m_offset = -Kindness,
        };
        scene.Add(
            new Prop(Room.ByCandle, order: -100), door.InRoom(), gauge,
            new Girl(0, -335, 2.7f, () => game.m_shouldSpin), new Candle(206, -325, () => (game.m_bonus - 1) * 2),
            new SceneObject("Distractions") { distractions },
            new SceneObject("Game") { game, new BackgroundMusic(Music) },
            new SceneObject("Help", order: 5) { new IdleHelp(() => distractions.FirstOrDefault(it => it.Behaviour.m_isDistracting) is Distraction it ? new PointingHand(it.WorldPosition + it.Hint) : null) },
            new Canvas { TopRow.Pause("Game"), TopRow.Clock(time) });
    }
}
