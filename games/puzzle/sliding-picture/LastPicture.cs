/*
 * Puts the closing scene together from two pictures and three people. The landscape is drawn
 * through Land, which is handed House as one of the things to place; the frame adds a door leaf at
 * either side. Both pictures are static fields, so Build only arranges them and adds the people
 * after them.
 */
namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>How the game ends: behind the door a bright road leads to a house with many rooms, and Jesus stands on its threshold.</summary>
static class LastPicture
{
    static readonly Picture outside = Land.Wide(land =>
    {
        land.DaySky();
        land.Rays(640, 60, 900, 0, 180, 15);
        land.Clouds(Milk, (210, 150, 1), (1080, 170, 1.1f));
        land.Hill(Mix(Mint, Sky, 0.4f), 400, 370, 390, 360, 400);
        SKPath ground = land.Hill(Mix(Meadow, Mint, 0.4f), 500, 476, 470, 476, 500);
        land.Road(ground, 0.2f, 640, 480, 130, 640, 560, 230, 640, 640, 360, 640, 760, 560);
        land.Put(House, (640, 486, 1));
        land.Put(Growth.OliveTree, Olive, (236, 560, 1.3f), (1044, 560, -1.3f));
        land.Grow(Mix(Meadow, Olive, 0.3f));
        land.Grain();
    }), frame = Pen.Draw(pen =>
    {
        // The leaf is described once, for the right side, and flipped for the left: a change here
        // alters both.
        foreach (int side in new[] { -1, 1 })
            pen.At(0, 0, 1, () =>
            {
                pen.Gradient(Shape.Box(500, -380, 160, 760, 0), -380, 380, Mix(Night, Plum, 0.35f), Mix(Night, Plum, 0.15f));
                SKPath leaf = Shape.Round(6, 430, -330, 556, -380, 556, 400, 430, 330);
                pen.Mark(leaf, Pictures.Paint);
                // The panels step by 196 at the inner edge and by 210 at the outer one, because
                // the leaf itself is 660 high inside and 760 outside. With equal steps they would
                // no longer follow its slant.
                for (int i = 0; i < 3; i++)
                    pen.Mark(Shape.Round(8, 450, -276 + i * 196, 536, -300 + i * 210, 536, -120 + i * 210, 450, -110 + i * 196), Mix(Clay, Sand, 0.4f));
            }, flip: side < 0);
    });

    public static void Build(Scene scene) => scene.Add(
        new Prop(outside), new Prop(frame),
        new Person(Cast.Jesus, at: (0, -176), scale: 1.2f, Gesture.Welcome),
        new Person(Cast.Nuva, at: (-210, -300), scale: 1.7f, Gesture.Cheer), new Person(Cast.Kiro, at: (210, -300), scale: 1.7f, Gesture.Cheer));

    /// <summary>In every window the light is on.</summary>
    static void House(Pen pen)
    {
        SKColor wall = Mix(Milk, Linen, 0.4f);
        // Goes first and is 40 wider than the wall drawn over it, so a strip from 290 to 330 stays
        // visible as the darker side.
        pen.Mark(Shape.Box(-330, -232, 660, 236, 6), Mix(wall, Rose, 0.3f));
        pen.Mark(Shape.Box(-330, -232, 620, 236, 6), wall);
        pen.Mark(Shape.Box(-200, -330, 400, 110, 6), wall);
        pen.Mark(Shape.Box(-350, -244, 700, 22, 8), Mix(Coral, Clay, 0.3f));
        pen.Mark(Shape.Round(8, -226, -326, -150, -384, 150, -384, 226, -326), Mix(Coral, Clay, 0.3f));
        SKColor[] curtains = [Coral, Lake, Olive, Lilac, Apricot, Denim];
        for (int row = 0; row < 3; row++)
            for (int i = -4; i <= 4; i++)
            {
                // The top storey is only 400 wide, so a window at i = 3, with its middle at 210,
                // would hang outside it. Below, the middle column is left out for the door. That
                // makes 5 windows above and 8 in each lower row.
                if ((row == 0 && Math.Abs(i) > 2) || (row > 0 && i == 0)) continue;
                float x = i * 70, y = -306 + row * 100;
                pen.Mark(Shape.Box(x - 23, y - 4, 46, 62, 20), Mix(Sun, Milk, 0.35f));
                // The 6 keeps the index from going below zero, since a remainder keeps its sign:
                // for i = -4 in row 1 it is (-4 + 1 + 6) % 6 = 3.
                pen.Mark(Shape.Box(x - 23, y + 8, 13, 50, 5).Plus(Shape.Box(x + 10, y + 8, 13, 50, 5)), Mix(curtains[(i + row + 6) % 6], Milk, 0.2f));
            }
        pen.Mark(Shape.Box(-52, -150, 104, 154, 50).Plus(Shape.Box(-52, -80, 104, 84, 0)), Mix(Sun, Milk, 0.25f));
    }
}
