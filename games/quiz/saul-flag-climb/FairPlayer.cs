/*
 * Makes at most one tap per call, chosen by what the scene offers: the lowest unfinished target,
 * else "Press", else the right answer of an open stage.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Has listened to the story.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<HSJ1_GameManager>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<HSJ1_HorseBehaviour>() is { CanChoose: true })
        {
            // First throws without an unfinished level; Congratulations forgets the progress once
            // all are finished.
            int next = Enumerable.Range(1, HSJ1_SelectLevelManager.Levels).First(level => !HSJ1_SelectLevelManager.IsFinished(level));
            if (hand.CanTap($"Target {next}")) hand.Tap($"Target {next}");
        }
        else if (hand.CanTap("Press")) hand.Tap("Press");
        else if (Scenes.Find<HSJ1_GameManager>()?.Stage is { IsOpen: true, Right: SceneObject right } && hand.CanTap(right)) hand.Tap(right);
    }
}
