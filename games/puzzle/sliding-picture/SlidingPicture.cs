namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>
/// A great door whose painted panels have slid apart. Where one is missing, daylight falls in, and only panels beside the light can
/// move. With each picture that is whole the door opens a little further.
/// </summary>
public sealed class SlidingPicture : GameCard
{
    public override string Key => "sliding-picture";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes
    {
        get
        {
            var all = new SceneList(Key) { { "Menu", MenuScene.Build }, { "Tutorial", CVV1_TutorialManager.Build } };
            for (int i = 0; i < Stage.All.Length; i++)
            {
                int number = i;
                all.Add(Stage.SceneOf(number), scene => StageScene.Build(scene, number));
            }
            all.Add("Victory", VictoryScene.Build);
            return all;
        }
    }

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
