/*
 * Gives each theme a small picture that stands for it. The list is made once, from drawing actions
 * that all pass through Fitted, which brings them to a common size and sets them on a common foot.
 * Landmark then only looks up the finished picture.
 */
namespace Art;

public static partial class ThemeMap
{
    const float LandmarkWidth = 128, LandmarkHeight = 116;

    /// <summary>What a child who can't read knows a theme by, in the order of the themes.</summary>
    static readonly IReadOnlyList<Picture> landmarks = [.. new Action<Pen>[]
    {
        Things.SunWithRays, pen => Things.FruitTree(pen, Coral), Things.Stable, Whole(Animals.Dove),
        Things.StoneJar, Things.FullNet, Whole(Animals.Donkey), Things.MoneyBag,
        Things.Sprout, Things.MustardTree, Things.Sheaf, Whole(Animals.Pig),
        Whole(Cast.LazarusInLinen), Things.Boat, Things.Wave, pen => Things.Cloak(pen, Denim),
        Things.PileOfCoins, pen => Things.Lily(pen, Rose), Things.Candle, Things.Bed,
        Things.Tent, Things.TreasureChest, Whole(Animals.Sheep), Whole(Cast.JesusWithCrook),
        pen => Things.Grapes(pen, Plum), Things.Vine, Things.BreadBasket, Things.FeastTable,
        pen => Things.Heart(pen, Coral), Things.Column, Things.OpenTomb, Things.Ark,
        Things.UnfinishedTower, Things.ColourfulCoat, Things.RiverBasket, Things.Tablets,
        Things.RamsHorn, Whole(Animals.GreatFish), Things.FiveStones, Whole(Animals.Lion),
        Things.Helmet, Things.Chariot, Things.Reeds, Things.Crown,
        Whole(Animals.Camel), Things.Scroll, Things.Altar, Things.Ship,
        Things.HouseOnRock, Things.Temple, Things.Signpost, Things.Globe,
    }.Select(Fitted)];

    /// <summary>
    /// Themes count from 1, so 1 gives the first picture and 52 the last; any other number throws.
    /// </summary>
    public static Picture Landmark(int theme) => landmarks[theme - 1];

    static Action<Pen> Whole(Animal animal) => pen => animal.Draw(pen);

    static Action<Pen> Whole(Figure person) => pen => person.Draw(pen, person.Stance);

    /// <summary>All of them about as large as a cloud, standing on their foot.</summary>
    static Picture Fitted(Action<Pen> draw)
    {
        // Drawn once just to learn its bounds; the action runs again below at the right size.
        Picture whole = Pen.Draw(draw);
        return Pen.Draw(pen =>
        {
            SKRect bounds = whole.Bounds;
            // The tightest limit wins: 256 by 116 gives 0.5 because of its width, while 40 by 40
            // stops at 1.1.
            float size = MathF.Min(1.1f, MathF.Min(LandmarkWidth / bounds.Width, LandmarkHeight / bounds.Height));
            pen.Line /= size;                                         // a whale's outline is as thick as a dove's
            // The offsets are scaled as well, which puts the middle of the foot at 0, 0.
            pen.At(-bounds.MidX * size, -bounds.Bottom * size, size, () => draw(pen));
        });
    }
}
