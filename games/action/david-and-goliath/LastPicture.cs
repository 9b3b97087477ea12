namespace Kelmo.Games.DaviEGolias;

/// <summary>How the game ends: the giant's helmet is a trough for David's sheep. Or the sling has caught David himself.</summary>
static class LastPicture
{
    const float Ground = -320;

    static readonly Picture
        Trough = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Shadow(0, 2, 150);
            pen.Piece(() =>
            {
                SKPath bowl = Shape.Svg($"M-150 -120C-150 -30 -90 0 0 0C90 0 150 -30 150 -120Z");
                pen.Fill(bowl, Straw, 14);
                pen.Fill(Shape.Box(-14, -112, 28, 112, 6), Mix(Straw, Clay, 0.5f), 5);
                pen.Fill(Shape.Oval(0, -120, 158, 26), Mix(Straw, Sun, 0.4f), 5);
            });
            pen.Fill(Shape.Oval(0, -119, 136, 17), Mix(Sky, Lake, 0.35f), 0);
            pen.Stroke(Shape.Curve(-80, -120, -30, -124, 20, -119), Clear(Milk, 0.8f), 5);
            for (int i = -1; i <= 1; i += 2) pen.Fill(Shape.Oval(i * 92, -70, 9, 9), Clay, 3);
        }),
        Tangle = Pen.Draw(pen =>
        {
            for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(-40, i * 9 - 10, 0, i * 9 - 2, 40, i * 9 - 12), Chestnut, 6);
            pen.Stroke(Shape.Curve(38, -6, 70, 4, 104, 8), Chestnut, 6);
        });

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Valley),
        new Person(Cast.FrightenedSoldier with { Mood = Mood.Laugh }, at: (-480, Ground + 30), scale: 1.45f, Gesture.Cheer),
        new Person(Cast.Saul with { Mood = Mood.Laugh }, at: (-290, Ground + 50), scale: 1.5f, Gesture.Welcome),
        new Person(Cast.Eliab, at: (310, Ground + 50), scale: 1.5f, Gesture.Cheer),
        new Person(Cast.David, at: (20, Ground + 70), scale: 1.75f, Gesture.Cheer),
        new Prop(Trough, at: (10, Ground - 20), scale: 1.15f),
        Drinks(-215, isLeft: true), Drinks(235, isLeft: false));

    /// <summary>He sits there with the sling round his legs, and a lamb pulls at its end.</summary>
    public static Why Tangled(Picture reason) => new(reason,
        new Prop(Pictures.Pasture, at: (0, 70), scale: 0.7f),
        new Person(Cast.David with { InRight = null, Mood = Mood.Surprised }, at: (110, Why.Ground), scale: 1.15f, Gesture.Sit),
        new Prop(Tangle, at: (112, Why.Ground + 24)),
        new SceneObject("Lamb", at: (245, Why.Ground), scale: 0.75f) { Animals.Lamb.View(flip: true), new Sway(5, 0.7f) });

    static SceneObject Drinks(float x, bool isLeft) => new("Sheep", at: (x, Ground - 24), scale: 1.25f) { Animals.Sheep.View(flip: !isLeft), new Sway(4, 1.3f) };
}
