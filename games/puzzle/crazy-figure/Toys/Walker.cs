namespace Kelmo.Games.FiguraMaluca;

/// <summary>Three blocks that were stopped together step out of their rows, even if they make a king with the feet of a hen.</summary>
sealed class Walker : SceneObject
{
    /// <summary>Out, a look at itself, and back.</summary>
    public const float Seconds = 2.6f;

    const float Step = 0.4f;

    static readonly Vector2 home = new(0, -305);

    readonly AudioClip step = Sounds.Effect("boing");
    readonly Image[] blocks = [new(), new(), new()];

    public Walker() : base("Walker", home, active: false)
    {
        foreach (var (row, block) in blocks.Index()) Add(new SceneObject("Block", at: (0, Toy.MiddleOf(row))) { block });
    }

    public IEnumerator<Wait> Walk(Row[] rows)
    {
        foreach (var (row, block) in rows.Zip(blocks))
        {
            block.Picture = row.Block;
            row.IsEmpty = true;
        }
        Active = true;
        yield return StepTo(-70, -7);
        yield return StepTo(-150, 7);
        yield return this.Animate(Seconds - 3 * Step, t => Angle = 5 * (1 - t) * MathF.Sin(t * 22), Ease.Linear);
        yield return StepTo(0, 0);
        Active = false;
        foreach (Row row in rows) row.IsEmpty = false;
    }

    Wait StepTo(float x, float lean)
    {
        step.Play(0.3f);
        this.TurnTo(lean, Step);
        return this.JumpTo(home + new Vector2(x, 0), 36, Step);
    }
}
