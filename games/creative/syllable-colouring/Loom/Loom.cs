namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// The ribbons of a board. One at a time is large and lies above: the next one that isn't done yet, or the one that was tapped.
/// The others wait small below it, and can be painted all the same.
/// </summary>
sealed class Loom : SceneObject
{
    public const float MiddleX = 40, Width = 660;

    const float Wide = Width - 56, Top = 256, Bottom = -212, Largest = 1.85f, Small = 1.15f, RowHigh = Ribbon.High + 12, Apart = 18, Moves = 0.35f, GoesOnAfter = 1.6f;

    double restsFrom;

    public Loom(IReadOnlyList<Ribbon> ribbons) : base("Board")
    {
        (Ribbons, Looked) = (ribbons, ribbons[0]);
        Add(ribbons);
        foreach (var (ribbon, at, scale) in Places()) (ribbon.Position, ribbon.Scale) = (at, new Vector2(scale));
        Looked.Shines = true;
    }

    public IReadOnlyList<Ribbon> Ribbons { get; }

    public Ribbon Looked { get; private set; }

    /// <summary>What is still to be done in the large one.</summary>
    public IEnumerable<SceneObject> Unpainted => Ribbons.Where(ribbon => ribbon == Looked).SelectMany(ribbon => ribbon.Boxes).Where(box => box.Find<SD2_SyllableBehaviour>() is { IsPainted: false });

    /// <summary>A second tap, while the words change places, isn't meant for the one that has just come under the finger.</summary>
    public bool IsMeant(Ribbon ribbon) => ribbon == Looked || Time.Now >= restsFrom;

    public void LookAt(Ribbon ribbon)
    {
        if (ribbon == Looked) return;
        restsFrom = Time.Now + Moves;
        Looked.Shines = false;
        Looked.StopClapping();
        Looked = ribbon;
        Looked.Shines = true;
        foreach (var (it, at, scale) in Places())
        {
            it.SlideTo(at, Moves, Ease.InOutSine);
            it.ScaleTo(scale, Moves, Ease.InOutSine);
        }
    }

    /// <summary>A word is done. If the child doesn't turn to another one by itself, the next one comes and says its name.</summary>
    public void GoOn() => this.Later(GoesOnAfter, () =>
    {
        if (!Looked.IsDone || Ribbons.FirstOrDefault(ribbon => !ribbon.IsDone && !ribbon.IsNonsense) is not Ribbon next) return;
        LookAt(next);
        next.SayIt();
    });

    /// <summary>The one that is looked at lies above, and below it the others, as large as there is room for.</summary>
    IEnumerable<(Ribbon Ribbon, Vector2 At, float Scale)> Places()
    {
        float large = MathF.Min(Largest, Wide / Looked.Room), small = MathF.Min(Small, large * 0.75f), left = Top - Bottom - RowHigh * large;
        while (Rows(small).Count * RowHigh * small > left) small -= 0.02f;
        List<List<Ribbon>> rows = Rows(small);
        float gap = (left - rows.Count * RowHigh * small) / (rows.Count + 1), y = Top - gap / 2 - RowHigh * large / 2;
        yield return (Looked, new Vector2(MiddleX, y), large);
        y -= RowHigh * (large + small) / 2 + gap;
        foreach (List<Ribbon> row in rows)
        {
            float x = MiddleX - (row.Sum(ribbon => ribbon.Room) * small + (row.Count - 1) * Apart) / 2;
            foreach (Ribbon ribbon in row)
            {
                yield return (ribbon, new Vector2(x + ribbon.Room * small / 2, y), small);
                x += ribbon.Room * small + Apart;
            }
            y -= RowHigh * small + gap;
        }
    }

    List<List<Ribbon>> Rows(float scale)
    {
        List<List<Ribbon>> rows = [];
        float room = 0;
        foreach (Ribbon ribbon in Ribbons.Where(ribbon => ribbon != Looked))
        {
            float wide = ribbon.Room * scale + Apart;
            if (rows.Count == 0 || room < wide)
            {
                rows.Add([]);
                room = Wide + Apart;
            }
            rows[^1].Add(ribbon);
            room -= wide;
        }
        return rows;
    }
}
