namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>
/// The six sowers and their rounds. All go along the edge of the field, as far from the holes as they can: the way decides how
/// much time a child has. The first one, who is alone in the first level, comes out of the wood.
/// </summary>
static class Sowers
{
    static readonly (float X, float Y, float Speed, Vector2[] Round)[] all =
    [
        (-610, -90, 2, [new(0, 0), new(-130, 30), new(-250, 0), new(-120, -40)]),
        (680, -30, 0.7f, [new(0, 0), new(50, -70), new(130, -60), new(70, 20)]),
        (-430, 150, 0.7f, [new(0, 0), new(-110, 10), new(-60, 20), new(60, 0)]),
        (-570, -320, 0.7f, [new(0, 0), new(-110, 20), new(-60, -20), new(10, -20)]),
        (600, 158, 0.7f, [new(0, 0), new(60, 10), new(110, 0), new(30, -14)]),
        (670, -250, 0.7f, [new(0, 0), new(80, 30), new(110, -40), new(40, -60)]),
    ];

    public static PJT1_EnemyBehavior[] New() => [.. all.Select(it => new PJT1_EnemyBehavior { m_points = it.Round, m_speed = it.Speed })];

    public static SceneObject View(PJT1_EnemyBehavior sower, int number)
    {
        Grumo grumo = Animals.Grumos[number];
        return new SceneObject("Grumo", at: (all[number].X, all[number].Y), scale: 1.2f)
        {
            sower,
            new ByHeight(),
            new SoundWhile(Sounds.Effect("step"), () => sower.m_shouldPlant && PJT1_GameManager.instance.m_playable) { Volume = 0.5f, Pitch = () => 0.44f },
            new SceneObject("Bush") { new LivingView(new Pictures.WalkingBush(grumo)) },
            new SceneObject("Thief", active: false) { new AnimalView(Pictures.Thief(grumo)) },
            new SceneObject("Angry", active: false) { new AnimalView(grumo with { Temper = Temper.Angry }), new Sway(9, 0.25f) },
        };
    }
}
