namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>A dyer's yard: the child mixes the colour that the teacher wants, and then finds the door of the right colour in a maze of cloths.</summary>
public sealed class ColourLesson : GameCard
{
    public override string Key => "colour-lesson";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
