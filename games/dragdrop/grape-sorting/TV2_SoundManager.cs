using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Everything that is heard in the yard.</summary>
sealed class TV2_SoundManager(EventDispatcher events) : Component
{
    readonly AudioClip OnCorrectdrop = Sounds.Effect("bubbles"), OnWrongDrop = Sounds.Effect("boing"), OnSpoiledGrape = Sounds.Effect("drop"),
        OnFinishLevel = Sounds.Effect("level-up"), lost = Sounds.Effect("time-up");

    protected override void OnCreated()
    {
        Object.Add(new BackgroundMusic(Yard.Music));
        events.Subscribe<OnCorrectDropItem>(_ => OnCorrectdrop.Play(0.8f));
        events.Subscribe<OnWrongDropItem>(_ => OnWrongDrop.Play());
        events.Subscribe<OnSpoiledGrapeTrash>(_ => OnSpoiledGrape.Play());
        events.Subscribe<OnSecondLevel>(_ => OnFinishLevel.Play(0.6f));
        events.Subscribe<OnThirdLevel>(_ => OnFinishLevel.Play(0.6f));
        events.Subscribe<OnLoadVictory>(_ => OnFinishLevel.Play(0.6f));
        events.Subscribe<OnLoseAllLife>(_ => lost.Play());
        events.Subscribe<OnTimeEnd>(_ => lost.Play());
    }
}
