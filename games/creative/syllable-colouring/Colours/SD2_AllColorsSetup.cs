namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// Trays with one, two, three and four balls of wool. Four of them are seen, always one of each kind; two arrows push them on by
/// one, to other colours. What was picked last stays picked when it slides out of sight.
/// </summary>
sealed class SD2_AllColorsSetup : SceneObject
{
    const int Seen = 4, Heaped = 3;
    const float Ball = 62, Rim = 34, High = 104, Gap = 24, Slides = 0.2f, Next = 0.62f;

    /// <summary>So far the tick of a picked tray reaches beyond the row.</summary>
    const float Sign = 26;

    static readonly float allWide = Dye.All.Take(Seen).Sum(Room);

    static readonly Vector2 badge = new(0, 40);

    readonly SD2_GameManager gameManager;
    readonly SceneObject leftButton, rightButton, row = new("Row");
    readonly Choice choice;
    readonly Steps rest = new();

    /// <summary>On both arrows: balls of the colours that lie further on.</summary>
    readonly Image before = new(), after = new();

    public SD2_AllColorsSetup(SD2_GameManager gameManager) : base("Colours", Place.Bottom(68, x: -40))
    {
        this.gameManager = gameManager;
        PictureTab[] tabs = [.. Dye.All.Select(Tray)];
        choice = new Choice(tabs, ClickColor, first: -1);
        allColors = [.. tabs.Select((tab, i) => new SceneObject(Dye.All[i].Name, at: (PlaceOf(i), 0)) { tab })];
        row.Add(allColors);
        Add(rest);
        leftButton = Arrow("Colours before", x: -allWide / 2 - 56, new(Icon.Left, Denim, LeftButtonClicked, radius: 44) { Key = Key.Left }, before);
        rightButton = Arrow("More colours", x: allWide / 2 + 56, new(Icon.Right, Denim, RightButtonClicked, radius: 44) { Key = Key.Right }, after);
        Add(new SceneObject("Bench") { new Image(Pictures.Bench) { Touchable = true } });      // a tap beside a tray isn't meant for Kiro behind it
        Add(new SceneObject("Window") { new Clip(allWide + 2 * Sign, High + 40), row });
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
    }), colour: Linen, width: Wide(dye), height: High)
    { Sound = null };

    public static float Room(Dye dye) => Wide(dye) + Gap;

    static SceneObject Arrow(string name, float x, RoundButton button, Image next) => new(name, at: (x, 0))
    {
        button, new SceneObject("Comes", badge, scale: Next) { next },
    };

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

    /// <summary>The nearest one lies in front.</summary>
    static Picture Heap(params Dye[] dyes) => Pen.Draw(pen =>
    {
        foreach (var (i, dye) in dyes.Index().Reverse()) pen.At((i - (dyes.Length - 1) / 2f) * 40, i % 2 * -14, 0.8f, () => dye.Wool.Draw(pen.Canvas));
    });

    void CheckButtons()
    {
        leftButton.Active = supportNumber > 0;
        rightButton.Active = supportNumber < allColors.Count - Seen;
        for (int i = 0; i < allColors.Count; i++)
        {
            bool isSeen = i >= supportNumber && i < supportNumber + Seen;
            (allColors[i].Alpha, allColors[i].Deaf) = (isSeen ? 1 : 0, !isSeen);
        }
        before.Picture = Heap([.. Dye.All.Take(supportNumber).TakeLast(Heaped)]);
        after.Picture = Heap([.. Dye.All.Skip(supportNumber + Seen).Take(Heaped)]);
    }
}
