namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>
/// Pictures of large tiles, out in the sun of Athens. Their squares are turned, so that all heads stand on their heads; each tap turns one by a
/// quarter. When a picture is right, what is in it gets up and leaves.
/// </summary>
public sealed class RotateThePieces : GameCard
{
    public override string Key => "rotate-the-pieces";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes
    {
        get
        {
            var all = new SceneList(Key) { { "Menu", MenuScene.Build }, { Athens.Scene, Athens.Build }, { Athens.Tutorial, DD1_TutorialManager.Build } };
            for (int i = 0; i < Mosaic.All.Count; i++)
            {
                int level = i;
                all.Add(Athens.Level(level), scene => LevelScene.Build(scene, level));
            }
            return all;
        }
    }

    public override Action<Scene> Last => LastPicture.Build;

    public override bool CountsEachTap => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
