/*
 * Composes the closing picture twice from one table of flyers: Build fills a whole scene with sky,
 * islands and balloons, and Small gives a panel the same flyers, closer together, without the
 * houses.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The balloons carry each builder to a house of his own people.</summary>
static class LastPicture
{
    /// <summary>
    /// The position in this table is also the builder's and his balloon's number, so it can't
    /// outgrow either list.
    /// </summary>
    static readonly (float X, float Y, string Greeting)[] ways = [(-536, -40, "ja"), (-272, -84, "en"), (272, -70, "ar"), (536, -30, "es")];

    static readonly Action<Pen>[] houses = [Things.Tent, Things.Cottage, Things.Palace, Things.Tower];

    /// <summary>
    /// Houses stand at x -402, -134, 134 and 402, every second one 24 higher.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Pictures.WideSky),
        .. houses.Select((house, i) => new Prop(Pictures.Island(house), at: ((i - 1.5f) * 268, -262 + i % 2 * 24))),
        .. ways.Select((way, i) => Flyer(i, way.X, way.Y, 0.82f, way.Greeting)),
    ]);

    /// <summary>The builders at their balloons, small enough for the window of a panel.</summary>
    public static SceneObject[] Small() =>
    [
        new Prop(Pictures.Evening),
        .. ways.Select((way, i) => Flyer(i, (i - 1.5f) * 132, way.Y * 0.3f, 0.44f, way.Greeting)),
    ];

    /// <summary>
    /// The sign of x decides which way the builder faces and on which side of the string he hangs.
    /// </summary>
    static SceneObject Flyer(int who, float x, float y, float scale, string greeting) => new("Flyer", at: (x, y), scale)
    {
        new Swing { Vertical = 12 * scale, Frequency = 1.2f, Offset = who * 1.7f },
        new Prop(Pictures.RoundBalloon(who), at: (0, 150)), new Prop(Ui.Language(greeting), at: (0, 158), scale: 0.9f),
        new SceneObject("Hangs", at: (x < 0 ? 58 : -58, -196)) { new FigureView(Pictures.Builders[who] with { InRight = null, Mood = Mood.Laugh }, Gesture.Hang) { FacesLeft = x < 0 } },
    };
}
