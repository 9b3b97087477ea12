namespace Kelmo.Games.ACriacao2;

/// <summary>What moves in a day's text, and bears Kiro.</summary>
sealed class Movers(LevelMap map, int day)
{
    const int Third = 3;

    public IEnumerable<SceneObject> All()
    {
        foreach (var (x, y, sign) in map.Signs)
        {
            Vector2 at = new(x + 0.5f, y + 1);
            if (sign == 'v') yield return Whale(at, map.Signs.First(it => it.Sign == '^' && it.X == x && it.Y > y).Y - y);
            else if (sign == '<' && day == Third) yield return Ferry(at, End(x, '>'), 5, 2, new Prop(Pictures.FloatingRock));
            else if (sign == '<') yield return Ferry(at, End(x, '>'), 4.4f, 2.2f, Alive(Animals.Dolphin, 1.75f, -52));
            else if (sign == '(') yield return Ferry(at, End(x, ')'), 3.6f, 2, Alive(Animals.Parrot, 3.1f, -160));
            else if (sign == '+') yield return FadingStar(at, x);
            else if (sign == 'O') yield return Wheel(at);
        }
    }

    Vector2 End(int x, char sign)
    {
        var end = map.Signs.First(it => it.Sign == sign && it.X > x);
        return new Vector2(end.X + 0.5f, end.Y + 1);
    }

    /// <param name="down">So far below the back lies the drawing's own point.</param>
    static SceneObject Alive(Animal animal, float size, float down) => new("Animal", at: (0, down), scale: size) { new AnimalView(animal) };

    static SceneObject Platform(string name, Vector2 at, float width, AC2_PlatformerController way, SceneObject look) =>
        new(name, at, layer: LevelGround.Layer, order: 1)
        {
            new BoxCollider(new Vector2(width, 0.6f), new Vector2(0, -0.3f)), way, new SceneObject("Look", scale: LevelScene.Pixel) { look },
        };

    /// <summary>A cloud in the shape of a whale, which rises and sinks.</summary>
    static SceneObject Whale(Vector2 low, float high)
    {
        var way = new AC2_PlatformerController
        {
            m_passengerMask = LayerMask.Of(1), m_whale = true, m_speed = 1.6f, m_localWaypoints = [Vector2.Zero, new(0, high)],
        };
        return Platform("Whale", low, 6.6f, way, new Prop(Pictures.CloudWhale));
    }

    /// <summary>To and fro between two signs, whose whole width it uses.</summary>
    static SceneObject Ferry(Vector2 from, Vector2 to, float width, float speed, SceneObject look)
    {
        Vector2 edge = new((width - 1) / 2, 0), start = from + edge;
        var way = new AC2_PlatformerController { m_passengerMask = LayerMask.Of(1), m_speed = speed, m_localWaypoints = [Vector2.Zero, to - edge - start] };
        return Platform("Ferry", start, width, way, look);
    }

    /// <summary>Two neighbours never fade together.</summary>
    static SceneObject FadingStar(Vector2 at, int number)
    {
        var look = new Prop(Pictures.StarRaft);
        var fading = new AC2_PlatformerController
        {
            m_passengerMask = LayerMask.Of(1), Look = look, m_shouldDisappear = number % 2 == 0, m_shouldAppear = number % 2 == 1, m_timeInvisible = 0.8f, m_timeVisible = 3.5f,
        };
        return Platform("Star", at, 4, fading, look);
    }

    /// <summary>A wheel of flowers with a leaf to stand on.</summary>
    static SceneObject Wheel(Vector2 middle)
    {
        const float Radius = 2.4f;
        var wheel = new Prop(Pictures.Wheel, at: middle, scale: LevelScene.Pixel, order: -1);
        var way = new AC2_PlatformerController
        {
            m_passengerMask = LayerMask.Of(1), m_wheel = true, m_speed = 1, m_offset = new Vector2(Radius / 4),
            m_localWaypoints = [Vector2.Zero, Vector2.UnitX],
        };
        wheel.Add(new EachFrame(() => wheel.Angle = -(float)(Time.Now % Math.Tau) * 180 / MathF.PI));
        return new SceneObject("Wheel") { wheel, Platform("Leaf", middle, 4.4f, way, new Prop(Pictures.Leaf)) };
    }
}
