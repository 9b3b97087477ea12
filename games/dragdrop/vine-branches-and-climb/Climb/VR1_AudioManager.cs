/*
 * Turns events of the second half into sound, by subscriptions made once on creation. Picking and
 * cutting have their own effects, while a mistake is heard through the changed heart count.
 */
namespace Kelmo.Games.Videira1.Game2;

/// <summary>Everything that is heard in the second half.</summary>
sealed class VR1_AudioManager(EventDispatcher events) : Component
{
    readonly AudioClip CollectGrape = Sounds.Effect("pick-up"), DecayedBranch = Sounds.Effect("fits"),
        Wrong = Sounds.Effect("boing"), Victory = Sounds.Music("victory");

    protected override void OnCreated()
    {
        Object.Add(new BackgroundMusic(Tower.Music));
        events.Subscribe<OnCollectGrape>(_ => CollectGrape.Play());
        events.Subscribe<OnCutBranch>(_ => DecayedBranch.Play());
        events.Subscribe<OnHeartCountChanged>(_ => Wrong.Play());
        events.Subscribe<OnLifeEnd>(_ => Run(Tower.GameOver()));
        // Running out of time sounds the same as running out of hearts.
        events.Subscribe<OnTimerEnd>(_ => Run(Tower.GameOver()));
        // Played as music through the controller, unlike the effects above.
        events.Subscribe<OnGameEnd>(_ => AudioController.Instance.Play(Victory, AudioController.SoundType.Music));
    }
}
