namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>The wall with its vine and a flag upon it, and five sockets on the road.</summary>
static class GameScene
{
    public static void Build(Scene scene, int level)
    {
        Camera.HalfHeight = Wall.HalfHeight;
        Camera.Position = new(0, Wall.Low);
        string name = $"Gameplay_{level}";
        Question[] questions = [.. Question.Read(GameFiles.Here.Lines("questions.txt"), fault => throw fault).Skip((level - 1) * HSJ1_GameManager.SubLevels).Take(HSJ1_GameManager.SubLevels)];
        HSJ1_GameManager game = null!;
        HSJ1_KiroBehaviour climber = null!;
        SceneObject top = Trigger("Top", Wall.Edge - 1.1f), bottom = Trigger("Bottom", Wall.Ground - 0.36f);
        SceneObject[] flags = [.. Pictures.Flags.Select((flag, i) => new SceneObject("Flag", at: (Wall.VineX - 0.4f, Wall.Edge), scale: 0.8f * Wall.Pixel, order: -1, active: i == 0) { new PopIn(), new Image(flag) })];
        SceneObject[] holders = [.. questions.Select((question, i) => new SceneObject("Holder", at: (Wall.Holders[i], Wall.Ground), scale: Wall.Pixel)
        {
            new CircleCollider(0.7f / Wall.Pixel) { IsSolid = false }, new Image(Pictures.Holder),
            new Prop(Pictures.Flag(i, Pictures.Of(question.Right)), at: (0, 20), scale: 0.85f, name: "Flag", active: false, flip: true) { new Sway(2.5f) },
        })];
        Neighbour[] neighbours = [.. Wall.Windows.Select((x, i) => new Neighbour(Cast.Crowd[(i + 3 * level) % Cast.Crowd.Count], at: (x, -0.14f)))];
        SceneObject kiro = HSJ1_KiroBehaviour.Build(look => climber = new HSJ1_KiroBehaviour(look) { top = top, bottom = bottom, Game = () => game });
        Prop vine = Wall.Vine();
        var light = new Dazzle([vine, .. flags, .. neighbours, .. holders]);
        var stage = new Stage(questions, isRight => game.CheckCard(isRight));
        HeartRow hearts = TopRow.Hearts(HSJ1_GameManager.Lives);
        game = new HSJ1_GameManager
        {
            Questions = questions, currentLevel = level, kiroBehaviour = climber, flagHolders = holders, flags = flags, neighbours = neighbours, lifesGO = hearts, Stage = stage, Light = light,
            youWinSubLevelPanel = new PicturePanel("Right", () => game.ClickNextSubLevelButton()), youLoseSubLevelPanel = new PicturePanel("Wrong", () => game.ClickYouLoseSubLevelButton(), isAgain: true),
            youWinPanel = Panels.Won(level, () => game.Congratulations()), youLosePanel = Panels.Lost(name),
        };
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Wall.Music) }, Wall.Land(level), light, vine, top, bottom);
        scene.Add(flags);
        scene.Add(neighbours);
        scene.Add(holders);
        scene.Add(kiro, new Canvas { new SceneObject("Game") { game }, stage, TopRow.Pause(name), hearts, game.youWinSubLevelPanel, game.youLoseSubLevelPanel, game.youWinPanel, game.youLosePanel });
    }

    static SceneObject Trigger(string name, float y) => new(name, at: (Wall.VineX, y)) { new CircleCollider(0.2f) { IsSolid = false } };
}
