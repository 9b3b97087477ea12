namespace Kelmo.Games.ACriacao2;

/// <summary>In the dark Kiro jumps for a coin, and the world becomes bright; who falls in is lifted out.</summary>
static class TutorialScene
{
    const float Ground = -92;

    static readonly Picture night = Pen.Draw(pen => pen.Mark(Shape.Box(-400, -140, 400, 280, 0), Clear(Mix(Night, Cocoa, 0.5f), 0.88f)));

    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("Level1") };
        turner.m_panels =
        [
            new TutorialPage(turner, Texts.Get("coins"), TutorialPage.Window(
                new Prop(Scenery.Eden, at: (0, 60), scale: 0.62f),
                new Prop(night),
                new Prop(Pictures.MistGround(3, 1), at: (-370, Ground)),
                new Prop(Pictures.CoinWith(Pictures.LightSign), at: (-96, 70), scale: 0.9f) { new Sway(8) },
                new Person(Cast.Kiro, at: (-196, Ground + 46), scale: 0.8f, Gesture.Jump, facesLeft: false),
                new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 40), at: (-338, 72)),
                new SceneObject("Hand") { new PointingHand(new Vector2(-338, 66)) },
                TutorialPage.LeadsTo((6, -30), 1.2f),
                new SceneObject("Lion", at: (150, Ground), scale: 0.8f) { Animals.Lion.View() },
                new Person(Cast.Kiro, at: (290, Ground), scale: 0.9f, Gesture.Cheer))),
            new TutorialPage(turner, Texts.Get("whale"), TutorialPage.Window(
                new Prop(Scenery.Sea, at: (0, 40), scale: 0.62f),
                new Prop(Pictures.CloudGround(2, 1), at: (-400, -20)),
                new Person(Cast.Kiro, at: (-180, -60), scale: 0.8f, Gesture.Fall, facesLeft: false),
                TutorialPage.LeadsTo((-40, 10), 1.2f),
                new Prop(Pictures.Spout, at: (160, -60), scale: 0.24f),
                new SceneObject("Whale", at: (160, -72)) { Animals.Whale.View() },
                new Person(Cast.Kiro, at: (160, 44), scale: 0.5f, Gesture.Cheer))),
        ];
        scene.Add(new Panorama(Worlds.Heaven), new Canvas { turner, turner.m_panels });
        Scenes.PaintAhead("Level1");
    }
}
