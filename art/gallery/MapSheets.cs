/*
 * Shows the landmarks of all themes on a sheet, and the theme map in five windows. Map builds the
 * same scene for each window; only the size and the height of the camera differ.
 */
namespace Art.Gallery;

static class MapSheets
{
    static readonly Sheet landmarks = new("theme-stories", 324, 270, columns: 8) { Scale = 1 };

    /// <summary>All of them as a child sees them, row after row, in a window that is high enough.</summary>
    static readonly Screen[] parts = [.. Enumerable.Range(0, 4).Select(part => Map($"theme-map-{part + 1}", part * 1360, 1280, 1440))];

    /// <summary>
    /// Has to follow parts, as static fields are filled in textual order. The parts begin 1360
    /// apart and are 1440 high, so neighbours overlap by 80 unless Highest holds one back.
    /// </summary>
    static readonly Screen first = parts[0], second = parts[1], third = parts[2], fourth = parts[3], upright = Map("theme-map-upright", 0, 720, 1280);

    static MapSheets()
    {
        for (int theme = 1; theme <= ThemeMap.Themes; theme++) landmarks.Add(theme.ToString(), ThemeMap.Landmark(theme));
    }

    static Screen Map(string name, float height, int wide, int high) => new(name, scene =>
    {
        scene.Add(ThemeMap.Build());
        for (int theme = ThemeMap.Themes; theme > 0; theme--)
        {
            // Theme 6 gets the cloud of the last one, 49 and above a lock instead of a number, the
            // rest a plain cloud.
            bool last = theme == 6, locked = theme > 48;
            scene.Add(new Prop(ThemeMap.Landmark(theme), at: ThemeMap.Beside(theme)));
            var spot = new Prop(last ? ThemeMap.LastCloud : locked ? ThemeMap.LockedCloud : ThemeMap.Cloud, at: ThemeMap.Spot(theme));
            if (locked) spot.Add(new Prop(ThemeMap.Lock, at: (0, 4)));
            else spot.Add(new SceneObject("Number", at: (0, 3)) { new Label(theme.ToString(), ThemeMap.Number(last ? ThemeMap.LastNumberColour : ThemeMap.NumberColour)) });
            scene.Add(spot);
        }
        Camera.Position = new(0, MathF.Min(height, ThemeMap.Highest));
    }, wide, high);
}
