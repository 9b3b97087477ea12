namespace Kelmo.Games.AcerteAsCores;

/// <summary>
/// A foggy window. One outline after the other is drawn on its pane, the child brings the picture that belongs to it, and
/// each time a part of the pane grows clear: outside lives the story of the week.
/// </summary>
public sealed class MatchTheOutlines : GameCard
{
    public override string Key => "match-the-outlines";

    public override Picture Icon => Pictures.GameIcon.Now;

    public override SceneList Scenes => new(Key)
    {
        { "AcerteAsCoresMain", MenuScene.Build },
        { "Intro", IntroScene.Build },
        { "03_Level_01", scene => LevelScene.Build(scene, 0) },
        { "03_Level_02", scene => LevelScene.Build(scene, 1) },
        { "03_Level_03", scene => LevelScene.Build(scene, 2) },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
