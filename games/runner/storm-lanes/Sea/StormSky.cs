namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>A sky that counts ten units from the lower to the upper edge: clouds that fade with the storm, and the shore that they sail to.</summary>
static class StormSky
{
    const float Unit = 108, Size = GameScene.Pixel / Unit;

    static readonly (float X, float Y)[] far = [(-6, 3.2f), (4, 3.4f)], high = [(-8, 4.2f), (-2.5f, 4.6f), (3, 4.1f), (8.5f, 4.5f), (14, 4.2f)],
        low = [(-10, 3.4f), (-4.8f, 2.9f), (0.6f, 3.5f), (6, 3), (11, 3.4f)];

    public static SceneObject Build(JAT1_GenerateOceanController shore) => new("Sky", scale: Unit)
    {
        new Prop(StormClouds.Gloom, scale: Size) { new JAT1_CloudsController { m_isCloud = true, m_speed = 0 } },
        far.Select(at => Cloud(StormClouds.Far, at, isStorm: false)),
        high.Select(at => Cloud(StormClouds.Dark, at, isStorm: true)),
        low.Select(at => Cloud(StormClouds.Near, at, isStorm: true)),
        new Prop(Pictures.Shore, at: (26, -0.5f), scale: Size) { shore },
    };

    /// <summary>Foam close in front.</summary>
    public static SceneObject Spray() => new("Spray", scale: Unit) { Foam(-0.8f, -4.45f, 1), Foam(2.6f, -4.7f, 0.7f) };

    static Prop Cloud(Picture picture, (float, float) at, bool isStorm) => new(picture, at, Size)
    {
        new JAT1_CloudsController { m_isCloud = isStorm, m_background = !isStorm, m_speed = isStorm ? 0.5f : 0.2f },
    };

    static Prop Foam(float x, float y, float size) => new(Pictures.Foam, at: (x, y), scale: size * Size) { new JAT1_WaveMovement() };
}
