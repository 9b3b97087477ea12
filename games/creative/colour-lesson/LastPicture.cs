namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>In the evening all cloths together make the road. It leads to a house whose doors are all open, and which has got colours too.</summary>
static class LastPicture
{
    static readonly SKColor wing = Mix(Lake, Sky, 0.5f), middle = Mix(Rose, Milk, 0.25f);

    public static readonly Picture House = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Shadow(0, 0, 430);
        pen.Fill(Shape.Box(-420, -214, 840, 214, 10), wing, 12);
        pen.Fill(Shape.Box(-150, -318, 300, 318, 10), middle, 12);
        foreach (var (x, y, width) in new[] { (-440f, -226f, 880f), (-166, -334, 332) }) pen.Fill(Shape.Box(x, y, width, 26, 10), Coral, 5);
        foreach (float x in new[] { -340f, -220, 0, 220, 340 }) DrawDoor(pen, x, x == 0 ? 1.55f : 1);
        foreach (float x in new[] { -76f, 76 }) pen.Fill(Shape.Oval(x, -262, 22, 22), Mix(Sun, Milk, 0.4f), 4);
    });

    public static readonly Picture Road = Land.Wide(land =>
    {
        land.Sky(Mix(Night, Plum, 0.35f), Mix(Plum, Heather, 0.5f), Mix(Rose, Apricot, 0.45f));
        land.Glow(640, 330, 620, Sun, 0.55f);                         // all its lamps are lit
        land.Hill(Mix(Plum, Lilac, 0.35f), 330, 300, 340, 310, 330);
        land.Hill(Mix(Cypress, Denim, 0.4f), 400, 380, 372, 380, 400);
        Pen pen = land.Pen;
        for (int i = 0; i < Dye.All.Length; i++)
        {
            float near = 130 + i * 128, far = 560 + i * 20;
            SKPath strip = Shape.Svg($"M{far} 400C{far - 30} 500 {near + 60} 560 {near} 730H{near + 129}C{near + 170} 560 {far + 6} 500 {far + 20.5f} 400Z");
            pen.Mark(strip, Dye.All[i].Colour);
            SKPath gleam = Shape.Svg($"M{far} 400C{far - 30} 500 {near + 60} 560 {near} 730H{near + 22}C{near + 76} 560 {far - 22} 500 {far + 4} 400Z");
            pen.Mark(gleam, Clear(Milk, 0.25f));
        }
        land.Grain();
    });

    public static void Build(Scene scene) => scene.Add(
        new Prop(Road),
        new Prop(House, at: (0, -50)),
        new Person(Cast.Jesus, at: (0, -262), scale: 1.55f, Gesture.Welcome),
        new Person(Cast.DoctorRavevod with { InRight = null }, at: (-430, -290), scale: 1.5f, Gesture.Cheer),
        new Person(Cast.Kiro with { Pattern = Pattern.Rainbow }, at: (-215, -320), scale: 1.6f, Gesture.Cheer),
        new Person(Cast.Nuva with { Pattern = Pattern.Rainbow }, at: (215, -320), scale: 1.6f, Gesture.Cheer, facesLeft: true));

    static void DrawDoor(Pen pen, float x, float size) => pen.At(x, 0, size, () =>
    {
        pen.Fill(Shape.Svg($"M-40 0V-100Q-40 -140 0 -140T40 -100V0Z"), Mix(Sun, Milk, 0.35f), 0);
        pen.Mark(Shape.Svg($"M-26 0V-94Q-26 -122 0 -122T26 -94V0Z"), Mix(Sun, Milk, 0.7f));
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Svg($"M{side * 40} 0V-112L{side * 62} -96V10Z"), Mix(Clay, Apricot, 0.3f), 4);
    });
}
