namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>A woven blanket in the high grass of the mountain, late in the afternoon; over its edge one sees the lake and a town.</summary>
static class Mountainside
{
    static readonly SKColor red = Mix(Brick, Coral, 0.45f), green = Mix(Meadow, Olive, 0.4f);

    static readonly Picture
        Ground = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Milk, 0.1f), Mix(Apricot, Milk, 0.45f));
            land.Hill(Mix(Lilac, Rose, 0.3f), 40, 14, 34, 20, 44, 24, 40);
            SKPath lake = land.Ridge(50, 48, 50, 48, 50);
            land.Pen.Gradient(lake, 48, 110, Mix(Sky, Milk, 0.3f), Mix(Lake, Sky, 0.35f));
            land.Ripples(60, 94, Clear(Milk, 0.7f), 16);
            land.Put(pen => Buildings.House(pen, Linen, Coral), (800, 66, 0.5f), (846, 64, 0.62f), (896, 67, 0.5f), (420, 62, 0.42f));
            land.Hill(green, 100, 92, 104, 92, 100);
            land.Pen.Gradient(land.Ridge(112, 106, 116, 106, 112), 106, 720, Mix(green, Sun, 0.3f), Mix(green, Cypress, 0.25f));
            for (int i = 0; i < 60; i++) land.Put(Growth.Tuft, Mix(green, i % 2 == 0 ? Cypress : Straw, 0.35f), (i * 211 % 1290, 150 + i * 97 % 590, 1.3f + i % 3 * 0.4f));
            DrawBlanket(land.Pen);
            land.Put(Growth.Tuft, Mix(green, Cypress, 0.3f), (70, 420, 1.7f), (110, 600, 2), (1200, 380, 1.7f), (1170, 590, 2), (240, 722, 1.8f), (1040, 722, 1.8f));
            land.Grain();
        }),
        Cloud = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 330, 120).Plus(Shape.Oval(210, 50, 240, 100)).Plus(Shape.Oval(-220, 40, 210, 90)), Clear(Night, 0.13f))),
        Stalks = Pen.Draw(pen =>
        {
            SKColor near = Mix(Cypress, Night, 0.45f);
            for (int i = 0; i < 11; i++)
            {
                float x = i * 17 - 70, high = 190 + i * 83 % 130, lean = i * 29 % 90 - 20;
                pen.Mark(Shape.Limb(x, 20, x + lean * 0.2f, -high * 0.6f, x + lean, -high, 17, 2), Mix(near, Olive, i % 3 * 0.16f));
                if (i % 3 == 1) pen.Mark(Shape.Oval(x + lean, -high - 16, 8, 24), Mix(near, Clay, 0.5f));
            }
        });

    /// <summary>The ground, and the shadows of clouds that pass over it.</summary>
    public static SceneObject View() => new("Mountainside") { new Prop(Ground), Passing(120, 46, 0), Passing(-210, 60, 0.55f) };

    /// <summary>Grass close in front of us, in a lower corner.</summary>
    public static SceneObject Grass(int side) => new Prop(Stalks, at: Place.Bottom(0) with { Anchor = new(side, -1) }, scale: 0.55f) { new Sway(3, 3.1f) };

    static SceneObject Passing(float y, float seconds, float ahead) => new Prop(Cloud, at: (0, y))
    {
        new TweenPlayer("Pass", seconds, (it, t) => it.X = 1000 - 2000 * ((t + ahead) % 1), Ease.Linear) { PlaysWhenShown = true, Again = true },
    };

    /// <summary>Nearer to us it is wider.</summary>
    static void DrawBlanket(Pen pen)
    {
        SKPath cloth = Shape.Round(16, 176, 134, 1104, 134, 1176, 760, 104, 760);
        for (int i = 0; i < 48; i++) pen.Stroke(Shape.Curve(186 + i * 19.3f, 136, 184 + i * 19.4f, 118), Mix(Linen, Straw, 0.5f), 5);
        pen.Mark(cloth.Move(10, 12), Clear(Night, 0.25f));
        pen.Gradient(cloth, 134, 720, Mix(red, Apricot, 0.25f), red);
        pen.Inside(cloth, () =>
        {
            foreach (var (y, high, colour) in new[] { (150f, 14f, Sun), (172f, 30f, Plum), (210f, 8f, Linen), (412f, 8f, Apricot), (428f, 16f, Plum), (452f, 8f, Apricot), (660f, 10f, Linen), (680f, 34f, Plum) })
                pen.Mark(Shape.Box(80, y, 1120, high, 0), Mix(colour, red, 0.45f));
            for (int i = 0; i < 28; i++) pen.Mark(Shape.Star(120 + i * 40, 187, 13, 0.5f, 4, 0.05f), Mix(Sun, red, 0.3f));
            for (int i = 0; i < 28; i++) pen.Mark(Shape.Star(120 + i * 40, 697, 15, 0.5f, 4, 0.05f), Mix(Sun, red, 0.3f));
        });
    }
}
