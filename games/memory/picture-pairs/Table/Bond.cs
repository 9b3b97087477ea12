namespace Kelmo.Games.MesaPosta;

/// <summary>A string of golden beads between two equal things, wherever they lie: these two belong together.</summary>
static class Bond
{
    const float Apart = 34, Gap = 52, Grows = 0.25f;

    static readonly Picture bead = Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(0, 0, 9, 9), Sun, 3);
    });

    /// <param name="seconds">So long it is seen.</param>
    public static SceneObject Between(SceneObject one, SceneObject other, float seconds)
    {
        Vector2 from = one.WorldPosition, way = other.WorldPosition - from;
        float length = way.Length();
        var bond = new SceneObject("Bond");
        int beads = (int)MathF.Max(0, (length - 2 * Gap) / Apart) + 1;
        for (int i = 0; i < beads; i++)
        {
            float part = (Gap + (length - 2 * Gap) * (i + 0.5f) / beads) / length;
            bond.Add(new Prop(bead, at: from + way * part) { new PopIn(Grows * part) });
        }
        bond.Add(new EachFrame(() =>
        {
            if ((seconds -= Time.Delta) <= 0) bond.Destroy();
        }));
        return bond;
    }
}
