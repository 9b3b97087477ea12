namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Under a wet leaf hang drops of colour. The child brings each picture its own, and the picture comes to life.</summary>
public sealed class ColourTheDrawing : GameCard
{
    public override string Key => "colour-the-drawing";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
