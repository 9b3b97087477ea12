namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The stars that were caught, and the tools for the roof, once the friends have found them.</summary>
sealed class FoundThings : SceneObject
{
    readonly Label stars = new("0", Plate.Style);
    readonly FoundRow tools = new(Pictures.ToolSigns, at: Place.Top(54)) { Active = Story.Now.ThroughRoof };
    Findings? found;

    public FoundThings() : base("Found things")
    {
        Add(TopRow.Points(stars));
        Add(tools);
        Add(new EachFrame(Look));
    }

    void Look()
    {
        found ??= Scenes.Find<Findings>();
        if (found is null) return;
        stars.Text = $"{found.Stars}";
        for (int tool = 0; tool < Pictures.ToolSigns.Length; tool++)
            if (found.Has(tool + 1)) tools.Find(tool);
    }
}
