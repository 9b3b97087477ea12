namespace Kelmo.Games.OJovemRico;

/// <summary>One long table down the whole lane. Or an empty bowl, upside down, and a hand that is still held out.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Lane.View),
        new SceneObject("Guests", at: (0, -60), scale: 1) { new CrowdView(new Crowd(Seating.Table, 12)) });

    public static Why StillHeldOut(Picture reason) => new(reason,
        new Prop(Lane.View, at: (0, 60), scale: 0.5f),
        new SceneObject("Asks", at: (150, Why.Ground - 20), scale: 1.15f) { new FigureView(Cast.Crowd[4], Pictures.Asks) });
}
