/*
 * Draws the closing scene: a wide summit with a burning track, and on it the figures, the grazing
 * horses and, far up, Elijah in his chariot. The two pictures are drawn once, when the class is
 * first used; Build puts what Summit assembles into the scene.
 */
using SkiaSharp;

namespace Kelmo.Games.EliasEliseu2;

/// <summary>How the game ends: on the summit the horses of fire graze, and their hoofs have burnt a track up into the sky.</summary>
static class LastPicture
{
    const int Flames = 24;

    static readonly Picture chariot = Pen.Draw(Things.Chariot);

    static readonly Picture summit = Land.Wide(land =>
    {
        land.Sky(Mix(Denim, Sky, 0.3f), Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.6f));
        land.Clouds(Milk, (1100, 300, 1.1f), (160, 330, 0.9f), (980, 120, 0.6f));
        land.Hill(Mix(Lilac, Sky, 0.5f), 470, 400, 440, 480, 430, 470);
        SKPath top = Shape.Round(40, -60, 590, 260, 520, 560, 470, 860, 486, 1120, 540, 1340, 600, 1340, 780, -60, 780);
        land.Pen.Gradient(top, 470, 720, Mix(Meadow, Sun, 0.25f), Mix(Meadow, Olive, 0.4f));
        using var track = new SKPathMeasure(Shape.Svg($"M800 486C1000 470 1130 400 1010 330S960 210 1092 176"));
        // The flames shrink from 0.62 to 0.22 as t runs from 0 to 1. Their place on the track runs
        // ahead of t, at t = 0.5 it is 0.5 * 1.2 = 0.6 of the length, so they stand closer
        // together towards the far end.
        for (int i = 0; i < Flames; i++)
        {
            float t = i / (Flames - 1f), size = 0.62f - t * 0.4f;
            if (!track.GetPosition(t * (1.4f - 0.4f * t) * track.Length, out SKPoint at)) continue;
            var (x, y) = (at.X, at.Y);
            land.Pen.Glow(x, y - 20 * size, 70 * size, Clear(Sun, 0.7f));
            // Every other flame leans the other way.
            land.Pen.At(x, y, size, () => Things.Flames(land.Pen), i % 2 == 0 ? 10 : -10);
        }
        land.Grow(Meadow);
        land.Grain();
    });

    public static void Build(Scene scene) => scene.Add(Summit());

    public static SceneObject Summit() => new("Summit")
    {
        new Prop(summit), Elijah(),
        Horse(Doing.Graze, (-440, -240), 1.5f), Horse(Doing.Graze, (450, -250), -1.6f),
        new Person(Cast.Elisha, at: (-180, -280), scale: 1.45f, Gesture.Point), new Person(Cast.Kiro, at: (16, -310), scale: 1.45f, Gesture.Cheer),
    };

    /// <summary>Far up, where the track ends, he waves from the chariot.</summary>
    static SceneObject Elijah() => new("Elijah", at: (478, 200), scale: 0.36f)
    {
        new Sway(4, 2.2f), new Prop(chariot, scale: 1.7f), new Person(Cast.Elijah, at: (-20, 70), scale: 1.1f, Gesture.Wave),
        new SceneObject("Horse", at: (232, -10), scale: 1.3f) { new Image(Animals.HorseOfFire.Standing) },
    };

    /// <summary>
    /// A negative scale means a mirrored horse: -1.6 gives the size 1.6 and a flipped image.
    /// </summary>
    static SceneObject Horse(Doing doing, Place at, float scale) => new("Horse", at, MathF.Abs(scale))
    {
        new Image((Animals.HorseOfFire with { Does = doing }).Standing) { Flip = scale < 0 },
    };
}
