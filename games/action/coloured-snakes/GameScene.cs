/*
 * Builds the scene of one round from the Journey, the Ground of the week and the colours and times
 * of the Round. The constructor makes the parts and ties them together, and All lays them out as
 * scene objects. Rounds starts the Nest by Call; taps on the snakes go to the Nest as well. At the
 * end GoOn closes the round in the Journey and loads this scene anew or the Victory.
 */
namespace Kelmo.Games.SnakeHit;

/// <summary>One round. All look the same, so that the next one seems to go on where the last one ended.</summary>
sealed class GameScene
{
    const int Hearts = 3;

    readonly Round[] all = Round.All;
    readonly Journey journey = Journey.Now;
    readonly Ground ground = Ground.Now;
    readonly HeartRow hearts = TopRow.Hearts(Hearts);
    readonly Image head = new(), badge = new();
    readonly Label count = new("", new TextStyle(46, Cocoa, Weight.Bold));
    readonly SpokenText voice = new();
    readonly SnakeHitActor[] snakes;
    readonly RainbowSnake rainbow;
    readonly SnakeHUD hud;
    readonly Rounds rounds;
    readonly Nest nest;
    readonly Canvas canvas;

    GameScene()
    {
        // Comes first, because the rainbow snake below is built from Found: with six finds kept
        // and two from a lost try, it must start with six.
        journey.BeginRound();
        Round round = all[journey.Round];
        SignedColour[] colours = [.. round.Colours.Select(SignedColour.Of)];
        rainbow = new RainbowSnake(journey.Found, at: (-340, -318), order: 20);
        // One snake for each hole and in the same order, since All pairs the two lists by Zip.
        snakes = [.. Ground.Holes.Select(_ => new SnakeHitActor
        {
            View = new SnakeView(colours) { Touchable = true }, minTimeout = round.Stays[0], maxTimeout = round.Stays[1],
        })];
        // The hud gets the same images, label and hearts that the canvas puts on the screen, so
        // what it changes there is seen.
        hud = new SnakeHUD { snakeColors = colours, _flagHandler = hearts, _counterHead = head, _badge = badge, _textCounter = count };
        // The nest is still null here, hence the !; the lambda reads the field only when the round
        // begins. Rounds knows of one round, so the level is taken from the Journey.
        rounds = new Rounds(1) { Prepare = _ => Led.Level = journey.Round, Begin = _ => nest!.Call(), AtEnd = GoOn, Pause = 1.8f };
        canvas = new Canvas("Hud") { TopRow.Pause("Game"), hearts, Counter(), SayAgain(), new SceneObject("Badge", at: (0, 96)) { badge } };
        nest = new Nest
        {
            Round = round, Rounds = rounds, Hud = hud, Snakes = snakes, Rainbow = rainbow, Voice = voice,
            ShowLost = () => canvas.Add(LastPicture.Lost(colours, hud.Wanted)),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        .. ground.Behind(fire: (0, 22, 1.15f)),
        new SceneObject("Sound") { new BackgroundMusic(ground.Tune), new SoundWhile(ground.Air, () => true) { Volume = 0.3f }, voice },
        new SceneObject("Holes") { snakes.Zip(Ground.Holes, Hole) },
        rainbow,
        .. ground.InFront(),
        new SceneObject("Help", order: 50)
        {
            IdleHelp.HowToChoose(snakes.Where(snake => snake.IsVisible).Select(snake => snake.Body), () => rounds.IsPlaying && nest.IsMissed, first: 2,
                right: () => snakes.FirstOrDefault(snake => snake is { IsVisible: true, IsWanted: true })?.Body),
        },
        new SceneObject("Game") { new Dravon.Mekto.MinigameSaveManager(), hud, nest, rounds },
        canvas,
    ];

    /// <summary>
    /// EndRound raises Round first, so the comparison is about the next round: after the last one
    /// Round equals all.Length, and the Victory follows.
    /// </summary>
    void GoOn()
    {
        journey.EndRound();
        Scenes.Load(journey.Round < all.Length ? "Game" : "Victory");
    }

    SceneObject Counter() => new("Counter", at: Place.Top(78))
    {
        new Prop(Pictures.Board), new SceneObject("Head", at: (-88, 0)) { head }, new SceneObject("Count", at: (66, 0)) { count },
    };

    SceneObject SayAgain() => new("Say again", at: Place.Top(78, 226))
    {
        new RoundButton(Icon.Sound, Plum, () => { hud.PopBadge(); voice.Say(); }, radius: 44) { Sound = null },
    };

    /// <summary>
    /// The snake's component belongs to the hole, but its view to the body, which shares the
    /// opening with the Clip. A press goes to the Nest and not straight to the snake.
    /// </summary>
    SceneObject Hole(SnakeHitActor snake, (float X, float Y, float Size) at)
    {
        var body = new SceneObject("Snake") { snake.View, new Press(() => nest.Tap(snake)), new Sway(3) };
        body.IsFarOff = true;                                         // painted while the badge is looked at
        return new SceneObject("Hole", at: (at.X, at.Y), scale: at.Size)
        {
            snake, new Prop(ground.Hole), new SceneObject("Opening") { new Clip(Pictures.Opening), body },
        };
    }
}
