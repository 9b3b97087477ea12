using System.Numerics;

namespace Kelmo.Games.OJovemRico;

/// <summary>A covered market lane that runs to a bright gate. It is cool here; the sun falls in between the cloths overhead.</summary>
static class Lane
{
    const float Ceiling = 11.5f, Aside = 13, Far = 15, Near = -3;

    static readonly SKColor shade = Mix(Lilac, Denim, 0.35f), wall = Mix(Linen, Mix(Lilac, Plum, 0.3f), 0.62f);

    static readonly SKColor[] cloths = [Brick, Lake, Sun, Plum, Coral], carpets = [Brick, Denim, Plum];

    public static readonly Picture View = Land.Wide(land =>
    {
        land.Pen.Gradient(Shape.Box(-4, -4, 1288, 728, 0), 0, 200, Mix(Sky, Milk, 0.35f), Mix(Sky, Milk, 0.7f));
        land.Pen.Gradient(Shape.Box(-4, 288, 1288, 440, 0), 290, 720, Mix(Sand, Milk, 0.45f), Mix(Sand, shade, 0.5f));
        DrawGate(land.Pen);
        foreach (int side in new[] { -1, 1 }) DrawWall(land.Pen, side);
        for (int lane = -1; lane <= 1; lane++) DrawCarpet(land.Pen, lane);
        for (int i = 0; i < cloths.Length; i++) DrawCloth(land.Pen, Mix(Mix(cloths[i], shade, 0.3f), Night, 0.12f), Far - 1 - i * 3.3f);
        land.Grain(0.7f);
    });

    /// <summary>A shape through points of the lane, in the picture, which counts from its upper left corner.</summary>
    static SKPath Through(params Vector3[] points) => Shape.Build(path =>
    {
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 at = Depth.Place(points[i]);
            if (i == 0) path.MoveTo(640 + at.X, 360 - at.Y);
            else path.LineTo(640 + at.X, 360 - at.Y);
        }
        path.Close();
    });

    /// <summary>The end of the lane, with the sunny town behind it.</summary>
    static void DrawGate(Pen pen)
    {
        pen.Mark(Through(new(-Aside, 5, Far), new(-Aside, Ceiling + 0.8f, Far), new(Aside, Ceiling + 0.8f, Far), new(Aside, 5, Far)), Mix(wall, Milk, 0.25f));
        SKPath gate = Shape.Svg($"M508 300V214Q508 128 640 128T772 214V300Z");
        pen.Mark(Shape.Svg($"M484 300V210Q484 104 640 104T796 210V300Z"), Mix(Linen, wall, 0.2f));
        pen.Gradient(gate, 130, 300, Mix(Sky, Milk, 0.3f), Mix(Milk, Sun, 0.3f));
        pen.Inside(gate, () =>
        {
            pen.At(552, 300, 0.8f, () => Buildings.House(pen, Milk, Coral));
            pen.At(730, 300, 0.8f, () => Buildings.TallHouse(pen, Linen, Clay));
            pen.At(646, 300, 0.6f, () => Growth.Palm(pen, Mix(Olive, Milk, 0.3f)));
        });
        pen.Mark(gate, Clear(Mix(Milk, Sun, 0.3f), 0.45f));
    }

    /// <summary>With its pillars, behind the stalls.</summary>
    static void DrawWall(Pen pen, int side)
    {
        float x = side * Aside;
        Vector3 At(float height, float z) => new(x, float.Lerp(FootOfStalls(z), Ceiling, height), z);
        pen.Mark(Through(At(0, Far), At(1, Far), At(1, Near), At(0, Near)), wall);
        for (float z = Far - 0.6f; z > Near; z -= 3.3f)
        {
            pen.Mark(Through(At(0, z), At(1, z), At(1, z - 0.8f), At(0, z - 0.8f)), Mix(wall, Milk, 0.22f));
            pen.Mark(Through(At(0.55f, z - 1.3f), At(0.8f, z - 1.5f), At(0.88f, z - 2.05f), At(0.8f, z - 2.6f), At(0.55f, z - 2.8f)), Mix(wall, Plum, 0.4f));
        }
        pen.Mark(Through(At(0.93f, Far), At(1, Far), At(1, Near), At(0.93f, Near)), Mix(wall, Plum, 0.35f));
    }

    /// <summary>The height of the ground at both sides.</summary>
    public static float FootOfStalls(float z) => 5 + 0.4f * (z - Far);

    static void DrawCarpet(Pen pen, int lane)
    {
        SKColor carpet = Mix(carpets[lane + 1], shade, 0.25f);
        SKPath Strip(float from, float to) => Through(At(from, 5.6f), At(to, 5.6f), At(to, -9), At(from, -9));
        pen.Mark(Strip(-0.86f, 0.86f), Mix(carpet, Linen, 0.6f));
        pen.Mark(Strip(-0.72f, 0.72f), carpet);
        foreach (float x in new[] { -0.56f, -0.06f, 0.44f }) pen.Mark(Strip(x, x + 0.12f), Mix(carpet, Sun, 0.5f));

        Vector3 At(float aside, float z) => new(lane * (2 + (5 - z) / 5) + aside, Street.GroundAt(z), z);
    }

    /// <summary>Hangs across the lane in stripes, lowest in the middle.</summary>
    static void DrawCloth(Pen pen, SKColor cloth, float z)
    {
        const float Long = 2.3f, Stripe = Aside / 6;
        for (float x = -Aside; x < Aside - 0.1f; x += Stripe)
        {
            SKColor colour = (int)MathF.Round((x + Aside) / Stripe) % 2 == 0 ? cloth : Mix(cloth, Linen, 0.22f);
            float next = x + Stripe;
            pen.Mark(Through(At(x, 0, z), At(next, 0, z), At(next, 0, z - Long), At(x, 0, z - Long)), colour);
            pen.Mark(Through(At(x, 0, z - Long), At(next, 0, z - Long), At(next - 0.3f, 0.75f, z - Long), At(x + 0.3f, 0.75f, z - Long)), Mix(colour, Night, 0.14f));
        }

        static Vector3 At(float x, float down, float z) => new(x, Ceiling - 1.5f * (1 - x * x / (Aside * Aside)) - down, z);
    }
}
