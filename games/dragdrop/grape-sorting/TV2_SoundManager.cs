/*
 * Starts the yard's music and answers events with effects, so that no other component has to call
 * it.
 */
using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Everything that is heard in the yard.</summary>
sealed class TV2_SoundManager(EventDispatcher events) : Component
{
    /// <summary>
    /// These are clips, though named much like the events that play them.
    /// </summary>
    readonly AudioClip OnCorrectdrop = Sounds.Effect("bubbles"), OnWrongDrop = Sounds.Effect("boing"), OnSpoiledGrape = Sounds.Effect("drop"),
        OnChangeGrape = Sounds.Effect("pop"), OnTubeWind = Sounds.Effect("whoosh"),
        OnFinishLevel = Sounds.Effect("level-up"), lost = Sounds.Effect("time-up");

    protected override void OnCreated()
    {
        Object.Add(new BackgroundMusic(Yard.Music));
        // Comes with each wish, even one for the same kind, and in the last level every two
        // seconds or so.
        events.Subscribe<OnGrapeToCollect>(_ => OnChangeGrape.Play(0.3f));
        events.Subscribe<OnCorrectDropItem>(_ =>
        {
            OnCorrectdrop.Play(0.8f);
            OnTubeWind.Play(0.3f);
        });
        events.Subscribe<OnWrongDropItem>(_ => OnWrongDrop.Play());
        events.Subscribe<OnSpoiledGrapeTrash>(_ => OnSpoiledGrape.Play());
        events.Subscribe<OnSecondLevel>(_ => OnFinishLevel.Play(0.6f));
        events.Subscribe<OnThirdLevel>(_ => OnFinishLevel.Play(0.6f));
        // The bunch that fills the last level is heard twice over, since victory is announced
        // while its delivery is still being handled.
        events.Subscribe<OnLoadVictory>(_ => OnFinishLevel.Play(0.6f));
        events.Subscribe<OnLoseAllLife>(_ => lost.Play());
        events.Subscribe<OnTimeEnd>(_ => lost.Play());
    }
}
