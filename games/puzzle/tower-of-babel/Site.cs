namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// The building site around the board: a hot plain where it grows later with each level, a camel train, and a cloud that is afraid
/// for its feet.
/// </summary>
static class Site
{
    static readonly SKColor brick = Mix(Brick, Sand, 0.45f);

    /// <summary>The plain of Shinar at noon, in the afternoon and in the red evening, for an upright screen.</summary>
    public static readonly Picture Noon = Plain(0), Afternoon = Plain(0.5f), Evening = Plain(1);

    /// <summary>The plain goes on, with more kilns and the tents of those who build.</summary>
    public static readonly Picture Beside = Art.Land.Around(land =>
    {
        land.Sky(Mix(Sky, Apricot, 0.15f), Mix(Sky, Milk, 0.4f), Mix(Apricot, Milk, 0.6f), Linen);
        land.Clouds(Milk, (240, 300, 1.3f), (610, 480, 0.8f), (1760, 420, 0.9f), (2100, 250, 1.3f));
        land.Hill(Mix(Lilac, Rose, 0.45f), 800, 740, 790, 760, 800, 750, 810);
        land.Hill(Mix(Sand, Rose, 0.3f), 812, 806, 814, 808, 812);
        land.Put(pen => Buildings.Tent(pen, Mix(Coral, Linen, 0.4f)), (150, 900, 1), (2050, 880, 0.9f));
        land.Put(pen => Buildings.Tent(pen, Mix(Lake, Linen, 0.4f)), (360, 870, 0.8f), (2210, 900, 1));
        land.Put(Kiln, (600, 920, 0.9f), (1760, 930, 1));
        land.Put(Growth.Palm, Mix(Olive, Sand, 0.2f), (60, 980, 1.4f), (500, 950, -1.1f), (1660, 960, 1.1f), (1920, 990, -1.4f));
        land.Hill(Mix(Sand, Straw, 0.35f), 1000, 990, 1010, 1000, 990, 1004);
        land.Stones(Mix(Sand, Clay, 0.2f), (220, 1120, 1.6f), (560, 1200, 1.3f), (1740, 1130, 1.4f), (2080, 1210, 1.7f));
        land.Grain();
    });

