/*
 * Plays a lesson on an example word of two pieces: a guided hand picks a tray with too few balls,
 * then one that fits, and weaves both pieces. Build gives the lesson a scene of its own, and Open
 * lays it over a board; both use the private constructor, which sets the stage and hands Show to
 * the hand as its script. Cloths, boxes, seams and trays are fields that Show changes as it goes,
 * so it puts them back before anything else.
 */
namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Shows how it goes, on the whole screen: Kiro claps his name into pieces, and a hand takes a tray: one with too few balls, then one with as many, and weaves the pieces.</summary>
sealed class SD2_TutorialManager : SceneObject
{
    const float OpensAfter = 1.3f;

    readonly PictureTab[] looks = [.. Dye.All.Take(4).Select(SD2_AllColorsSetup.Tray)];
    readonly SceneObject[] trays;
    readonly Balls balls = new();
    readonly Person kiro;
    readonly Image[] cloths = [new(Pictures.Cloth(2)), new(Pictures.Cloth(2))];
    readonly SceneObject[] boxes;
    readonly Seams seams;
    readonly SceneObject bare = new Prop(Ui.Wrong, scale: 1.5f, name: "Bare", active: false) { new PopIn(seconds: 0.25f) };
    readonly AudioClip clap = Sounds.Effect("drum"), click = Sounds.Effect("tap"), right = Sounds.Effect("right");

    SD2_TutorialManager(SceneObject corner, Action goOn) : base("Tutorial canvas")
    {
        BoardWord word = BoardWord.Read(Texts.Get("example"));
        var sign = new SpokenSign();
        kiro = Kiro.At((-484, -300), scale: 2.6f, talks: () => sign.IsSpeaking);
        // The left edge of the row. The lambda below moves x on by the room of each tray and sets
        // the tray half a room back, so it lies in the middle of its room. With two rooms of 100
        // and 140, x would start at -120 and the trays would lie at -70 and 50.
        float x = -Dye.All.Take(4).Sum(SD2_AllColorsSetup.Room) / 2;
        trays = [.. looks.Select((look, i) =>
        {
            float room = SD2_AllColorsSetup.Room(Dye.All[i]);
            return new SceneObject("Colour", at: ((x += room) - room / 2, -292)) { new Image(look.Pictures.First()) };
        })];
        boxes = [.. cloths.Select((cloth, i) => new SceneObject("Syllable", at: (Pictures.PlaceOf(i, 2), -22))
        {
            cloth,
            new Prop(Pictures.Part(word.Picture, i, 2), name: "Part"),
            new SceneObject("Letters", at: (0, Pictures.LettersAt)) { new Label(word.Syllables[i], Pictures.Letters(Cocoa, 2)) },
            new Prop(Pictures.RightOutline(2), name: "Right", active: false), Pictures.ClapMark(2),
        })];
        Add(Ui.Dimmed());
        Add([new Prop(Pictures.Garden), new Prop(Pictures.Loom), kiro, new Prop(Pictures.Bench, at: (0, -292))]);
        // The last piece is the one left without a ball when there are too few, so the mark hangs
        // on its box.
        boxes[^1].Add(bare);
        Add(boxes);
        Add(seams = new Seams(word.Picture, 2, at: (0, -22)));
        Add(trays);
        Add([balls, sign, corner, new GuidedHand(Show), new SceneObject("On", WayOn.Corner) { new PopIn(0.25f), new WayOn(goOn, at: default) }]);
        Add(new WhenShown(() => sign.Show(Texts.Get("tutorial"))));
    }

