/*
 * Draws the mat and the tent once with the pen and composes two pictures from them: Build fills
 * the closing scene with the walk home, and Resting gives the explanation shown for lost hearts.
 * Both copy people from the story with empty hands or reuse the village street, so changes there
 * show here too.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>How the game ends: now he carries his four friends home on the same mat. Or all five needed a rest under it.</summary>
static class LastPicture
{
    const float Ground = -340, Mat = -68;

    static readonly Picture
        Carried = Pen.Draw(pen => DrawMat(pen, 560)),
        Tent = Pen.Draw(pen =>
        {
            pen.Line = 5;
            // Five pairs of feet, centred at -88, -44, 0, 44 and 88 with each foot 9 to the side.
            // They are filled before the cloth, which therefore covers their upper parts.
            for (int i = 0; i < 5; i++)
                foreach (int foot in new[] { -9, 9 }) pen.Fill(Shape.Oval(i * 44 - 88 + foot, -4, 9, 13), i % 2 == 0 ? Almond : Honey, 3);
            SKPath cloth = Shape.Svg($"M-150 -10Q-60 -34 0 -132Q60 -34 150 -10Q76 -24 0 -18Q-76 -24 -150 -10Z");
            pen.Piece(() =>
            {
                pen.Fill(cloth, Sun, 6);
                for (int i = 0; i < 9; i++) pen.Mark(Shape.Box(-140 + i * 32, -140, 15, 150, 0), i % 2 == 0 ? Coral : Lake, cloth);
            });
        });

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.VillageStreet),
        new SceneObject("Going home", at: (-30, 0))
        {
            new Sway(1.5f, 1.2f),
            new Person(Story.Now.Healed with { InRight = null, InLeft = null, Mood = Mood.Laugh }, at: (0, Ground),
                scale: 1.4f, Gesture.Cheer, facesLeft: false),
            new Prop(Carried, at: (0, Mat)),
            Cast.FourFriends.Select((friend, i) => new Person(friend with { InRight = null, InLeft = null, Mood = Mood.Laugh },
                at: ((i - 1.5f) * 128, Mat + 4), scale: 0.95f, Gesture.Sit)),
        },
        new SceneObject("Dog", at: (-420, Ground), scale: 1.3f) { Animals.Dog.Moving() });

    /// <summary>The mat as a tent: feet and a donkey's head look out.</summary>
    public static Why Resting() => new(Why.Hearts,
        new Prop(Scenery.VillageStreet, at: (0, 60), scale: 0.7f),
        new SceneObject("Donkey", at: (218, Why.Ground + 6), scale: 1.1f) { Animals.Donkey.View() },
        new Prop(Tent, at: (120, Why.Ground + 8), scale: 1.2f) { new Sway(1, 2.4f) });

    static void DrawMat(Pen pen, float width)
    {
        pen.Line = 5;
        SKPath mat = Shape.Box(-width / 2, -10, width, 24, 8);
        // The handles come first so that the mat overlaps them: at width 560 the mat ends at 280
        // and the right handle runs from 272 to 308.
        foreach (int end in new[] { -1, 1 }) pen.Fill(Shape.Box(end * (width / 2 + 10) - 18, -4, 36, 12, 6), Chestnut, 3);
        pen.Piece(() =>
        {
            pen.Fill(mat, Sun, 4);
            // Width 560 gives 14 stripes, the first starting at -268 and the last at 252.
            for (int i = 0; i * 40 < width; i++) pen.Mark(Shape.Box(12 - width / 2 + i * 40, -14, 18, 32, 0), i % 2 == 0 ? Coral : Lake, mat);
        });
    }
}
