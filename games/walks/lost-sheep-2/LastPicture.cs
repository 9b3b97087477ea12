/*
 * Paints the closing picture of the game and also offers a small scene of the shepherd in the mud.
 * Land, wreath, mud and sandal are drawn once into static pictures, which the two methods place as
 * props. Build adds the land, four dancers with splashes, and the shepherd with sheep and wreath;
 * InTheMud only returns its objects and leaves adding them to the caller.
 */
namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>Neighbours dance through the puddles; the sheep on the shepherd's shoulders wears a wreath.</summary>
static class LastPicture
{
    /// <summary>
    /// Shared by both steps of the drawing below: the same outline bounds the mirrored sky and
    /// shapes the rim.
    /// </summary>
    static readonly SKPath[] puddles =
    [
        Shape.Blob(-600, 214, -420, 180, -240, 196, -170, 244, -300, 292, -520, 286, -620, 250),
        Shape.Blob(180, 216, 330, 180, 540, 192, 620, 240, 500, 290, 280, 286, 190, 252),
        Shape.Blob(-150, 290, 20, 262, 170, 292, 130, 340, -60, 346),
    ];

    static readonly SKColor[] bow = [Coral, Apricot, Sun, Meadow, Sky, Lilac];

    static readonly Picture land = Pen.Draw(pen =>
    {
        Scenery.VillageStreet.Draw(pen.Canvas);
        // The bands shrink by 24 each, from 690 by 560 to 570 by 440. The stroke of 25 is a little
        // wider than that step, so no gap shows between the colours.
        for (int i = 0; i < bow.Length; i++)
            pen.Stroke(Shape.Oval(0, 290, 690 - i * 24, 560 - i * 24), Clear(bow[i], 0.45f), 25, Shape.Box(-640, -360, 1280, 330, 0));
        foreach (SKPath puddle in puddles)
        {
            // Sky first, rim after it, so that the rim covers the edge of the sky. Both come after
            // street and bow and lie over them.
            pen.Inside(puddle, () => pen.At(0, 240, 0.8f, () => Pictures.Sky.Draw(pen.Canvas)));
            Pictures.Rim(puddle).Draw(pen.Canvas);
        }
    }, new SkiaSharp.SKRect(-640, -360, 640, 360));

    static readonly Picture wreath = Pen.Draw(pen =>
    {
        for (int i = 0; i < 9; i++)
        {
            // Nine blossoms, 40 degrees apart on a flat oval; three colours in turn go round
            // exactly three times, so no two neighbours are alike.
            float angle = i * MathF.Tau / 9;
            pen.Fill(Shape.Oval(26 * MathF.Cos(angle), 10 * MathF.Sin(angle), 8, 7), new[] { Coral, Sun, Lilac }[i % 3], 3);
        }
    });

    public static void Build(Scene scene)
    {
        // The number picks the neighbour from Cast.Crowd and also serves as the offset of the
        // swing, so the four don't hop in step.
        scene.Add(new Prop(land));
        (int Number, float X, float Y)[] dancers = [(4, -520, -250), (1, -330, -285), (7, 330, -285), (6, 520, -250)];
        foreach (var (number, x, y) in dancers)
        {
            var dancer = new Person(Cast.Crowd[number] with { Mood = Mood.Laugh }, at: (x, y), scale: 1.35f, Gesture.Cheer);
            dancer.Add(new Swing { Vertical = 16, Frequency = 2, Offset = number });
            // Added to the scene beside the dancer and not to him, so the splashes stay on the
            // ground while he swings up and down.
            scene.Add(dancer, new SceneObject("Splashes", at: (x, y))
            {
                new Particles(Bursts.Drop)
                {
                    // Thrown up at 230 against a pull of 620, a drop turns after about 0.37
                    // seconds and is almost down again at 0.7.
                    Rate = 7, Room = new Vector2(150, 8), Speed = 230, Direction = 90, Gravity = new Vector2(0, -620), Seconds = 0.7f,
                },
            });
        }
        // The wreath is a child of this object, so it keeps its seat if the shepherd is moved or
        // scaled.
        scene.Add(new SceneObject("Shepherd", at: (0, -318), scale: 2.25f)
        {
            new Bearer(Cast.Shepherd with { Mood = Mood.Laugh }, Animals.LostLamb).View(), new Prop(wreath, at: (84, 160)) { Angle = -12 },
        });
    }

    /// <summary>He sits in the mud, has lost a shoe, and the prints lead on without him.</summary>
    public static SceneObject[] InTheMud() =>
    [
        new Prop(mud, at: (90, Why.Ground + 6)),
        new Person(Cast.Shepherd with { Mood = Mood.Sad }, at: (64, Why.Ground + 10), scale: 1.25f, Gesture.Sit),
        new Prop(sandal, at: (176, Why.Ground + 8)),
        new SceneObject("Prints")
        {
            Enumerable.Range(0, 4).Select(i => new Prop(Pictures.Hooves, at: (224 + i * 24, Why.Ground + 14 + i * 4), scale: 1.1f) { Angle = -85 }),
        },
    ];

    static readonly Picture mud = Pen.Draw(pen => pen.Mark(Shape.Blob(-150, 0, -90, -26, 20, -30, 130, -40, 190, -14, 150, 22, 20, 30, -100, 24), Mix(Chestnut, Mushroom, 0.35f)));

    static readonly Picture sandal = Pen.Draw(pen => pen.At(0, 0, 1, () =>
    {
        // The sole is filled first, so that the two straps lie over it.
        pen.Fill(Shape.Oval(0, 0, 34, 14), Sand, 4);
        pen.Stroke(Shape.Arc(-12, -6, -2, -30, 12, -6), Coral, 8);
        pen.Stroke(Shape.Curve(12, -8, 26, -4), Coral, 7);
    }, -14));
}
