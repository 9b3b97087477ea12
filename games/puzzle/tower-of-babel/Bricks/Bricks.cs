namespace Kelmo.Games.TorreDeBabel1;

/// <summary>One stone, a unit wide and high. Its picture can squash and drop while the stone itself keeps to its cell.</summary>
sealed class Stone : SceneObject
{
    readonly SceneObject picture;

    public Stone(Vector2 at, Picture look, string tag = "") : base("Stone", at, tag: tag) => Add(picture = new Prop(look, scale: Pictures.Pixel));

    /// <summary>It wobbles under a finger: it has felt it, but only the buttons move it.</summary>
    public void AnswerTouch()
    {
        Add(new TapArea(1, 1));
        Add(new Press(() => picture.PunchAngle(9, 0.4f, vibrato: 5)));
    }

    /// <summary>It has landed.</summary>
    public void Squash() => picture.PunchScale(new Vector2(0.12f, -0.2f) * Pictures.Pixel, 0.25f, vibrato: 4);

    /// <summary>It has just been put a row lower: let it be seen to fall there, after a moment in the air.</summary>
    public void ShowFall()
    {
        picture.Y++;
        picture.StopTweens();
        picture.Scale = new Vector2(Pictures.Pixel);
        picture.Angle = 0;                                            // it may be wobbling under a finger
        picture.SlideTo(Vector2.Zero, 0.3f, Ease.OutBounce).After(0.12f);
    }
}

/// <summary>
/// The shapes that fall, as they are painted in bricks.txt: "o" is the stone around which the others turn. Each has a
/// colour and a sign of its own.
/// </summary>
sealed record BrickShape(Vector2[] Cells, Picture Look)
{
    /// <summary>Only stones with this tag lie on the tower.</summary>
    public const string Tag = "COR (1)";

    public static BrickShape[] All => [.. Drawings.Select((drawing, i) => new BrickShape(Read(drawing), Pictures.Stones[i]))];

    static string[] Drawings => GameFiles.Here.Text("bricks.txt").ReplaceLineEndings("\n").Trim('\n').Split("\n\n");

    public SceneObject[] Stones => [.. Cells.Select(cell => new Stone(cell, Look, Tag))];

    /// <summary>Pale outlines of its stones: where it will land.</summary>
    public SceneObject[] Shadows => [.. Cells.Select(cell => new Stone(cell, Pictures.Shadow))];

    static Vector2[] Read(string drawing)
    {
        string[] rows = drawing.Split('\n');
        Vector2[] Of(string letters) =>
        [
            .. from y in Enumerable.Range(0, rows.Length)
               from x in Enumerable.Range(0, rows[y].Length)
               where letters.Contains(rows[y][x])
               select new Vector2(x, -y),
        ];
        Vector2 middle = Of("o").Single();
        return [.. Of("o#").Select(cell => cell - middle)];
    }
}
