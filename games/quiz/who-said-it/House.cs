namespace Kelmo.Games.QuemDisse;

/// <summary>The white house in the noon sun: somebody lives behind each of its windows.</summary>
static class House
{
    public const float WindowWidth = 184, WindowHeight = 186, Sill = WindowHeight / 2 + 20;

    static readonly SKColor wall = Mix(Milk, Sky, 0.1f), shade = Mix(Lilac, Sky, 0.5f), wood = Mix(Lake, Sky, 0.25f), dark = Mix(Night, Plum, 0.35f);

    public static readonly Picture
        Front = Land.Wide(land =>
        {
            land.DaySky();
            land.Pen.Mark(Shape.Box(-4, 60, 1288, 670, 0), wall);
            for (int i = 0; i < 34; i++) land.Pen.Mark(Shape.Box(i * 397 % 1250, 130 + i * 173 % 560, 60, 20, 7), Mix(wall, shade, 0.2f));
            land.Pen.Mark(Shape.Box(-4, 84, 1288, 30, 0), Clear(shade, 0.5f));
            land.Pen.Mark(Shape.Box(-20, 40, 1320, 44, 10), Coral);
            for (int i = 0; i < 22; i++) land.Pen.Mark(Shape.Oval(i * 60 + 10, 84, 26, 15), Mix(Coral, Brick, 0.25f));
            land.Grain();
        }),
        /// <summary>From across the street: above the wall is room for what is said.</summary>
        Street = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(1110, 300, 44);
            land.Clouds(Milk, (230, 130, 0.8f), (170, 280, 0.9f), (1090, 170, 0.7f));
            land.Hill(Mix(Lilac, Sky, 0.4f), 360, 332, 340, 320, 336, 330, 360);
            land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.2f), (30, 372, 1), (1250, 372, 1));
            Pen pen = land.Pen;
            pen.Mark(Shape.Box(-4, 364, 1288, 360, 0), Mix(Linen, Apricot, 0.2f));
            for (int i = 0; i < 16; i++) pen.Mark(Shape.Box(i * 397 % 1250, 410 + i * 87 % 280, 60, 18, 9), Clear(Clay, 0.18f));
            for (int i = 0; i < 22; i++) pen.Fill(Shape.Box(i * 60 - 10, 350, 56, 34, 11), Coral, 4);
            land.Grain();
        }),
        Open = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Mark(Shape.Box(-WindowWidth / 2 - 52, -WindowHeight / 2 + 10, WindowWidth + 118, WindowHeight + 26, 12), Clear(shade, 0.55f));
            foreach (int side in new[] { -1, 1 }) DrawShutter(pen, side * (WindowWidth / 2 + 26), 50);
            pen.Fill(Hole, dark, 8);
        }),
        Shut = Pen.Draw(pen =>
        {
            pen.Line = 5;
            foreach (int side in new[] { -1, 1 }) DrawShutter(pen, side * WindowWidth / 4, WindowWidth / 2 - 2);
            DrawSill(pen, "");
        }),
        /// <summary>Somebody peeps out between the shutters.</summary>
        Ajar = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Hole, dark, 8);
            pen.Inside(Hole, () => pen.At(0, WindowHeight / 2 + 96, 1.3f, () => (Cast.Peter with { Mood = Mood.Sad }).Draw(pen, Pose.Stand, shadow: false)));
            foreach (int side in new[] { -1, 1 }) DrawShutter(pen, side * (WindowWidth / 2 - 22), 48);
            DrawSill(pen, "");
        }),
        Ledge = Pen.Draw(pen => DrawSill(pen, ""));

    static SKPath Hole => Shape.Box(-WindowWidth / 2, -WindowHeight / 2, WindowWidth, WindowHeight, 16);

    /// <summary>An open window with somebody in it, who leans over the sill with his name.</summary>
    /// <param name="air">Lights up the room behind him.</param>
    public static Picture Window(Figure who, string name, SKColor? air = null, float lean = 0) => Pen.Draw(pen =>
    {
        Open.Draw(pen.Canvas);
        if (air is SKColor light) pen.Inlay(Hole, light, Hole, 6);
        SKPath above = Shape.Box(-WindowWidth / 2 + 3, -WindowHeight / 2 - 60, WindowWidth - 6, WindowHeight + 62, 0);
        pen.Inside(above, () =>
        {
            float scale = MathF.Min(1.3f / who.Size, 1.45f);          // a boy stands on a stool, a giant bends down
            pen.Line /= scale;
            pen.At(0, WindowHeight / 2 + 78 + lean, scale, () => who.Draw(pen, Pose.Stand, shadow: false));
        });
        DrawSill(pen, name);
    });

    static void DrawSill(Pen pen, string name)
    {
        pen.Line = 5;
        pen.Fill(Shape.Box(-WindowWidth / 2 - 16, WindowHeight / 2 - 6, WindowWidth + 32, name == "" ? 26 : 44, 9), name == "" ? Clay : Linen, 6);
        new TextBlock(name, new TextStyle(27, Cocoa, Weight.SemiBold)).Draw(pen.Canvas, 0, Sill - 6);
    }

    static void DrawShutter(Pen pen, float x, float width)
    {
        pen.Fill(Shape.Box(x - width / 2, -WindowHeight / 2, width, WindowHeight, 8), wood, 6);
        for (int i = 0; i < 7; i++) pen.Stroke(Shape.Curve(x - width / 2 + 12, i * 23 - 69, x + width / 2 - 12, i * 23 - 69), Shade(wood), 5);
    }
}
