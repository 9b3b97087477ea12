/*
 * Builds one level: the constructor picks its questions and ties flags, sockets, neighbours,
 * climber, stage and panels to one manager, and All lays them into the scene. The parts are made
 * inside the initializer of that manager, before the field game is set. So they are given small
 * methods of this class, which look the field up when they are called; none of them may be called
 * while the constructor still runs.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>The wall with its vine and a flag upon it, and five sockets on the road.</summary>
sealed class GameScene
{
    readonly int level;
    readonly SceneObject top = Trigger("Top", Wall.Edge - 1.1f), bottom = Trigger("Bottom", Wall.Ground - 0.36f), vine = Wall.Vine();
    readonly HSJ1_GameManager game;

    GameScene(int level)
    {
        this.level = level;
        // Each level takes its own block of the file: with five to a level, the second skips five
        // and gets the sixth to the tenth. So the order of lines decides the level, and a line
        // that can't be read stops the scene from being built.
        Question[] questions = [.. Question.Read(GameFiles.Here.Lines("questions.txt"), fault => throw fault).Skip((level - 1) * HSJ1_GameManager.SubLevels).Take(HSJ1_GameManager.SubLevels)];
        SceneObject[] flags = [.. Pictures.Flags.Select(Flag)], holders = [.. questions.Select(Holder)];
        // Another level begins elsewhere in the crowd, and the remainder wraps round: with eight
        // people, the first window of level 3 shows number 9 % 8 = 1.
        Neighbour[] neighbours = [.. Wall.Windows.Select((x, i) => new Neighbour(Cast.Crowd[(i + 3 * level) % Cast.Crowd.Count], at: (x, -0.14f)))];
        game = new()
        {
            Questions = questions, currentLevel = level, lifesGO = TopRow.Hearts(HSJ1_GameManager.Lives),
            kiroBehaviour = new() { top = top, bottom = bottom, Game = Game }, flagHolders = holders, flags = flags, neighbours = neighbours,
            Stage = new(questions, Check), Light = new([vine, .. flags, .. neighbours, .. holders]),
            youWinSubLevelPanel = new("Right", GoOn), youLoseSubLevelPanel = new("Wrong", AskAgain, isAgain: true),
            youWinPanel = Panels.Won(level, Finish), youLosePanel = Panels.Lost(Name),
        };
    }

    /// <summary>
    /// Panels.Lost loads the level again by this name, so it must equal the key in
    /// SaulFlagClimb.Scenes.
    /// </summary>
    string Name => $"Gameplay_{level}";

    public static void Build(Scene scene, int level)
    {
        Camera.HalfHeight = Wall.HalfHeight;
        Camera.Position = new(0, Wall.Low);
        scene.Add(new GameScene(level).All());
    }

    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(Wall.Music) },
        Wall.Land(level), game.Light, vine, top, bottom,
        .. game.flags, .. game.neighbours, .. game.flagHolders,
        game.kiroBehaviour.Kiro(),
        new Canvas
        {
            new SceneObject("Game") { game }, game.Stage, TopRow.Pause(Name), game.lifesGO,
            game.youWinSubLevelPanel, game.youLoseSubLevelPanel, game.youWinPanel, game.youLosePanel,
        },
    ];

    /// <summary>
    /// It isn't solid, so it reports a touch without standing in the climber's way.
    /// </summary>
    static SceneObject Trigger(string name, float y) => new(name, at: (Wall.VineX, y)) { new CircleCollider(0.2f) { IsSolid = false } };

    /// <summary>On top of the wall; the first one is there, the others come one by one.</summary>
    static SceneObject Flag(Picture flag, int i) => new("Flag", at: (Wall.VineX - 0.4f, Wall.Edge), scale: 0.8f * Wall.Pixel, order: -1, active: i == 0) { new PopIn(), new Image(flag) };

    /// <summary>A pale flag tells what belongs there.</summary>
    static SceneObject Holder(Question question, int i) => new("Holder", at: (Wall.Holders[i], Wall.Ground), scale: Wall.Pixel)
    {
        new CircleCollider(0.7f / Wall.Pixel) { IsSolid = false }, new Image(Pictures.Holder),
        new Prop(Pictures.Flags[i], at: (0, 20), scale: 0.85f, name: "Awaited", flip: true) { Alpha = 0.3f },
        new Prop(Pictures.Flag(i, Pictures.Of(question.Right)), at: (0, 20), scale: 0.85f, name: "Flag", active: false, flip: true) { new Sway(2.5f) },
    };

    HSJ1_GameManager Game() => game;

    void Check(bool isRight) => game.CheckCard(isRight);

    void GoOn() => game.ClickNextSubLevelButton();

    void AskAgain() => game.ClickYouLoseSubLevelButton();

    void Finish() => game.Congratulations();
}
