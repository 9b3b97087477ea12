/*
 * Builds the two tutorial pages that lie over the level, and puts the HUD scene in their place
 * when the PageTurner comes to its end. The goal page from Way plays a small story: its Run
 * coroutine moves Kiro and times the coins, each coin calls DropIntoBag, and that calls Fill, so
 * the bag's size follows the coins that have landed. The danger page is a plain list of figures.
 * Both use the same Ground and Roofs.
 */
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
        // Filled in only now, because each page takes the finished turner in its constructor.
        turner.m_panels =
        [
            new TutorialPage(turner, Texts.Get("goal"), TutorialPage.Window(Way())),
            new TutorialPage(turner, Texts.Get("danger"), TutorialPage.Window(Danger())),
        ];
        scene.Add(new Canvas(order: 1100) { Ui.Dimmed(0.25f), turner, turner.m_panels });
    }

    /// <summary>Each coin on the way is good: it hops into Kiro's bag, and the bag grows. Beside Jesus stands somebody who has nothing.</summary>
    static SceneObject[] Way()
    {
        // Kiro covers 370 units in 3.6 s, about 103 a second. A coin rises and falls for 2 * Hops
        // = 0.44 s, and the next one leaves 0.63 s after it, so only one is in the air at a time.
        // Longer hops would break that.
        const float From = -300, To = 70, Seconds = 3.6f, Reach = 30, High = 196, Hops = 0.22f, Full = 90;
        var kiro = new Person(Cast.Kiro, scale: 1.05f, also: [Gesture.Run, Gesture.Cheer], facesLeft: false);
        var bag = new Prop(Pictures.Bag);
        SceneObject runner = new("Runner") { bag, kiro }, right = new Prop(Ui.Right, scale: 1.2f);
        SceneObject[] coins = [.. new[] { -215f, -150, -85, -20 }.Select(_ => new Prop(Pictures.Coin, scale: 0.8f))];
        return
        [
            Roofs(),
            new Person(Cast.PoorWoman, at: (318, Ground), scale: 0.95f),
            new Person(Cast.Jesus, at: (206, Ground), scale: 1.1f, Gesture.Wave),
            runner, .. coins, right, new SceneObject("Tale") { new Retold(Run) },
        ];

        IEnumerator<Wait> Run()
        {
            while (true)
            {
                // The last round left the coins inactive at the bag, the bag full and the arrow
                // shown, so all of it is set back before Kiro runs again.
                for (int i = 0; i < coins.Length; i++) (coins[i].Active, coins[i].Position) = (true, new Vector2(65 * i - 215, Ground + 40));
                right.Active = false;
                Fill(0);
                runner.Position = new Vector2(From, Ground);
                kiro.View.Do(Gesture.Run);
                // Linear, because the waits below turn distance into time at an even pace; with
                // another ease the coins would miss him.
                runner.SlideTo(new Vector2(To, Ground), Seconds, Ease.Linear);
                float x = From;
                for (int i = 0; i < coins.Length; i++)
                {
                    SceneObject coin = coins[i];
                    float next = coin.X - Reach;
                    // Until Kiro is Reach before the coin: (-245 + 300) / 370 * 3.6 = 0.54 s for
                    // the first, 0.63 s for each later one. With the 1.17 s after the loop this
                    // adds up to Seconds.
                    yield return Wait.Seconds((next - x) / (To - From) * Seconds);
                    x = next;
                    // A copy for the callback, which runs when i has already moved on; with i the
                    // first coin would count as two.
                    int count = i + 1;
                    coin.SlideTo(new Vector2(next, Ground + High), Hops, Ease.OutQuad).Then(() => DropIntoBag(coin, count));
                }
                yield return Wait.Seconds((To - x) / (To - From) * Seconds);
                kiro.View.Do(Gesture.Cheer);
                right.Active = true;
                yield return Wait.Seconds(2);
            }
        }

        void DropIntoBag(SceneObject coin, int count)
        {
            // Reckoned at the top of the hop, as Kiro has run on since. Reach leads him, for he
            // goes about 23 units more while the coin falls.
            var opening = new Vector2(runner.X + bag.X + Reach, Ground + Full * bag.Scale.Y);
            coin.SlideTo(opening, Hops, Ease.InQuad).Then(() =>
            {
                coin.Active = false;
                Fill(count);
                bag.PunchScale(new Vector2(0.2f), 0.3f);
            });
        }

        // From scale 0.6 and X -44 when empty to 1.56 and -88 with four coins, so the bag grows
        // away behind his back.
        void Fill(int count)
        {
            (bag.Scale, bag.X) = (new Vector2(0.6f + 0.24f * count), -44 - 11 * count);
            // Goes by To, not runner.X, since the arrow is shown only when Kiro stands there.
            right.Position = new Vector2(To + bag.X - 20, Ground + Full * bag.Scale.Y + 30);
        }
    }

    /// <summary>Who jumps over the snake is fine; who runs into it loses a heart.</summary>
    static SceneObject[] Danger() =>
    [
        Roofs(),
        new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 44), at: (-320, 60)),
        new SceneObject("Hand") { new PointingHand(new Vector2(-320, 52)) },
        Snake(-160, scale: 0.85f),
        new Person(Cast.Kiro, at: (-160, Ground + 78), scale: 0.85f, Gesture.Jump, facesLeft: false),
        new Prop(Ui.Right, at: (-50, -40), scale: 1.3f),
        new Person(Cast.Kiro, at: (90, Ground), scale: 1, Gesture.Struggle, facesLeft: false),
        Snake(200, scale: 0.95f),
        new Prop(Why.Heart, at: (300, 20), scale: 0.9f) { new Sway(6) },
    ];

    static SceneObject Snake(float x, float scale) => new("Snake", at: (x, Ground), scale) { Animals.Snake.View(flip: true) };

    static SceneObject Roofs() => new("Land")
    {
        new[] { Pictures.Roofs.Sky, Pictures.Roofs.Far, Pictures.Roofs.Middle }.Select(layer => new Prop(layer, at: (0, 60), scale: 0.62f)),
        new Prop(Pictures.Roof(12, 1, isLate: false), at: (-480, Ground)),
    };
}
