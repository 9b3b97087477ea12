namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Press, and Kiro jumps over the barrel. Who doesn't jump loses a heart.</summary>
static class TutorialPages
{
    const float Ground = -96;

    public static SceneObject HowToJump(Action next)
    {
        var leap = new Leap { Height = 84, Rise = 0.5f, Fall = 0.5f };
        var kiro = new Person(Cast.Kiro, at: (60, Ground), scale: 0.72f, facesLeft: false) { leap };
        var barrel = new Prop(Pictures.Crate, at: (330, Ground), scale: 0.6f);
        var hand = new PointingHand(new Vector2(-260, 0));
        return new TutorialPage(Texts.Get("jump"), next, say: null,
            TutorialPage.Window(new Prop(Pictures.StormSky, at: (0, 60), scale: 0.62f), new Prop(Pictures.Planks, at: (0, Ground - 20)), kiro, barrel),
            new Prop(RoundButton.Look(Icon.Jump, Denim), at: (-260, 0), scale: 1.3f),
            new SceneObject("Hand") { hand, new Show(hand, leap, barrel) });
    }

    public static SceneObject WhatHurts(Action next) => new TutorialPage(Texts.Get("hurts"), next, say: null,
        TutorialPage.Window(new Prop(Pictures.StormSky, at: (0, 60), scale: 0.62f), new Prop(Pictures.Planks, at: (0, Ground - 20)),
            new Person(Cast.Kiro, at: (-190, Ground), scale: 0.9f, Gesture.Stagger, facesLeft: false), new Prop(Pictures.Crate, at: (-100, Ground), scale: 0.8f)),
        TutorialPage.LeadsTo(at: (10, 0)),
        new Prop(Ui.LostHeart, at: (200, 0), scale: 2));

    sealed class Show(PointingHand hand, Leap leap, SceneObject barrel) : Component
    {
        bool wasDown;

        protected override void OnFrame()
        {
            if (hand.IsDown && !wasDown)
            {
                leap.Jump();
                barrel.Change(330, -210, 1, x => barrel.X = x, Ease.Linear);
            }
            wasDown = hand.IsDown;
        }
    }
}
