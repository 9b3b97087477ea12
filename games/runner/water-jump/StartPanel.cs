/*
 * Builds the panel that shows how to jump before play begins. Build lays out hand, Kiro and
 * barrel, and Show ties them together: each press of the hand starts one leap and one pass of the
 * barrel. Closing the page calls PlayGame with the canvas.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>A hand presses the button, Kiro jumps, and the barrel floats by below him.</summary>
static class StartPanel
{
    const float Ground = -96;

    public static Canvas Build(JAA1_GameController game)
    {
        var canvas = new Canvas("Start");
        var leap = new Leap { Height = 84, Rise = 0.5f, Fall = 0.5f };
        var kiro = new Person(Cast.Kiro, at: (60, Ground), scale: 0.72f, facesLeft: false) { leap };
        var barrel = new Prop(Pictures.Barrel, at: (330, Ground), scale: 0.5f);
        var hand = new PointingHand(new Vector2(-260, 0));
        canvas.Add(new TutorialPage(Texts.Get("jump"), () => game.PlayGame(canvas), say: null,
            TutorialPage.Window(new Prop(Pictures.Lake, at: (0, 60), scale: 0.62f), kiro, barrel),
            new Prop(RoundButton.Look(Icon.Jump, Denim), at: (-260, 0), scale: 1.3f),
            new SceneObject("Hand") { hand, new Show(hand, leap, barrel) }));
        return canvas;
    }

    sealed class Show(PointingHand hand, Leap leap, SceneObject barrel) : Component
    {
        bool wasDown;

        protected override void OnFrame()
        {
            // Only the frame in which the hand comes down counts; otherwise the leap would be
            // started again for as long as it rests there.
            if (hand.IsDown && !wasDown)
            {
                leap.Jump();
                // Timed to the leap, 0.5 up and 0.5 down. Halfway the barrel is at 330 - 540 / 2 =
                // 60, just where Kiro stands, and he is at his highest. Change one of these
                // numbers and the others must follow.
                barrel.Change(330, -210, 1, x => barrel.X = x, Ease.Linear);
            }
            wasDown = hand.IsDown;
        }
    }
}
