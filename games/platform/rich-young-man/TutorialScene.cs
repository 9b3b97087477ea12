namespace Kelmo.Games.JovemRico;

/// <summary>Over the level: where Kiro wants to go, and what costs a life.</summary>
static class TutorialScene
{
    const float Ground = -104;

    public static void Build(Scene scene)
    {
        var turner = new PageTurner
        {
            AtEnd = () =>
            {
                Scenes.Remove("Tutorial");
                Scenes.Add("HUD");
            },
        };
        turner.m_panels =
        [
            new TutorialPage(turner, Texts.Get("goal"), TutorialPage.Window(
                Roofs(),
                new Prop(Pictures.Coin, at: (-190, 10), scale: 0.8f), new Prop(Pictures.Coin, at: (-120, 40), scale: 0.8f), new Prop(Pictures.Coin, at: (-50, 10), scale: 0.8f),
                new Prop(Pictures.Bag, at: (-318, Ground), scale: 0.9f),
                new Person(Cast.Kiro, at: (-262, Ground), scale: 1, Gesture.Run, facesLeft: false),
                TutorialPage.LeadsTo((50, -10), 1.2f),
                new Person(Cast.Jesus, at: (250, Ground), scale: 1.1f, Gesture.Wave))),
            new TutorialPage(turner, Texts.Get("danger"), TutorialPage.Window(
                Roofs(),
                new Prop(RoundButton.Look(Icon.Up, Denim, radius: 44), at: (-320, 60)), new SceneObject("Hand") { new PointingHand(new Vector2(-320, 52)) },
                new SceneObject("Snake", at: (-160, Ground), scale: 0.85f) { Animals.Snake.View(flip: true) },
                new Person(Cast.Kiro, at: (-160, Ground + 78), scale: 0.85f, Gesture.Jump, facesLeft: false), new Prop(Ui.Right, at: (-50, -40), scale: 1.3f),
                new Person(Cast.Kiro, at: (90, Ground), scale: 1, Gesture.Struggle, facesLeft: false), new SceneObject("Snake", at: (200, Ground), scale: 0.95f) { Animals.Snake.View(flip: true) },
                new Prop(Why.Heart, at: (300, 20), scale: 0.9f) { new Sway(6) })),
        ];
        scene.Add(new Canvas(order: 1100) { Ui.Dimmed(0.25f), turner, turner.m_panels });
    }

    static SceneObject Roofs() => new("Land")
    {
        new[] { Pictures.Roofs.Sky, Pictures.Roofs.Far, Pictures.Roofs.Middle }.Select(layer => new Prop(layer, at: (0, 60), scale: 0.62f)),
        new Prop(Pictures.Roof(12, 1, isLate: false), at: (-480, Ground)),
    };
}
