namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>A painted colonnade at the market of Athens in the last sun. Between its columns one sees the temple on its hill.</summary>
static class Colonnade
{
    /// <summary>Where people and columns stand.</summary>
    public const float Ground = -292;

    public const float ColumnX = 462;

    static readonly SKColor marble = Mix(Linen, Rose, 0.35f), wall = Mix(Apricot, Coral, 0.35f), low = Mix(Plum, Coral, 0.35f);

    static readonly Picture
        place = Land.Wide(land =>
        {
            land.Sky(Mix(Denim, Plum, 0.35f), Mix(Coral, Lilac, 0.45f), Mix(Apricot, Rose, 0.3f), Mix(Sun, Milk, 0.25f));
            land.Clouds(Mix(Rose, Coral, 0.25f), (70, 150, 0.8f), (1190, 190, 0.9f), (1120, 120, 0.5f));
            land.Sun(1150, 372, 58, Mix(Sun, Milk, 0.35f));
            land.Hill(Mix(Plum, Rose, 0.4f), 430, 400, 420, 440, 430, 404, 420);
            SKPath rock = Shape.Round(26, -60, 520, -20, 362, 20, 338, 190, 338, 236, 372, 290, 520);
            land.Pen.Gradient(rock, 330, 520, Mix(Apricot, Coral, 0.3f), Mix(Coral, Plum, 0.4f));
            land.Put(Buildings.GreekTemple, Mix(Milk, Rose, 0.35f), (104, 344, 0.8f));
            land.Put(Buildings.Stall, Coral, (1180, 520, 0.9f));
            land.Put(Growth.Cypress, Mix(Cypress, Plum, 0.4f), (1062, 516, 1), (262, 520, 0.8f));
            land.Slabs(520, Mix(Sand, Apricot, 0.5f));
            foreach (float x in new[] { 640 - ColumnX, 640 + ColumnX })                      // the sun is low: all shadows are long
                land.Pen.Mark(Shape.Round(4, x - 30, 648, x + 34, 648, x - 190, 730, x - 330, 730), Clear(low, 0.32f));
            land.Pen.Gradient(Shape.Box(640 - ColumnX, 40, 2 * ColumnX, 610, 0), 40, 650, Mix(wall, Sun, 0.3f), wall, Mix(wall, Plum, 0.18f));
            land.Pen.Mark(Shape.Box(640 - ColumnX, 606, 2 * ColumnX, 44, 0), Mix(low, Brick, 0.4f));
            land.Pen.Mark(Shape.Box(640 - ColumnX, 600, 2 * ColumnX, 8, 0), Mix(Sun, Linen, 0.4f));
            land.Pen.Mark(Shape.Box(-10, -10, 1300, 56, 0), marble);
            land.Pen.Mark(Shape.Box(-10, 40, 1300, 12, 0), Mix(marble, low, 0.35f));
            for (float x = 8; x < 1280; x += 46) Meander(land.Pen, x, 12);
            land.Grain();
        }),
        column = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(-30, 2, 84, 12), Clear(low, 0.35f));
            pen.At(0, 0, 1.1f, () => Furniture.Pillar(pen, marble, 556));
        });

    /// <summary>A piece of the wall, for a small window.</summary>
    public static readonly Picture Bare = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(wall, Sun, 0.3f), wall));

    /// <summary>The place with its two columns, left and right of the wall.</summary>
    public static SceneObject Build() => new("Colonnade") { new Prop(place), Column(-ColumnX), Column(ColumnX) };

    static Prop Column(float x) => new(column, at: (x, Ground));

    /// <summary>The pattern that runs round everything here.</summary>
    static void Meander(Pen pen, float x, float y) =>
        pen.Stroke(Shape.Svg($"M{x} {y + 20}V{y}H{x + 32}V{y + 20}H{x + 14}V{y + 10}"), Mix(wall, Brick, 0.3f), 5);
}
