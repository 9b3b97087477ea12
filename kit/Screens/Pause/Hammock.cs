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

    /// <summary>Kiro and a lamb asleep on the beach. Nothing moves while a game stands still, so one picture is enough.</summary>
    public static readonly Picture Picture = Pen.Draw(pen =>
    {
        SKPath window = Shape.Box(-Width / 2, -Height / 2, Width, Height, 24);
        pen.Inside(window, () =>
        {
            beach.Draw(pen.Canvas);
            foreach (int side in new[] { -1, 1 }) pen.At(side * 332, 172, 1.42f, () => Things.Palm(pen), flip: side > 0);
            pen.At(0, -52, 1, () => DrawHammock(pen));
            foreach (var (x, y, size) in new[] { (-2f, -108f, 0.44f), (22, -134, 0.64f), (56, -164, 0.88f) })
                pen.At(x, y, size, () => pen.Fill(Shape.Tube(Shape.Svg($"M-15 -17H15L-15 17H15"), 9), Milk, 0));
        });
        pen.Stroke(window, Mix(Straw, Clay, 0.4f), 7);
    });

    static void DrawHammock(Pen pen)
    {
        pen.Fill(Cloth(-8, 60), Shade(Coral), 8);
        pen.At(-10, 66, 1.5f, () => (Cast.Kiro with { Mood = Mood.Asleep }).Draw(pen, Pose.Lie, shadow: false));
        pen.At(128, -2, 1, () => Ui.Centred(Pen.Draw(head => Animals.Lamb.DrawHead(head, blink: true)), size: 104).Draw(pen.Canvas));
        SKPath cloth = Cloth(50, Sag);
        pen.Fill(cloth, Coral, 10);
        for (int i = -3; i <= 3; i++) pen.Inlay(Shape.Tube(Shape.Curve(i * 64, -60, i * 58, 60, i * 46, 190), i % 2 == 0 ? 26 : 12), i % 2 == 0 ? Sun : Milk, cloth, 3);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * Half, -2, 12, 12), Clay, 3);
    }

    static SKPath Cloth(float above, float below) => Shape.Svg($"M{-Half} -6Q0 {above * 2} {Half} -6Q0 {below * 2} {-Half} -6Z");
}
