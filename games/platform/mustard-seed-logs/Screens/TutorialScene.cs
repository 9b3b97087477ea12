namespace Kelmo.Games.GraoMostarda2;

/// <summary>Two moving pages: what for, and how one jumps.</summary>
static class TutorialScene
{
    const float Foot = -268, Start = -50, Log = Gorge.LogMiddle / Gorge.Pixel, Nest = Log + 70;

    static readonly Vector2 pressedAt = new(-390, -232);

    public static void Build(Scene scene)
    {
        GM2_GameController.Forget();
        scene.Add(new Canvas
        {
            new StoryPages(Texts.Story("tutorial"), [Waking(), Jumping()], atEnd: () => Scenes.Load("Game"), sign: Icon.Play, isTyped: true),
            new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead("Game")) },
            new SceneObject("Music") { new BackgroundMusic(GameScene.Music) },
        });
    }

    /// <summary>Kiro comes, the bird wakes up, flies to the mustard tree and sings.</summary>
    static SceneObject Waking()
    {
        var kiro = Kiro(size: 1.5f);
        SceneObject sleeper = Bird(Pictures.Asleep(0)), bird = Bird(Pictures.Birds[0]), tree = new Prop(Pictures.Tree, at: (430, -240), scale: 1.45f), note = new Prop(Pictures.Note, active: false);
        return new SceneObject("Page", active: false)
        {
            MenuScene.Place(), tree, new Prop(Pictures.Log, at: (0, Foot), scale: 1.2f), new Prop(Pictures.Nest, at: (130, Foot), scale: 1.4f), kiro, sleeper, bird, note, new SceneObject("Tale") { new Retold(Tell) },
        };

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                (kiro.Position, sleeper.Position, bird.Position) = (new Vector2(-200, Foot), new Vector2(130, Foot + 30), new Vector2(130, Foot + 30));
                (sleeper.Active, bird.Active, note.Active) = (true, false, false);
                kiro.View.Do(Gesture.Walk);
                kiro.MoveTo(new Vector2(10, Foot), 1.6f, Ease.Linear);
                yield return Wait.Seconds(1.6f);
                kiro.View.Do(Gesture.Cheer);
                (sleeper.Active, bird.Active) = (false, true);
                bird.MoveTo(new Vector2(400, 46), 1.3f, Ease.InOutQuad);
                yield return Wait.Seconds(1.3f);
                (note.Active, note.Position) = (true, new Vector2(300, 60));
                note.MoveTo(new Vector2(240, 100), 1.8f, Ease.OutQuad);
                yield return Wait.Seconds(2.2f);
            }
        }
    }

    /// <summary>The finger holds the button until the flower is as high as the log.</summary>
    static SceneObject Jumping()
    {
        const int Strength = 2;
        const float Rise = 140;
        int power = 0;
        var kiro = Kiro();
        SceneObject plant = new Plant(() => power, at: new(Start + 76, Foot), scale: Rise / Gorge.Step(Strength)), button = new Prop(RoundButton.Look(Icon.Jump, Coral, 76)), hand = new Prop(PointingHand.Look(pressing: true), at: (14, -16), active: false);
        SceneObject sleeper = Bird(Pictures.Asleep(Strength)), bird = Bird(Pictures.Birds[Strength]);
        return new SceneObject("Page", active: false)
        {
            MenuScene.Place(), new Prop(Pictures.Log, at: (-Log, Foot), flip: true), new Prop(Pictures.Log, at: (Log, Foot + Rise)), new Prop(Pictures.Nest, at: (Nest, Foot + Rise), scale: 1.4f), plant, kiro, sleeper, bird,
            new SceneObject("Button", at: pressedAt) { button, hand }, new SceneObject("Tale") { new Retold(Tell) },
        };

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                (kiro.Position, sleeper.Position, bird.Position, power) = (new Vector2(Start, Foot), new Vector2(Nest, Foot + Rise + 30), new Vector2(Nest, Foot + Rise + 30), 0);
                (sleeper.Active, bird.Active) = (true, false);
                kiro.View.Do(Gesture.Idle);
                yield return Wait.Seconds(0.8f);
                (hand.Active, button.Scale) = (true, new Vector2(0.88f));
                for (power = 1; power <= Strength; power++) yield return Wait.Seconds(0.9f);
                power = 0;
                (hand.Active, button.Scale) = (false, Vector2.One);
                kiro.View.Do(Gesture.Jump);
                kiro.MoveTo(new Vector2(0, Foot + Rise + 20), 0.5f, Ease.OutQuad);
                yield return Wait.Seconds(0.5f);
                kiro.MoveTo(new Vector2(30, Foot + Rise), 0.25f, Ease.InQuad);
                yield return Wait.Seconds(0.25f);
                kiro.View.Do(Gesture.Cheer);
                (sleeper.Active, bird.Active) = (false, true);
                bird.MoveTo(new Vector2(440, Foot + Rise + 120), 1.2f, Ease.InOutQuad);
                yield return Wait.Seconds(2);
            }
        }
    }

    static Person Kiro(float size = 1.15f) => new(Cast.Kiro, at: (Start, Foot), scale: size, also: [Gesture.Walk, Gesture.Jump, Gesture.Cheer], facesLeft: false);

    static SceneObject Bird(Bird bird) => new("Bird", scale: 1.2f) { new AnimalView(bird) };
}
