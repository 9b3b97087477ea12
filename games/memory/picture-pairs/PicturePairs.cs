namespace Kelmo.Games.MesaPosta;

/// <summary>Supper for the people of the week: two equal things on the shelf go to their place at the table, before the shelf is full.</summary>
public sealed class PicturePairs : GameCard
{
    public override string Key => "picture-pairs";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
