namespace Kelmo.Games.JardimDeSalomao;

/// <summary>Solomon's garden seen from his tower: a hundred flower beds, which the child plants after a drawing of the king's.</summary>
public sealed class GridColouring : GameCard
{
    public override string Key => "grid-colouring";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
