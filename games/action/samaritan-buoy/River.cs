/*
 * Draws the river with its banks and bridge once, as static pictures, and hands out scene objects
 * that show them. Row sets three copies of a wave strip side by side and adds the Wrap it is
 * given, which moves them together. NewWrap and Row belong together: both reckon with the same
 * Period, so that a row can jump back without a visible break.
 */
namespace Kelmo.Games.OBomSamaritano;

/// <summary>The river in flood: banks, brown waves that run to the right, the rope bridge over them.</summary>
static class River
{
    public const float Pixel = 1 / 72f, Deck = 1.1f;

    const int Period = 1024, High = 300, Copies = 3;

    /// <summary>
    /// Stays above the pictures: static fields are filled from top to bottom, and the waves would
    /// otherwise be drawn in an empty colour.
    /// </summary>
    static readonly SKColor mud = Mix(Mix(Clay, Olive, 0.45f), Linen, 0.2f);

    /// <summary>Both banks under a clear sky.</summary>
    public static readonly Picture Land = Art.Land.Wide(land =>
    {
        land.DaySky();
        land.Sun(960, 110, 50);
        land.Hill(Mix(Mint, Lilac, 0.4f), 300, 250, 290, 262, 300, 240, 290);
        land.Hill(Mix(Meadow, Mint, 0.4f), 330, 300, 332, 352, 350, 320, 300);
        land.Put(Growth.OliveTree, Olive, (90, 340, 1), (230, 352, 0.7f), (1190, 336, 1.1f));
        land.Water(360, Mix(mud, Linen, 0.3f), mud, Shade(mud));
        land.Grain();
    });

    static readonly Picture far = Waves(16, 128, mud), middle = Waves(22, 170, Mix(mud, Clay, 0.25f)), near = Waves(30, 256, Mix(mud, Chestnut, 0.3f));

    static readonly Picture deck = Pen.Draw(pen =>
    {
        for (int side = 0; side < 2; side++) pen.Stroke(Shape.Svg($"M-700 {-92 + side * 10}Q0 {-56 + side * 8} 700 {-92 + side * 10}"), side == 0 ? Chestnut : Straw, 6);
        for (int x = -660; x <= 660; x += 60) pen.Stroke(Shape.Svg($"M{x} {-72}V8"), Straw, 4);
        for (int x = -680; x < 700; x += 40) pen.At(x, 8, 1, () => pen.Fill(Shape.Box(-18, -8, 36, 18, 4), x / 40 % 2 == 0 ? Clay : Mix(Clay, Straw, 0.4f), 5), x * 7 % 5 - 2);
    });

    public static SceneObject Bridge() => new Prop(deck, at: (0, Deck), scale: Pixel, name: "Bridge");

    /// <summary>A row of waves; the first one is "Water", and the others go with it.</summary>
    public static SceneObject Row(string name, int row, float y, Wrap runs, float pace)
    {
        var it = new SceneObject(name, at: (0, y)) { runs };
        Picture picture = row == 0 ? far : row == 1 ? middle : near;
        // The copies lie to the left of the row's own place, their middles at about -7.1, -21.3
        // and -35.6 units, so that water follows as the row runs to the right.
        for (int i = 0; i < Copies; i++) it.Add(new Prop(picture, at: (-(i + 0.5f) * Period * Pixel, -High / 2 * Pixel), scale: Pixel));
        return it;
    }

    /// <summary>
    /// Wrap jumps back after half of m_sprWidth, thus after one Period, 1024 / 72 or about 14.2
    /// units.
    /// </summary>
    public static Wrap NewWrap(float speed) => new() { m_sprWidth = 2 * Period * Pixel, m_moveSpeed = speed };

    static Picture Waves(float height, float length, SKColor colour) => Art.Land.Strip(land =>
    {
        land.Waves(height + 6, height, length, colour);
        land.Grain(0.6f);
    }, Period, High);
}
