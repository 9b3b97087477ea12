namespace Kelmo.Games.JonasFormas;

/// <summary>
/// Jonah goes exactly where the child's arrows lead: through the harbour of Joppa, over the quay, as a fish across the ground of
/// the sea, and at last to Nineveh.
/// </summary>
public sealed class JonahShapeSlots : GameCard
{
    public override string Key => "jonah-shape-slots";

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
