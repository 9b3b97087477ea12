namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// The strip of colours: six of them are seen, and two arrows push it on by one. What was picked last stays picked when it
/// slides out of sight; the cat beside the strip plays with it all the time.
/// </summary>
sealed class SD2_AllColorsSetup : SceneObject
{
    const int Seen = 6;
    const float Apart = 108, Slides = 0.2f, High = 134;

    readonly SD2_GameManager gameManager;
    readonly SceneObject leftButton, rightButton, row = new("Row");
    readonly Image picked;
    readonly Choice choice;

    /// <param name="picked">The ball that shows the colour picked last.</param>
    public SD2_AllColorsSetup(SD2_GameManager gameManager, Image picked) : base("Colours", Place.Bottom(72, 170))
    {
        (this.gameManager, this.picked) = (gameManager, picked);
        picked.Picture = null;
        PictureTab[] tabs = [.. Dye.All.Select(dye => new PictureTab(dye.WoolAlone, colour: Linen, width: 94, height: 98) { Sound = null })];
        choice = new Choice(tabs, ClickColor, first: -1);
        allColors = [.. tabs.Select((tab, i) => new SceneObject(Dye.All[i].Name, at: (PlaceOf(i), 0)) { tab })];
        row.Add(allColors);
        leftButton = new SceneObject("Colours before", at: (-Seen * Apart / 2 - 56, 0)) { new RoundButton(Icon.Left, Denim, LeftButtonClicked, radius: 44) { Key = Key.Left } };
        rightButton = new SceneObject("More colours", at: (Seen * Apart / 2 + 56, 0)) { new RoundButton(Icon.Right, Denim, RightButtonClicked, radius: 44) { Key = Key.Right } };
        Add(new Prop(Pictures.Tray));
        Add(new SceneObject("Window") { new Clip(Seen * Apart + 10, High), row });
        Add([leftButton, rightButton]);
        CheckButtons();
    }

    /// <summary>All buttons, in the order of the strip.</summary>
    public IReadOnlyList<SceneObject> allColors { get; }

    /// <summary>Those that are seen.</summary>
    public IEnumerable<SceneObject> currentColors => allColors.Skip(supportNumber).Take(Seen);

    /// <summary>The colour picked last.</summary>
    public Dye? currentColorClicked { get; private set; }

    /// <summary>How many colours lie before the first one that is seen.</summary>
    public int supportNumber { get; private set; }

    /// <summary>Where the left one of the window comes to lie.</summary>
    static float PlaceOf(int number) => (number - (Seen - 1) / 2f) * Apart;

    /// <summary>The colours for so many pieces hop, and the arrow behind which they lie.</summary>
    public void ShowWay(int pieces)
    {
        const int Together = 3;
        int first = (Math.Min(pieces, Dye.All.Length / Together) - 1) * Together;
        SceneObject? arrow = first + Together > supportNumber + Seen ? rightButton : first < supportNumber ? leftButton : null;
        arrow?.PunchScale(new Vector2(0.4f), 0.9f, vibrato: 5);
        foreach (SceneObject colour in allColors.Skip(first).Take(Together)) colour.PunchScale(new Vector2(0.22f), 0.9f, vibrato: 5);
    }

    void ClickColor(int number)
    {
        World.Current.Log.Write("ClickColor");
        currentColorClicked = Dye.All[number];
        gameManager.currentColorClassification = currentColorClicked.ColorClassification;
        gameManager.clickSound.Play();
        picked.Picture = currentColorClicked.Wool;
        picked.Object.PunchScale(new Vector2(0.25f), 0.3f);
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
