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
            new TutorialPage(turner, Texts.Get("goal"), TutorialPage.Window(Way())),
            new TutorialPage(turner, Texts.Get("danger"), TutorialPage.Window(
                Roofs(),
                new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 44), at: (-320, 60)), new SceneObject("Hand") { new PointingHand(new Vector2(-320, 52)) },
                new SceneObject("Snake", at: (-160, Ground), scale: 0.85f) { Animals.Snake.View(flip: true) },
                new Person(Cast.Kiro, at: (-160, Ground + 78), scale: 0.85f, Gesture.Jump, facesLeft: false), new Prop(Ui.Right, at: (-50, -40), scale: 1.3f),
                new Person(Cast.Kiro, at: (90, Ground), scale: 1, Gesture.Struggle, facesLeft: false), new SceneObject("Snake", at: (200, Ground), scale: 0.95f) { Animals.Snake.View(flip: true) },
                new Prop(Why.Heart, at: (300, 20), scale: 0.9f) { new Sway(6) })),
        ];
        scene.Add(new Canvas(order: 1100) { Ui.Dimmed(0.25f), turner, turner.m_panels });
    }

    /// <summary>Kiro runs to Jesus; each coin on the way goes into his bag, and the bag grows.</summary>
    static SceneObject[] Way()
    {
        const float From = -300, To = 130, Seconds = 3.2f;
        var kiro = new Person(Cast.Kiro, scale: 1.1f, also: [Gesture.Run, Gesture.Cheer], facesLeft: false);
        var bag = new Prop(Pictures.Bag);
        SceneObject runner = new("Runner") { bag, kiro };
        SceneObject[] coins = [.. new[] { -190f, -90, 10 }.Select(x => new Prop(Pictures.Coin, at: (x, Ground + 52), scale: 0.8f))];
        return [Roofs(), .. coins, new Person(Cast.Jesus, at: (262, Ground), scale: 1.1f, Gesture.Wave), runner, new SceneObject("Tale") { new Retold(Run) }];

        IEnumerator<Wait> Run()
        {
            while (true)
            {
                foreach (SceneObject coin in coins) coin.Active = true;
                Fill(0);
                runner.Position = new Vector2(From, Ground);
                kiro.View.Do(Gesture.Run);
                runner.SlideTo(new Vector2(To, Ground), Seconds, Ease.Linear);
                float x = From;
                for (int i = 0; i < coins.Length; i++)
                {
                    yield return Wait.Seconds((coins[i].X - x) / (To - From) * Seconds);
                    (coins[i].Active, x) = (false, coins[i].X);
                    Fill(i + 1);
                    bag.PunchScale(new Vector2(0.2f), 0.3f);
                }
                yield return Wait.Seconds((To - x) / (To - From) * Seconds);
                kiro.View.Do(Gesture.Cheer);
                yield return Wait.Seconds(2);
            }
        }

        void Fill(int count) => (bag.Scale, bag.X) = (new Vector2(0.6f + 0.28f * count), -44 - 12 * count);
    }

    static SceneObject Roofs() => new("Land")
    {
        new[] { Pictures.Roofs.Sky, Pictures.Roofs.Far, Pictures.Roofs.Middle }.Select(layer => new Prop(layer, at: (0, 60), scale: 0.62f)),
        new Prop(Pictures.Roof(12, 1, isLate: false), at: (-480, Ground)),
    };
}
