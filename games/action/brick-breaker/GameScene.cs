namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>The ship's hold, cut open.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        SceneObject cargo = Cargo.Wall();
        var sun = new FallingSun();
        var bar = new NP1_Bar();
        SceneObject plank = new("Bar", at: (Hold.Plank.X, Hold.Plank.Y)) { bar, new BoxCollider(new Vector2(Sailors.Width, Sailors.Thick)), Sailors.WithPlank() };
        var speedBar = new Image(Pictures.SpeedBars[0]);
        var ball = new NP1_Ball { bar = plank, speedBar = speedBar, greenBar = Pictures.SpeedBars[0], yellowBar = Pictures.SpeedBars[1], redBar = Pictures.SpeedBars[2], bounce = Sounds.Effect("boing") };
        SceneObject cheese = new("Cheese", at: (Hold.Cheese.X, Hold.Cheese.Y)) { ball, new CircleCollider(NP1_Ball.Radius), new Prop(Pictures.Cheese, scale: NP1_Ball.Radius / Pictures.CheeseRadius) { new Sway(14, 0.9f) } };

        var porthole = new Porthole(at: (-482, 136));
        HeartRow hearts = TopRow.Hearts(3);
        var status = new NP1_GameStatus
        {
            pieceParent = cargo, Sun = sun, imageBar = porthole.Sea, endPoint = Porthole.Low, lifeDisplay = hearts, ball = ball,
            hitSound = Sounds.Effect("knock"), loseSound = Sounds.Effect("heart-lost"), splashSound = Sounds.Effect("splash"),
        };

        NP1_UIController ui = null!;
        ui = new NP1_UIController
        {
            tutorialGO = new SceneObject("Tutorial", active: false) { Lessons.Bounce(() => ui!.NextTutorialScene()), Lessons.Fall(() => ui!.NextTutorialScene()) },
            defeatGO = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui!.RestartGame(), leave: () => ui!.QuitGame(), why: LastPicture.Adrift),
            defeatSound = Sounds.Effect("harp-down"), victorySound = Sounds.Effect("cheer"),
        };

        scene.Add(
            new Prop(Pictures.Inside),
            new SceneObject("Sun") { sun }, cargo, new SceneObject("Walls") { Hold.Walls }, cheese, plank,
            new SceneObject("Status") { status },
            new SceneObject("Deck", at: (Hold.Middle, 0)) { new TapArea(Hold.Right - Hold.Left, 2 * Hold.Top), new OnDeck(bar) },
            new SceneObject("Water", at: (Hold.Middle, Hold.Water - 38)) { new Wallpaper(Pictures.Slops, Hold.Right - Hold.Left + 20, 90) { Speed = new Vector2(34, 0) }, new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.25f } },
            new Prop(Pictures.Outboard),
            new Canvas("Game")
            {
                ui, porthole, TopRow.Pause(ui.PauseGame), hearts,
                new SceneObject("Speeds", at: (-482, -74)) { new SceneObject("Speed bar") { speedBar }, Speeds() },
                new Arrows(bar.MoveLeft, bar.MoveRight, helps: ToCheese),
                ui.tutorialGO, ui.defeatGO, ui.MakePausePanel(),
            });

        IEnumerable<SceneObject> Speeds() => Pictures.Speeds.Select((sign, index) => new SceneObject($"Speed {index}", at: ((index - 1) * Pictures.SpeedsApart, 0)) { new SignButton(sign, Denim, () => ball.SetSpeed(index), radius: 43) });

        // Until the plank has sent the cheese back once, a hand holds the arrow that leads under it.
        Vector2 ToCheese() => !NP1_GameManager.instance.isPlaying || ball.Returns > 0 ? default
            : !status.Move.IsMade ? Vector2.UnitX
            : ball.IsFalling && ball.LandsAt(plank.Y) - plank.X is float way && MathF.Abs(way) > 60 ? new Vector2(way, 0) : default;
    }
}
