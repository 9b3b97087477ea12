namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>
/// In the yard of the wine press. Grapes ride past on a belt: the wanted ones go into the funnel of the treading vat,
/// the spoiled ones to the worms. In the third level the wish changes every two seconds.
/// </summary>
public sealed class GrapeSorting : GameCard
{
    public override string Key => "grape-sorting";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "TV2_Menu", MenuScene.Build },
        { "TV2_Tutorial", TutorialScene.Build },
        { "TV2_Game", GameScene.Build },
        { "TV2_Victory", LastPicture.WithTitle },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
