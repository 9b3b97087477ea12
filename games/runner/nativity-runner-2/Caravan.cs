namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The star goes ahead, and the wise men ride after it along the horizon.</summary>
static class Caravan
{
    static readonly (Figure Who, float X)[] riders = [(Cast.WiseMan, -1.2f), (Cast.SecondWiseMan, 0.7f), (Cast.ThirdWiseMan, 2.6f)];

    public static SceneObject[] Build() =>
    [
        new SceneObject("Star", at: (6.2f, 2.3f), scale: LaneRun.Pixel, order: -995) { new Prop(Pictures.Star, scale: 0.9f) { new Sway(2, 4) } },
        .. riders.Select(it => new SceneObject("Wise man", at: (it.X, -0.58f), scale: 0.42f * LaneRun.Pixel, order: -890)
        {
            new Rider(Animals.Camel, it.Who).Moving(seconds: 0.9f),
        }),
    ];
}
