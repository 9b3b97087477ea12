namespace Kelmo.Games.JonasFormas;

/// <summary>How the game ends: the fish spits Jonah out in a high arc, and behind the beach wait the towers of Nineveh. Or with a wrong address.</summary>
static class LastPicture
{
    static readonly Picture drops = Pen.Draw(pen =>
    {
        for (int i = 0; i < 9; i++)
        {
            float t = i / 8f;
            pen.Fill(Shape.Drop(-330 + t * 430, 40 - MathF.Sin(t * 2.2f) * 230, 20 - t * 9), Mix(Sky, Lake, 0.3f), 4);
        }
    }), sea = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Svg($"M-700 -60Q-560 -90 -420 -60T-180 -40Q-60 -10 0 120H-700Z"), -80, 120, Mix(Sky, Lake, 0.3f), Mix(Lake, Denim, 0.3f));
        pen.Stroke(Shape.Curve(-660, -30, -520, -52, -400, -28, -250, -24, -110, 12), Milk, 7);
    }), bay = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Svg($"M-130 120Q-136 20 -90 6T0 4T90 2T200 6V120Z"), 0, 90, Mix(Sky, Lake, 0.3f), Mix(Lake, Denim, 0.2f));
        pen.Stroke(Shape.Svg($"M-116 22Q-100 8 -60 10T30 8T120 8T200 12"), Milk, 6);
    }), crate = Pen.Draw(pen =>
    {
        Things.Crate(pen);
        pen.At(0, -52, 0.62f, () => Pictures.Of(new(Way.Left, "Red")).Draw(pen.Canvas));
        pen.At(34, -22, 0.95f, () => Ui.Wrong.Draw(pen.Canvas));
    });

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Nineveh.In(Daylight.Dawn)),
        new SceneObject("Great fish", at: (-400, -130), scale: 1.35f) { new AnimalView(Animals.HungryFish) },
        new Prop(sea, at: (0, -290)), new Prop(drops, at: (40, -90)),
        new SceneObject("Jonah", at: (130, -150), scale: 1.2f)
        {
            new Sway(8, 2.4f),
            new SceneObject("Look") { new FigureView(Cast.Jonah with { Mood = Mood.Surprised, InRight = null }, Gesture.Cheer) },
        },
        new Person(Cast.Kiro, at: (340, -300), scale: 1.4f, Gesture.Cheer));

    /// <summary>At the end of a level he is glad, where he has come to.</summary>
    public static SceneWindow Arrived(int index) => EndPanel.Window(new Prop(Ground.All[index], at: (-20, -38), scale: 0.5f),
        index == HJ2_LevelSettings.Sea ? new Prop(Pictures.JonahFish, scale: 0.8f) : new Person(Cast.Jonah, at: (20, -92), scale: 0.8f, Gesture.Cheer));

    /// <summary>Jonah sits on a crate that goes elsewhere, and the fish yawns.</summary>
    public static Why WrongAddress() => new(Why.Hearts,
        new SceneObject("Fish", at: (220, -20), scale: 0.5f) { new AnimalView(Animals.HungryFish with { Temper = Temper.Asleep }) { FacesLeft = true } },
        new Prop(bay, at: (220, -44)),
        new Prop(crate, at: (30, Why.Ground), scale: 0.94f),
        new Person(Cast.Jonah with { Mood = Mood.Sad, InRight = null }, at: (30, Why.Ground + 84), scale: 0.68f, Gesture.Sit));
}
