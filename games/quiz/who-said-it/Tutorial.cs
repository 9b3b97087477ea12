namespace Kelmo.Games.QuemDisse;

/// <summary>Three pages that a child understands who can't read: hear it, tap the one who said it, take another line.</summary>
static class Tutorial
{
    const int Right = 1, Wrong = 4;

    /// <summary>Lines of lines.json: the tents, which were Peter's idea, and the shepherd.</summary>
    const int Tents = 4, Shepherd = 1;

    /// <param name="faces">Everybody as he waits at his window; then glad, then puzzled.</param>
    public static SceneObject Build(Line[] lines, Picture[] faces, Picture[] glad, Picture[] puzzled)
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
                Said(lines[Tents], -306, 0.8f),
                Window(glad[Right], -100, 0.84f), new Prop(Ui.Star, at: (20, 30), scale: 1.5f) { new Sway(8) },
                Window(puzzled[Wrong], 166, 0.84f), new Prop(Ui.LostHeart, at: (300, 30), scale: 1.7f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-90, -40)) }),
            new TutorialPage(tutorial, Texts.Get("skip"),
                Said(lines[Tents], -250),
                new Prop(RoundButton.Look(Icon.Skip, Lake, radius: 76)),
                Said(lines[Shepherd], 250),
                new SceneObject("Hand") { new PointingHand(new Vector2(20, -30)) }),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    /// <summary>A bubble with what somebody's line is about.</summary>
    static SceneObject Said(Line line, float x, float scale = 1) => new("Said", at: (x, 14), scale) { new Prop(Pictures.Bubble, scale: 2), new Prop(line.Picture, at: (0, 2)) };

    static Prop Window(Picture picture, float x, float scale = 0.98f) => new(picture, at: (x, 12), scale);

    static SceneObject Question(float x) => new("Question", at: (x, 16)) { new Label("?", Ui.Title(110)), new Sway(8) };
}
