namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Shows how it goes, on the whole screen: Kiro claps his name, and a hand takes a colour with as many pieces and paints them.</summary>
sealed class SD2_TutorialManager : SceneObject
{
    const float OpensAfter = 1.3f;

    /// <summary>White, two colours that suit the word, and green.</summary>
    static readonly int[] offered = [0, 3, 4, 7];

    readonly PictureTab[] looks = [.. offered.Select(dye => SD2_AllColorsSetup.Button(Dye.All[dye]))];
    readonly SceneObject[] colours;
    readonly Fitting fitting = new();
    readonly Person kiro;
    readonly Image[] cloths = [new(Pictures.PlainCloth), new(Pictures.PlainCloth)];
    readonly Label[] letters;
    readonly SceneObject[] boxes, ticks;
    readonly AudioClip clap = Sounds.Effect("drum"), click = Sounds.Effect("tap"), right = Sounds.Effect("right");
    int picked = 1;

    SD2_TutorialManager(SceneObject corner, Action goOn) : base("Tutorial canvas")
    {
        BoardWord word = BoardWord.Read(Texts.Get("example"));
        var sign = new SpokenSign();
        kiro = Kiro.At((-466, -306), scale: 2.9f, talks: () => sign.IsSpeaking);
        colours = [.. looks.Select((look, i) => new SceneObject("Colour", at: (i * 156 - 234, -272), scale: 1.1f) { new Image(look.Pictures.First()) })];
        letters = [.. word.Syllables.Select(syllable => new Label(syllable, Pictures.Letters(Cocoa)))];
        boxes = [.. cloths.Select((cloth, i) => new SceneObject("Syllable", at: (i * 236 - 60, 70), scale: 2) { cloth, new SceneObject("Letters", at: (0, 2)) { letters[i] } })];
        ticks = [.. boxes.Select(box => new Prop(Pictures.RightOutline, name: "Right", active: false) { new PopIn(seconds: 0.25f) })];
        foreach (var (box, tick) in boxes.Zip(ticks)) box.Add(tick);
        Add(Ui.Dimmed());
        Add([new Prop(Pictures.Garden), new Prop(Pictures.Loom, at: (58, 0)), new Prop(Pictures.WideBand, at: (58, 70)), kiro, new Prop(Pictures.Bench, at: (0, -288))]);
        Add(boxes);
        Add(colours);
        Add([fitting, sign, corner, new GuidedHand(Show), new SceneObject("On", WayOn.Corner) { new PopIn(2), new WayOn(goOn, at: default) }]);
        Add(new WhenShown(() => sign.Show(Texts.Get("tutorial"))));
    }

    /// <summary>Before the first board.</summary>
    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(GameScene.Music) },
        new Canvas { new SD2_TutorialManager(TopRow.Home(), () => Scenes.Load("Game")) });

    /// <summary>Over a board that goes on afterwards: white comes, and in it the lesson.</summary>
    public static void Open(SceneObject place)
    {
        if (place.Children.Count > 0) return;
        var white = new Cover();
        place.Add(new SceneObject("White") { white });
        white.FadeTo(1, OpensAfter / 2);
        place.Later(OpensAfter, () =>
        {
            SD2_TutorialManager lesson = null!;
            void DeleteThis()
            {
                foreach (SceneObject it in place.Children.ToArray()) it.Destroy();
            }
            place.Add(lesson = new SD2_TutorialManager(TopRow.Close(DeleteThis), DeleteThis));
            lesson.Index = 0;
            white.FadeTo(0, OpensAfter / 2);
        });
    }

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        foreach (var (cloth, tick, syllable) in cloths.Zip(ticks, letters)) (cloth.Picture, tick.Active, syllable.Style) = (Pictures.PlainCloth, false, Pictures.Letters(Cocoa));
        Choose(-1);
        yield return Wait.Seconds(0.4f);
        foreach (SceneObject box in boxes)
        {
            clap.Play();
            kiro.View.Do(Kiro.Clap);
            box.PunchScale(new Vector2(0.3f), 0.4f, vibrato: 3);
            yield return Wait.Seconds(0.7f);
        }
        yield return hand.Tap(colours[picked], ClickColorTutorial);
        hand.FadeTo(0, 0.2f);
        fitting.Try(Dye.All[offered[picked]], colours[picked], boxes);
        yield return Wait.Seconds(Fitting.Seconds);
        for (int i = 0; i < boxes.Length; i++)
        {
            int number = i;
            yield return hand.Tap(boxes[i], () => ClickTutorial(number));
        }
        hand.FadeTo(0, 0.2f);
        right.Play();
        kiro.View.Do(Gesture.Hop);
        FinishAllWordAnimation();
        yield return Wait.Seconds(2);
        picked = 3 - picked;                                          // the other one suits it as well
    }

    void ClickColorTutorial()
    {
        click.Play();
        Choose(picked);
    }

    void Choose(int number)
    {
        foreach (var (i, colour) in colours.Index()) colour.Get<Image>().Picture = looks[i].Pictures.ElementAt(i == number ? 0 : 1);
    }

    void ClickTutorial(int number)
    {
        click.Play();
        cloths[number].Picture = Dye.All[offered[picked]].Cloth;
        letters[number].Style = Pictures.Letters(Milk);
        ticks[number].Active = true;
    }

    void FinishAllWordAnimation()
    {
        foreach (SceneObject box in boxes) box.PunchScale(new Vector2(0.3f), 0.6f, vibrato: 4);
    }
}
