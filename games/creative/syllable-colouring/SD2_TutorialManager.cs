namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Shows how it goes, on the whole screen: a word is clapped, the board says which colours suit it, and a hand paints its pieces.</summary>
sealed class SD2_TutorialManager : SceneObject
{
    const float OpensAfter = 1.3f;

    /// <summary>White, two colours that suit the word, and green.</summary>
    static readonly int[] offered = [0, 3, 4, 7];

    readonly RuleBoard rule = new(at: (-436, 236), longest: 2, scale: 1.5f);
    readonly SceneObject[] wools = [.. offered.Select((dye, i) => new Prop(Dye.All[dye].Wool, at: (i * 130 - 70, -236), scale: 1.3f))];
    readonly Image[] cloths = [new(Pictures.PlainCloth), new(Pictures.PlainCloth)];
    readonly Label[] letters;
    readonly SceneObject[] boxes, ticks;
    readonly SceneObject face;
    readonly AudioClip clap = Sounds.Effect("drum"), click = Sounds.Effect("tap"), right = Sounds.Effect("right");
    int picked = 1;

    SD2_TutorialManager(SceneObject corner, Action goOn) : base("Tutorial canvas")
    {
        BoardWord word = BoardWord.Read(Texts.Get("example"));
        var sign = new SpokenSign();
        face = new Prop(Pictures.Medallion(word.Picture, Sky), at: (-36, 64), scale: 2);
        letters = [.. word.Syllables.Select(syllable => new Label(syllable, Pictures.Letters(Cocoa)))];
        boxes = [.. cloths.Select((cloth, i) => new SceneObject("Syllable", at: (180 + i * 226, 64), scale: 1.9f) { cloth, new SceneObject("Letters", at: (0, 2)) { letters[i] } })];
        ticks = [.. boxes.Select(box => new Prop(Pictures.RightOutline, name: "Right", active: false) { new PopIn(seconds: 0.25f) })];
        foreach (var (box, tick) in boxes.Zip(ticks)) box.Add(tick);
        Add(Ui.Dimmed());
        Add([new Prop(Pictures.Room), new Prop(Pictures.Loom, at: (186, 0), scale: 1.06f), new Prop(Pictures.WideBand, at: (186, 64)), rule, face]);
        Add(boxes);
        Add(wools);
        Add([sign, corner, new GuidedHand(Show), new SceneObject("On", WayOn.Corner) { new PopIn(2), new WayOn(goOn, at: default) }]);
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
        foreach (SceneObject wool in wools) wool.Scale = new Vector2(1.3f);
        yield return Wait.Seconds(0.5f);
        foreach (var (i, box) in boxes.Index())
        {
            clap.Play();
            box.PunchScale(new Vector2(0.3f), 0.4f, vibrato: 3);
            rule.Show(i + 1);
            yield return Wait.Seconds(0.8f);
        }
        rule.Measure(boxes);
        yield return Wait.Seconds(2);
        yield return hand.Tap(wools[picked], ClickColorTutorial);
        for (int i = 0; i < boxes.Length; i++)
        {
            int number = i;
            yield return hand.Tap(boxes[i], () => ClickTutorial(number));
        }
        hand.FadeTo(0, 0.2f);
        right.Play();
        FinishAllWordAnimation();
        yield return Wait.Seconds(2.5f);
        picked = 3 - picked;                                          // the other one suits it as well
    }

    void ClickColorTutorial()
    {
        click.Play();
        wools[picked].ScaleTo(1.7f, 0.2f);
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
