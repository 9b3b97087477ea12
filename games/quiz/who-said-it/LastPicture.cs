namespace Kelmo.Games.QuemDisse;

/// <summary>How the game ends: all lean out of their windows and shout at once. Or the shutters are shut, and one nose looks out.</summary>
static class LastPicture
{
    const float WindowWidth = 190, WindowHeight = 178;

    static readonly SKColor wall = Mix(Milk, Sky, 0.12f), shade = Mix(Lilac, Sky, 0.5f), wood = Mix(Lake, Sky, 0.25f);

    static readonly (float X, float Y, Icon Sign)[] windows =
    [
        (-480, 10, Icon.Heart), (-160, 10, Icon.Star), (160, 10, Icon.Music), (480, 10, Icon.Bell),
        (-480, -232, Icon.Crown), (-160, -232, Icon.Sound), (160, -232, Icon.Flag),
    ];

    static readonly Picture
        House = Land.Wide(land =>
        {
            land.DaySky();
            land.Pen.Mark(Shape.Box(-4, 170, 1288, 560, 0), wall);
            for (int i = 0; i < 30; i++) land.Pen.Mark(Shape.Box(i * 397 % 1250, 210 + i * 173 % 490, 60, 20, 7), Mix(wall, shade, 0.22f));
            land.Pen.Mark(Shape.Box(-4, 190, 1288, 34, 0), Clear(shade, 0.5f));
            land.Pen.Fill(Shape.Box(-20, 146, 1320, 46, 10), Coral, 8);
            for (int i = 0; i < 22; i++) land.Pen.Mark(Shape.Oval(i * 60 + 10, 190, 26, 16), Mix(Coral, Brick, 0.3f));
            land.Grain();
        }),
        Open = Pen.Draw(pen =>
        {
            pen.Line = 5;
            foreach (int side in new[] { -1, 1 }) DrawShutter(pen, side * (WindowWidth / 2 + 34), 64);
            pen.Fill(Shape.Box(-WindowWidth / 2, -WindowHeight / 2, WindowWidth, WindowHeight, 16), Mix(Night, Plum, 0.35f), 8);
        }),
        Sill = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-WindowWidth / 2 - 14, 0, WindowWidth + 28, 24, 8), Clay, 5);
            foreach (int x in new[] { -70, 74 }) pen.At(x, 4, 0.3f, () => Things.Flower(pen, x < 0 ? Coral : Sun));
        }),
        Shut = Pen.Draw(pen =>
        {
            pen.Line = 5;
            foreach (int side in new[] { -1, 1 }) DrawShutter(pen, side * 47, 92);
            pen.Fill(Shape.Box(-WindowWidth / 2 - 14, WindowHeight / 2 - 4, WindowWidth + 28, 22, 8), Clay, 5);
        }),
        Nose = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Oval(0, 0, 24, 18), Honey, 5);
            pen.Mark(Shape.Oval(-7, -6, 6, 4), Clear(Milk, 0.7f));
        });

    public static void Build(Scene scene)
    {
        Speaker[] people = Content.Read().People;
        scene.Add(new Prop(House), new SceneObject("Windows") { windows.Select((window, i) => Window(people[i % people.Length].Look, window, i)) });
    }

    public static Why Closed(Picture reason) => new(reason,
        new Prop(House, at: (0, 20), scale: 1.1f), new Prop(Shut, at: (150, 4), scale: 0.95f), new Prop(Nose, at: (150, 6)) { new Sway(10, 0.9f) });

    static SceneObject Window(Figure who, (float X, float Y, Icon Sign) window, int number) => new("Window", at: (window.X, window.Y))
    {
        new Prop(Open),
        new SceneObject("Leans out")
        {
            new Clip(Shape.Box(-150, -200, 300, 200 + WindowHeight / 2, 0)),
            new Person(who with { Mood = Mood.Laugh }, at: (0, -WindowHeight / 2 - 96 + 130 * (1 - who.Size)), scale: 1.3f, Gesture.Cheer) { new Sway(3, 0.7f + number * 0.05f) },
        },
        new Prop(Sill, at: (0, -WindowHeight / 2)),
        new Prop(Shout(window.Sign), at: (92, 84)) { new PopIn(0.4f + number * 0.3f), new Sway(5, 0.8f) },
    };

    static Picture Shout(Icon sign) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(0, 0, 46, 36).Plus(Shape.Round(3, -30, 16, -46, 50, -6, 30)), Milk, 0);
        pen.At(0, 0, 0.72f, () => Icons.Draw(pen, sign, Pomegranate, Clear(Plum, 0.2f)));
    });

    static void DrawShutter(Pen pen, float x, float width)
    {
        pen.Fill(Shape.Box(x - width / 2, -WindowHeight / 2, width, WindowHeight, 8), wood, 6);
        for (int i = 0; i < 7; i++) pen.Stroke(Shape.Curve(x - width / 2 + 13, i * 22 - 66, x + width / 2 - 13, i * 22 - 66), Shade(wood), 5);
    }
}
