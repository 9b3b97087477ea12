namespace Kelmo.Games.Generics;

/// <summary>
/// What a page shows to teach a jump: a hand presses the button, Kiro jumps, and something passes below him.
/// <code>new TutorialPage(text, next, say: null, JumpLesson.With(Pictures.Barrel, size: 0.5f, new Prop(Pictures.Lake)))</code>
/// </summary>
public static class JumpLesson
{
    /// <summary>Where feet stand in the page's window.</summary>
    public const float Ground = -96;

    /// <param name="place">What lies behind them.</param>
    public static SceneObject[] With(Picture danger, float size, params SceneObject[] place)
    {
        var leap = new Leap { Height = 84, Rise = 0.5f, Fall = 0.5f };
        var kiro = new Person(Cast.Kiro, at: (60, Ground), scale: 0.72f, facesLeft: false) { leap };
        var comes = new Prop(danger, at: (330, Ground), scale: size) { DangerSign.Over(-danger.Bounds.Top + 34, hero: () => kiro.WorldPosition.X) };
        var hand = new PointingHand(new Vector2(-260, 0));
        return
        [
            TutorialPage.Window([.. place, kiro, comes]),
            new Prop(RoundButton.Look(Icon.Jump, Denim), at: (-260, 0), scale: 1.3f),
            new SceneObject("Hand") { hand, new Show(hand, leap, comes) },
        ];
    }

    sealed class Show(PointingHand hand, Leap leap, SceneObject comes) : Component
    {
        bool wasDown;

        protected override void OnFrame()
        {
            if (hand.IsDown && !wasDown)
            {
                leap.Jump();
                comes.Change(330, -210, 1, x => comes.X = x, Ease.Linear);
            }
            wasDown = hand.IsDown;
        }
    }
}
