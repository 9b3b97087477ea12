namespace Kelmo.Games.FiguraMaluca;

/// <summary>A hand puts the first toy together, and then Grumo sits in all three rows. It begins again until the child plays.</summary>
sealed class FIGURA_Tutorial
{
    public const string Name = "FIGURA_Tutorial";

    /// <summary>Where the hand presses: beside a block's middle, which has to be seen.</summary>
    static readonly Vector2 aside = new(96, -16);

    readonly Row[] rows = Fair.Rows();
    readonly SceneObject[] places;
    readonly Image figure = new(Pictures.OnStand(Week.Now.Figures[0], 0));
    readonly SceneObject tick = new Prop(Ui.Right, at: (44, 20), name: "Tick", active: false) { new PopIn() };
    readonly SceneObject whole;

    /// <summary>What Grumo takes away, in the place of the toy that one would have found.</summary>
    readonly SceneObject lostStar = new("Lost star", at: (-440, -120), scale: 2.4f, active: false) { new PopIn(), new Prop(Ui.EmptyStar), new Prop(Ui.Wrong, at: (26, -24), scale: 0.7f) };

    readonly Label words = new("", Ui.Reading(300, 34) with { Weight = Weight.Bold, Height = 130 });
    readonly SpokenText voice = new();

    FIGURA_Tutorial()
    {
        places = [.. rows.Select(row => new SceneObject("Place", at: row.Position + aside))];
        whole = new("Whole", at: (-440, -290), scale: 1.75f) { figure, tick };
    }

    /// <summary>So long the first words stand there.</summary>
    static float HeaderSeconds => LocalizationManager.Instance.CurrentLanguage == LocalizationLanguage.Spanish ? 4.2f : 2.8f;

    public static void Build(Scene scene) => scene.Add(new FIGURA_Tutorial().All());

    static void GoToGame() => Scenes.Load(BoardScene.Name);

    SceneObject[] All() =>
    [
        .. Fair.Land(), .. Fair.Stack(rows), .. places, whole, lostStar,
        new("Sign", at: (456, 200)) { new Panel(340, 170), words, voice },
        new GuidedHand(Show),
        new Canvas { new WayOn(GoToGame, at: Place.BottomRight(190, 200), radius: 96, icon: Icon.Play), TopRow.Home() },
    ];

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        (whole.Active, lostStar.Active) = (true, false);
        Paint(false);
        Light(Pictures.Lamp);
        Turn(0, 3, 1);
        voice.Text = words.Text = Texts.Get("header");
        whole.Later(HeaderSeconds, () => words.Text = Texts.Get("stop"));
        yield return Wait.Seconds(1);
        yield return hand.Tap(places[0], () => rows[0].Light = Pictures.GreenLight);
        yield return Wait.Seconds(1);
        Turn(0, 1, 0);
        yield return hand.Tap(places[2], () => rows[2].Light = Pictures.GreenLight);
        yield return Wait.Seconds(1);
        Turn(0, 0, 0);
        yield return hand.Tap(places[1], () => Light(Pictures.ShinyGreenLight));
        Paint(true);
        whole.ShakeAngle(12, 1.5f);
        yield return Wait.Seconds(3);
        hand.Alpha = 0;
        Turn(Board.Grumo, Board.Grumo, Board.Grumo);
        Light(Pictures.ShinyRedLight);
        (whole.Active, lostStar.Active) = (Week.Now.HasTelevisions, !Week.Now.HasTelevisions);            // only the drums give stars
        words.Text = Texts.Get("grumo");
        voice.Text = Texts.Get("explain");
        yield return Wait.Seconds(voice.Seconds + 5);
    }

    void Paint(bool isFound)
    {
        WaitingToy.Paint(figure, isFound);
        tick.Active = isFound;
    }

    void Light(Picture lamp)
    {
        foreach (Row row in rows) row.Light = lamp;
    }

    void Turn(params int[] toys)
    {
        foreach (var (row, toy) in rows.Zip(toys))
            if (row.Shown != toy) row.Show(toy);
    }
}
