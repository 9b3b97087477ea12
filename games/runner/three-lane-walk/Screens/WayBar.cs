namespace Kelmo.Games.CuraDeNaama1;

/// <summary>How far Kiro has come: his head goes along a bar, and at its end stands the town.</summary>
static class WayBar
{
    static readonly Picture head = Cast.Kiro.Portrait(), town = Pen.Draw(Things.City);

    public static ProgressBar Build(Place at, float width)
    {
        var bar = new ProgressBar(at, width, height: 40);
        SceneObject walker = new Prop(head, scale: 0.62f, name: "Walker");
        bar.Add(new Prop(town, at: (width / 2 + 14, -28), scale: 0.37f));
        bar.Add(walker);
        bar.Add(new EachFrame(() => walker.X = (bar.Value - 0.5f) * (width - 40)));
        return bar;
    }
}
