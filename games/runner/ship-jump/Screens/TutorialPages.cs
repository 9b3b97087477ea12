namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Press, and Kiro jumps over the barrel. Who doesn't jump loses a heart.</summary>
static class TutorialPages
{
    public static SceneObject HowToJump(Action next) =>
        new TutorialPage(Texts.Get("jump"), next, say: null, JumpLesson.With(Pictures.Crate, size: 0.6f, Ship()));

    public static SceneObject WhatHurts(Action next) => new TutorialPage(Texts.Get("hurts"), next, say: null,
        TutorialPage.Window(
        [
            .. Ship(),
            new Person(Cast.Kiro, at: (-210, JumpLesson.Ground), scale: 1, Gesture.Stagger, facesLeft: false),
            new Prop(Pictures.Crate, at: (-110, JumpLesson.Ground), scale: 0.9f),
        ]),
        TutorialPage.LeadsTo(at: (30, 0)),
        new Prop(Ui.LostHeart, at: (230, 0), scale: 2.6f));

    static SceneObject[] Ship() => [new Prop(Pictures.StormSky, at: (0, -30), scale: 0.62f), new Prop(Pictures.Planks, at: (0, -30))];
}
