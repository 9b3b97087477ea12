namespace Kelmo.Games.JardimDeSalomao;

/// <summary>What grows around the beds, seen from above.</summary>
static class Garden
{
    static readonly (float X, float Y, Picture Tree)[] around =
    [
        (-600, 330, Above.Cypress), (-515, 300, Above.FruitTree), (520, 310, Above.FruitTree), (606, 330, Above.Cypress),
        (-596, 150, Above.OliveTree), (590, 160, Above.Fountain), (-606, -30, Above.FruitTree), (596, -20, Above.OliveTree), (-590, -190, Above.Cypress),
    ];

    /// <summary>Along the edges of the screen.</summary>
    public static SceneObject Trees() => new("Trees") { around.Select(it => new Prop(it.Tree, at: (it.X, it.Y), scale: 1.3f)) };
}
