namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// The strip of colours: six of them are seen, and two arrows push it on by one. What was picked last stays picked when it
/// slides out of sight; the cat beside the strip plays with it all the time.
/// </summary>
sealed class SD2_AllColorsSetup : SceneObject
{
    const int Seen = 6;
    const float Apart = 134, Slides = 0.2f, High = 136;

    readonly SD2_GameManager gameManager;
    readonly SceneObject leftButton, rightButton, row = new("Row");
    readonly Image picked;
    readonly Choice choice;

    /// <param name="picked">The ball that shows the colour picked last.</param>
    public SD2_AllColorsSetup(SD2_GameManager gameManager, Image picked) : base("Colours", Place.Bottom(72))
    {
        (this.gameManager, this.picked) = (gameManager, picked);
        picked.Picture = null;
        PictureTab[] tabs = [.. Dye.All.Select(Button)];
        choice = new Choice(tabs, ClickColor, first: -1);
        allColors = [.. tabs.Select((tab, i) => new SceneObject(Dye.All[i].Name, at: (PlaceOf(i), 0)) { tab })];
        row.Add(allColors);
        leftButton = new SceneObject("Colours before", at: (-Seen * Apart / 2 - 56, 0)) { new RoundButton(Icon.Left, Denim, LeftButtonClicked, radius: 44) { Key = Key.Left } };
        rightButton = new SceneObject("More colours", at: (Seen * Apart / 2 + 56, 0)) { new RoundButton(Icon.Right, Denim, RightButtonClicked, radius: 44) { Key = Key.Right } };
        Add(new Prop(Pictures.Bench));
        Add(new SceneObject("Window") { new Clip(Seen * Apart + 10, High), row });
        Add([leftButton, rightButton]);
        CheckButtons();
    }

    /// <summary>All buttons, in the order of the strip.</summary>
    public IReadOnlyList<SceneObject> allColors { get; }

    /// <summary>Those that are seen.</summary>
    public IEnumerable<SceneObject> currentColors => allColors.Skip(supportNumber).Take(Seen);

    /// <summary>A colour was picked.</summary>
    public Action Chosen { get; set; } = () => { };

    /// <summary>The colour picked last.</summary>
    public Dye? currentColorClicked { get; private set; }

    /// <summary>How many colours lie before the first one that is seen.</summary>
    public int supportNumber { get; private set; }

    /// <summary>Where the left one of the window comes to lie.</summary>
    static float PlaceOf(int number) => (number - (Seen - 1) / 2f) * Apart;

    /// <summary>The button of the colour picked last, even where it is out of sight.</summary>
    public SceneObject Picked => allColors[Array.IndexOf(Dye.All, currentColorClicked)];

    /// <summary>A piece was tapped, and there is no colour yet: take one!</summary>
    public void AskForOne() => Swell(currentColors);

    /// <summary>The colours with so many pieces swell, or the arrow behind which they lie.</summary>
    public void ShowFitting(int pieces)
    {
        ShowWay(pieces);
        Swell(allColors.Where((_, i) => Fits(i, pieces)));
    }

    /// <summary>The arrow swells when no colour that is seen has so many pieces.</summary>
    public void ShowWay(int pieces)
    {
        int first = Array.FindIndex(Dye.All, dye => dye.Pieces == Math.Min(pieces, Dye.All[^1].Pieces));
        if (Enumerable.Range(supportNumber, Seen).Any(i => Fits(i, pieces))) return;
        (first < supportNumber ? leftButton : rightButton).PunchScale(new Vector2(0.4f), 0.9f, vibrato: 5);
    }

    static bool Fits(int number, int pieces) => Dye.All[number].Pieces == Math.Min(pieces, Dye.All[^1].Pieces);

    static void Swell(IEnumerable<SceneObject> colours)
    {
        foreach (SceneObject colour in colours) colour.PunchScale(new Vector2(0.14f), 0.9f, vibrato: 5);
    }

    /// <summary>It shows the colour as a strip with its pieces.</summary>
    public static PictureTab Button(Dye dye) => new(dye.Strip, colour: Linen, width: 122, height: 98) { Sound = null };

    void ClickColor(int number)
    {
        World.Current.Log.Write("ClickColor");
        currentColorClicked = Dye.All[number];
        gameManager.currentColorClassification = currentColorClicked.ColorClassification;
        gameManager.clickSound.Play();
        picked.Picture = currentColorClicked.Wool;
        picked.Object.PunchScale(new Vector2(0.25f), 0.3f);
        Chosen();
    }

    void RightButtonClicked() => Push(1, leaves: supportNumber);

    void LeftButtonClicked() => Push(-1, leaves: supportNumber + Seen - 1);

    void Push(int by, int leaves)
    {
        if (choice.Index == leaves) choice.SetQuietly(-1);
        supportNumber += by;
        row.SlideTo(new Vector2(-supportNumber * Apart, 0), Slides);
        CheckButtons();
    }

    void CheckButtons()
    {
        leftButton.Active = supportNumber > 0;
        rightButton.Active = supportNumber < allColors.Count - Seen;
    }
}
