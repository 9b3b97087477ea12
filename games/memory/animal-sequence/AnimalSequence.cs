namespace Kelmo.Games.VIdazera3;

/// <summary>Noah calls animals to the ark, one after the other; then they hide, and the child calls them in the same order.</summary>
public sealed class AnimalSequence : GameCard
{
    public override string Key => "animal-sequence";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Zozuvor3Main", MenuScene.Build },
        { "Zozuvor3_Gameplay", GameScene.Build },
        { "VIdazera3_Victory", VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
