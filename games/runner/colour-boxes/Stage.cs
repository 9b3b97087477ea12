namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The prison yard with boxes, Nuva and everything along the upper edge: the game plays here, and so does its explanation.</summary>
sealed class Stage
{
    const float NuvaSize = 1.3f, WordApart = 76;

    public Stage(bool isTutorial = false)
    {
        Cells cells = new();
        Picture[] letters = [.. Texts.Get("name").Select(Pictures.Letter)];
        HeartRow hearts = TopRow.Hearts(3);
        Number = new Label("", new TextStyle(34, Cocoa, Weight.Bold));
        Bar = new ProgressBar(at: (22, -52), width: 210, height: 30);
        Word = new FoundRow(letters, Place.TopRight(236, 54), WordApart);
        var jumps = new JumpButton[Board.Lanes.Length];
        Game = new PSP2_GameManager
        {
            lifesImage = hearts, bar = null!, backgroundItens = cells, jumpButtons = jumps, imAtTutorial = isTutorial,
            errou = Sounds.Effect("boing"), acertou = Sounds.Effect("fits"), pegouLetra = Sounds.Effect("star"),
        };
        Game.bar = new PSP2_CountDownbar { bar = Bar, numberImage = Number, myGameManager = Game };
        SceneObject cross = new("Cross", at: (90, 186), active: false) { new PopIn(seconds: 0.25f), new Image(Ui.Wrong) }, look = new("Look"), lid = new Prop(Pictures.Lid, at: (2, 158), name: "Lid", active: false);
        var view = new FigureView(Cast.Nuva) { Also = [Gesture.Jump, Gesture.Oops, Gesture.Cheer, Gesture.Sad] };
        look.Add(view);
        look.Add(lid);
        Nuva = new PSP2_NuvaBehaviour { View = view, Look = look, xImage = cross, Lid = lid, myGameManager = Game, boxes = Boxes };
        Action[] ways = [Nuva.JumpUp, Nuva.JumpMiddle, Nuva.JumpDown];
        Key[] keys = [Key.Up, Key.Right, Key.Down];
        for (int i = 0; i < jumps.Length; i++) jumps[i] = new JumpButton(ways[i]) { Key = keys[i], AtOnce = true, Interactable = !isTutorial };
        Jumps = [.. Board.Lanes.Select(lane => new SceneObject($"Jump {lane}", at: Board.At(lane, 0), order: (int)lane * 10 + 1) { jumps[(int)lane] })];
        Nuva.myJesusLetterManager = new PSP2_JesusLettersManager { fillJesusLettersActual = letters, hudJesusImagesActual = Word, Found = cells.Sing };
        var called = new Image(Pictures.Box(SignedColour.Green));
        SceneObject shine = new Prop(Pictures.Shine, name: "Shine") { Alpha = 0 };
        var voice = new SpokenText();
        Called = new SceneObject("Called", Place.Top(88, 40))
        {
            shine, new Prop(Pictures.Sign), voice, new SceneObject("Box", at: (0, 46), scale: 0.72f) { called },
            Bar, new SceneObject("Number", at: (-108, -52)) { Number },
        };
        Nuva.picker = new PSP2_ColorPicker
        {
            myGameManager = Game, boxes = Boxes, letters = Nuva.myJesusLetterManager, nuva = Nuva, hudBox = called, hudBoxShine = shine, voice = voice,
        };
        Game.Ended = won => view.Do(won ? Gesture.Cheer : Gesture.Sad);
        Land =
        [
            new Prop(Pictures.Yard),
            new SceneObject("Cells", at: (0, 98)) { cells },
            new SceneObject("Board")
            {
                Boxes, Board.Lanes.Select(Boxes.Build), Jumps,
                new SceneObject("Nuva", at: Board.At(Lane.Middle, Board.Nuva), order: 15) { Nuva, new SceneObject("Size", scale: NuvaSize) { look }, cross },
            },
            new Prop(Pictures.Grille, at: (-616, 0), order: 50, name: "Grille"),
        ];
        Hud =
        [
            hearts, Called, new Prop(Pictures.Ledge, Place.TopRight(236, 54), name: "Ledge"), Word,
            new SceneObject("Game") { Game, Game.bar, Nuva.picker, Nuva.myJesusLetterManager },
        ];
    }

    public PSP2_GameManager Game { get; }

    public PSP2_NuvaBehaviour Nuva { get; }

    public PSP2_BoxesManager Boxes { get; } = new();

    public ProgressBar Bar { get; }

    public Label Number { get; }

    public FoundRow Word { get; }

    public SceneObject Called { get; }

    public IReadOnlyList<SceneObject> Jumps { get; }

    public SceneObject[] Land { get; }

    public SceneObject[] Hud { get; }
}
