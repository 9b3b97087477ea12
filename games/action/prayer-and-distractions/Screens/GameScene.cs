namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The girl in the middle of her light, and places all around from which somebody may come.</summary>
static class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: 4, Lead: "harp"));

    /// <summary>Seconds that the longest wait for the next visitor is longer than usual: somebody of four needs more than two to find and tap one.</summary>
    const float Kindness = 3;

    /// <summary>Seconds that a visitor has been there when the hand shows him: who only follows it sends them away in time.</summary>
    const float Soon = 1;

    static readonly Vector2 Candles = new(238, -330);

    public static void Build(Scene scene)
    {
        var door = new Door();
        var needle = new SceneObject("Needle");
        var last = new LastGlow(Candle.FlameIn(Candles));
        Distraction[] distractions =
        [
            Distraction.Toy("Ball", Guests.Ball, Pictures.Mat, -456, -338, door), Distraction.Toy("Cake", Guests.Cake, Pictures.Mat, -290, -196, door),
            Distraction.Toy("Cat", Guests.Cat, Pictures.Mat, 450, -338, door),
            Distraction.Toy("Kite", Guests.Kite, Pictures.Reel, Room.SillX, Room.SillY, door),
            Distraction.Thought(-300, 140, door), Distraction.Thought(290, 140, door),
        ];
        Label time = new("", Plate.Style);
        var game = new JEO1_GameController
        {
            m_spinner = needle, m_finalTime = last.Timer, m_clockText = time, m_audio = Sounds.Effect("bell"),
            m_allDistractions = [.. distractions.Select(it => it.Behaviour)], m_offset = -Kindness,
        };
        scene.Add(
            new Prop(Room.ByDay, order: -100), door.InRoom(), needle, last,
            new CandleLight((0, -70), Candle.FlameIn(Candles) + new Vector2(0, 70), () => game.Noise, Side, order: -45),
            new Girl(0, -338, 3, () => game.m_shouldSpin), new Candle(Candles.X, Candles.Y, () => (game.m_bonus - 1) * 2),
            new SceneObject("Distractions") { distractions },
            new SceneObject("Game") { game, new BackgroundMusic(Music) },
            new SceneObject("Help", order: 5)
            {
                new IdleHelp(() => Loud().FirstOrDefault() is Distraction it ? new PointingHand(it.WorldPosition + it.Hint) : null, patience: Soon) { Runs = () => Loud().Any() },
            },
            new Canvas { TopRow.Pause("Game"), TopRow.Clock(time) });

        IEnumerable<Distraction> Loud() => distractions.Where(it => it.Behaviour.m_isDistracting);

        float Side() => Loud().Sum(it => MathF.Sign(it.X) * 0.7f);
    }
}
