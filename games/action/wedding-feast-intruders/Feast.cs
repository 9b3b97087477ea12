namespace Kelmo.Games.Casamento2;

/// <summary>What stands around the guests: musicians above, a second table behind, the long one with the cakes in front.</summary>
static class Feast
{
    const float Ledge = 112;

    /// <summary>Between the back row and the front row.</summary>
    public static SceneObject BackTable() => new("Back table", at: (0, -14)) { new Prop(Pictures.BackTable) };

    public static SceneObject Musicians() => new("Musicians")
    {
        Musician(Cast.FriendWithFlute, -570, Sky), Musician(Cast.FriendWithDrum, -448, Sun), Musician(Cast.FriendWithDrum, 448, Coral), Musician(Cast.FriendWithFlute, 570, Meadow),
        new Prop(Pictures.Rail, at: (-509, Ledge)), new Prop(Pictures.Rail, at: (509, Ledge)),
    };

    public static SceneObject Table() => new("Table", order: 10)
    {
        new Prop(Pictures.Table),
        new SceneObject("Tail", at: (236, -322)) { new Sway(9, 1.7f), new Image(Pictures.Tail) },
        new Prop(Pictures.TallCake, at: (-528, -196), scale: 0.86f), new Prop(Pictures.TallCake, at: (528, -196), scale: 0.86f),
        from i in Enumerable.Range(0, 4) select new SceneObject("Tart", at: (i * 250 - 375, -202)) { new Prop(Pictures.Plate), new Prop(Pictures.Tart, at: (0, 26), scale: 0.9f) },
        Enumerable.Range(0, 3).Select(i => new Prop(Pictures.Goblet, at: (i * 250 - 250, -214))),
        new Prop(Pictures.Fruit, at: (-420, -356)),
        Candle(-600), Candle(600),
    };

    static SceneObject Candle(float x) => new("Candle", at: (x, -378), scale: 1.1f)
    {
        new Image(Pictures.Candlestick), new SceneObject("Flame", at: (0, 226), scale: 0.62f) { new Flame() },
    };

    static Person Musician(Figure who, float x, SKColor scarf) => new(who with { Scarf = scarf }, at: (x, Ledge - 20), scale: 0.82f, name: "Musician");
}
