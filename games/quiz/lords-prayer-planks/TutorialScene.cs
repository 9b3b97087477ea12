namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>A word is missing: tap its plank. Then who brings a heart when he is tapped, and whom no hand should touch.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var pages = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        string missing = Verse.All[0].Missing[0];
        pages.m_panels =
        [
            new TutorialPage(pages, Texts.Get("catch"), TutorialPage.Window(
                Land(),
                new Prop(Pictures.Example(Texts.Get("example").Split(' '), missing), at: (0, 82)),
                new SceneObject("Right", at: (-180, 40), scale: 0.86f) { MenuScene.Hanging(missing) }, new SceneObject("Wrong", at: (180, 40), scale: 0.86f) { MenuScene.Hanging(Verse.All[1].Missing[0]) },
                new SceneObject("Hand") { new PointingHand(new Vector2(-106, -62)) })),
            new TutorialPage(pages, Texts.Get("hearts"), TutorialPage.Window(
                Land(), new Prop(Pictures.Rope, at: (0, 92)),
                new SceneObject("Kiro", at: (-262, 92), scale: 0.8f) { new Prop(Pictures.Cords), new Prop(Pictures.KiroPlank) }, TutorialPage.LeadsTo((-140, 0), 0.6f), new Prop(Ui.Heart, at: (-58, 0), scale: 1.7f) { new Beckon() },
                new SceneObject("Grumo", at: (112, 92), scale: 0.8f) { new Prop(Pictures.Cords), new Prop(Pictures.GrumoPlank) }, TutorialPage.LeadsTo((234, 0), 0.6f), new Prop(Ui.LostHeart, at: (322, 0), scale: 1.7f),
                new Prop(PointingHand.Look(pressing: false), at: (112, -6)), new Prop(Ui.Wrong, at: (146, -72), scale: 1.2f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-262, 0)) })),
        ];
        scene.Add(Garden.Land(() => 0), Garden.Trunks(), new Canvas { Ui.Dimmed(), new SceneObject("Tutorial") { pages }, pages.m_panels });
    }
    static SceneObject Land() => new("Land", at: (0, 56), scale: 0.62f) { new Prop(Pictures.Dawn), new Prop(Pictures.Trees) };
}
