/*
 * Puts together one stage from its level, its stage manager and its kinds of fish. Ways, Sizes and
 * Colours each make one such object, whose constructor ties the parts to each other, and All lays
 * them out in the scene. Closing the card starts the round, which calls Begin and through it the
 * stage's InitGame. When the rounds are through, the scene that follows in names is loaded.
 */
namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>The three stages: the same sea and the same sign, which asks for something else in each.</summary>
sealed class StageScene
{
    /// <summary>What follows each stage stands after it.</summary>
    static readonly string[] names = ["Gameplay_Fase1", "Gameplay_Fase2", "Gameplay_Fase3", "Final"];

    /// <summary>Also in front of the seaweed.</summary>
    const int Hands = 950;

    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: -4, Pace: 1.2, Lead: "vibes"));

    readonly string here;
    readonly HJ1_StageManager stage;
    readonly HJ1_GameManager game;
    readonly HJ1_FishSpawner spawner;
    readonly HJ1_NarrationController narration;
    readonly Rock rock;
    readonly Rounds rounds;
    /// <summary>
    /// The same entrances go to the spawner and to Sea.Ship, so they are made once and kept here.
    /// </summary>
    readonly SceneObject[] entrances = Sea.Entrances(), lights;
    readonly SpokenText voice = new();
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly Sign sign;
    readonly SceneObject asked;
    readonly TutorialPage card;

    StageScene(int level, HJ1_StageManager stage, Template[] fish)
    {
        (here, this.stage) = (names[level - 1], stage);
        // Level 2 goes from 1/3 to 2/3, so each rock begins where the one before ended. The f
        // matters: whole numbers would give 0 for the start of every level.
        rock = new Rock((level - 1) / 3f, level / 3f);
        spawner = new HJ1_FishSpawner { allObjectsToSpawn = fish, spawnPoints = entrances };
        narration = new HJ1_NarrationController(voice);
        // One light for each count, in the same order, as Goals pairs them by index.
        lights = [.. stage.Counts.Select(_ => new Prop(Sign.Light, name: "Light", active: false))];
        sign = new Sign { Lights = lights };
        asked = new SceneObject("Asked", active: false) { sign, SayAgain() };
        // The card is needed for rounds, so rounds is still null here. The lambda reads it only
        // when it is called, after the next line has set it.
        card = new TutorialPage(Texts.Get($"card.{level}"), () => rounds!.Play(), say: null, Cards.Of(level));
        rounds = new Rounds(1) { Cards = [card], Prepare = _ => Led.Level = level - 1, Begin = _ => Begin(), AtEnd = () => Scenes.Load(names[level]) };
        // Must come after rounds: rounds.Next below is taken at once, not in a lambda. The stage
        // gets its manager here too, before Begin can run.
        game = stage.gameManager = new HJ1_GameManager
        {
            Hearts = hearts, Sign = sign, Rock = rock, Spawner = spawner, Narration = narration, Rounds = rounds,
            winStagePanel = new EndPanel(Texts.Get("won"), Texts.Get($"won.{level}"),
                leave: HJ1_GameManager.ReturnToMenu, next: rounds.Next, shows: Cards.Won(level)),
            gameOverPanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"),
                again: () => Scenes.Load(here), leave: HJ1_GameManager.ReturnToMenu, why: Cards.Broken()),
        };
    }

    public static void Ways(Scene scene) => scene.Add(new StageScene(1, new HJ1_Fase1Manager(), Shoal.Plain).All());

    public static void Sizes(Scene scene) => scene.Add(new StageScene(2, new HJ1_Fase2Manager(), Shoal.Plain).All());

    public static void Colours(Scene scene) => scene.Add(new StageScene(3, new HJ1_Fase3Manager(), Shoal.Signed).All());

    SceneObject[] All() =>
    [
        Sea.Water(), Sea.Ship(rock, entrances), Sea.Kelp(),
        new SceneObject("Camera") { new HJ1_MoveCamera() },
        new SceneObject("Sound") { new BackgroundMusic(Music), new SoundWhile(Sounds.Effect("river"), () => true) { Volume = 0.3f }, voice, narration },
        new SceneObject("Game") { game, stage },
        Fish(),
        new Canvas { rounds, TopRow.Pause(here), hearts, asked, Goals(), card, game.winStagePanel, game.gameOverPanel },
        new SceneObject("In front", order: Hands) { Help() },
    ];

    void Begin()
    {
        // Until now the sign and its sound button are hidden, as the card shows the sign itself.
        asked.Active = true;
        stage.InitGame();
    }

    /// <summary>Painted while the card is read.</summary>
    SceneObject Fish()
    {
        var shoal = new SceneObject("Shoal") { spawner };
        shoal.IsFarOff = true;
        return shoal;
    }

    SceneObject SayAgain() => new("Say again", Place.Top(62, 218))
    {
        new RoundButton(Icon.Sound, Plum, narration.PlaySoundButton, radius: 40) { Sound = null },
    };

    /// <summary>
    /// Two in a row, with rows 72 apart: the counts 0 to 3 stand at 262, 54 then 92, 54 then 262,
    /// 126 then 92, 126.
    /// </summary>
    IEnumerable<SceneObject> Goals() =>
        stage.Counts.Select((count, i) => new SceneObject("Goal", Place.TopRight(i % 2 == 0 ? 262 : 92, 54 + i / 2 * 72)) { lights[i], count });

    SceneObject Help()
    {
        var hand = new ShownFish(stage);
        // The sum of all counts rises with any fish found, whichever kind was wanted. The same
        // hand is both shown and asked whether it is there.
        return new ComesBack(hand, Swimming(), done: () => stage.Counts.Sum(count => count.Count), runs: () => stage.IsPlaying && hand.IsThere()) { ShowsOne = true };
    }

    /// <summary>All that can be tapped whenever the help asks, whatever the sign wants.</summary>
    static IEnumerable<SceneObject> Swimming()
    {
        // The search runs anew each time the result is gone through. A list made while the scene
        // is built would have no fish in it.
        foreach (HJ1_FishController fish in Scenes.FindAll<HJ1_FishController>())
            if (!fish.alreadyClicked && fish.IsSeen) yield return fish.Look;
    }
}
