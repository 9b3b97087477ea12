namespace Kelmo.Games.SnakeHit;

/// <summary>One round. All look the same, so that the next one seems to go on where the last one ended.</summary>
static class GameScene
{
    const int Hearts = 3;

    public static void Build(Scene scene)
    {
        Round[] all = Round.All;
        Journey journey = Journey.Now;
        journey.BeginRound();
        Round round = all[journey.Round];
        SignedColour[] colours = [.. round.Colours.Select(SignedColour.Of)];
        Ground ground = Ground.Now;
        var canvas = new Canvas("Hud");
        var rainbow = new RainbowSnake(journey.Found, at: (-340, -318), order: 20);
        Nest nest = null!;
        SnakeHitActor[] snakes = [.. Ground.Holes.Select(_ => new SnakeHitActor { View = new SnakeView(colours) { Touchable = true }, minTimeout = round.Stays[0], maxTimeout = round.Stays[1] })];
        var hearts = TopRow.Hearts(Hearts);
        Image head = new(), badge = new();
        Label count = new("", new TextStyle(46, Cocoa, Weight.Bold));
        var hud = new SnakeHUD { snakeColors = colours, _flagHandler = hearts, _counterHead = head, _badge = badge, _textCounter = count };
        var voice = new SpokenText();
        var rounds = new Rounds(1)
        {
            Begin = _ => nest.Call(),
            AtEnd = () =>
            {
                journey.EndRound();
                Scenes.Load(journey.Round < all.Length ? "Game" : "Victory");
            },
            Pause = 1.8f,
        };
        nest = new Nest { Round = round, Rounds = rounds, Hud = hud, Snakes = snakes, Rainbow = rainbow, Voice = voice, ShowLost = () => canvas.Add(LastPicture.Lost(colours, hud.Wanted)) };
        canvas.Add(TopRow.Pause("Game"));
        canvas.Add(hearts);
        canvas.Add(new SceneObject("Counter", at: Place.Top(78)) { new Prop(Pictures.Board), new SceneObject("Head", at: (-88, 0)) { head }, new SceneObject("Count", at: (66, 0)) { count } });
        canvas.Add(new SceneObject("Say again", at: Place.Top(78, 226)) { new RoundButton(Icon.Sound, Plum, () => { hud.PopBadge(); voice.Say(); }, radius: 44) { Sound = null } });
        canvas.Add(new SceneObject("Badge", at: (0, 96)) { badge });
        scene.Add(ground.Behind(fire: (0, 22, 1.15f)));
        scene.Add(
            new SceneObject("Sound") { new BackgroundMusic(ground.Tune), new SoundWhile(ground.Air, () => true) { Volume = 0.3f }, voice },
            new SceneObject("Holes") { snakes.Zip(Ground.Holes, (snake, at) => Hole(ground, snake, at, () => nest.Tap(snake))) },
            rainbow);
        scene.Add(ground.InFront());
        scene.Add(
            new SceneObject("Help", order: 50) { IdleHelp.HowToChoose(snakes.Where(snake => snake.IsVisible).Select(snake => snake.View.Object), () => rounds.IsPlaying) },
            new SceneObject("Game") { new Dravon.Mekto.MinigameSaveManager(), hud, nest, rounds },
            canvas);
    }

    static SceneObject Hole(Ground ground, SnakeHitActor snake, (float X, float Y, float Size) at, Action tap)
    {
        var body = new SceneObject("Snake") { snake.View, new Press(tap), new Sway(3) };
        body.IsFarOff = true;                                         // painted while the badge is looked at
        return new SceneObject("Hole", at: (at.X, at.Y), scale: at.Size) { snake, new Prop(ground.Hole), new SceneObject("Opening") { new Clip(Pictures.Opening), body } };
    }
}
