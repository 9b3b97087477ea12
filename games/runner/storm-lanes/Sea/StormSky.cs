namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>A sky that counts ten units from the lower to the upper edge: clouds that fade with the storm, and the shore that they sail to.</summary>
static class StormSky
{
    public const float Unit = 108;

    const float Size = GameScene.Pixel / Unit;

    static readonly (float X, float Y)[] far = [(-6, 3.8f), (4, 4)], high = [(-8, 4.7f), (-2.5f, 5), (3, 4.6f), (8.5f, 4.9f), (14, 4.7f)],
        low = [(-10, 4.3f), (-4.8f, 3.9f), (0.6f, 4.4f), (6, 4), (11, 4.3f)];

    public static SceneObject Build(JAT1_GenerateOceanController shore) => new("Sky", scale: Unit)
    {
        far.Select(at => Cloud(StormClouds.Far, at, isStorm: false)),
        high.Select(at => Cloud(StormClouds.Dark, at, isStorm: true)),
        low.Select(at => Cloud(StormClouds.Near, at, isStorm: true)),
        new Prop(Pictures.Shore, at: (26, -0.5f), scale: Size) { shore },
    };

    static Prop Cloud(Picture picture, (float, float) at, bool isStorm) => new(picture, at, Size)
    {
        new JAT1_CloudsController { m_isCloud = isStorm, m_background = !isStorm, m_speed = isStorm ? 0.5f : 0.2f },
    };
}
