/*
 * Strews small pictures over the empty places of a land. Of picks a set by the name of the land,
 * then computes a number from each place that decides whether something lies there, what it is and
 * how far it is moved aside. No chance is involved, so a land looks the same each time.
 */
namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Small things that lie or grow where one walks, so that no land is bare. Nobody bumps into them.</summary>
static class Litter
{
    /// <summary>
    /// About one empty place in so many gets something.
    /// </summary>
    const int Rare = 4;

    static readonly Picture shell = Pen.Draw(Things.Shell), sprout = Pen.Draw(Things.Sprout), mushroom = Pen.Draw(Things.Mushroom),
        red = Pen.Draw(pen => Things.Flower(pen, Coral)),
        violet = Pen.Draw(pen => Things.Flower(pen, Lilac)),
        yellow = Pen.Draw(pen => Things.Flower(pen, Sun)),
        starfish = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Star(0, 0, 44), Coral, 6);
            for (int i = 0; i < 5; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Oval(0, -20, 4, 4), Mix(Coral, Milk, 0.6f)), i * 72);
        }),
        pebbles = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-24f, 4f, 20f), (16f, 10f, 15f), (6f, -12f, 11f) })
                pen.Fill(Shape.Oval(x, y, size * 1.2f, size), Mix(Lilac, Silver, 0.5f), 4);
        }),
        petals = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (-30f, 0f), (4f, -16f), (26f, 12f), (-6f, 20f) }) pen.Mark(Shape.Oval(x, y, 12, 7), Mix(Coral, Rose, 0.5f));
        });

    public static IEnumerable<SceneObject> Of(Land land)
    {
        Picture[] things = land.Name switch
        {
            "beach" => [shell, starfish, pebbles],
            "dunes" => [sprout, pebbles, yellow],
            "gardens" => [red, violet, mushroom, yellow],
            "road" => [sprout, pebbles, red],
            _ => [petals],
        };
        // On the beach x = 2, y = 1 gives 119 * 13 % 101 = 32. That divides by 4, so something
        // lies here; 32 % 3 = 2 moves it 0.2 to the right, and 32 / 4 % 3 = 2 picks the pebbles.
        // Without dividing by Rare first, a set of four would only ever show its first picture.
        return from x in Enumerable.Range(0, land.Map.Width)
               from y in Enumerable.Range(0, land.Map.Rows)
               let dice = (x * 31 + y * 57) * 13 % 101
               where land.Map[x, y] == LevelMap.Air && dice % Rare == 0
               let place = new Vector2(x + 0.5f + (dice % 3 - 1) * 0.2f, y + 0.46f)
               select new Prop(things[dice / Rare % things.Length], place, scale: 0.5f * Field.Pixel, name: "Litter", order: Field.Flat - 1);
    }
}
