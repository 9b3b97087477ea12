namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>The sheep lies round his neck like a collar, and the lantern hangs on his crook.</summary>
static class LastPicture
{
    static readonly Picture crook = Pen.Draw(pen =>
    {
        pen.Glow(30, -50, 120, Sun);
        pen.At(0, 0, 1.35f, () => Held.Crook(pen));
        pen.At(38, -52, 1, () => Held.Lantern(pen));
    });

    static readonly Picture night = Pen.Draw(pen =>
    {
        SKPath window = Shape.Box(-300, -118, 600, 236, 24);
        pen.Gradient(window, -118, 118, Mix(Night, Cocoa, 0.3f), Mix(Night, Heather, 0.3f));
        pen.Mark(Shape.Oval(120, 170, 420, 100), Mix(Night, Cocoa, 0.5f), window);
    });

    static readonly Picture lantern = Pen.Draw(pen =>
    {
        pen.Stroke(Shape.Curve(0, -30, -12, -50, 8, -64, -4, -84), Clear(Milk, 0.5f), 5);
        pen.Fill(Shape.Box(-16, -22, 32, 44, 7), Mix(Chestnut, Cocoa, 0.4f), 5);
        pen.Fill(Shape.Box(-10, -12, 20, 24, 4), Mix(Night, Heather, 0.5f), 3);
    });

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.StarryNight),
        new Prop(Pictures.Lamplight, at: (60, -20), scale: 2.2f),
        new SceneObject("Shepherd", at: (-30, -330), scale: 3) { Pictures.Bearer.View() },
        new Prop(crook, at: (365, -170), scale: 2),
        new SceneObject("Fire", at: (-420, -220), scale: 2.1f) { new Image(Pictures.FireSign) },
        new Foreground(Front.Thorns, Corner.Right, Daylight.Night, size: 0.7f));

    static readonly SKColor hardlySeen = Mix(Night, Lilac, 0.3f);

    static readonly Picture
        he = Ui.Silhouette(Pen.Draw(pen => Pictures.Shepherd.Draw(pen, Pose.Stand, shadow: false)), hardlySeen),
        bear = Ui.Silhouette((Animals.Bear with { Does = Doing.Rear }).Standing, hardlySeen);

    /// <summary>The lantern is out: he and the bear, hardly to be seen but for their eyes, and both frightened.</summary>
    public static SceneObject[] InTheDark() =>
    [
        new Prop(night), new Prop(he, at: (20, -112)), new Prop(bear, at: (196, -112)), new Prop(lantern, at: (102, -90)),
        Frightened(at: (20, -6), Milk, 0.8f), Frightened(at: (196, 26), Sun, 1),
    ];

    public static SceneObject[] AtTheFire() =>
    [
        new Prop(Scenery.StarryNight, scale: 0.5f), new Prop(Pictures.Lamplight, at: (60, -30)),
        new SceneObject("Shepherd", at: (-70, -86), scale: 0.84f) { Pictures.Bearer.View() }, new Prop(Pictures.FireSign, at: (90, -30)),
    ];

    static SceneObject Frightened(Place at, SKColor white, float scale) => new("Eyes", at, scale)
    {
        new SceneObject("Look") { new Image(Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                pen.Mark(Shape.Oval(side * 19, 0, 15, 18), white);
                pen.Mark(Shape.Oval(side * 19, 2, 5, 6), Night);
                pen.Stroke(Shape.Curve(side * 10, -30, side * 22, -32, side * 32, -24), Clear(white, 0.7f), 4);
            }
        })), new Sway(3, 0.5f) },
    };
}
