namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Heads peep out of the tall grass around a waterhole. Who finds two that belong together lets them go and drink.</summary>
public sealed class AnimalPairs : GameCard
{
    public override string Key => "animal-pairs";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
