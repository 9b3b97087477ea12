namespace Kelmo.Games.ACriacao2;

/// <summary>
/// The first day: darkness lies over everything, and each light that is found tears it open as wide as the screen is high.
/// Behind it lies a morning in which each light has its own colour.
/// </summary>
sealed class FirstLight : SceneObject
{
    const float Around = 190, Torn = 960;

    static readonly SKColor[] colours = [Rose, Apricot, Pal.Sun, Mint, Sky, Denim, Lilac];

    /// <param name="bright">How much of the day is there, from 0 to 1: at last nothing dark is left.</param>
    public FirstLight(SceneObject kiro, Func<float> bright, SceneObject[] lights) : base("First light")
    {
        var dark = new Darkness(() => 0.93f * Math.Clamp((1 - bright()) * 7, 0, 1), Mix(Pal.Night, Plum, 0.3f), LevelScene.Pixel);
        dark.Light(kiro, 190, up: 90);
        Add(dark);
        foreach (var (light, i) in lights.OrderBy(it => it.X).Select((it, i) => (it, i)))
        {
            var place = new SceneObject("Hole", at: light.Position, order: -985)
            {
                new Prop(Pictures.Dawn(colours[i % colours.Length]), scale: LevelScene.Pixel),
                new SceneObject("Beams", scale: LevelScene.Pixel) { new Clip(Pictures.Beams), new AC2_FlashLightRotation(), Shine() },
            };
            Lamp hole = dark.Light(place, Around);
            place.Add(new EachFrame(() => hole.Radius = Smooth.Approach(hole.Radius, light.Alive() ? Around : Torn, perSecond: 4)));
            Add(place);
        }
    }

    /// <summary>The beams turn, and what shines through them rests: an image that turns, as wide as the screen, costs ten times as much as one that is copied.</summary>
    static Prop Shine()
    {
        var shine = new Prop(Pictures.Shine);
        shine.Add(new EachFrame(() => shine.Angle = -shine.Parent!.Angle));
        return shine;
    }
}

/// <summary>Turns slowly, by so many degrees a second.</summary>
public sealed class AC2_FlashLightRotation : Component
{
    public float m_angle = 10, m_direction = 1;

    protected override void OnFrame() => Object.Angle += m_angle * m_direction * Time.Delta;
}
