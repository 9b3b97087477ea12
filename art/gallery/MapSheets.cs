namespace Art.Gallery;

static class MapSheets
{
    static readonly Sheet landmarks = new("theme-landmarks", 130, 130, columns: 10);

    static readonly Screen foot = Map("theme-map-1", 0), second = Map("theme-map-2", 1300), third = Map("theme-map-3", 2600), fourth = Map("theme-map-4", 3900),
        fifth = Map("theme-map-5", 5200), top = Map("theme-map-6", 9999);

    static MapSheets()
    {
        for (int theme = 1; theme <= ThemeMap.Themes; theme++) landmarks.Add(theme.ToString(), ThemeMap.Landmark(theme));
    }

    static Screen Map(string name, float height) => new(name, scene =>
    {
        scene.Add(ThemeMap.Build());
        for (int theme = ThemeMap.Themes; theme > 0; theme--)
        {
            bool last = theme == 6, locked = theme > 40;
            var spot = new Prop(last ? ThemeMap.LastCloud : locked ? ThemeMap.LockedCloud : ThemeMap.Cloud, at: ThemeMap.Spot(theme));
            if (locked) spot.Add(new Prop(ThemeMap.Lock, at: (0, 4)));
            else spot.Add(new SceneObject("Number", at: (0, 3)) { new Label(theme.ToString(), ThemeMap.Number(last ? ThemeMap.LastNumberColour : ThemeMap.NumberColour)) });
            scene.Add(spot);
        }
        Camera.Position = new(0, MathF.Min(height, ThemeMap.Highest));
    }, 720, 1280);
}
