/*
 * Turns events of the first half into sound: each subscription made on creation waits for one
 * event from the shared dispatcher and plays its clip. Nothing here is called directly, so an
 * event that is not emitted stays silent.
 */
namespace Kelmo.Games.Videira1.Game1;

/// <summary>Everything that is heard in the first half.</summary>
sealed class VR1_AudioManager(EventDispatcher events) : Component
{
    readonly AudioClip VineCompleted = Sounds.Effect("level-up"), CorrectVine = Sounds.Effect("fits"), WrongVine = Sounds.Effect("boing"),
        DecayedBranch = Sounds.Effect("drop"), Victory = Sounds.Effect("party");

    protected override void OnCreated()
    {
        Object.Add(new BackgroundMusic(Tower.Music));
        events.Subscribe<OnVineCompleted>(_ => VineCompleted.Play(0.6f));
        events.Subscribe<OnCorrectVine>(_ => CorrectVine.Play());
        events.Subscribe<OnWrongVine>(_ => WrongVine.Play());
        // Emitted once per timeout, so one sound stands for all the branches that wither together.
        events.Subscribe<OnTimerEnd>(_ => DecayedBranch.Play());
        events.Subscribe<OnLifeEnd>(_ => Run(Tower.GameOver()));
        events.Subscribe<OnGameEnd>(_ => Victory.Play());
    }
}
