namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>
/// A wood carver's bench in the afternoon. The child puts seven people together from head, body and legs; each comes alive
/// and climbs up to the shelf. Who is the greatest of them? The last one, a child.
/// </summary>
public sealed class GreatestInTheKingdom : GameCard
{
    public override string Key => "greatest-in-the-kingdom";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", MRC_TutorialManager.Build },
        { "Game", GameScene.Build },
        { "Victory", LastPicture.WithTitle },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
