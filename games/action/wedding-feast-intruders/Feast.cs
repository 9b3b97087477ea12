namespace Kelmo.Games.Casamento2;

/// <summary>What stands around the guests: a second table behind, the long one with the tart in front.</summary>
static class Feast
{
    const float CakeSize = 2.1f;

    /// <summary>Between the back row and the front row.</summary>
    public static SceneObject BackTable() => new("Back table", at: (0, -14)) { new Prop(Pictures.BackTable) };

    public static SceneObject Table() => new("Table", order: 10)
    {
        new Prop(Pictures.Table),
        new SceneObject("Tart", at: (0, -264), scale: CakeSize) { new TapArea(120, 90), new Prop(Pictures.Plate), new Prop(Pictures.Tart, at: (0, 26), scale: 0.9f) },
    };
}
