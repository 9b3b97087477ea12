namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>A quote along the upper edge: what is built is yellow, and the letter that is wanted now is shown as the box that brings it.</summary>
public sealed class QuoteRow : SceneObject
{
    const float Apart = 55, Space = 20, BoxSize = 0.88f;

    /// <summary>So far its neighbours step aside for the wanted one.</summary>
    const float Aside = 22;

    readonly IReadOnlyList<string> letters;
    readonly SceneObject[] cells;
    readonly float[] places;

    public QuoteRow(Quote quote, Place at, bool active) : base("Quote", at, active: active)
    {
        letters = quote.Letters;
        float[] fromLeft = [.. letters.Select((_, i) => i * Apart + quote.Gaps[i] * Space)];
        places = [.. fromLeft.Select(x => x - fromLeft[^1] / 2)];
        cells = [.. letters.Select((letter, i) => new Prop(Pictures.Cell(letter, isBuilt: false), at: (places[i], 0), name: "Cell"))];
        Add(cells);
        Want(0);
    }

    public void Build(int number)
    {
        cells[number].Find<Image>()!.Picture = Pictures.Cell(letters[number], isBuilt: true);
        cells[number].Scale = Vector2.One;
        cells[number].Child("Wanted")?.Destroy();
        cells[number].PunchScale(new Vector2(0.4f), 0.5f);
        if (number + 1 < cells.Length) Want(number + 1);
    }

    void Want(int number)
    {
        for (int i = 0; i < cells.Length; i++) cells[i].X = places[i] + Aside * Math.Sign(i - number);
        cells[number].Find<Image>()!.Picture = Pictures.Box(letters[number]);
        cells[number].Scale = new Vector2(BoxSize);
        cells[number].Add(new Prop(Pictures.Wanted, name: "Wanted") { new Beckon() });
    }
}
