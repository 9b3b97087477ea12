/*
 * Composes the closing scene from two pictures and four people. The evening hill and the altar are
 * drawn once, as static fields, and Build places them with the cast around them, the backdrop
 * first. Each changed person is a copy made by "with", so the shared cast keeps its own look.
 */
namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>How the game ends: the altar bears no name, and Paul points from it up to the evening sky. Two listen, one laughs.</summary>
static class LastPicture
{
    static readonly Picture
        hill = Land.Wide(land =>
        {
            land.Sky(Mix(Night, Denim, 0.4f), Mix(Plum, Lilac, 0.3f), Mix(Coral, Rose, 0.3f), Mix(Sun, Apricot, 0.4f));
            land.Stars(26, 240);
            land.Rays(470, -60, 700, 60, 120, 4, Mix(Sun, Milk, 0.5f));
            land.Sun(980, 400, 66, Mix(Sun, Milk, 0.3f));
            land.Clouds(Mix(Coral, Lilac, 0.35f), (220, 250, 1), (760, 320, 0.8f), (1180, 230, 0.9f));
            land.Hill(Mix(Plum, Coral, 0.25f), 470, 440, 466, 480, 450, 470);
            land.Put(pen => Buildings.GreekTemple(pen, Mix(Rose, Plum, 0.25f)), (250, 470, 0.8f));
            // Reaches lower down the picture than the first hill, about 520 to 560 against 440 to
            // 480, and follows the temple so that it lies in front of it.
            land.Hill(Mix(Olive, Plum, 0.3f), 560, 530, 520, 526, 540, 530);
            land.Grow(Mix(Olive, Plum, 0.2f));
            land.Grain();
        }),
        altar = Pen.Draw(pen =>
        {
            pen.At(0, 0, 2.2f, () =>
            {
                pen.Line = 3;
                Things.Altar(pen);
            });
            // Drawn outside the scaled block, so its numbers are plain picture units. It spans
            // -132 to -36 in height, which puts its middle at -84, just where the question mark
            // goes.
            SKPath plate = Shape.Box(-62, -132, 124, 96, 10);
            pen.Line = 6;
            pen.Fill(plate, Mix(Milk, Rose, 0.2f), 7);
            new TextBlock("?", new TextStyle(76, Mix(Cocoa, Clay, 0.3f), Weight.Bold)).Draw(pen.Canvas, 0, -84);              // no name is written there
        });

    public static void Build(Scene scene) => scene.Add(
        new Prop(hill),
        new Prop(altar, at: (-70, -262)),
        new Person(Cast.Paul with { InRight = null, Stance = Pose.Stand, Mood = Mood.Happy }, at: (-290, -290), scale: 1.6f,
            Pictures.PointUp, facesLeft: false),
        new Person(Cast.Damaris with { Mood = Mood.Surprised }, at: (150, -290), scale: 1.5f, Gesture.Welcome),
        new Person(Cast.Dionysius, at: (310, -310), scale: 1.5f, Gesture.Think),
        new Person(Cast.Thinker with { Stance = Pose.Hip }, at: (-520, -310), scale: 1.5f, Gesture.Glad));
}
