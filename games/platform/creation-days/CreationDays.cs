namespace Kelmo.Games.ACriacao2;

/// <summary>
/// The six days of the creation: Kiro runs and jumps over clouds, rocks, stars and the backs of animals. Each of the seven coins
/// of a day brings a piece of the new world, and more light. Who falls into the sea is lifted out by a whale and begins the day anew.
/// Each day stands in its own text, day1.txt to day6.txt: move a letter there, and you move a tree.
/// </summary>
public sealed class CreationDays : GameCard
{
    public override string Key => "creation-days";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes
    {
        get
        {
            var all = new SceneList(Key) { { "ACriacao2Main", MenuScene.Build }, { "Tutorial", TutorialScene.Build } };
            for (int day = 1; day <= Day.Last; day++)
            {
                int number = day;
                all.Add($"Level{day}", scene => LevelScene.Build(scene, number));
            }
            all.Add($"Level{AC2_GameController.m_maxLevel}", RestScene.Build);
            all.Add("Message", AC2_MessageDisplay.Build);
            all.Add("HUD", HudScene.Build);
            all.Add("EndLevel", EndLevelScene.Build);
            all.Add("EndGame", RestScene.LeadToParty);
            return all;
        }
    }

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneObject? Runner =>
        AC2_GameController.Instance is { IsDone: false } day and not { MissesOne: true, m_coinCount: > 0 } ? day.m_player.Object : null;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
