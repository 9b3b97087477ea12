namespace Kelmo.Games.Casamento1;

/// <summary>What the king's feast is about, a piece after each level. Then the next level, or the party.</summary>
public sealed class PBC1_FinalManager(Term[] story, SceneObject[] panels) : StoryPages(story, panels, Next, canGoBack: false)
{
    static readonly PerRun<int> levelIndex = new(0);

    public static ref int s_levelIndex => ref levelIndex.Value;

    public static void Show(int levelIndex)
    {
        s_levelIndex = levelIndex;
        Scenes.Load(WeddingInvitations.Final);
    }

    static void Next()
    {
        s_levelIndex++;
        if (s_levelIndex < FinalScene.Levels) PBC1_GameManager.Show(s_levelIndex);
        else CongratulationsController.Show("GameSelection");
    }
}