    /// <summary>The lesson as a screen of its own, before the first board.</summary>
    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(GameScene.Music) },
        new Canvas { new SD2_TutorialManager(TopRow.Home(), () => Scenes.Load("Game")) });

    /// <summary>Over a board that goes on afterwards: white comes, and in it the lesson.</summary>
    public static void Open(SceneObject place)
    {
        // A second call while the white or the lesson is still there does nothing; otherwise two
        // lessons would lie on each other.
        if (place.Children.Count > 0) return;
        var white = new Cover();
        place.Add(new SceneObject("White") { white });
        white.FadeTo(1, OpensAfter / 2);
        place.Later(OpensAfter, () =>
        {
            // Serves both the closing button and the way on. The white must go too, since any
            // child left in the place would stop the next Open.
            void DeleteThis()
            {
                foreach (SceneObject it in place.Children.ToArray()) it.Destroy();
            }
            var lesson = new SD2_TutorialManager(TopRow.Close(DeleteThis), DeleteThis);
            place.Add(lesson);
            // Puts the lesson before the white among the children, so that the white still covers
            // it and uncovers it while fading.
            lesson.Index = 0;
            white.FadeTo(0, OpensAfter / 2);
        });
    }

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        const int TooFew = 0, Picked = 1;
        bare.Active = false;
        foreach (var (cloth, box) in cloths.Zip(boxes))
        {
            box.Child("Clap")!.Active = false;
            (cloth.Picture, box.Child("Right")!.Active, box.Child("Part")!.Alpha) = (Pictures.Cloth(2), false, SD2_SyllableBehaviour.Pale);
        }
        seams.Close();
        // No tray has the number -1, so all of them get the look that isn't picked.
        Choose(-1);
        yield return Wait.Seconds(1.2f);
        // One clap for each piece, 0.7 seconds apart. With the 1.2 seconds before, the hand makes
        // its first tap after about 2.6 seconds.
        foreach (var (i, box) in boxes.Index())
        {
            clap.Play();
            seams.OpenAfter(i);
            box.Child("Clap")!.Active = true;
            kiro.View.Do(Kiro.Clap);
            box.PunchScale(new Vector2(0.14f), 0.4f, vibrato: 3);
            yield return Wait.Seconds(0.7f);
        }
        yield return hand.Tap(trays[TooFew], () => ClickColorTutorial(TooFew));
        hand.FadeTo(0, 0.2f);
        balls.Try(Dye.All[TooFew], trays[TooFew], boxes);
        yield return Wait.Seconds(0.8f);
        bare.Active = true;
        yield return Wait.Seconds(1.6f);
        bare.Active = false;
        yield return hand.Tap(trays[Picked], () => ClickColorTutorial(Picked));
        hand.FadeTo(0, 0.2f);
        balls.Try(Dye.All[Picked], trays[Picked], boxes);
        yield return Wait.Seconds(1.2f);
        for (int i = 0; i < boxes.Length; i++)
        {
            // A copy for the callback: a lambda would share i with the loop, and see its later
            // value if it ran late.
            int number = i;
            yield return hand.Tap(boxes[i], () => ClickTutorial(number, Dye.All[Picked]));
        }
        hand.FadeTo(0, 0.2f);
        right.Play();
        kiro.View.Do(Gesture.Hop);
        FinishAllWordAnimation();
        yield return Wait.Seconds(2);
    }

    void ClickColorTutorial(int number)
    {
        click.Play();
        Choose(number);
    }

    void Choose(int number)
    {
        // Each look holds the picked picture first and the other one second. The tabs serve only
        // as a source of pictures here; the trays themselves are plain images.
        foreach (var (i, tray) in trays.Index()) tray.Get<Image>().Picture = looks[i].Pictures.ElementAt(i == number ? 0 : 1);
    }

    void ClickTutorial(int number, Dye dye)
    {
        click.Play();
        cloths[number].Picture = Pictures.Cloth(2, dye);
        (boxes[number].Child("Right")!.Active, boxes[number].Child("Part")!.Alpha) = (true, 1);
    }

    void FinishAllWordAnimation()
    {
        foreach (SceneObject box in boxes) box.PunchScale(new Vector2(0.1f), 0.6f, vibrato: 4);
    }
}
