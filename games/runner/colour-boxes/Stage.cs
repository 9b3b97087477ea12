/*
 * Builds and wires everything that a round and its lesson share, and offers it as Land for the
 * scene and Hud for the canvas. The constructor makes the game manager first, then the bar, Nuva
 * and her picker, which refer to one another, and lays out yard and upper edge last, since these
 * read the finished objects. The same hearts, letters, pictures and labels go both to the managers
 * that change them and into the layout that shows them. In a tutorial the boxes get no jump
 * buttons.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The prison yard with boxes, Nuva and everything along the upper edge: the game plays here, and so does its explanation.</summary>
sealed class Stage
{
    const float NuvaSize = 1.3f;

    /// <summary>
    /// Shared by the ledge and the row of letters on it, so that they move together.
    /// </summary>
    static readonly Place name = Place.TopRight(236, 54);

    /// <summary>At first nobody sits behind the sign.</summary>
    readonly Cells cells = new(first: -440);
    readonly HeartRow hearts = TopRow.Hearts(3);
    /// <summary>
    /// One picture for each character of the name, in order; the row and the letter manager get
    /// this same array.
    /// </summary>
    readonly Picture[] letters = [.. Texts.Get("name").Select(Pictures.Letter)];
    readonly FoundRow word;
    readonly Image called = new(Pictures.Box(SignedColour.Green));
    readonly SceneObject shine = new Prop(Pictures.Shine, name: "Shine") { Alpha = 0 };
    readonly SpokenText voice = new();
    readonly Label number = new("", new TextStyle(34, Cocoa, Weight.Bold));
    readonly ProgressBar bar = new(at: (22, -52), width: 210, height: 30);

    public Stage(bool isTutorial = false)
    {
        word = new(letters, name, apart: 76);
        Game = new()
        {
            lifesImage = hearts, backgroundItens = cells, jumpButtons = Jumps(), imAtTutorial = isTutorial, Ended = Feel,
            errou = Sounds.Effect("boing"), acertou = Sounds.Effect("fits"), pegouLetra = Sounds.Effect("star"),
        };
        // Set after the manager is made, because the bar needs a reference back to it.
        Game.bar = new() { bar = bar, numberImage = number, myGameManager = Game };
        Nuva = new()
        {
            myGameManager = Game, boxes = Boxes,
            myJesusLetterManager = new() { fillJesusLettersActual = letters, hudJesusImagesActual = word, Found = cells.Sing },
            View = new(Cast.Nuva) { Also = [Gesture.Jump, Gesture.Oops, Gesture.Cheer, Gesture.Sad] },
            Look = new("Look"), Lid = new Prop(Pictures.Lid, at: (2, 158), name: "Lid", active: false),
            xImage = new("Cross", at: (90, 186), active: false) { new PopIn(seconds: 0.25f), new Image(Ui.Wrong) },
        };
        // Comes after Nuva for the same reason: it takes her and her letter manager, while she
        // holds it in turn.
        Nuva.picker = new()
        {
            myGameManager = Game, boxes = Boxes, letters = Nuva.myJesusLetterManager, nuva = Nuva, hudBox = called, hudBoxShine = shine, voice = voice,
        };
        // Yard also builds the lanes, so the boxes can't be asked for their next one before this.
        Land = Yard();
        Hud = UpperEdge();
    }

    public PSP2_GameManager Game { get; }

    public PSP2_NuvaBehaviour Nuva { get; }

    /// <summary>
    /// Initialised before the constructor body runs, which hands this one manager to both Nuva and
    /// the picker.
    /// </summary>
    public PSP2_BoxesManager Boxes { get; } = new();

    public SceneObject[] Land { get; }

    /// <summary>For the canvas.</summary>
    public SceneObject[] Hud { get; }

    SceneObject[] Yard() =>
    [
        new Prop(Pictures.Flood),
        new SceneObject("Cells", at: (0, 98)) { cells },
        new SceneObject("Board") { Boxes, Board.Lanes.Select(Line), Hero() },
        new Prop(Pictures.Grille, at: (-616, 0), order: 50, name: "Grille"),
    ];

    SceneObject[] UpperEdge() =>
    [
        hearts, Sign(), new Prop(Pictures.Ledge, name, name: "Ledge"), word,
        new SceneObject("Game") { Game, Game.bar, Nuva.picker, Nuva.myJesusLetterManager },
    ];

    /// <summary>
    /// The manager gets this as Ended before Nuva exists, which works because she is looked up when
    /// the round ends. The jump buttons rely on the same delay.
    /// </summary>
    void Feel(bool won) => Nuva.View.Do(won ? Gesture.Cheer : Gesture.Sad);

    /// <summary>One for each lane.</summary>
    JumpButton[] Jumps() =>
    [
        new(() => Nuva.JumpUp()) { Key = Key.Up, AtOnce = true },
        new(() => Nuva.JumpMiddle()) { Key = Key.Right, AtOnce = true },
        new(() => Nuva.JumpDown()) { Key = Key.Down, AtOnce = true },
    ];

    /// <summary>The box that the next jump in this lane lands on is its button.</summary>
    SceneObject Line(Lane lane)
    {
        SceneObject line = Boxes.Build(lane);
        // Has to follow Build, which makes the lane that Next looks into. The lane's number picks
        // the button, so Jumps must keep the order top, middle, bottom.
        if (!Game.imAtTutorial) Boxes.Next(lane).Object.Add(new SceneObject($"Jump {lane}") { Game.jumpButtons[(int)lane] });
        return line;
    }

    SceneObject Hero()
    {
        Nuva.Look.Add(Nuva.View);
        Nuva.Look.Add(Nuva.Lid);
        // Her order is 5 above that of the middle lane, where she starts. The cross stands outside
        // "Size", so it isn't enlarged by 1.3 as her figure and the lid are.
        return new("Nuva", at: Board.At(Lane.Middle, Board.Nuva), order: Board.OrderOf(Lane.Middle) + 5)
        {
            Nuva, new SceneObject("Size", scale: NuvaSize) { Nuva.Look }, Nuva.xImage,
        };
    }

    /// <summary>The called colour, and how long it waits.</summary>
    SceneObject Sign() => new("Called", Place.Top(88, 40))
    {
        shine, new Prop(Pictures.Sign), voice, new SceneObject("Box", at: (0, 35), scale: 0.68f) { called },
        bar, new SceneObject("Number", at: (-108, -52)) { number },
    };
}
