namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>The olive garden with its sun, the two old trunks in front, and those who pray there.</summary>
static class Garden
{
    public static readonly AudioClip Music = Sounds.Music("praise", new Dress(Shift: 0, Pace: 0.9f, Lead: "oud"));

    /// <summary>With closed eyes.</summary>
    public static readonly Gesture Praying = Gesture.Kneel with { Mood = Mood.Asleep };

    /// <param name="progress">How high the sun is, from 0 to 1.</param>
    public static SceneObject Land(Func<float> progress)
    {
        float shown = 0;
        Prop sun = new(Pictures.SunDisc), early = new(Pictures.Early);
        var land = new SceneObject("Garden") { new Prop(Pictures.Dawn), early, sun, new Prop(Pictures.Trees) };
        land.Add(new EachFrame(() =>
        {
            shown = Smooth.Towards(shown, progress(), Time.Delta / 12);
            sun.Position = new(0, -90 + 250 * shown);
            early.Alpha = 0.3f * (1 - shown);
        }));
        return land;
    }

    public static SceneObject Trunks() => new("Trunks")
    {
        new SceneObject("Left", at: (-105, 0)) { new Foreground(Front.Trunk, Corner.Left, Daylight.Dawn) },
        new SceneObject("Right", at: (105, 0)) { new Foreground(Front.Trunk, Corner.Right, Daylight.Dawn) },
    };
}
