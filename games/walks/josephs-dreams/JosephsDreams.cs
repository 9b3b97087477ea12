namespace Kelmo.Games.SonhosDeJose1;

/// <summary>
/// Joseph's dreams by turns: he walks along the stripes of his coat, of which only one leads to his father, and finds what
/// is wrong in a dream that is dreamt twice. Eight dreams, then the coat is big enough for all.
/// </summary>
public sealed class JosephsDreams : GameCard
{
    public override string Key => "josephs-dreams";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "VidaDeJose_Menu", MenuScene.Build },
        { "VidaDeJose_Gameplay", GameScene.Build },
        { "VidaDeJose_Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool TellsAgain => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
