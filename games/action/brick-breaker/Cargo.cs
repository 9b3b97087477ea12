namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>The wall of crates, barrels and jars, the widest on top: there the cheese seldom comes.</summary>
static class Cargo
{
    const float Rows = 62, FirstRow = 318, Gap = 6;

    /// <summary>From the top: how many lie side by side.</summary>
    static readonly int[] counts = [3, 4, 5, 6];

    public static SceneObject Wall()
    {
        var wall = new SceneObject("Pieces");
        for (int row = 0; row < counts.Length; row++)
        {
            float width = (Hold.Right - Hold.Left - 24) / counts[row];
            for (int i = 0; i < counts[row]; i++)
                wall.Add(Piece(Pictures.Cargo[row][i % 2], width - Gap,
                    new Vector2(Hold.Middle + (i - (counts[row] - 1) / 2f) * width, FirstRow - row * Rows)));
        }
        return wall;
    }

    /// <summary>It turns over in the air, and is gone.</summary>
    public static void ThrowOverboard(SceneObject piece)
    {
        const float Seconds = 0.9f;
        SceneObject flying = new Prop(piece.Get<Image>().Picture!, at: (piece.X, piece.Y), name: "Overboard", order: 5);
        piece.Scene!.Add(flying);
        float side = piece.X < Hold.Middle ? -1 : 1;
        flying.JumpTo(piece.WorldPosition + new Vector2(side * 260, 420), 120, Seconds, Ease.Linear).Then(flying.Destroy);
        flying.TurnTo(-side * 200, Seconds, Ease.Linear);
        piece.Destroy();
    }

    static SceneObject Piece(Picture look, float width, Vector2 at) => new("Piece", at: (at.X, at.Y))
    {
        new Image(look), new BoxCollider(new Vector2(width, Rows - Gap)),
    };
}
