namespace Brotevo;

/// <summary>Clouds that move, for the lands that have a sky by day.</summary>
static class CloudySky
{
    static float Unit => Camera.HalfHeight / 360;

    public static Outlook Over(LevelMap map)
    {
        var outlook = new Outlook(map, Unit);
        var eye = new SceneObject("Eye") { new Parallax(1) };
        foreach (SceneObject land in outlook.Children.Where(land => land.Name is "Meadow" or "Sea" or "Town"))
        {
            SceneObject panorama = land.Children[0];
            panorama.Add(Clouds(eye));
            panorama.Children[^1].Index = 1;                          // before the sky, behind the hills
        }
        outlook.Add(eye);
        outlook.Add(new FillsView());
        return outlook;
    }

    /// <summary>They drift over the whole sky, and give way a little to whoever runs below them.</summary>
    static SceneObject Clouds(SceneObject eye)
    {
        SceneObject[] high = [new Prop(Pictures.Cloud, at: (-500, 250), scale: 0.5f), new Prop(Pictures.Cloud, at: (180, 280), scale: 0.4f)],
            low = [new Prop(Pictures.Cloud, at: (-120, 170), scale: 0.75f), new Prop(Pictures.Cloud, at: (620, 200), scale: 0.6f)];
        SceneObject start = new("Start", at: (-820, 0)), end = new("End", at: (820, 0));
        return new SceneObject("Clouds")
        {
            new Parallax(1 / Unit), start, end, high, low,
            new ParallaxContinuousSky
            {
                m_startPoint = start, m_endPoint = end, m_parallaxTarget = eye,
                m_layers = [new([.. high], 0.02f, 0.12f), new([.. low], 0.05f, 0.22f)],
            },
        };
    }
}