    static readonly Picture
        Feet = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                pen.Fill(Shape.Box(side * 34 - 7, -40, 14, 66, 6), Mix(Sky, Denim, 0.3f), 2);
                pen.Fill(Shape.Round(9, side * 34 - 13, 14, side * 34 + 14, 14, side * 34 + 22, 34, side * 34 - 13, 34), Coral, 4);
            }
        }),
        Platform = Pen.Draw(pen =>
        {
            SKColor near = Mix(Chestnut, Clay, 0.35f);
            for (int row = 0; row < 3; row++)
            {
                pen.Fill(Shape.Box(-380, row * 78, 760, 84, 10), Mix(near, Sand, 0.1f * (2 - row)), 7);
                pen.Stroke(Shape.Curve(-340 + row * 70, row * 78 + 42, -120, row * 78 + 36, 180 + row * 50, row * 78 + 44), Clear(Cocoa, 0.2f), 4);
            }
            foreach (int x in new[] { -174, 0, 174 })
                for (int turn = 0; turn < 3; turn++) pen.Fill(Shape.Box(x - 19 + turn * 13, -10, 12, 46, 6), Straw, 3);
        });

    /// <summary>Each level has its hour; from the third on it is evening. It fills the screen.</summary>
    public static SceneObject Land()
    {
        TB_GameManager? game = null;
        return new SceneObject("Plain")
        {
            new Fading(() => (game ??= Scenes.Find<TB_GameManager>())?.currentLevel - 1 ?? 0, Noon, Afternoon, Evening),
            new SceneObject("Camel train", at: (0, -170))
            {
                new TweenPlayer("Walk", 46, (it, t) => it.X = 640 - 1280 * t, Ease.Linear) { PlaysWhenShown = true, Again = true },
                Enumerable.Range(0, 3).Select(i => new SceneObject("Camel", at: (i * 120 - 120, 0), scale: 0.5f) { new AnimalView(Animals.Camel) }),
            },
        };
    }

    /// <summary>Close in front of us: the planks that the buttons lie on.</summary>
    public static SceneObject Planks(float top) => new Prop(Platform, at: (0, top));

    /// <summary>Hang out of the cloud; it pulls them up as the bricks come nearer.</summary>
    public static SceneObject CloudsFeet(Vector2 at, float scale, float down, float up, TB_Grid grid) =>
        new("Feet", at, scale, order: -1) { new SceneObject("Legs") { new Image(Feet), new Sway(4, 1.3f), new Timid(grid, down, up) } };

    static Picture Plain(float late) => Art.Land.Tall(land =>
    {
        float red = late * late * late;                               // halfway, blue and orange would make grey
        SKColor dust = Mix(Apricot, Coral, late);
        land.Sky(Mix(Sky, dust, red * 0.7f), Mix(Mix(Sky, Milk, 0.4f), dust, red * 0.75f), Mix(Mix(Apricot, Milk, 0.6f), dust, late * 0.5f), Mix(Linen, dust, late * 0.2f));
        land.Sun(662, 420 + 210 * late, 44 + 16 * late, Mix(Sun, Coral, late * 0.6f));
        land.Clouds(Mix(Milk, Rose, late * 0.6f), (60, 470, 0.7f), (690, 700, 0.5f));
        land.InLight(Mix(Apricot, Coral, 0.4f), 0.4f * late, () =>
        {
            land.Hill(Mix(Lilac, Rose, 0.45f), 790, 750, 800, 770, 810);
            land.Hill(Mix(Sand, Rose, 0.3f), 812, 806, 814, 808, 812);
            land.Put(Kiln, (52, 1000, 1.15f), (690, 900, 0.7f));
            land.Put(Growth.Palm, Mix(Olive, Sand, 0.2f), (128, 960, 1.2f), (610, 950, -1.1f));
            land.Hill(Mix(Sand, Straw, 0.35f), 1000, 990, 1010, 1000, 990);
            land.Stones(Mix(Sand, Clay, 0.2f), (80, 1120, 1.2f), (640, 1140, 1.4f), (340, 1240, 1));
        });
        land.Grain();
    });

    /// <summary>Bricks are burnt in it.</summary>
    static void Kiln(Pen pen)
    {
        for (int i = 0; i < 4; i++) pen.Mark(Shape.Oval(14 + i * i * 5, -170 - i * 38, 17 + i * 8, 13 + i * 6), Clear(Linen, 0.5f - i * 0.1f));
        pen.Mark(Shape.Box(-16, -164, 38, 60, 6), Mix(brick, Chestnut, 0.2f));
        SKPath dome = Shape.Svg($"M-82 4V-50C-80 -140 80 -140 82 -50V4Z");
        pen.Mark(dome, Mix(brick, Sand, 0.2f));
        for (int i = 0; i < 15; i++) pen.Mark(Shape.Box(i * 47 % 150 - 80, -112 + i * 29 % 110, 30, 12, 3), Mix(brick, Chestnut, 0.25f), dome);
        pen.Mark(Shape.Svg($"M-28 4V-26C-28 -62 28 -62 28 -26V4Z"), Cocoa);
        pen.Mark(Shape.Svg($"M-20 4C-22 -22 -8 -20 -4 -44C10 -30 22 -22 20 4Z"), Apricot);
        pen.Mark(Shape.Svg($"M-9 4C-10 -10 0 -12 2 -24C8 -14 11 -8 9 4Z"), Sun);
    }

    /// <param name="down">Where the feet hang while the tower is low.</param>
    sealed class Timid(TB_Grid grid, float down, float up) : Component
    {
        protected override void OnFrame()
        {
            Object.Y = Smooth.Approach(Object.Y, float.Lerp(down, up, Math.Min(1, View.HeightOf(grid) / (Pictures.Rows - 3f))), perSecond: 3);
        }
    }
}
