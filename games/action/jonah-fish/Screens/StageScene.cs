namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>The three stages: the same sea and the same sign, which asks for something else in each.</summary>
static class StageScene
{
    /// <summary>What follows each stage stands after it.</summary>
    static readonly string[] names = ["Gameplay_Fase1", "Gameplay_Fase2", "Gameplay_Fase3", "Final"];

    /// <summary>Also in front of the seaweed.</summary>
    const int Hands = 950;

    static readonly AudioClip river = Sounds.Effect("river");

    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: -4, Pace: 1.2, Lead: "vibes"));

    public static void Ways(Scene scene) => Build(scene, 1, new HJ1_Fase1Manager(), Shoal.Plain);

    public static void Sizes(Scene scene) => Build(scene, 2, new HJ1_Fase2Manager(), Shoal.Plain);

    public static void Colours(Scene scene) => Build(scene, 3, new HJ1_Fase3Manager(), Shoal.Signed);

    static void Build(Scene scene, int level, HJ1_StageManager stage, Template[] fish)
    {
        string here = names[level - 1], next = names[level];
        SceneObject[] entrances = Sea.Entrances(), lights = [.. stage.Counts.Select(_ => new Prop(Sign.Light, name: "Light", active: false))];
        var voice = new SpokenText();
        var narration = new HJ1_NarrationController(voice);
        var spawner = new HJ1_FishSpawner { allObjectsToSpawn = fish, spawnPoints = entrances };
        var rock = new Rock((level - 1) / 3f, level / 3f);
        HeartRow hearts = TopRow.Hearts(3);
        var sign = new Sign { Lights = lights };
        var asked = new SceneObject("Asked", active: false)
        {
            sign, new SceneObject("Say again", Place.Top(62, 218)) { new RoundButton(Icon.Sound, Plum, narration.PlaySoundButton, radius: 40) { Sound = null } },
        };
        Rounds rounds = null!;
        TutorialPage card = new(Texts.Get($"card.{level}"), () => rounds.Play(), say: null, Cards.Of(level));
        rounds = new Rounds(1) { Cards = [card], Begin = Begin, AtEnd = () => Scenes.Load(next) };
        var game = stage.gameManager = new HJ1_GameManager
        {
            Hearts = hearts, Sign = sign, Rock = rock, Spawner = spawner, Narration = narration, Rounds = rounds,
            winStagePanel = new EndPanel(Texts.Get("won"), Texts.Get($"won.{level}"), leave: HJ1_GameManager.ReturnToMenu, next: rounds.Next, shows: Cards.Won(level)),
            gameOverPanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load(here), leave: HJ1_GameManager.ReturnToMenu, why: Cards.Broken()),
        };
        scene.Add(
            Sea.Water(), Sea.Ship(rock, entrances), Sea.Kelp(),
            new SceneObject("Camera") { new HJ1_MoveCamera() },
            new SceneObject("Sound") { new BackgroundMusic(Music), new SoundWhile(river, () => true) { Volume = 0.3f }, voice, narration },
            new SceneObject("Game") { game, stage },
            new SceneObject("Shoal") { spawner },
            new Canvas
            {
                rounds, TopRow.Pause(here), hearts, asked,
                stage.Counts.Select((count, i) => new SceneObject("Goal", Place.TopRight(i % 2 == 0 ? 262 : 92, 54 + i / 2 * 72)) { lights[i], count }),
                card, game.winStagePanel, game.gameOverPanel,
            });
        spawner.Object.IsFarOff = true;                               // fish are painted while the card is read
        if (level == 1) scene.Add(new SceneObject("First fish", order: Hands) { new FirstFish(stage) });
        scene.Add(new SceneObject("Help", order: Hands) { IdleHelp.HowToChoose(Swimming(), runs: () => stage.IsPlaying, first: 12) });

        void Begin(int _)
        {
            asked.Active = true;
            stage.InitGame();
        }
    }

    /// <summary>All that can be tapped now, whatever the sign asks for.</summary>
    static IEnumerable<SceneObject> Swimming() => Scenes.FindAll<HJ1_FishController>().Where(fish => !fish.alreadyClicked && fish.IsSeen).Select(fish => fish.Look);
}
