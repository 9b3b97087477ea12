namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Hangs on the gate and shows all holes of the land: when each has its box, the gate opens.</summary>
sealed class GateSign : SceneObject
{
    const float Row = 50, Small = 0.5f;

    readonly Image[] holes;
    int full;

    public GateSign(int count, Place at = default, float scale = 1) : base("Sign", at, scale)
    {
        holes = [.. Enumerable.Range(0, count).Select(_ => new Image(Above.Hole))];
        Add(new Image(Pen.Draw(pen => Wood.Box(pen, 60, count * Row + 12, 14, Milk, 6, gleam: false))));
        Add(holes.Select((hole, i) => new SceneObject("Hole", at: (0, ((count - 1) / 2f - i) * Row), scale: Small) { hole }));
    }

    /// <summary>One more has its box.</summary>
    public void Fill()
    {
        if (full == holes.Length) return;
        Image hole = holes[full++];
        hole.Picture = Above.FilledHole;
        hole.Object.Add(new Prop(Ui.Right, at: (30, 26), scale: 0.8f, name: "Done") { new PopIn() });
    }

    /// <summary>Empties all holes again.</summary>
    public void Clear()
    {
        full = 0;
        foreach (Image hole in holes)
        {
            hole.Picture = Above.Hole;
            hole.Object.Child("Done")?.Destroy();
        }
    }
}
