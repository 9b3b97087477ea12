namespace Kelmo.Games.QuemDisse;

/// <summary>Three pages that a child understands who can't read: hear it, tap the one who said it, take another line.</summary>
static class Tutorial
{
    const int Right = 1, Wrong = 4;

    /// <param name="faces">Everybody as he waits at his window; then glad, then puzzled.</param>
    public static SceneObject Build(Picture[] faces, Picture[] glad, Picture[] puzzled)
    {
        var tutorial = new JDP_Tutorial();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("listen"),
                new Prop(RoundButton.Look(Icon.Ear, Plum, radius: 66), at: (-310, 0)) { new Sway(6) },
                new Prop(Pictures.Shout(Icon.Sound), at: (-140, 20), scale: 1.8f),
                Window(House.Shut, 94), Window(House.Shut, 306),
                Question(94), Question(306)),
            new TutorialPage(tutorial, Texts.Get("tap"),
                Window(glad[Right], -220), new Prop(Ui.Star, at: (-70, 30), scale: 1.5f) { new Sway(8) },
                Window(puzzled[Wrong], 130), new Prop(Ui.LostHeart, at: (285, 30), scale: 1.9f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-205, -40)) }),
            new TutorialPage(tutorial, Texts.Get("skip"),
                new Prop(Pictures.Shout(Icon.Help), at: (-250, 10), scale: 2.2f),
                new Prop(RoundButton.Look(Icon.Skip, Lake, radius: 76)),
                new Prop(Pictures.Shout(Icon.Sound), at: (260, 10), scale: 2.2f),
                new SceneObject("Hand") { new PointingHand(new Vector2(20, -30)) }),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    static Prop Window(Picture picture, float x) => new(picture, at: (x, 12), scale: 0.98f);

    static SceneObject Question(float x) => new("Question", at: (x, 16)) { new Label("?", Ui.Title(110)), new Sway(8) };
}
