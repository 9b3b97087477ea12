namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The one huge star: always ahead, however fast the camel runs.</summary>
static class GuidingStar
{
    public static SceneObject Build() => new("Star", at: (4.6f, 2.2f), scale: LaneRun.Pixel, order: -995)
    {
        new Prop(Pictures.StarLight) { new Sway(3, 7) },
        new Prop(Pictures.Star, scale: 1.9f) { new Sway(2, 4) },
    };
}
