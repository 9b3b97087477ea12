namespace Kelmo.Games.Biblia;

/// <summary>
/// Scenes of the week's story as pencil drawings. The child sticks in who is missing, each brings the colours of their own
/// place, and when nobody is missing the picture comes alive.
/// </summary>
public sealed class BibleStickers : GameCard
{
    public override string Key => "bible-stickers";

    public override Picture Icon => Pictures.GameIcon.Now;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Biblia", MenuScene.Build },
        { "Intro", IntroScene.Build },
        { Levels.SceneOf(1), scene => LevelScene.Build(scene, 1) },
        { Levels.SceneOf(2), scene => LevelScene.Build(scene, 2) },
        { Levels.SceneOf(3), scene => LevelScene.Build(scene, 3) },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
