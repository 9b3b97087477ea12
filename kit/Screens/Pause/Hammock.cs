namespace Kelmo.Games.Generics;

/// <summary>What a paused game shows, for who can't read it: everybody sleeps, and nothing gets lost meanwhile.</summary>
static class Hammock
{
    public const float Width = 800, Height = 400;

    /// <summary>From its middle to the palms, and how far the cloth hangs through.</summary>
    const float Half = 272, Sag = 138;

    static readonly Picture beach = Land.Sized(Width, Height, land =>
    {
        land.DaySky();
        land.Sun(560, 84, 40, Sun);
        land.Clouds(Milk, (210, 82, 0.8f), (640, 60, 0.6f));
        land.Hill(Mix(Lilac, Sky, 0.5f), 190, 172, 160, 178, 194, 186, 168, 184);
        land.Water(192, Mix(Sky, Lake, 0.35f), Mix(Sky, Lake, 0.6f));
        land.Beach(Sand, 268, 258, 272, 266, 256, 268, 274, 262);
        land.Grain();
    });

    static readonly Picture palm = Pen.Draw(Things.Palm), inside = Pen.Draw(pen => pen.Fill(Cloth(-8, 60), Shade(Coral), 8)), outside = Pen.Draw(pen =>
    {
        SKPath cloth = Cloth(50, Sag);
        pen.Fill(cloth, Coral, 10);
        for (int i = -3; i <= 3; i++) pen.Inlay(Shape.Tube(Shape.Curve(i * 64, -60, i * 58, 60, i * 46, 190), i % 2 == 0 ? 26 : 12), i % 2 == 0 ? Sun : Milk, cloth, 3);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * Half, -2, 12, 12), Clay, 3);
    }), breath = Pen.Draw(pen =>
    {
        foreach (var (x, y, size) in new[] { (0f, 0f, 0.55f), (30, -32, 0.8f), (72, -70, 1.1f) })
            pen.At(x, y, size, () => pen.Fill(Shape.Tube(Shape.Svg($"M-15 -17H15L-15 17H15"), 9), Milk, 0));
    });

    public static SceneWindow Window()
    {
        var lamb = new HeadView(Animals.Lamb, size: 104) { Sleeps = true };
        return new SceneWindow(Width, Height,
            new Prop(beach),
            new Prop(palm, at: (-332, -172), scale: 1.42f),
            new SceneObject("Palm", at: (332, -172), scale: 1.42f) { new Image(palm) { Flip = true } },
            new SceneObject("Hammock", at: (0, 52))
            {
                new Prop(inside),
                new Person(Cast.Kiro, at: (-10, -66), scale: 1.5f, Gesture.Sleep),
                new SceneObject("Lamb", at: (128, 2)) { lamb },
                new Prop(outside),
            },
            new Prop(breath, at: (-2, 108), scale: 0.8f));
    }

    static SKPath Cloth(float above, float below) => Shape.Svg($"M{-Half} -6Q0 {above * 2} {Half} -6Q0 {below * 2} {-Half} -6Z");
}
