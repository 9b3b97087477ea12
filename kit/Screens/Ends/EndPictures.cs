/*
 * Paints two pictures, a hilly land and an arched gate, and puts them together with figures into
 * two windows for the end of a round, one cheerful and one consoling. Both begin with the land, so
 * that the rest stands before it, and set their figures on one common ground line.
 */
namespace Kelmo.Games.Generics;

/// <summary>What the end of a round shows when the game has no picture of its own for it.</summary>
static class EndPictures
{
    const float Ground = -92, Wide = 580, High = 200;

    static readonly Picture way = Land.Sized(Wide, High, land =>
    {
        land.DaySky();
        land.Hill(Mix(Lilac, Sky, 0.5f), 84, 70, 92, 78, 96, 74);
        land.Hill(Mint, 118, 108, 116, 106, 114, 118);
        land.Hill(Meadow, 146, 140, 138, 140, 146, 142);
        land.Grain();
    }), gate = Pen.Draw(pen =>
    {
        // Drawing counts y downwards: the arch rises from 0 to -88 - 62 = -150, where the gradient
        // begins. Its foot at 0 comes to stand on Ground.
        SKPath opening = Shape.Svg($"M-62 0V-88A62 62 0 0 1 62 -88V0Z");
        pen.Gradient(opening, -150, 0, Sun, Milk);
        pen.At(0, -34, 0.3f, () => Things.CityGate(pen));
        pen.Mark(Shape.Svg($"M-10 -36H10Q14 -18 40 0H-40Q-14 -18 -10 -36Z"), Sand, opening);
        pen.Fill(Shape.Svg($"M-84 0V-88A84 84 0 0 1 84 -88V0H62V-88A62 62 0 0 0 -62 -88V0Z"), Clay, 6);
        pen.Mark(Shape.Svg($"M-40 0H40L74 12H-74Z"), Sand);
        // About 72 from the arch's centre (0, -88), so between its inner radius 62 and its outer
        // 84; the top one alone is Coral.
        foreach (var (x, y) in new[] { (-72f, -96f), (-52f, -134f), (52f, -134f), (72f, -96f), (0f, -160f) }) pen.Fill(Shape.Star(x, y, 13, 0.62f, 5), x == 0 ? Coral : Milk, 2);
    });

    /// <summary>A gate stands open: there is more to come.</summary>
    public static SceneWindow Gate() => EndPanel.Window(
        new Prop(way), new Prop(gate, at: (0, Ground)),
        new Person(Cast.Kiro, at: (-165, Ground), scale: 0.95f, Gesture.Cheer), new Person(Cast.Nuva, at: (165, Ground), scale: 0.95f, Gesture.Cheer),
        new SceneObject("Lamb", at: (238, Ground), scale: 0.7f) { Animals.Lamb.View(flip: true) });

    /// <summary>Nobody is alone after a lost round.</summary>
    public static SceneWindow Comfort() => EndPanel.Window(
        new Prop(way),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (-50, Ground), scale: 1.15f, Gesture.Sit),
        new SceneObject("Lamb", at: (64, Ground), scale: 1.05f) { Animals.Lamb.View(flip: true) });
}
