namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// Trays with one, two, three and four balls of wool. Four of them can be taken, always one of each kind. The next one looks out
/// pale below an arrow that pushes them on by one, to other colours. What was picked last stays picked when it slides out of sight.
/// </summary>
sealed class SD2_AllColorsSetup : SceneObject
{
    const int Seen = 4;
    const float Ball = 62, Rim = 34, High = 104, Gap = 24, Slides = 0.2f, LooksOut = 130, Pale = 0.75f;

    static readonly float allWide = Dye.All.Take(Seen).Sum(Room);

    /// <summary>With what looks out at both ends.</summary>
    public static float AllWide => allWide + 2 * LooksOut;

    readonly SD2_GameManager gameManager;
    readonly SceneObject leftButton, rightButton, row = new("Row");
    readonly Choice choice;
    readonly Steps rest = new();

    public SD2_AllColorsSetup(SD2_GameManager gameManager) : base("Colours", Place.Bottom(68, x: -70))
    {
        this.gameManager = gameManager;
        PictureTab[] tabs = [.. Dye.All.Select(Tray)];
        choice = new Choice(tabs, ClickColor, first: -1);
        allColors = [.. tabs.Select((tab, i) => new SceneObject(Dye.All[i].Name, at: (PlaceOf(i), 0)) { tab })];
        row.Add(allColors);
        Add(rest);
        leftButton = Arrow("Colours before", -allWide / 2 - 98, new(Icon.Left, Denim, LeftButtonClicked, radius: 38) { Key = Key.Left });
        rightButton = Arrow("More colours", allWide / 2 + 118, new(Icon.Right, Denim, RightButtonClicked, radius: 38) { Key = Key.Right });
        Add(new SceneObject("Bench") { new Image(Pictures.Bench) { Touchable = true } });      // a tap beside a tray isn't meant for Kiro behind it
        Add(new SceneObject("Window") { new Clip(AllWide, High + 40), row });
        Add([leftButton, rightButton]);
        CheckButtons();
    }

    /// <summary>All trays, in their order.</summary>
    public IReadOnlyList<SceneObject> allColors { get; }

    /// <summary>Those that are seen.</summary>
    public IEnumerable<SceneObject> currentColors => allColors.Skip(supportNumber).Take(Seen);

    /// <summary>A colour was picked.</summary>
    public required Action Chosen { get; init; }

    /// <summary>The colour picked last.</summary>
    public Dye? currentColorClicked { get; private set; }

    /// <summary>How many colours lie before the first one that is seen.</summary>
    public int supportNumber { get; private set; }

    /// <summary>The tray of the colour picked last, even where it is out of sight.</summary>
    public SceneObject Picked => allColors[Array.IndexOf(Dye.All, currentColorClicked)];

    /// <summary>The tray that is seen with a ball for each of so many pieces.</summary>
    public SceneObject Fitting(int pieces) => currentColors.First(tray => Dye.All[Array.IndexOf([.. allColors], tray)].Pieces == Math.Min(pieces, Seen));

    /// <summary>A piece was tapped, and there is no colour yet: take one!</summary>
    public void AskForOne()
    {
        foreach (SceneObject tray in currentColors) Swell(tray);
    }

    /// <summary>No other colour for a moment: something else is to be seen.</summary>
    public void Rest(float seconds)
    {
        rest.Begin(RestFor());

        IEnumerator<Wait> RestFor()
        {
            (row.Deaf, row.Alpha) = (true, 0.5f);
            yield return Wait.Seconds(seconds);
            (row.Deaf, row.Alpha) = (false, 1);
        }
    }

    /// <summary>It shows the balls that lie in it.</summary>
    public static PictureTab Tray(Dye dye) => new(Pen.Draw(pen =>
    {
        const float Step = 86;
        for (int i = 0; i < dye.Pieces; i++) pen.At((i - (dye.Pieces - 1) / 2f) * Step, 0, 1, () => dye.Wool.Draw(pen.Canvas));
    }), colour: Linen, width: Wide(dye), height: High, ticked: false)
    { Sound = null };

    public static float Room(Dye dye) => Wide(dye) + Gap;

    static SceneObject Arrow(string name, float x, RoundButton button) => new(name, at: (x, 0)) { button };

    static float Wide(Dye dye) => dye.Pieces * Ball + Rim;

    /// <summary>The left one of the window begins at its edge.</summary>
    static float PlaceOf(int number) => Dye.All.Take(number).Sum(Room) + (Room(Dye.All[number]) - allWide) / 2;

    static void Swell(SceneObject tray) => tray.PunchScale(new Vector2(0.14f), 0.9f, vibrato: 5);

    void ClickColor(int number)
    {
        World.Current.Log.Write("ClickColor");
        currentColorClicked = Dye.All[number];
        gameManager.currentColorClassification = currentColorClicked.ColorClassification;
        gameManager.clickSound.Play();
        Chosen();
    }

    void RightButtonClicked() => Push(1, leaves: supportNumber);

    void LeftButtonClicked() => Push(-1, leaves: supportNumber + Seen - 1);

    void Push(int by, int leaves)
    {
        if (choice.Index == leaves) choice.SetQuietly(-1);
        supportNumber += by;
        row.SlideTo(new Vector2(PlaceOf(0) - PlaceOf(supportNumber) + (Room(Dye.All[supportNumber]) - Room(Dye.All[0])) / 2, 0), Slides);
        CheckButtons();
    }

    void CheckButtons()
    {
        leftButton.Active = supportNumber > 0;
        rightButton.Active = supportNumber < allColors.Count - Seen;
        for (int i = 0; i < allColors.Count; i++)
        {
            bool isSeen = i >= supportNumber && i < supportNumber + Seen;
            bool isNext = i == supportNumber - 1 || i == supportNumber + Seen;
            (allColors[i].Alpha, allColors[i].Deaf) = (isSeen ? 1 : isNext ? Pale : 0, !isSeen);
        }
    }
}
