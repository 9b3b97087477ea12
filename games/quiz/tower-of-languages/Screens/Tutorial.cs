namespace Kelmo.Games.TorreDeBabel2;

/// <summary>What has happened, how to look a word up, and what a right balloon brings.</summary>
static class Tutorial
{
    const float Ground = -118, Admired = 1.6f;

    static readonly Picture arrow = RoundButton.Look(Icon.Right, Denim);

    static readonly string[] greetings = ["en", "ja", "ar", "de"];

    public static (SceneObject Intro, SceneObject Look, SceneObject Choose) Build(Action closeIntro, Action closeLook, Action closeChoose) =>
    (
        Page("story", closeIntro,
        [
            .. Pictures.Builders.Select((builder, i) => new Person(builder with { InRight = null }, at: (-270 + i * 180, Ground), scale: 0.78f, Gesture.Wave)),
            .. greetings.Select((greeting, i) => new Prop(Ui.Language(greeting), at: (-270 + i * 180, 84), scale: 0.8f) { new PopIn(0.4f + i * 0.4f), new Sway(4) }),
        ]),
        Page("look", closeLook, LookUp()),
        Page("choose", closeChoose, Choose())
    );

    /// <summary>A heart in German: the hand opens the book, which shows a heart, and turns the language until the signs are the same.</summary>
    static SceneObject[] LookUp()
    {
        Image sign = new();
        var word = new Label("", new TextStyle(76, Cocoa, Weight.Bold));
        SceneObject closed = new Prop(Pictures.ClosedBook, at: (120, 0), scale: 0.95f), turnLanguage = new Prop(arrow, at: (160, -128)),
            open = new("Open", at: (120, 2), scale: 0.5f)
            {
                new Prop(Pictures.OpenBook), new Prop(WordSigns.All[1], at: (-160, 10), scale: 1.8f), new SceneObject("Sign", at: (160, 126), scale: 1.2f) { sign },
                new SceneObject("Word", at: (160, 14)) { word }, turnLanguage,
            };
        return [.. Asked(), TutorialPage.LeadsTo(at: (-170, 0), 0.8f), open, closed, new GuidedHand(Play)];

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (closed.Active, open.Active) = (true, false);
            Turn("en", "HEART");
            yield return hand.Tap(closed, () => (closed.Active, open.Active) = (false, true));
            yield return hand.Tap(turnLanguage, () => Turn("al", "HERZ"));
            word.Object.PunchScale(new(0.3f), 0.8f, vibrato: 4);
            yield return Wait.RealSeconds(Admired);
        }

        void Turn(string language, string text) => (sign.Picture, word.Text) = (Words.Sign(language), text);
    }

    /// <summary>One of three balloons says what the book says, and its builder is understood.</summary>
    static SceneObject[] Choose()
    {
        const float Size = 0.4f, Apart = 80;
        SceneObject[] balloons = [.. new[] { "قلب", "HERZ", "心" }.Select((text, i) => new SceneObject("Balloon", at: (70, (1 - i) * Apart), scale: Size)
        {
            new Prop(Pictures.Balloons[i]), new SceneObject("Word", at: (0, 4)) { new Label(text, new TextStyle(64, Pictures.WordColours[i], Weight.Bold)) },
        })];
        var view = new FigureView(Pictures.Builders[0] with { InRight = null }) { Also = [Gesture.Cheer] };
        SceneObject gift = new Prop(Pictures.Wishes[0], at: (260, 74), scale: 0.8f);
        return
        [
            new SceneObject("Book", at: (-208, 2), scale: 0.46f)
            {
                new Prop(Pictures.OpenBook), new Prop(WordSigns.All[1], at: (-160, 10), scale: 1.8f), new Prop(Words.Sign("al"), at: (160, 96), scale: 1.2f),
                new SceneObject("Word", at: (160, -40)) { new Label("HERZ", new TextStyle(76, Cocoa, Weight.Bold)) },
            },
            new SceneObject("Balloons") { balloons }, new SceneObject("Builder", at: (260, Ground - 10), scale: 0.9f) { view }, gift, new GuidedHand(Play),
        ];

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            gift.Active = false;
            view.Do(Gesture.Idle);
            foreach (SceneObject balloon in balloons) (balloon.Scale, balloon.Alpha) = (new(Size), 1);
            yield return hand.Tap(balloons[1], () =>
            {
                balloons[1].Scale = new(Size * 1.2f);
                balloons[0].Alpha = balloons[2].Alpha = 0.5f;
            });
            gift.Active = true;
            view.Do(Gesture.Cheer);
            yield return Wait.RealSeconds(Admired);
        }
    }

    /// <summary>As it stands above the tower: this word, in this language.</summary>
    static SceneObject[] Asked() => [new Prop(WordSigns.All[1], at: (-284, 56), scale: 0.9f), new Prop(Words.Sign("al"), at: (-284, -56))];

    static SceneObject Page(string term, Action next, SceneObject[] scene) => new("Page", active: false)
    {
        Ui.Dimmed(0.3f), new TutorialPage(Texts.Get(term), next, say: null, TutorialPage.Window([new Prop(Pictures.Evening), .. scene])),
    };
}
