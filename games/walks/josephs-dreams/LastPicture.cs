/*
 * Puts together two still pictures: the ending, which the game card hands on as its last one, and
 * the fall out of bed, which each losing panel gets as new objects of its own. The coat is drawn
 * once, and Build lays it between the brothers and the two who stand in front.
 */
namespace Kelmo.Games.SonhosDeJose1;

/// <summary>Joseph wraps all his brothers in the coat that they were jealous of. Or he has fallen out of bed.</summary>
static class LastPicture
{
    const float Ground = -330;

    static readonly SKColor[] colours = [Coral, Sun, Lake, Milk, Meadow, Plum];

    /// <summary>Hangs from shoulder to shoulder before eleven brothers.</summary>
    static readonly Picture coat = Pen.Draw(pen =>
    {
        SKPath cloth = Shape.Blob(-560, -150, -380, -196, -190, -176, 0, -200, 190, -176, 380, -196, 560, -150, 596, -20, 570, 40, 400, 28, 200, 46, 0, 32, -200, 46, -400, 28, -570, 40, -596, -20);
        pen.Fill(cloth, Coral, 12);
        // The stripes run out to 640 on both sides, past the cloth's 596, so that none ends before
        // the hem. Their points lie 34 to 38 apart and they are 30 wide, so a little of the coral
        // cloth shows between them.
        for (int i = 0; i < colours.Length; i++)
            pen.Stroke(Shape.Curve(-640, -130 + i * 34, -380, -166 + i * 38, -190, -146 + i * 36, 0, -168 + i * 38, 190, -146 + i * 36, 380, -166 + i * 38, 640, -130 + i * 34), colours[i], 30, cloth);
        for (int fold = -4; fold <= 4; fold++)
            if (fold != 0) pen.Stroke(Shape.Curve(fold * 118, -150, fold * 126, -60, fold * 122, 30), Clear(Plum, 0.22f), 9, cloth);
    });

    public static void Build(Scene scene)
    {
        scene.Add(new Prop(Scenery.PharaohsHall), new Prop(Pictures.Sun, at: (-330, 165), scale: 0.9f), new Prop(Pictures.Moon, at: (330, 165), scale: 0.85f));
        // Five stand on each side, 95 apart, and every other one is 34 higher. The right side
        // begins with a high one.
        for (int i = 0; i < 5; i++) scene.Add(Brother(i, -520 + i * 95, i % 2 * 34), Brother(i + 5, 140 + i * 95, (i + 1) % 2 * 34));
        scene.Add(
            new Prop(coat, at: (0, Ground + 40)),
            new Person(Cast.JosephInEgypt with { InRight = null, Stance = Pose.Stand, Mood = Mood.Laugh }, at: (-30, Ground), scale: 1.75f, Gesture.Welcome),
            new Person(Cast.Children[2] with { Mood = Mood.Laugh }, at: (110, Ground - 6), scale: 1.3f, Gesture.Cheer));
    }

    /// <summary>He sits beside his bed, and a thin cow chews his blanket.</summary>
    public static SceneObject[] OutOfBed() =>
    [
        new Prop(Pictures.Bed, at: (190, Why.Ground + 34), scale: 1.15f),
        new Person(Cast.Joseph with { Mood = Mood.Surprised }, at: (66, Why.Ground), scale: 1.02f, Gesture.Sit, facesLeft: false),
        new SceneObject("Cow", at: (226, Why.Ground), scale: 0.95f) { new AnimalView(Animals.ThinCow) { FacesLeft = true } },
        new Prop(Pictures.Blanket, at: (162, Why.Ground + 40)),
    ];

    /// <summary>
    /// Their feet are at -226 or -192, behind the coat, which reaches from about -90 down to -336
    /// in the middle.
    /// </summary>
    static Person Brother(int number, float x, float up) => new(Cast.Brothers[number] with { Mood = Mood.Laugh }, at: (x, Ground + 104 + up), scale: 1.36f);
}
