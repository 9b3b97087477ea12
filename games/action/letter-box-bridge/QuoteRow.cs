namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>A quote along the upper edge: what is built is yellow, and the letter that is wanted now stands out.</summary>
public sealed class QuoteRow : SceneObject
{
    const float Apart = 58, Space = 20, Larger = 1.3f;

    readonly IReadOnlyList<string> letters;
    readonly SceneObject[] cells;

    public QuoteRow(Quote quote, Place at, bool active) : base("Quote", at, active: active)
    {
        letters = quote.Letters;
        float Left(int i) => i * Apart + quote.Gaps[i] * Space;
        float middle = Left(letters.Count - 1) / 2;
        cells = [.. letters.Select((letter, i) => new Prop(Pictures.Cell(letter, isBuilt: false), at: (Left(i) - middle, 0), name: "Cell"))];
        Add(cells);
        Want(0);
    }

    public void Build(int number)
    {
        cells[number].Find<Image>()!.Picture = Pictures.Cell(letters[number], isBuilt: true);
        (cells[number].Scale, cells[number].Order) = (Vector2.One, 0);
        cells[number].Child("Wanted")?.Destroy();
        cells[number].PunchScale(new Vector2(0.4f), 0.5f);
        if (number + 1 < cells.Length) Want(number + 1);
    }

    void Want(int number)
    {
        (cells[number].Scale, cells[number].Order) = (new Vector2(Larger), 1);
        cells[number].Add(new Prop(Pictures.Wanted, name: "Wanted") { new Beckon() });
    }
}
