namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>
/// On the lake. One friend of Jesus after the other leans over the rail of Peter's boat, and the child pulls the letters
/// of his name out of the water: they are fish.
/// </summary>
public sealed class DiscipleNamesSpelling : GameCard
{
    public override string Key => "disciple-names-spelling";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { GameTutorialController.SceneName, GameTutorialController.Build },
        { "Victory", LastPicture.WithWords },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new SpellingPlayer();
}
