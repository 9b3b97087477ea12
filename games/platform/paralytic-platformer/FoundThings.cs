namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The stars that were caught, and the tools for the roof: pale until the friends have found them.</summary>
sealed class FoundThings : SceneObject
{
    const float Missing = 0.35f, Apart = 78;

    readonly Label stars = new("0", Plate.Style);
    readonly SceneObject[] tools;
    Findings? found;

    public FoundThings() : base("Found things")
    {
        tools = [.. Pictures.ToolSigns.Select((tool, i) => new Prop(tool, at: ((i - 1.5f) * Apart, 0), name: "Tool"))];
        foreach (SceneObject tool in tools) tool.Alpha = Missing;
        Add(TopRow.Points(stars));
        Add(new SceneObject("Tools", at: Place.Top(54), active: Story.Now.ThroughRoof) { tools });
        Add(new EachFrame(Look));
    }

    void Look()
    {
        found ??= Scenes.Find<Findings>();
        if (found is null) return;
        stars.Text = $"{found.Stars}";
        for (int i = 0; i < tools.Length; i++)
        {
            if (tools[i].Alpha == 1 || !found.Has(i + 1)) continue;
            tools[i].Alpha = 1;
            tools[i].PunchScale(new Vector2(0.5f), 0.6f, vibrato: 4);
        }
    }
}
