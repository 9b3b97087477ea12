namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>
/// After the rain a shepherd looks for his sheep, whose prints lead over a brook. He finds the planks for its bridges; two of
/// them lie behind yards in which a box must be pushed into a hole. On the way he walks through the sky: it lies in the puddles.
/// </summary>
public sealed class LostSheep2 : GameCard
{
    public override string Key => "lost-sheep-2";

    public override Picture Icon => Pictures.GameIcon;

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneList Scenes => new(Key)
    {
        { "OvelhaPerdida2Main", MenuScene.Build }, { "Tutorial", TutorialScene.Build }, { "Game", GameScene.Build },
        { "HUD", HudScene.Build }, { "Final", FinalScene.Build },
    };

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
