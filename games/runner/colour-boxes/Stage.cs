namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The prison yard with boxes, Nuva and everything along the upper edge: the game plays here, and so does its explanation.</summary>
sealed class Stage
{
    const float NuvaSize = 1.3f;

    static readonly Place name = Place.TopRight(236, 54);

    readonly Cells cells = new();
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly Picture[] letters = [.. Texts.Get("name").Select(Pictures.Letter)];
    readonly Image called = new(Pictures.Box(SignedColour.Green));
    readonly SceneObject shine = new Prop(Pictures.Shine, name: "Shine") { Alpha = 0 };
    readonly SpokenText voice = new();
    readonly Label number = new("", new TextStyle(34, Cocoa, Weight.Bold));
    readonly ProgressBar bar = new(at: (22, -52), width: 210, height: 30);

    public Stage(bool isTutorial = false)
    {
        var jumps = new JumpButton[Board.Lanes.Length];
        Game = new PSP2_GameManager
        {
            lifesImage = hearts, backgroundItens = cells, jumpButtons = jumps, imAtTutorial = isTutorial,
            errou = Sounds.Effect("boing"), acertou = Sounds.Effect("fits"), pegouLetra = Sounds.Effect("star"),
        };
        Game.bar = new PSP2_CountDownbar { bar = bar, numberImage = number, myGameManager = Game };
        var word = new FoundRow(letters, name, apart: 76);
        Nuva = new PSP2_NuvaBehaviour
        {
            myGameManager = Game, boxes = Boxes, myJesusLetterManager = new PSP2_JesusLettersManager { fillJesusLettersActual = letters, hudJesusImagesActual = word, Found = cells.Sing },
            View = new FigureView(Cast.Nuva) { Also = [Gesture.Jump, Gesture.Oops, Gesture.Cheer, Gesture.Sad] },
            Look = new SceneObject("Look"), Lid = new Prop(Pictures.Lid, at: (2, 158), name: "Lid", active: false),
            xImage = new SceneObject("Cross", at: (90, 186), active: false) { new PopIn(seconds: 0.25f), new Image(Ui.Wrong) },
        };
        Nuva.picker = new PSP2_ColorPicker
        {
            myGameManager = Game, boxes = Boxes, letters = Nuva.myJesusLetterManager, nuva = Nuva, hudBox = called, hudBoxShine = shine, voice = voice,
        };
        Game.Ended = won => Nuva.View.Do(won ? Gesture.Cheer : Gesture.Sad);
        jumps[(int)Lane.Top] = Jump(Nuva.JumpUp, Key.Up);
        jumps[(int)Lane.Middle] = Jump(Nuva.JumpMiddle, Key.Right);
        jumps[(int)Lane.Bottom] = Jump(Nuva.JumpDown, Key.Down);
        SceneObject[] onBoxes = [.. Board.Lanes.Select(lane => new SceneObject($"Jump {lane}", at: Board.At(lane, 0), scale: PSP2_BoxBehaviour.Near, order: Board.OrderOf(lane) - 1) { jumps[(int)lane] })];
        Land =
        [
            new Prop(Pictures.Flood),
            new SceneObject("Cells", at: (0, 98)) { cells },
            new SceneObject("Board") { Boxes, Board.Lanes.Select(Boxes.Build), isTutorial ? [] : onBoxes, Hero() },
            new Prop(Pictures.Grille, at: (-616, 0), order: 50, name: "Grille"),
        ];
        Hud =
        [
            hearts, Sign(), new Prop(Pictures.Ledge, name, name: "Ledge"), word,
            new SceneObject("Game") { Game, Game.bar, Nuva.picker, Nuva.myJesusLetterManager },
        ];

        JumpButton Jump(Action jump, Key key) => new(jump) { Key = key, AtOnce = true };
    }

    public PSP2_GameManager Game { get; }

    public PSP2_NuvaBehaviour Nuva { get; }

    public PSP2_BoxesManager Boxes { get; } = new();

    public SceneObject[] Land { get; }

    /// <summary>For the canvas.</summary>
    public SceneObject[] Hud { get; }

    SceneObject Hero()
    {
        Nuva.Look.Add(Nuva.View);
        Nuva.Look.Add(Nuva.Lid);
        return new SceneObject("Nuva", at: Board.At(Lane.Middle, Board.Nuva), order: Board.OrderOf(Lane.Middle) + 5)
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
