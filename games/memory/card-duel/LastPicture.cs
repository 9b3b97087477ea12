/*
 * Draws the closing picture and the picture for a lost duel out of the same small set of parts.
 * The static fields hold boat, rim, foam, sandal and puddle; Build puts the boat ride into a
 * scene, and Wet returns the panel picture that GameScene passes to its EndPanel.
 */
namespace Kelmo.Games.DaveDozeza2;

/// <summary>The giant's shield is a boat: David rides it down the brook, and his brothers run along. Or David is all wet.</summary>
static class LastPicture
{
    static readonly Picture
        boat = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Piece(() =>
            {
                pen.Fill(Shape.Svg($"M-190 -30C-176 40 -90 62 0 62C90 62 176 40 190 -30Z"), Coral, 14);
                pen.Fill(Shape.Oval(0, 16, 62, 32), Sun, 5);                  // the boss of his shield
                pen.Fill(Shape.Oval(0, 16, 38, 19), Lake, 4);
            });
            // The studs follow the curve of the hull: at 74 from the middle y is 4 - 4.44 = -0.44,
            // at 130 it is 4 - 7.8 = -3.8, so the outer ones sit a little higher.
            foreach (float x in new[] { -130f, -74, 74, 130 }) pen.Fill(Shape.Oval(x, 4 + MathF.Abs(x) * -0.06f, 11, 11), Sun, 3);
        }),
        rim = Pen.Draw(pen =>
        {
            pen.Line = 6;
            // The rim lies at y -30 with a half width of 192, just where the hull's upper edge
            // runs from -190 to 190; change the two together.
            pen.Fill(Shape.Oval(0, -30, 192, 34), Mix(Coral, Milk, 0.25f), 5);
            pen.Mark(Shape.Oval(0, -28, 166, 23), Mix(Clay, Chestnut, 0.4f));
        }),
        foam = Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 214, 20, 16), Clear(Milk, 0.7f))),
        sandal = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.At(0, 0, 1, () =>
            {
                pen.Fill(Shape.Svg($"M-30 0C-30 -34 22 -34 24 0"), Brick, 4);
                pen.Fill(Shape.Box(-44, -4, 88, 15, 7), Straw, 4);
            }, 128);
            pen.Line = 3;
            // The drops are drawn after the turned block, so they keep upright while the sandal is
            // tipped.
            foreach (var (x, y, size) in new[] { (-24f, 48f, 11f), (-36, 72, 9), (-16, 84, 12) }) pen.Fill(Shape.Drop(x, y, size), Sky, 3);
        }),
        puddle = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 104, 15), Mix(Sky, Milk, 0.4f)));

    /// <summary>
    /// David stands between rim and hull in the list, so the boat closes round him. Each with makes
    /// a changed copy and leaves the figure in Cast as it was.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        Brook.View(),
        new Person(Cast.Eliab with { Mood = Mood.Laugh }, at: (-520, -84), scale: 1.2f, Gesture.Run, facesLeft: false),
        new Person(Cast.FrightenedSoldier with { Mood = Mood.Laugh }, at: (-360, -78), scale: 1.1f, Gesture.Run, facesLeft: false),
        new Person(Cast.Goliath with { Mood = Mood.Surprised, InRight = null }, at: (450, -86), scale: 1.8f, Gesture.Sit),
        new SceneObject("Boat", at: (-30, -250), scale: 1.2f)
        {
            new Sway(3, 2.6f), new Prop(foam, at: (0, -56)), new Prop(rim),
            new Person(Cast.David with { Mood = Mood.Laugh }, at: (0, -34), scale: 1.5f, Gesture.Cheer),
            new Prop(boat),
        });

    /// <summary>He pours the water out of his sandal, and Goliath yawns.</summary>
    public static Why Wet() => new(Why.Hearts,
        new Prop(Brook.Valley, at: (0, -40), scale: 0.6f),
        new Person(Cast.Goliath with { Mood = Mood.Asleep, InRight = null }, at: (222, Why.Ground), scale: 1.05f, Gesture.Sit),
        new Prop(puddle, at: (44, Why.Ground)),
        new Person(Cast.David with { InRight = null, Mood = Mood.Sad }, at: (22, Why.Ground), scale: 1.1f, Gesture.Sit),
        new Prop(sandal, at: (98, -20), scale: 0.9f));
}
