/*
 * Builds the small picture for the panel at the end of a level. Of picks the figures by level
 * number and makes a new window at each call, while the drawing of the river is static, made once
 * and shared. Horse serves only the picture with the horses of fire.
 */
namespace Kelmo.Games.EliasEliseu2;

/// <summary>What the panel on each summit tells of Elijah and Elisha, for who can't read it: they walk together, the river opens, horses of fire come.</summary>
static class WonPictures
{
    /// <summary>
    /// Shared by people and horses, so that they stand on one line. Pictures count y downwards, so
    /// in the river this is y 92, within the sand from 30 to 100.
    /// </summary>
    const float Ground = -92;

    /// <summary>A dry way between two walls of water.</summary>
    static readonly Picture openRiver = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-290, -100, 580, 200, 0), -100, 60, Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.6f));
        pen.Gradient(Shape.Box(-290, 30, 580, 70, 0), 30, 100, Mix(Sand, Milk, 0.2f), Sand);
        // The wall is drawn for the right side only and mirrored for side -1. Its foot begins at x
        // 110, which leaves a way 220 wide, enough for the two people at -54 and 54.
        foreach (int side in new[] { -1, 1 }) pen.At(0, 0, 1, () =>
        {
            SKPath water = Shape.Svg($"M110 110Q96 20 124 -30Q140 -62 176 -54Q200 -70 232 -56Q262 -70 310 -54V110Z");
            pen.Fill(water, Mix(Lake, Denim, 0.2f), 6);
            foreach (float y in new[] { -14f, 84 }) pen.Stroke(Shape.Curve(134, y, 180, y - 8, 220, y, 290, y - 8), Mix(Sky, Lake, 0.3f), 6, water);
            pen.At(184, 10, 0.5f, () => Animals.OrangeFish.Draw(pen));
            pen.At(232, 66, 0.44f, () => Animals.GreenFish.Draw(pen));
            // Foam along the crest of the path above: (144, -52), for example, lies on the middle
            // of its second curve. Whoever changes the path has to move these points too. They
            // come last, so that they cover the edge of the water.
            foreach (var (x, y, size) in new[] { (118f, -32f, 17f), (144f, -52f, 20f), (176f, -56f, 18f), (206f, -62f, 20f), (236f, -58f, 19f), (268f, -64f, 20f), (298f, -58f, 20f) })
                pen.Mark(Shape.Oval(x, y, size, size * 0.72f), Milk);
        }, flip: side < 0);
    });

    /// <summary>
    /// Every number but 0 and 1 gets the horses, so a further level needs no entry here to have a
    /// picture.
    /// </summary>
    public static SceneWindow Of(int level) => level switch
    {
        0 => EndPanel.Window(new Prop(Scenery.Hills, at: (0, 60), scale: 0.5f), new Person(Cast.Elijah, at: (-70, Ground), scale: 0.8f), new Person(Cast.Elisha, at: (70, Ground), scale: 0.8f)),
        1 => EndPanel.Window(new Prop(openRiver), new Person(Cast.Elijah, at: (-54, Ground), scale: 0.7f), new Person(Cast.Elisha, at: (54, Ground), scale: 0.7f, Gesture.Cheer)),
        _ => EndPanel.Window(
            new Prop(Scenery.Hills, at: (0, 60), scale: 0.5f), Horse(-170, isFlipped: false), Horse(170, isFlipped: true),
            new Person(Cast.Elisha with { Mood = Mood.Surprised }, at: (0, Ground), scale: 0.76f)),
    };

    /// <summary>
    /// Uses the standing picture in a plain Image, because Flip is set there: the horses at -170
    /// and 170 mirror each other.
    /// </summary>
    static SceneObject Horse(float x, bool isFlipped) => new("Horse", at: (x, Ground), scale: 0.72f) { new Image(Animals.HorseOfFire.Standing) { Flip = isFlipped } };
}
