namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The sea from above with its planks, sharks and Paul, and what lies over it.</summary>
sealed class GameScene
{
    /// <summary>What swims lies under the planks.</summary>
    const int UnderWater = -50, OnWater = -40, Heads = 20;

    /// <summary>Through the gaps before and after the E and the U.</summary>
    static readonly Vector2[]
        roundE = [new(5.9f, 8.4f), new(5.9f, -2.4f), new(10.7f, -2.4f), new(10.7f, 8.4f)],
        roundU = [new(18.3f, 8.4f), new(18.3f, -2.4f), new(23.2f, -2.4f), new(23.2f, 4.5f), new(23.9f, 5), new(23.9f, 8.4f)];

    static readonly SkiaSharp.SKColor storm = Mix(Denim, Night, 0.35f);

    readonly SteerCross stick = new(Steers.AnyWay);
    readonly RoundButton jump;
    readonly FigureView view = new(Cast.Paul) { Also = [.. Strides.All, Gesture.Struggle, Gesture.Cheer] };
    readonly NP2_PlayerBehaviour walker;
    readonly SceneObject paul, head = new("Shark's head", active: false, order: Heads) { new Image(Pictures.HalfHead) };
    readonly NP2_NewSharkBehaviour mainShark = new();
    readonly NP2_SharkNPC[] npcSharks = [new(roundE), new(roundU)];
    readonly NP2_TubaraoBehaviour biter;
    readonly NP2_MyCamera camera;
    readonly SceneObject flotsam = Sea.Flotsam(), pause = TopRow.Pause("NewGameplay"), play, won, lost;
    readonly HeartRow hearts;
    readonly FoundRow letters = new(Texts.Get("letters").Select(Pictures.Letter), Place.Top(54), apart: 70);
    readonly NP2_GameManager game;

    GameScene()
    {
        jump = new(Icon.Jump, Denim, Jump, radius: 78) { Key = Key.Space, AtOnce = true, Sound = null };
        walker = new()
        {
            Look = new("Look", scale: Pictures.PersonSize) { view, new Strides(view), new SeenFromAfar(Pictures.PersonSize) },
            Ripples = new Prop(Pictures.Ripples, active: false, name: "Ripples"), View = view, joystick = stick, jumpButton = jump,
        };
        paul = Paul();
        biter = new(head);
        camera = new(paul);
        hearts = TopRow.Hearts(walker.lifes);
        pause.Active = false;
        play = Play();
        won = new("Won", active: false) { new WayOn(() => Scenes.Load("Victory"), WayOn.Corner), TopRow.Home() };
        lost = Lost();
        game = new()
        {
            Paul = walker, myCamera = camera, mainShark = mainShark, npcSharks = npcSharks, biter = biter, lifesSceneItem = hearts, letters = letters,
            myPauseCanvas = pause, Controls = play, youWinPanel = won, youLostPanel = lost, Flotsam = flotsam,
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Morning), new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.3f } },
        Drifting("Sea", Sea.Water(), order: -100), LastOfTheStorm(),
        Swimmer("Main shark", Wreck.At(5, -2.4f), mainShark),
        Swimmer("Shark round E", Wreck.At(10.7f, 8.4f), npcSharks[0]),
        Swimmer("Shark round U", Wreck.At(23.9f, 8.4f), npcSharks[1]),
        Swimmer("Biting shark", Wreck.At(17, 10), biter),
        new SceneObject("Fish", order: UnderWater - 1) { Sea.Fish() },
        Drifting("Foam", Sea.Foam(), order: OnWater - 1),
        new SceneObject("Wreck", order: OnWater) { flotsam, Planks.Float(), Island.Ship(), Island.Beach() },
        head, paul,
        new SceneObject("Camera", at: Wreck.Middle) { camera },
        new SceneObject("Manager") { game },
        new Canvas("Game") { play, won, lost, Tutorial() },
    ];

    /// <summary>So far up on the first plank that two jumps, without any steering, bring him dry onto the second.</summary>
    SceneObject Paul() => new("Paul", at: Wreck.At(0, 3), tag: "Player")
    {
        walker, new Prop(Pictures.Shadow), walker.Look, walker.Ripples,
        new SoundWhile(Sounds.Effect("step"), () => walker.IsWalking) { Volume = 0.3f },
    };

    SceneObject Play()
    {
        SceneObject cross = new("Cross", at: SteerCross.Corner) { stick }, button = new("Jump", at: Place.BottomRight(130, 130)) { jump };
        return new("Gameplay", active: false)
        {
            pause, hearts, new Prop(Pictures.LetterPlate, at: Place.Top(54)), letters, cross, button, NextJump.Help(walker, cross, button),
        };
    }

    void Jump() => walker.Jump();

    EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("lost.text"),
        again: () => game.RestartGame(), leave: () => Scenes.Load("Menu"), why: LastPicture.OnTheShark());

    SceneObject[] Tutorial()
    {
        if (game.StartsAtOnce) return [];
        var pages = new NP2_TutorialManager(game.CallStartGame);
        return [new SceneObject("Tutorial") { pages, pages.m_panels }];
    }

    /// <summary>The water is dark around the wreck, and clearer with each letter.</summary>
    SceneObject LastOfTheStorm()
    {
        var dusk = new Curtain(Dusk()) { Touchable = false };
        return new("Last of the storm", order: -99) { dusk, new EachFrame(() => dusk.Colour = Dusk()) };

        SkiaSharp.SKColor Dusk() => Clear(storm, Math.Clamp(0.4f * (1 - paul.X / (Wreck.Shore * Wreck.Unit)), 0, 0.4f));
    }

    /// <summary>From high above nobody sees it move, and a sea that rests costs nothing.</summary>
    static SceneObject Drifting(string name, Wallpaper water, int order = 0)
    {
        Vector2 speed = water.Speed;
        return new SceneObject(name, order: order)
        {
            water, new EachFrame(() => water.Speed = Camera.HalfHeight < 1.2f * NP2_MyCamera.Close ? speed : default),
        };
    }

    static SceneObject Swimmer(string name, Vector2 at, Shark shark) => new(name, at, order: UnderWater) { shark, SharkLook.Swimming() };
}
