/*
 * Turns the events of the yard into what the player sees, and keeps no score of its own. Hearts,
 * count and wanted kind come with events, while the time is read from the clock on each frame. A
 * card shows at the start and after a won level, until OnStartLevel puts it away.
 */
using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Hearts, counter, clock, the sign of what is wanted, and the card before each level.</summary>
sealed class TV2_UIManager(EventDispatcher events, Timer clock) : Component
{
    public required HeartRow Hearts { get; init; }
    public required Tally GrapeCount { get; init; }
    public required CalledSign GrapeToCollect { get; init; }
    public required Label TimerTxt { get; init; }
    /// <summary>
    /// One for each level, in the order of the levels, since ShowCard compares the index with the
    /// level.
    /// </summary>
    public required IReadOnlyList<SceneObject> Cards { get; init; }

    protected override void OnCreated()
    {
        ShowCard();
        // The level has already been raised when this event comes, so the card shown after the
        // pause is that of the next one.
        events.Subscribe<OnSecondLevel>(_ => Object.Later(TV2_GameManager.SecondsToSee, ShowCard));
        events.Subscribe<OnThirdLevel>(_ => Object.Later(TV2_GameManager.SecondsToSee, ShowCard));
        events.Subscribe<OnStartLevel>(_ =>
        {
            foreach (SceneObject card in Cards) card.Active = false;
            // Full hearts have to be set here, because OnLoseLife comes only when one is lost.
            Hearts.Show(TV2_GrapeManager.Lives);
        });
        events.Subscribe<OnLoseLife>(it => Hearts.Show(it.RemainingLife));
        events.Subscribe<OnCorrectDropUpdateText>(it => GrapeCount.Count = it.GrapeCount);
        events.Subscribe<OnGrapeToCollect>(it => Call(it.Grape));
    }

    protected override void OnFrame()
    {
        // The cast drops the fraction and nothing goes below zero: 61.9 seconds read 1 : 01.
        int seconds = Math.Max(0, (int)clock.RemainingTime);
        TimerTxt.Text = $"{seconds / 60} : {seconds % 60:D2}";
    }

    void ShowCard()
    {
        for (int i = 0; i < Cards.Count; i++) Cards[i].Active = i == TV2_GrapeManager.Level;
    }

    /// <summary>Said only where it changes: before the other levels the card has said it.</summary>
    void Call(Kind grape)
    {
        if (GrapeToCollect.Wanted != grape.Called) GrapeToCollect.Call(grape.Called, TV2_GrapeManager.IsLast ? Texts.Get(grape.Colour.Term) : "");
    }
}
