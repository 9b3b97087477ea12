/*
 * Holds the pictures that end the journey: a street scene for victory and two small ones for the
 * end panels. Build sets friends and Mary between two houses, each made by Neighbours from a
 * front, a window and somebody in it. AtTheGate and TooLate give the panels their pictures. The
 * house parts are static, drawn once and used again, and share the window's measures so that they
 * fit each other.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>How the journey ends: Mary tells it in the street, and all windows open. Or the bridge is up, and she sits there.</summary>
static class LastPicture
{
    /// <summary>
    /// WindowAt is the height of the window's middle above the foot of the house, and WindowHalf is
    /// half its width. Front, the inside, the sill and the clip use them, so a change here moves
    /// them together.
    /// </summary>
    const float WindowAt = 236, WindowHalf = 74, Storey = 330;

    /// <summary>A house from close by, with an open window; its foot is at 0.</summary>
    static readonly Picture
        House = Front(Mix(Linen, Sand, 0.35f), Coral, Lake), OtherHouse = Front(Mix(Linen, Rose, 0.35f), Brick, Olive),
        Inside = Pen.Draw(pen => pen.Gradient(Shape.Box(-WindowHalf, -90, 2 * WindowHalf, 180, 0), -90, 90, Mix(Chestnut, Plum, 0.4f), Mix(Apricot, Clay, 0.3f))),
        Sill = Pen.Draw(pen => pen.Fill(Shape.Box(-WindowHalf - 16, -10, 2 * WindowHalf + 32, 20, 6), Straw, 5));

    /// <summary>
    /// The houses stand at -470 and 470, and the sign of that place also turns each neighbour:
    /// facesLeft is true only for the right one, so both look towards the middle of the street.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.VillageStreet, at: (0, 120), scale: 1.34f),
        Neighbours(House, Cast.Crowd[3], -470), Neighbours(OtherHouse, Cast.Crowd[6], 470),
        new Person(Cast.Peter with { Mood = Mood.Laugh, InRight = null }, at: (110, -310), scale: 1.5f, Gesture.Welcome),
        new Person(Cast.John with { InRight = null }, at: (280, -335), scale: 1.5f, Gesture.Cheer),
        new Person(Cast.MaryMagdalene with { Mood = Mood.Laugh }, at: (-150, -335), scale: 1.75f, Gesture.Cheer),
        GameScene.Petals());

    /// <summary>She has come, and the friends run out to meet her.</summary>
    public static SceneWindow AtTheGate() => EndPanel.Window(
        new Prop(Riverside.Still, at: (0, 60), scale: 0.5f),
        new Prop(Pictures.OpenGate, at: (60, -92), scale: 0.5f),
        new Person(Cast.MaryMagdalene with { Mood = Mood.Laugh }, at: (-130, -92), scale: 0.85f, Gesture.Run, facesLeft: false),
        new Person(Cast.John with { InRight = null }, at: (60, -92), scale: 0.72f, Gesture.Cheer));

    /// <summary>Nobody gets across any more.</summary>
    public static Why TooLate() => new(Why.Time,
        new Prop(Riverside.Still, at: (0, 60), scale: 0.6f),
        new Prop(Crossings.NarrowWater, at: (262, 40), scale: 0.5f),
        Obstacles.Turned(new Prop(Pictures.HalfBridge, at: (152, Why.Ground + 10), scale: 0.6f), 52),
        new Person(Cast.MaryMagdalene with { Mood = Mood.Sad }, at: (62, Why.Ground), scale: 1.2f, Gesture.Sit));

    /// <summary>Somebody looks out of the window.</summary>
    static SceneObject Neighbours(Picture house, Figure who, float x) => new("House", at: (x, -300))
    {
        new Prop(house),
        new SceneObject("Window", at: (0, WindowAt))
        {
            new Clip(2 * WindowHalf, 2 * WindowHalf + 20, 16), new Prop(Inside),
            new Person(who, at: (0, -176), scale: 1.15f, Gesture.Wave, facesLeft: x > 0),
        },
        new Prop(Sill, at: (0, WindowAt - WindowHalf - 12)),
    };

    /// <summary>
    /// Heights are negative here because the pen counts downwards, while the scene counts upwards:
    /// the window drawn at -WindowAt meets the things placed at +WindowAt.
    /// </summary>
    static Picture Front(SKColor wall, SKColor roof, SKColor shutters) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Piece(() =>
        {
            // The wall runs from -390 down to 4, a little below the foot at 0.
            SKPath front = Shape.Box(-170, -Storey - 60, 340, Storey + 64, 8);
            pen.Fill(front, wall, 10);
            foreach (var (bx, by) in new[] { (-140f, -60f), (96f, -100f), (-130f, -350f), (100f, -340f) }) pen.Mark(Shape.Box(bx, by, 40, 16, 5), Mix(wall, Shade(wall), 0.6f), front);
            pen.Fill(Shape.Box(-186, -Storey - 76, 372, 30, 10), roof, 7);
        });
        foreach (int side in new[] { -1, 1 })
        {
            // The right shutter's middle is at 74 + 34 = 108, so it reaches from 78 to 138 and
            // begins just where the opening ends.
            SKPath shutter = Shape.Box(side * (WindowHalf + 34) - 30, -WindowAt - 88, 60, 176, 8);
            pen.Fill(shutter, shutters, 7);
            for (int i = 1; i < 6; i++)
            {
                // Five slats, 29 apart, from -295 to -179, which keeps them inside the shutter's
                // -324 to -148.
                float x = side * (WindowHalf + 34), y = -WindowAt - 88 + i * 29;
                pen.Stroke(Shape.Curve(x - 22, y, x + 22, y), Shade(shutters), 4, shutter);
            }
        }
        // The opening is 156 by 176, and the clip in Neighbours 148 by 168 round the same middle,
        // so a dark rim of 4 stays visible on each side.
        pen.Fill(Shape.Box(-WindowHalf - 4, -WindowAt - 88, 2 * WindowHalf + 8, 176, 18), Chestnut, 0);
    });
}
