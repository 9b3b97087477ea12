using SkiaSharp;

namespace Engine;

/// <summary>
/// Many small pictures that fly and fade: sparkle, rain, dust, confetti. They neither turn nor grow, which would be slow
/// without a graphics card: give several pictures, and each takes one of them.
/// <code>new Particles(Pictures.Drop) { Rate = 60, Room = new(1400, 0), Speed = 700, Direction = -100 }</code>
/// </summary>
public sealed class Particles(params Picture[] pictures) : Visual
{
    /// <summary>More are never in the air: enough for a shower.</summary>
    const int Most = 200;

    readonly List<Speck> specks = [];
    readonly Random luck = new(1);                         // of its own: mere looks must not use up the game's
    float due;

    /// <summary>New ones in a second; 0 for bursts only.</summary>
    public float Rate { get; set; }

    /// <summary>So many come at once whenever the object is shown.</summary>
    public int First { get; init; }

    /// <summary>How long each lives. In the last third it fades.</summary>
    public float Seconds { get; set; } = 1;

    /// <summary>They come from anywhere in a box of this size around the object.</summary>
    public Vector2 Room { get; set; }

    /// <summary>Units a second; each has between half of it and the whole.</summary>
    public float Speed { get; set; } = 200;

    /// <summary>Degrees, 0 to the right and 90 up.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>Degrees between the outermost: 360 to all sides.</summary>
    public float Spread { get; set; }

    /// <summary>Units a second, each second.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>When the object is shown, it has long been raining.</summary>
    public bool IsUnderWay { get; init; }

    /// <summary>Removes its object when the last one has faded: for effects that are copied in play.</summary>
    public bool EndsObject { get; init; }

    public override IEnumerable<Picture> Pictures => pictures;

    public override SKRect Bounds => SKRect.Create(-Room.X / 2, -Room.Y / 2, Room.X, Room.Y);

    /// <summary>To all sides and down again: a balloon bursts, a star is won.</summary>
    public static Particles Burst(int count, float speed = 350, params Picture[] pictures) =>
        new(pictures) { First = count, Speed = speed, Spread = 360, Gravity = new Vector2(0, -speed * 2), EndsObject = true };

    /// <summary>Shines up here and there in a box.</summary>
    public static Particles Sparkle(Vector2 room, float rate, params Picture[] pictures) =>
        new(pictures) { Rate = rate, Room = room, Speed = 12, Spread = 360 };

    public void Emit(int count)
    {
        for (int i = 0; i < count && specks.Count < Most; i++)
        {
            float angle = (Direction + Spread * (luck.NextSingle() - 0.5f)) * MathF.PI / 180;
            specks.Add(new Speck
            {
                Place = Room * new Vector2(luck.NextSingle() - 0.5f, luck.NextSingle() - 0.5f),
                Speed = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Speed * (0.5f + luck.NextSingle() / 2),
                Picture = luck.Next(pictures.Length),
            });
        }
    }

    public override void Draw(Painter painter)
    {
        foreach (Speck speck in specks)
            painter.Draw(pictures[speck.Picture], Object, RestScale, shift: speck.Place, opacity: Math.Clamp(3 * (1 - speck.Age / Seconds), 0, 1));
    }

    protected override void OnEnabled()
    {
        specks.Clear();
        Emit(First);
        const float Step = 0.05f;
        for (float time = 0; IsUnderWay && time < Seconds; time += Step) GoOn(Step);
    }

    protected override void OnFrame()
    {
        GoOn(Time.Delta);
        if (EndsObject && specks.Count == 0 && Rate == 0) Object.Destroy();
    }

    void GoOn(float passed)
    {
        int left = 0;
        for (int i = 0; i < specks.Count; i++)
        {
            Speck speck = specks[i];
            speck.Age += passed;
            speck.Speed += Gravity * passed;
            speck.Place += speck.Speed * passed;
            if (speck.Age < Seconds) specks[left++] = speck;
        }
        specks.RemoveRange(left, specks.Count - left);
        due += Rate * passed;
        Emit((int)due);
        due -= (int)due;
    }

    struct Speck
    {
        public Vector2 Place, Speed;
        public float Age;
        public int Picture;
    }
}
