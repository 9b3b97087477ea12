namespace Kelmo.Games.HistoriaJonas2;

/// <summary>
/// Jonah goes to Nineveh after all. In each land the way is broken: he pushes boxes into the holes, then the gate opens. Who
/// pushes a box into a corner begins the land again; God gives Jonah another chance too.
/// </summary>
public sealed class JonahBoxes : GameCard
{
    public override string Key => "jonah-boxes";

    public override Picture Icon => Pictures.GameIcon;

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneList Scenes
    {
        get
        {
            var scenes = new SceneList(Key) { { "HistoriaDeJo2Main", MenuScene.Build } };
            for (int i = 0; i < Land.Count; i++)
            {
                int number = i;
                scenes.Add(Land.SceneOf(i), scene => LevelScene.Build(scene, number));
            }
            scenes.Add("HistoriaDeJo2_Victory", VictoryScene.Build);
            return scenes;
        }
    }

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
