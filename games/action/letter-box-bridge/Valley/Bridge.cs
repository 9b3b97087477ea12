namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>
/// Ropes over the river with a place for each letter of a quote. Boxes become its planks; the next one is delivered at the last plank.
/// </summary>
public sealed class Bridge : SceneObject
{
    const float LaySeconds = 0.35f, Half = Valley.Plank / 2;

    readonly SceneObject end;
    readonly SceneObject cells = new("Cells");
    readonly IReadOnlyList<string> letters;
    readonly SceneObject[] gaps;

    public Bridge(Valley valley, int stage) : base("Bridge")
    {
        letters = valley.Quotes[stage].Letters;
        end = new SceneObject($"extremeRightLimit{stage}", at: (valley.Start(stage), Valley.Ground + 60)) { new BoxCollider(new Vector2(24, 120)) };
        gaps = [.. letters.Select((letter, i) => new Prop(Pictures.Missing(letter), at: (valley.Cell(stage, i), Valley.Ground - Half), name: "Missing"))];
        cells.Add(gaps);
        Add(new Prop(Gorge.Ropes(valley.End(stage) - valley.Start(stage)), at: (valley.Start(stage), Valley.Ground)));
        Add(cells);
        Add(end);
        Want(0);
    }

    /// <summary>Where the next box is delivered.</summary>
    public float Reached => end.X;

    public void Lay(SceneObject box, int number)
    {
        SceneObject missing = gaps[number];
        missing.Destroy();
        box.MoveUnder(cells);
        box.Index = number;
        box.JumpTo(missing.Position, 50, LaySeconds);
        box.ScaleTo(Valley.Plank / Pictures.BoxWidth, LaySeconds);
        end.X = missing.X;
        Want(number + 1);
    }

    /// <summary>The next gap shines.</summary>
    void Want(int number)
    {
        if (number < gaps.Length) gaps[number].Add(new Prop(Pictures.WantedGap(letters[number])) { new Beckon() });
    }
}
