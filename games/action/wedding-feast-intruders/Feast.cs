namespace Kelmo.Games.Casamento2;

/// <summary>What stands on the table and before it.</summary>
static class Feast
{
    public static SceneObject Table() => new("Table", order: 10)
    {
        new Prop(Pictures.Table),
        new SceneObject("Tail", at: (236, -322)) { new Sway(9, 1.7f), new Image(Pictures.Tail) },
        new Prop(Pictures.TallCake, at: (-556, -196), scale: 0.86f), new Prop(Pictures.TallCake, at: (556, -196), scale: 0.86f),
        Enumerable.Range(0, 4).Select(i => new Prop(Pictures.Plate, at: (i * 250 - 375, -202))),
        Enumerable.Range(0, 4).Select(i => new Prop(Pictures.Goblet, at: (i * 250 - 305, -214))),
        new Prop(Pictures.Fruit, at: (-400, -352)),
        Candle(-560, -372), Candle(566, -372),
    };

    static SceneObject Candle(float x, float y) => new("Candle", at: (x, y), scale: 1.1f)
    {
        new Image(Pictures.Candlestick), new SceneObject("Flame", at: (0, 226), scale: 0.62f) { new Flame() },
    };
}
