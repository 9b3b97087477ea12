namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The treasury from above, with all that moves in it, and the screens before and after the play.</summary>
static class GameScene
{
    /// <summary>What lies flat on the floor; what stands there; what rises from them.</summary>
    const int Floor = -9000, Standing = -5000, InFront = -20;

    static readonly Template sparkle = Bursts.Stars();

    static readonly Template brokenHeart = new(() => new SceneObject("Broken heart", order: InFront) { new Prop(Why.Heart, scale: 0.9f), new PopIn(), new RisesAndGoes() });

    public static void Build(Scene scene)
    {
        PSI_UIController ui = null!;
        var clock = new Label("", Plate.Style);
        Tube tube1 = new(at: (-556, 26), Cast.PoorWoman), tube2 = new(at: (-404, 26), Cast.Nuva) { Waits = true };

        var view = new FigureView(Cast.Kiro) { Also = [.. Strides.All, Gesture.Stagger] };
        SceneObject stars = new Prop(Pictures.DizzyStars, at: (0, 168), name: "Stars", active: false);
        var steps = new Strides(view);
        var walker = new PSI_KiroController { view = view, stars = stars, tube1 = tube1, tube2 = tube2, brokenHeart = brokenHeart, shock = Sounds.Effect("boing"), bigCoin = Sounds.Effect("level-up") };
        SceneObject kiro = new("Kiro", at: (Hall.Start.X, Hall.Start.Y), tag: "Player")
        {
            walker, new CircleCollider(28), new ByHeight(),
            new SceneObject("Look", scale: 1.1f) { view, steps, stars },
            new SoundWhile(Sounds.Effect("step"), () => steps.IsWalking) { Volume = 0.3f },
        };

        var coins = new SceneObject("Coins", order: Floor + 10)
        {
            new PSI_CoinSpawner
            {
                coin = Coin(Pictures.Coin, value: 1, room: 34, seconds: 5, Sounds.Effect("coin")),
                bigCoin = Coin(Pictures.BigCoin, value: 10, room: 56, seconds: 4, Sounds.Effect("star")),
            },
        };

        SceneObject[] cards = [Lessons.Walk(() => ui.goToTutorial2()), Lessons.Beware(() => ui.startGame())];
        EndPanel Lost(string term, Picture reason) => new(Texts.Get(term), Texts.Get(term + ".text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Asleep(reason));
        SceneObject invitation = Invitation.Make(() => ui.goToGameplay()), party = LastPicture.WithWords(() => ui.finishGame()), around = new("Around", active: false);
        HeartRow hearts = TopRow.Hearts(3);
        var fade = new Cover(isClosed: true);
        ui = new PSI_UIController
        {
            text = clock, lifeDisplay = hearts, background = invitation, gameplay = around, tutorial1 = cards[0], tutorial2 = cards[1], victoryBackground = party,
            timeText = Lost("time", Why.Time), lifeText = Lost("lives", Why.Hearts), Fade = fade,
            victorySound = Sounds.Effect("cheer"), gameOverSound = Sounds.Effect("harp-down"), timeOverSound = Sounds.Effect("time-up"), lifeOverSound = Sounds.Effect("heart-lost"),
        };
        around.Add([TopRow.Pause(ui.PauseGame), hearts, TopRow.Clock(clock), tube1, tube2, new Arrows(walker.Left, walker.Right, walker.Up, walker.Down, helps: ToFirstCoin)]);

        scene.Add(
            new Prop(Pictures.Floor, order: Floor),
            coins,
            new SceneObject("People", order: Standing)
            {
                kiro, Grumo(1, new(Hall.Right - 60, Hall.High)), Grumo(2, new(Hall.Left, Hall.Low + 40)), Grumo(3, new(Hall.Right, Hall.Low + 60)),
                Chest(-196), Chest(66), Chest(326),
            },
            new Canvas("Game") { ui, around, invitation, cards, party, ui.timeText, ui.lifeText, ui.MakePausePanel(), fade });

        SceneObject Chest(float x) => new("Place", at: (x, Hall.WallFoot)) { new ByHeight(), new MouseChest(at: default, scale: 1, guest: kiro) };

        Template Coin(Picture look, int value, float room, float seconds, AudioClip ring) => new(() => new SceneObject("Coin")
        {
            new CircleCollider(room) { IsSolid = false }, new PSI_TimerCoin(seconds), new PopIn(), new Image(look),
            new WhenTouched(() => walker.score(value)) { Goes = true, Sound = ring, Burst = sparkle },
        });

        SceneObject Grumo(int id, Vector2 at)
        {
            const float size = 0.94f;                                     // larger ones would cover clock and arrows from the outer hems
            Grumo look = Animals.Grumos[id - 1] with { Temper = Temper.Angry };
            SceneObject front = new("Front", scale: size) { new AnimalView(look) }, back = new("Back", scale: size, active: false) { new AnimalView(look with { Behind = true }) };
            return new SceneObject($"Grumo {id}", at: (at.X, at.Y))
            {
                new PSI_GrumoController { id = id, front = front, back = back }, new CircleCollider(32) { IsSolid = false }, new ByHeight(),
                new WhenTouched(walker.Bump), front, back,
            };
        }

        // Until the first coin is taken, a hand holds the arrow that leads there.
        Vector2 ToFirstCoin() => PSI_GameManager.instance is { isPlaying: true, collectedCoins: 0 } && Scenes.Find<PSI_TimerCoin>() is PSI_TimerCoin coin
            ? coin.Object.WorldPosition - kiro.WorldPosition : default;
    }
}
