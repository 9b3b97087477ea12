namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The sea from above with its planks, sharks and Paul, and what lies over it.</summary>
static class GameScene
{
    /// <summary>What swims lies under the planks.</summary>
    const int UnderWater = -50, OnWater = -40, Heads = 20;

    /// <summary>A shark so close is seen.</summary>
    const float Near = 380;

    /// <summary>Through the gaps before and after the E and the U.</summary>
    static readonly Vector2[]
        roundE = [new(5.9f, 8.4f), new(5.9f, -2.4f), new(10.7f, -2.4f), new(10.7f, 8.4f)],
        roundU = [new(18.3f, 8.4f), new(18.3f, -2.4f), new(23.2f, -2.4f), new(23.2f, 4.5f), new(23.9f, 5), new(23.9f, 8.4f)];

    static readonly SkiaSharp.SKColor storm = Mix(Denim, Night, 0.35f);

    public static void Build(Scene scene)
    {
        NP2_GameManager game = null!;
        var stick = new SteerCross(Steers.AnyWay);
        var jump = new RoundButton(Icon.Jump, Denim, () => game.Paul.Jump(), radius: 78) { Key = Key.Space, AtOnce = true, Sound = null };
        var view = new FigureView(Cast.Paul) { Also = [.. Strides.All, Gesture.Struggle, Gesture.Cheer] };
        SceneObject ripples = new Prop(Pictures.Ripples, active: false, name: "Ripples"), look = new("Look", scale: Pictures.PersonSize) { view, new Strides(view), new SeenFromAfar(Pictures.PersonSize) };
        var walker = new NP2_PlayerBehaviour { Look = look, Ripples = ripples, View = view, joystick = stick, jumpButton = jump };
        SceneObject paul = new("Paul", at: Wreck.At(0, 2.6f), tag: "Player")
        {
            walker, new Prop(Pictures.Shadow), look, ripples, new SoundWhile(Sounds.Effect("step"), () => walker.IsWalking) { Volume = 0.3f },
        };

        SceneObject head = new("Shark's head", active: false, order: Heads) { new Image(Pictures.HalfHead) };
        NP2_NewSharkBehaviour mainShark = new();
        NP2_SharkNPC[] npcSharks = [new(roundE), new(roundU)];
        NP2_TubaraoBehaviour biter = new(head);
        SceneObject flotsam = Sea.Flotsam();
        var camera = new NP2_MyCamera(paul);
        var dusk = new Curtain(Clear(storm, StormAt(0))) { Touchable = false };

        HeartRow hearts = TopRow.Hearts(walker.lifes);
        var letters = new FoundRow(Texts.Get("letters").Select(Pictures.Letter), Place.Top(54), apart: 70);
        SceneObject play = new("Gameplay", active: false)
        {
            TopRow.Pause("NewGameplay"), hearts, new Prop(Pictures.LetterPlate, at: Place.Top(54)), letters,
            new SceneObject("Cross", at: SteerCross.Corner) { stick }, new SceneObject("Jump", at: Place.BottomRight(130, 130)) { jump },
            new SceneObject("Help", order: 5) { FirstJump.Help(walker) },
            new FirstSight(Texts.Get("shark"), Pictures.Shark, isThere: () => game.IsPlaying && Vector2.Distance(mainShark.Object.WorldPosition, paul.WorldPosition) < Near, at: Place.Bottom(66, -22)),
        };
        SceneObject lost = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => game.RestartGame(), leave: () => Scenes.Load("Menu"), why: LastPicture.OnTheShark());
        SceneObject won = new("Won", active: false) { new WayOn(() => Scenes.Load("Victory"), WayOn.Corner), TopRow.Home() };
        game = new NP2_GameManager
        {
            Paul = walker, myCamera = camera, mainShark = mainShark, npcSharks = npcSharks, biter = biter, lifesSceneItem = hearts, letters = letters, myPauseCanvas = play, youWinPanel = won, youLostPanel = lost, Flotsam = flotsam,
        };

        var overlay = new Canvas("Game") { play, won, lost };
        if (!game.StartsAtOnce) overlay.Add(NP2_TutorialManager.Make(() => game.CallStartGame()));
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(MenuScene.Morning), new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.3f } },
            Drifting("Sea", Sea.Water(), order: -100), new SceneObject("Last of the storm", order: -99) { dusk, new EachFrame(() => dusk.Colour = Clear(storm, StormAt(paul.X))) },
            Swimmer("Main shark", Wreck.At(5, -2.4f), mainShark), Swimmer("Shark round E", Wreck.At(10.7f, 8.4f), npcSharks[0]), Swimmer("Shark round U", Wreck.At(23.9f, 8.4f), npcSharks[1]), Swimmer("Biting shark", Wreck.At(17, 10), biter),
            new SceneObject("Fish", order: UnderWater - 1) { Sea.Fish() },
            Drifting("Foam", Sea.Foam(), order: OnWater - 1),
            new SceneObject("Wreck", order: OnWater) { flotsam, Planks.Float(), Island.Ship(), Island.Beach() },
            head, paul,
            new SceneObject("Camera", at: Wreck.Middle) { camera },
            new SceneObject("Manager") { game },
            overlay);
    }

    /// <summary>The water is dark around the wreck, and clearer with each letter.</summary>
    static float StormAt(float x) => Math.Clamp(0.4f * (1 - x / (Wreck.Shore * Wreck.Unit)), 0, 0.4f);

    /// <summary>From high above nobody sees it move, and a sea that rests costs nothing.</summary>
    static SceneObject Drifting(string name, Wallpaper water, int order = 0)
    {
        Vector2 speed = water.Speed;
        return new SceneObject(name, order: order) { water, new EachFrame(() => water.Speed = Camera.HalfHeight < 1.2f * NP2_MyCamera.Close ? speed : default) };
    }

    static SceneObject Swimmer(string name, Vector2 at, Shark shark) => new(name, at, order: UnderWater) { shark, SharkLook.Swimming() };
}
