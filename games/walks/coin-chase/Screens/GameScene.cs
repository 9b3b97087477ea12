namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The treasury from above, with all that moves in it, and the screens before and after the play.</summary>
sealed class GameScene
{
    /// <summary>What lies flat on the floor; what stands there; what rises from them.</summary>
    const int Floor = -9000, Standing = -5000, InFront = -20;

    /// <summary>Seconds from seeing the hand to pressing, and then until the next step, for a small child.</summary>
    const float Late = 0.7f, Stands = 2;

    static readonly Template sparkle = Bursts.Stars();

    static readonly Template brokenHeart = new(() => new SceneObject("Broken heart", order: InFront)
    {
        new Prop(Why.Heart, scale: 0.9f), new PopIn(), new RisesAndGoes(),
    });

    readonly Label clock = new("", Plate.Style);
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly Tube tube1 = new(at: (-556, 26), Cast.PoorWoman), tube2 = new(at: (-404, 26), Cast.Nuva) { Waits = true };
    readonly FigureView view = new(Cast.Kiro) { Also = [.. Strides.All, Gesture.Stagger] };
    readonly SceneObject stars = new Prop(Pictures.DizzyStars, at: (0, 168), name: "Stars", active: false);
    readonly PSI_KiroController walker;
    readonly Arrows arrows;
    readonly SceneObject kiro;
    readonly PSI_UIController ui;
    (Vector2 From, Vector2 Step) shown;

    GameScene()
    {
        walker = new()
        {
            view = view, stars = stars, tube1 = tube1, tube2 = tube2,
            brokenHeart = brokenHeart, shock = Sounds.Effect("boing"), bigCoin = Sounds.Effect("level-up"),
        };
        kiro = Kiro();
        arrows = new(walker.Left, walker.Right, walker.Up, walker.Down);
        ui = new()
        {
            text = clock, lifeDisplay = hearts,
            background = Opening(), gameplay = Around(), tutorial1 = HowToWalk(), tutorial2 = WhatToBeware(),
            victoryBackground = Party(), timeText = Lost("time", Why.Time), lifeText = Lost("lives", Why.Hearts),
            Fade = new Cover(isClosed: true),
            victorySound = Sounds.Effect("cheer"), gameOverSound = Sounds.Effect("harp-down"),
            timeOverSound = Sounds.Effect("time-up"), lifeOverSound = Sounds.Effect("heart-lost"),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new Prop(Pictures.Floor, order: Floor),
        Coins(),
        new("People", order: Standing)
        {
            kiro, Grumo(1, new(Hall.Right - 60, Hall.High)), Grumo(2, new(Hall.Left, Hall.Low + 40)), Grumo(3, new(Hall.Right, Hall.Low + 60)),
            Chest(-196), Chest(66), Chest(326),
        },
        new Canvas("Game")
        {
            ui, ui.gameplay, ui.background, ui.tutorial1, ui.tutorial2, ui.victoryBackground, ui.timeText, ui.lifeText, ui.MakePausePanel(), ui.Fade,
        },
    ];

    SceneObject Opening() => Invitation.Make(() => ui.goToGameplay());

    SceneObject HowToWalk() => Lessons.Walk(() => ui.goToTutorial2());

    SceneObject WhatToBeware() => Lessons.Beware(() => ui.startGame());

    SceneObject Party() => LastPicture.WithWords(() => ui.finishGame());

    SceneObject Kiro()
    {
        var steps = new Strides(view);
        return new("Kiro", at: (Hall.Start.X, Hall.Start.Y), tag: "Player")
        {
            walker, new CircleCollider(28), new ByHeight(),
            new SceneObject("Look", scale: 1.1f) { view, steps, stars },
            new SoundWhile(Sounds.Effect("step"), () => steps.IsWalking) { Volume = 0.3f },
        };
    }

    SceneObject Coins() => new("Coins", order: Floor + 10)
    {
        new PSI_CoinSpawner
        {
            coin = Coin(Pictures.Coin, value: 1, room: 34, seconds: 5, Sounds.Effect("coin")),
            bigCoin = Coin(Pictures.BigCoin, value: 10, room: 56, seconds: 4, Sounds.Effect("star")),
        },
    };

    /// <summary>He stands on his feet, and a child sees his whole body touch a coin.</summary>
    const float Reach = 20;

    Template Coin(Picture look, int value, float room, float seconds, AudioClip ring) => new(() => new SceneObject("Coin")
    {
        new CircleCollider(room + Reach, new(0, -Reach)) { IsSolid = false }, new PSI_TimerCoin(seconds), new PopIn(), new Image(look),
        new WhenTouched(() => walker.score(value)) { Goes = true, Sound = ring, Burst = sparkle },
    });

    SceneObject Grumo(int id, Vector2 at)
    {
        const float size = 0.94f;                                     // larger ones would cover clock and arrows from the outer hems
        Grumo look = Animals.Grumos[id - 1] with { Temper = Temper.Angry };
        SceneObject front = new("Front", scale: size) { new AnimalView(look) };
        SceneObject back = new("Back", scale: size, active: false) { new AnimalView(look with { Behind = true }) };
        return new($"Grumo {id}", at: (at.X, at.Y))
        {
            new PSI_GrumoController { id = id, front = front, back = back }, new CircleCollider(32) { IsSolid = false }, new ByHeight(),
            new WhenTouched(walker.Bump), front, back,
        };
    }

    SceneObject Chest(float x) => new("Place", at: (x, Hall.WallFoot)) { new ByHeight(), new MouseChest(at: default, scale: 1, guest: kiro) };

    SceneObject Around() => new("Around", active: false)
    {
        TopRow.Pause(() => ui.PauseGame()), hearts, TopRow.Clock(clock), tube1, tube2,
        arrows, new ShownWay(arrows.Child("Cross")!, ToNextCoin) { Walker = () => kiro },
    };

    /// <summary>
    /// To a coin, as long as no Grumo comes that way. The first one waits where none does. What is shown stays as long as it is safe: another
    /// arrow would come while a finger is on its way to this one.
    /// </summary>
    Vector2 ToNextCoin()
    {
        if (!PSI_GameManager.instance.isPlaying || walker.isParalised()) return default;
        if (!ui.Move.IsMade) return Scenes.Find<PSI_TimerCoin>() is PSI_TimerCoin coin ? coin.Object.WorldPosition - kiro.WorldPosition : default;
        var steps = new SafeSteps(walker, Late, Stands);
        if (shown.Step == default || shown.From != kiro.WorldPosition || !steps.IsSafe(shown.Step)) shown = (kiro.WorldPosition, steps.Next());
        return shown.Step;
    }

    EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get(term), Texts.Get(term + ".text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Asleep(reason));
}
