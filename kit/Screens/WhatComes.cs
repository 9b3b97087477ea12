namespace Kelmo.Games.Generics;

/// <summary>
/// While a child looks at a screen of a game, those are painted to which it most likely leads: the next ones in the game's list, then the
/// party. What a game knows better it has painted itself, with <see cref="Scenes.PaintAhead(string, Vector2?)"/>.
/// </summary>
public sealed class WhatComes : Component
{
    /// <summary>The screen itself is made ready first. Then somebody looks around before he presses "Play".</summary>
    const float Settled = 1, InPlay = 3;

    protected override void OnCreated() => World.Current.Scenes.SceneLoaded += Follow;

    protected override void OnDestroyed() => World.Current.Scenes.SceneLoaded -= Follow;

    void Follow(Scene scene, bool added)
    {
        if (added) return;
        StopRoutines();
        if (World.Current.Scenes.Game is SceneList game) Run(Expect([.. game.Names], scene.Name));
    }

    static IEnumerator<Wait> Expect(string[] screens, string now)
    {
        int place = Array.IndexOf(screens, now);
        if (place < 0) yield break;                                   // the party
        bool isInOrder = place == 0 || screens.Length <= Themes.All.Count;          // else there is one for each week, and a child plays only this week's
        yield return Wait.RealSeconds(Settled);
        if (isInOrder && place + 1 < screens.Length) Scenes.PaintAhead(screens[place + 1]);
        if (place == 0) yield break;
        yield return Wait.RealSeconds(InPlay);
        CongratulationsController.PaintAhead();
    }
}
