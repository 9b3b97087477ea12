/*
 * Chooses and builds the picture for the panel at the end of a level. Of makes new people, horses
 * and window at each call, but reuses the one static drawing of the river. Positions in the window
 * count y upwards, those inside the drawing downwards.
 */
using SkiaSharp;

namespace Kelmo.Games.EliasEliseu2;

/// <summary>What the panel on each summit tells of Elijah and Elisha, for who can't read it: they walk together, the river opens, horses of fire come.</summary>
static class WonPictures
{
    /// <summary>
    /// One height for people and horses. In the river it falls on y 92 of the drawing, inside the
    /// sand strip, which goes from 30 to 100.
    /// </summary>
    const float Ground = -92;

    /// <summary>A dry way between two walls of water.</summary>
    static readonly Picture openRiver = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-290, -100, 580, 200, 0), -100, 60, Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.6f));
        // Painted over the lower part of the sky, which reaches down to 100 as well; in the other
        // order the sand would vanish.
        pen.Gradient(Shape.Box(-290, 30, 580, 70, 0), 30, 100, Mix(Sand, Milk, 0.2f), Sand);
        // Only the right wall has coordinates; side -1 draws it again, mirrored. Between the feet
        // of both, at -110 and 110, the way stays dry.
        foreach (int side in new[] { -1, 1 }) pen.At(0, 0, 1, () =>
        {
            SKPath water = Shape.Svg($"M110 110Q96 20 124 -30Q140 -62 176 -54Q200 -70 232 -56Q262 -70 310 -54V110Z");
            pen.Fill(water, Mix(Lake, Denim, 0.2f), 6);
            foreach (float y in new[] { 0f, 36, 72 }) pen.Stroke(Shape.Curve(140, y, 180, y - 8, 220, y, 270, y - 8), Mix(Sky, Milk, 0.4f), 6, water);
        }, flip: side < 0);
    });

    /// <summary>
    /// Levels 0 and 1 have their own picture, and any other number falls through to the horses.
    /// </summary>
    public static SceneWindow Of(int level) => level switch
    {
        0 => EndPanel.Window(new Prop(Scenery.Hills, at: (0, 60), scale: 0.5f), new Person(Cast.Elijah, at: (-70, Ground), scale: 0.8f), new Person(Cast.Elisha, at: (70, Ground), scale: 0.8f)),
        1 => EndPanel.Window(new Prop(openRiver), new Person(Cast.Elijah, at: (-54, Ground), scale: 0.7f), new Person(Cast.Elisha, at: (54, Ground), scale: 0.7f, Gesture.Cheer)),
        _ => EndPanel.Window(new Prop(Scenery.Hills, at: (0, 60), scale: 0.5f), Horse(-170, isFlipped: false), Horse(170, isFlipped: true), new Person(Cast.Elisha with { Mood = Mood.Surprised }, at: (0, Ground), scale: 0.76f)),
    };

    static SceneObject Horse(float x, bool isFlipped) => new("Horse", at: (x, Ground), scale: 0.72f) { new Image(Animals.HorseOfFire.Standing) { Flip = isFlipped } };
}
