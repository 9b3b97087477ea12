namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// The ribbons of a board, one below the other. One at a time is large: the next one that isn't done yet, or the one that was
/// tapped. The others can be painted all the same.
/// </summary>
sealed class Loom : SceneObject
{
    public const float MiddleX = 40, Width = 660;

    const float Top = 256, Bottom = -212, Largest = 1.85f, RowHigh = Ribbon.High + 12, Smaller = 0.66f, Moves = 0.35f, GoesOnAfter = 1.6f;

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

    public void LookAt(Ribbon ribbon)
    {
        if (ribbon == Looked) return;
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

    IEnumerable<(Ribbon Ribbon, Vector2 At, float Scale)> Places()
    {
        int others = Ribbons.Count - 1;
        float ScaleOf(Ribbon ribbon, float most) => MathF.Min(MathF.Min(Largest, most), (Width - 64) / ribbon.Wide);
        float high = Top - Bottom, large = ScaleOf(Looked, high / RowHigh / (1 + Smaller * others));
        float small = MathF.Min(large * 0.8f, (high / RowHigh - large) / others), gap = (high - RowHigh * (large + small * others)) / Ribbons.Count, y = Top;
        foreach (Ribbon ribbon in Ribbons)
        {
            float row = ribbon == Looked ? large : small, step = RowHigh * row + gap;
            yield return (ribbon, new Vector2(MiddleX, y - step / 2), ScaleOf(ribbon, row));
            y -= step;
        }
    }
}
