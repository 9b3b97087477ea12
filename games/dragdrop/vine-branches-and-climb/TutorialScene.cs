namespace Kelmo.Games.Videira1;

/// <summary>Two pages before each half of the game.</summary>
static class TutorialScene
{
    static readonly Picture wall = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Lilac, Linen, 0.6f), Mix(Sand, Linen, 0.4f)));

    public static void ForBranches(Scene scene) => Build(scene, Pictures.CoolWall, "VR1_Game1",
        ("branches", [new Prop(Pictures.Shapes[0], at: (220, 0), scale: 1.05f), TutorialPage.Carry(new Prop(Pictures.Branch(0, Health.Loose), at: (-210, 0), scale: 1.05f), new(220, 0))]),
        ("time", [new Prop(Why.Time, at: (-270, 0)), new Prop(Pictures.Branch(2, Health.Withered), at: (-10, 0)), TutorialPage.LeadsTo((150, 0), 0.8f), new Prop(Ui.LostHeart, at: (290, 0), scale: 2)]));

    public static void ForClimb(Scene scene) => Build(scene, Pictures.SunnyWall, "VR1_Game2",
        ("dry", [new Prop(Pictures.DryBranch, at: (-200, 0), scale: 1.1f), TutorialPage.LeadsTo((0, 0)), new Prop(Ui.Centred(Pictures.Scissors, 170), at: (220, 0)), Tap()]),
        ("grapes", [new Prop(Pictures.GrapeBranch, at: (-200, 0), scale: 1.1f), TutorialPage.LeadsTo((0, 0)), new Prop(Ui.Centred(Pictures.Basket, 190), at: (220, 0)), Tap()]));

    /// <summary>Here nothing is carried: it is enough to press.</summary>
    static SceneObject Tap() => new("Hand") { new PointingHand(new Vector2(220, 0)) };

    static void Build(Scene scene, Picture behind, string next, params (string Term, SceneObject[] Things)[] pages)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load(next) };
        turner.m_panels = [.. pages.Select(page => new TutorialPage(turner, Texts.Get(page.Term), TutorialPage.Window([new Prop(wall), .. page.Things])))];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Tower.Music) },
            new Prop(Scenery.TallHeaven), new Prop(behind), new Prop(Pictures.Trunk),
            new Person(Cast.Kiro, at: (0, -600), scale: 2, Gesture.Climb),
            new Canvas { turner, turner.m_panels });
    }
}
