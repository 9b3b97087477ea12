namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Hangs beside the loom all the time: so many pieces of cloth, and the three colours that suit them.</summary>
sealed class RuleBoard : SceneObject
{
    const float Shines = 2.5f, Flies = 0.7f, Lies = 0.7f;

    readonly SceneObject[] rows;
    readonly SceneObject shine = new Prop(Pictures.RuleShine, name: "Shine", active: false);

    /// <param name="at">The middle of its upper edge.</param>
    /// <param name="longest">It shows no more than the words here need.</param>
    public RuleBoard(Place at, int longest, float scale) : base("Rule", at, scale)
    {
        Add(new Prop(Pictures.RuleBoard(longest)));
        rows = [.. Enumerable.Range(0, longest).Select(i => new Prop(Pictures.Rules[i], at: (0, -Pictures.RuleEdge - (i + 0.5f) * Pictures.RuleRow), name: $"Rule {i + 1}"))];
        Add(shine);
        Add(rows);
    }

    /// <summary>These colours suit so many pieces.</summary>
    public void Show(int pieces)
    {
        SceneObject row = rows[Math.Min(pieces, rows.Length) - 1];
        row.PunchScale(new Vector2(0.12f), 0.5f, vibrato: 4);
        shine.Position = row.Position;
        shine.Active = true;
        shine.StopTweens();
        shine.Later(Shines, () => shine.Active = false);
    }

    /// <summary>White pieces like those of a word fly onto the row that is as long, and fade into its colours.</summary>
    public void Measure(IReadOnlyList<SceneObject> pieces)
    {
        Show(pieces.Count);
        SceneObject row = rows[Math.Min(pieces.Count, rows.Length) - 1];
        foreach (var (i, piece) in pieces.Index())
        {
            SceneObject copy = new Prop(Pictures.PlainCloth, ToOwn(piece.WorldPosition), scale: piece.WorldScale / WorldScale, order: 5, name: "Measure");
            Add(copy);
            copy.ScaleTo(Pictures.RulePiece, Flies, Ease.InOutSine);
            copy.SlideTo(row.Position + Pictures.RulePlace(pieces.Count, i), Flies, Ease.InOutSine);
            copy.Later(Flies + Lies, () => copy.FadeTo(0, 0.4f).Then(copy.Destroy));
        }
    }
}
