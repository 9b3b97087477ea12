namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Hangs beside the loom all the time: so many pieces of cloth, and the three colours that suit them.</summary>
sealed class RuleBoard : SceneObject
{
    const float Shines = 2.5f;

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
}
