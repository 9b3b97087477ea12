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

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.StarryNight),
        new Prop(Pictures.Lamplight, at: (60, -20), scale: 2.2f),
        new SceneObject("Shepherd", at: (-30, -330), scale: 3) { Pictures.Bearer.View() },
        new Prop(crook, at: (365, -170), scale: 2),
        new SceneObject("Fire", at: (-420, -220), scale: 2.1f) { new Image(Pictures.FireSign) },
        new Foreground(Front.Thorns, Corner.Right, Daylight.Night, size: 0.7f));

    /// <summary>He and the bear, each as frightened as the other, in the light of the lantern.</summary>
    public static SceneObject[] Startled() =>
    [
        new Prop(night), new Prop(Pictures.Lamplight, at: (110, -20)),
        new Person(Pictures.Shepherd with { Mood = Mood.Surprised }, at: (44, Why.Ground), scale: 0.84f),
        new SceneObject("Bear", at: (206, Why.Ground), scale: 0.84f) { (Animals.Bear with { Temper = Temper.Surprised, Does = Doing.Rear }).View(flip: true) },
    ];

    /// <summary>The sheep is well and rings its bell, and he is on his way to it.</summary>
    public static SceneObject[] StillApart() =>
    [
        new Prop(night), new Prop(Pictures.Lamplight, at: (40, -20)),
        new Person(Pictures.Shepherd, at: (20, Why.Ground), scale: 0.84f, facesLeft: false),
        new SceneObject("Sheep", at: (226, Why.Ground), scale: 0.8f) { Animals.LostLamb.View(flip: true) },
        new Prop(Pictures.Notes[0], at: (140, 6)), new Prop(Pictures.Notes[2], at: (190, 40)),
    ];

    public static SceneObject[] AtTheFire() =>
    [
        new Prop(Scenery.StarryNight, scale: 0.5f), new Prop(Pictures.Lamplight, at: (60, -30)),
        new SceneObject("Shepherd", at: (-70, -86), scale: 0.84f) { Pictures.Bearer.View() }, new Prop(Pictures.FireSign, at: (90, -30)),
    ];
}
