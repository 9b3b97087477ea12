namespace Kelmo.Games.JovemRico;

/// <summary>Who and what moves on the way: enemies, a raft, a lift, a water wheel, and Jesus at the end.</summary>
sealed class Inhabitants(LevelMap map, OJR_GameController game)
{
    const float EnemySpeed = 1.5f, EnemyWay = 3, RaftSpeed = 1.2f, LiftSpeed = 0.6f, Wide = 4, WheelRadius = 1.4f;

    public IEnumerable<SceneObject> All() => map.Signs.Select(it => At(it.X, it.Y, it.Sign)).OfType<SceneObject>();

    SceneObject? At(int x, int y, char sign)
    {
        Vector2 foot = new(x + 0.5f, y), top = foot + Vector2.UnitY;
        return sign switch
        {
            'S' => Snake(foot),
            'G' => Enemy("Grumo", foot, Animals.Grumo, 0.8f, "boing"),
            '<' => Raft(top, way: map.Signs.First(it => it.Sign == '>' && it.X > x).X - x - Wide + 1),
            'v' => Lift(top, way: map.Signs.First(it => it.Sign == '^' && it.X == x && it.Y > y).Y - y),
            'O' => Wheel(top),
            'J' => Jesus(foot),
            _ => null,
        };
    }

    SceneObject Snake(Vector2 foot)
    {
        var way = new SplineFollower(new Spline([foot - new Vector2(EnemyWay, 0), foot + new Vector2(EnemyWay, 0)]), EnemySpeed) { BackAndForth = true };
        SceneObject snake = Enemy("Snake", foot, Animals.Snake, 1.5f, "snake", way);
        snake.Add(new WaitsForHero(way, () => game.m_player.Object));
        return snake;
    }

    /// <param name="way">Who has none stands still and looks at Kiro.</param>
    SceneObject Enemy(string name, Vector2 foot, Animal animal, float size, string cry, Component? way = null)
    {
        var view = new AnimalView(animal) { FacesLeft = true };
        return new(name, foot, tag: "Obstacle", order: 2)
        {
            new BoxCollider(new(1, 0.7f), new(0, 0.4f)) { IsSolid = false },
            way ?? new EachFrame(() => view.FacesLeft = game.m_player.Object.X < foot.X),
            new SceneObject("Look", scale: size * GameScene.Pixel) { view },
            new OJR_EnemiesBehaviour(game) { Sound = Sounds.Effect(cry) },
        };
    }

    static SceneObject Raft(Vector2 top, float way) => Board(top + new Vector2((Wide - 1) / 2, 0), [Vector2.Zero, new(way, 0)], Pictures.Raft);

    static SceneObject Lift(Vector2 top, float way) => Board(top, [Vector2.Zero, new(0, way)], Pictures.Lift, LiftSpeed);

    static SceneObject Board(Vector2 at, Vector2[] way, Picture look, float speed = RaftSpeed, bool isWheel = false) =>
        new("Board", at, layer: LevelGround.Layer, order: 1)
        {
            new BoxCollider(new Vector2(Wide, 0.5f), new Vector2(0, -0.25f)), new Prop(look, scale: GameScene.Pixel),
            new PlatformerController
            {
                m_passengerMask = LayerMask.Of(1), m_speed = speed, m_localWaypoints = way,
                m_wheel = isWheel, m_offset = new Vector2(WheelRadius / 4),
            },
        };

    static SceneObject Wheel(Vector2 middle)
    {
        const float DrawnRadius = 192;
        var wheel = new Prop(Pictures.Wheel, at: middle, scale: WheelRadius / DrawnRadius, order: -1);
        wheel.Add(new EachFrame(() => wheel.Angle = -(float)(Time.Now % Math.Tau) * 180 / MathF.PI));
        return new SceneObject("Wheel") { wheel, Board(middle, [Vector2.Zero, Vector2.UnitX], Pictures.Raft, isWheel: true) };
    }

    SceneObject Jesus(Vector2 foot) => new("Jesus", foot, order: 4)
    {
        new BoxCollider(new(1, 12), new(-3, 6)) { IsSolid = false }, new OJR_JesusCollider(game) { Once = true },
        new SceneObject("Look", scale: 1.35f * GameScene.Pixel) { new FigureView(Cast.Jesus, Gesture.Wave) { FacesLeft = true } },
    };
}

/// <summary>Who touches a snake or Grumo loses a life.</summary>
public sealed class OJR_EnemiesBehaviour(OJR_GameController game) : WhenTouched(game.LoseLife);

/// <summary>Here he has come to Jesus.</summary>
public sealed class OJR_JesusCollider(OJR_GameController game) : WhenTouched(game.Arrive);
