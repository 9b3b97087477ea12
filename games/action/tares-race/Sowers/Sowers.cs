namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>
/// The six sowers and their rounds. All go along the edge of the field, as far from the holes as they can: the way decides how
/// much time a child has. The first one, who is alone in the first level, comes out of the wood.
/// </summary>
static class Sowers
{
    static readonly (float X, float Y, float Speed, Vector2[] Round)[] all =
    [
        (-600, -90, 2, [new(0, 0), new(-130, 30), new(-250, 0), new(-120, -40)]),
        (680, -60, 0.7f, [new(0, 0), new(30, -50), new(90, -40), new(50, 20)]),
        (-450, 88, 0.7f, [new(0, 0), new(-110, 0), new(-60, 10), new(40, 6)]),
        (-540, -320, 0.7f, [new(0, 0), new(-90, 20), new(-60, -10), new(20, -10)]),
        (640, 92, 0.7f, [new(0, 0), new(40, 6), new(80, 0), new(10, -8)]),
        (640, -230, 0.7f, [new(0, 0), new(50, 30), new(80, -20), new(20, -30)]),
    ];

    public static PJT1_EnemyBehavior[] New() => [.. all.Select(it => new PJT1_EnemyBehavior { m_points = it.Round, m_speed = it.Speed })];

    public static SceneObject View(PJT1_EnemyBehavior sower, int number)
    {
        Grumo grumo = Animals.Grumos[number];
        bool isLate = number > 0 && PJT1_GameManager.Level == 1;
        SceneObject bush = Look("Bush", new Pictures.WalkingBush(grumo), isLate);
        SceneObject thief = Look("Thief", Pictures.Thief(grumo), isLate: true);
        thief.Scale = new Vector2(1.4f);
        SceneObject angry = Look("Angry", grumo with { Temper = Temper.Angry }, isLate: true);
        angry.Add(new Sway(9, 0.25f));
        return new SceneObject("Grumo", at: (all[number].X, all[number].Y), scale: Field.SizeAt(all[number].Y))
        {
            sower,
            new EachFrame(() => (sower.Object.Order, sower.Object.Scale) = (Field.OrderAt(sower.Object.Y) - 3, new Vector2(Field.SizeAt(sower.Object.Y)))),
            new SoundWhile(Sounds.Effect("step"), () => sower.m_shouldPlant && PJT1_GameManager.instance.m_playable) { Volume = 0.5f, Pitch = () => 0.44f },
            bush, thief, angry,
        };
    }

    /// <param name="isLate">Not seen when the field opens: nobody waits for it.</param>
    static SceneObject Look(string name, Living living, bool isLate)
    {
        var look = new SceneObject(name) { new LivingView(living) };
        look.IsFarOff = isLate;
        return look;
    }
}
