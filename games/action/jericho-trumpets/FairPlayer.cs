namespace Kelmo.Games.MurosDeJerico;

/// <summary>Remembers what the trumpets have blown and plays it after them.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<MJ1_LevelController>() is { errors: > 0 };

    public void Play(IHand hand)
    {
        if (hand.Scene == "Game" && MJ1_LevelController.instance is { Listens: true } level) hand.Tap(level.SoundSceneItems[level.notesPlayed[level.notesHit.Length] - '0']);
    }
}
