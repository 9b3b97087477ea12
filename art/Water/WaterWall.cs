namespace Art;

/// <summary>
/// Water that stands upright, as beside the road through the sea, with fish that swim to and fro in it. Its foot is at 0.
/// <code>new WaterWall(1280, 420, Animals.BlueFish, Animals.Dolphin)</code>
/// </summary>
public sealed class WaterWall : SceneObject
{
    public WaterWall(float width, float height, params Animal[] fish) : base("Water wall")
    {
        SKRect frame = new(-width / 2, -height - 50, width / 2, 0);
        Add(new SceneObject("Depth") { new Image(Pen.Draw(pen => Depth(pen, width, height), frame)) });
        for (int i = 0; i < fish.Length; i++) Add(new SceneObject("Fish") { new AnimalView(fish[i]), new Swimming(i, fish.Length, width, height) });
        Add(new SceneObject("Surface") { new Image(Pen.Draw(pen => Film(pen, width, height), frame)) });
    }

    /// <summary>The end of it, where the water has just stood up: foam runs down its left side, and on the right to the lower wall behind it.</summary>
    public static void DrawEnd(Pen pen, float width, float height, params Animal[] fish)
    {
        const float Lower = 0.7f;
        Draw(pen, width, height, fish);
        var chance = new Random(5);
        Foam(-width / 2, 4);
        Foam(width / 2, -height * Lower);

        void Foam(float side, float from)
        {
            for (float y = from; y > Top(side, height) + 20; y -= 21)
            {
                float size = 13 + 8 * chance.NextSingle(), x = side + 6 * MathF.Sin(y / 27);
                pen.Mark(Shape.Oval(x + 5, y + 3, size, size * 0.9f), Clear(Mix(Sky, Milk, 0.5f), 0.9f));
                pen.Mark(Shape.Oval(x - 2, y - 2, size * 0.8f, size * 0.72f), Mix(Milk, Sky, 0.06f));
            }
        }
    }

    /// <summary>Draws such water and its fish at rest, for pictures made of pictures.</summary>
    public static void Draw(Pen pen, float width, float height, params Animal[] fish)
    {
        Depth(pen, width, height);
        for (int i = 0; i < fish.Length; i++)
            pen.At((i % 2 - 0.5f) * width * 0.4f, -height * (0.3f + 0.4f * i / fish.Length), 0.7f, () => fish[i].Draw(pen), flip: i % 2 == 1);
        Film(pen, width, height);
    }

    static void Depth(Pen pen, float width, float height)
    {
        SKPath wall = Edge(width, height);
        pen.Gradient(wall, -height, 0, Mix(Sky, Lake, 0.35f), Mix(Lake, Denim, 0.25f), Mix(Mix(Lake, Denim, 0.4f), Night, 0.45f));
        pen.Inside(wall, () =>
        {
            for (float x = -width / 2 + 70; x < width / 2; x += 310)
                pen.At(x, 6, 1 + MathF.Abs(x) % 50 / 100, () => Growth.Seaweed(pen, Mix(Cypress, Lake, 0.4f)));
        });
    }

    /// <summary>What lies before the fish: streaks of light that run down, and foam where the wall curls over.</summary>
    static void Film(Pen pen, float width, float height)
    {
        SKPath wall = Edge(width, height);
        pen.Mark(wall, Clear(Lake, 0.2f));
        var chance = new Random(8);
        for (float x = -width / 2; x < width / 2; x += 74)
        {
            float top = -height * (0.55f + 0.4f * chance.NextSingle()), long_ = height * (0.2f + 0.4f * chance.NextSingle()), lean = 18 * chance.NextSingle();
            pen.Stroke(Shape.Curve(x, top, x + lean, top + long_ * 0.5f, x - lean * 0.4f, top + long_), Clear(Milk, 0.16f), 7 + 8 * chance.NextSingle(), wall);
        }
        pen.Mark(Shape.Box(-width / 2 - 10, -9, width + 20, 20, 9), Clear(Milk, 0.55f), wall);
        for (float x = -width / 2 - 10; x < width / 2 + 40; x += 46)
        {
            float size = 25 + 12 * chance.NextSingle(), y = Top(x, height);
            pen.Mark(Shape.Oval(x, y + 8, size, size * 0.7f), Clear(Mix(Sky, Milk, 0.5f), 0.9f));
            pen.Mark(Shape.Oval(x - 4, y + 1, size * 0.86f, size * 0.5f), Mix(Milk, Sky, 0.06f));
        }
    }

    static float Top(float x, float height) => -height + 13 * MathF.Sin(x / 90) + 7 * MathF.Sin(x / 37);

    static SKPath Edge(float width, float height) => Shape.Build(b =>
    {
        b.MoveTo(-width / 2, 0);
        for (float x = -width / 2; x <= width / 2; x += 10) b.LineTo(x, Top(x, height));
        b.LineTo(width / 2, 0);
        b.Close();
    });

    /// <summary>To and fro at its own height; it turns round by itself.</summary>
    sealed class Swimming(int number, int count, float width, float height) : Component
    {
        float time = number * 5.3f;

        protected override void OnCreated() => Swim();

        protected override void OnFrame()
        {
            time += Time.Delta;
            Swim();
        }

        void Swim() => Object.Position = new Vector2(
            (width / 2 - 90) * MathF.Sin(time * (0.16f + 0.03f * (number % 3))),
            height * (0.2f + 0.55f * (number + 0.5f) / count) + 12 * MathF.Sin(time * 0.9f));
    }
}
