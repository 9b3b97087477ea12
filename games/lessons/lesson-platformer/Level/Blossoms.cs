namespace Kelmo.Games.LessonPlatformer;

/// <summary>Where day comes it blossoms: on the edge of the way, and close in front on the slope below it.</summary>
sealed class Blossoms : SceneObject
{
    /// <summary>Places between two of them.</summary>
    const int Every = 2;

    const float Behind = 14, Soft = 1.2f;

    static readonly Picture[]
        flowers = [.. new[] { Coral, Milk, Sun, Lilac, Rose }.Select(colour => Pen.Draw(pen => Growth.Flower(pen, colour)))],
        pots = [.. new[] { Coral, Sun, Lilac }.Select(colour => Pen.Draw(pen => Things.FlowerPot(pen, colour)))],
        stars = [Pen.Draw(pen => pen.Fill(Shape.Star(0, -18, 17), Mix(Sun, Milk, 0.25f), 4))],
        shells = [Pen.Draw(Things.Shell), Pen.Draw(pen => pen.Fill(Shape.Star(0, -15, 20, 0.5f, 5, 0.5f), Coral, 4))];

    readonly Evening evening;
    readonly Queue<(Vector2 At, SceneObject Blossom)> asleep = new();
    readonly Queue<SceneObject> awake = new();

    public Blossoms(LevelMap map, Evening evening) : base("Blossoms")
    {
        this.evening = evening;
        for (int x = 1; x < map.Width; x += Every)
        {
            int floor = map.Floor(x, Course.Ground + 1), luck = x * 7919 % 97;
            if (floor != Course.Ground || map[x, floor - 1] != Sign.Ground) continue;
            var (looks, size) = Of(map.StretchAt(x));
            bool isInFront = luck % 3 != 0 && looks != pots;
            if (looks == pots && luck % 3 == 1) continue;
            var at = new Vector2(x + 0.5f + luck % 7 * 0.1f, isInFront ? floor - 0.75f - luck % 5 * 0.2f : floor);
            float scale = Looks.Pixel * size * (isInFront ? 1.25f : 1);
            var blossom = new SceneObject("Blossom", at, scale, active: false, order: isInFront ? 6 : Evening.BeforeLand + 1)
            {
                new Image(looks[luck % looks.Length]), new PopIn(seconds: 0.5f),
            };
            asleep.Enqueue((at, blossom));
            Add(blossom);
        }
        Add(new EachFrame(Wake));
    }

    static (Picture[] Looks, float Size) Of(Stretch stretch) => stretch.Soil.Split(' ')[0] switch
    {
        "sand" when stretch.Vista == nameof(Lands.Judea) => (flowers, 1.2f),          // the desert has no shells
        "grass" or "lawn" => (flowers, 1.5f),
        "cloud" => (stars, 1),
        "sand" or "fish" or "seabed" => (shells, 0.75f),
        _ => (pots, 0.6f),
    };

    /// <summary>What lies far behind sleeps again: nobody sees it, and there are hundreds.</summary>
    void Wake()
    {
        while (asleep.TryPeek(out var next) && next.At.X < evening.From - Soft)
        {
            asleep.Dequeue();
            next.Blossom.Active = true;
            awake.Enqueue(next.Blossom);
        }
        while (awake.TryPeek(out SceneObject? first) && first.X < Camera.Position.X - 3 * Behind) awake.Dequeue().Active = false;
    }
}
