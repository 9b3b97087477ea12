/*
 * Paints the lane's background from back to front: wall, gate, floor with three carpets, then the
 * cloths overhead. Carpets and cloths pass through On and so follow the perspective of Depth,
 * while the gate and the floor's outline are fixed picture coordinates that must be adjusted by
 * hand if Depth changes.
 */
using System.Numerics;

namespace Kelmo.Games.OJovemRico;

/// <summary>A covered market lane that runs to a bright gate. It is cool here; the sun falls in between the cloths overhead.</summary>
static class Lane
{
    const float Ceiling = 9;

    static readonly SKColor shade = Mix(Lilac, Denim, 0.35f), wall = Mix(Mix(Linen, Lilac, 0.55f), Plum, 0.2f);

    /// <summary>
    /// Each entry of cloths hangs one cloth; carpets is read at lane + 1 and needs three.
    /// </summary>
    static readonly SKColor[] cloths = [Coral, Linen, Lake, Sun, Plum, Linen], carpets = [Brick, Denim, Plum];

    /// <summary>
    /// Stays below the colours, since static fields are set in textual order.
    /// </summary>
    public static readonly Picture View = Land.Wide(land =>
    {
        land.Pen.Gradient(Shape.Box(-4, -4, 1288, 728, 0), 0, 420, Mix(wall, Night, 0.45f), wall);
        DrawGate(land);
        DrawFloor(land);
        DrawCloths(land);
        land.Grain(0.7f);
    });

    /// <summary>From the ground of the lane to a point of the picture, which counts from its upper left corner.</summary>
    static (float X, float Y) On(float x, float y, float z)
    {
        Vector2 at = Depth.Place(new Vector3(x, y, z));
        // Depth counts from the middle with y up, so (0, 100) there becomes (640, 260) here.
        return (640 + at.X, 360 - at.Y);
    }

    static SKPath Quad(params (float X, float Y)[] corners) => Shape.Svg($"M{corners[0].X} {corners[0].Y}L{corners[1].X} {corners[1].Y}L{corners[2].X} {corners[2].Y}L{corners[3].X} {corners[3].Y}Z");

    static void DrawGate(Land land)
    {
        SKPath gate = Shape.Svg($"M500 320V190Q500 90 640 90T780 190V320Z");
        // The larger arch goes first and leaves a rim 30 wide around the opening.
        land.Pen.Mark(Shape.Svg($"M470 320V186Q470 60 640 60T810 186V320Z"), Mix(wall, Linen, 0.5f));
        land.Pen.Gradient(gate, 90, 310, Sky, Mix(Milk, Sun, 0.25f), Mix(Milk, Sun, 0.1f));
        land.Pen.Inside(gate, () =>
        {
            land.Put(pen => Buildings.House(pen, Milk, Coral), (560, 306, 0.8f));
            land.Put(pen => Buildings.TallHouse(pen, Linen, Clay), (724, 306, 0.8f));
            land.Put(Growth.Palm, Mix(Olive, Milk, 0.3f), (648, 306, 0.6f));
        });
    }

    static void DrawFloor(Land land)
    {
        // Begins at 300, above the gate's foot at 320, and so covers the join.
        SKPath floor = Shape.Svg($"M-4 724V560L430 300H850L1284 560V724Z");
        land.Pen.Gradient(floor, 296, 720, Mix(Sand, Milk, 0.5f), Mix(Sand, shade, 0.45f));
        for (int lane = -1; lane <= 1; lane++)
        {
            SKColor carpet = Mix(carpets[lane + 1], shade, 0.25f);
            SKPath Strip(float half) => Quad(At(lane, -half, 5.6f), At(lane, half, 5.6f), At(lane, half, -8), At(lane, -half, -8));
            land.Pen.Mark(Strip(0.86f), Mix(carpet, Linen, 0.55f));
            land.Pen.Mark(Strip(0.74f), carpet);
            land.Pen.Mark(Strip(0.2f), Mix(carpet, Sun, 0.45f));
            land.Pen.Mark(Strip(0.1f), carpet);
        }

        // The middle of a side lane lies 2 out at z = 5 and 5 out at z = -10, just as Street's
        // lanes run, so people walk on the carpets.
        static (float, float) At(int lane, float aside, float z) => On(lane * (2 + (5 - z) / 5) + aside, GameController.GroundAt(z), z);
    }

    /// <summary>Across the lane, one behind the other, with light between them.</summary>
    static void DrawCloths(Land land)
    {
        for (int i = 0; i < cloths.Length; i++)
        {
            // Each cloth is 2.2 deep and the next begins 3.4 nearer, which leaves gaps of 1.2.
            float z = 14 - i * 3.4f;
            var (left, y) = On(-11, Ceiling, z);
            var (right, front) = On(11, Ceiling, z - 2.2f);
            // The front edge is higher in the picture, so the first term is negative: the farthest
            // cloth gets about -7 + 11.5 = 4.6. A ninth cloth would begin at z = -13.2, where the
            // divisor is below zero.
            float sag = (front - y) * 0.5f + 300 / (z + 12);
            SKColor cloth = Mix(cloths[i], Night, 0.3f);
            land.Pen.Mark(Shape.Svg($"M{left} {y}Q640 {y + sag} {1280 - left} {y}L{right} {front}Q640 {front + sag * 1.3f} {1280 - right} {front}Z"), cloth);
        }
    }
}
