namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>How much wheat and how many weeds have grown, and a hand for who doesn't know what to do.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        Tally wheat = new(Pictures.SmallWheat, at: Place.Top(54, -90), format: "D2"), weeds = new(Pictures.SmallWeeds, at: Place.Top(54, 90), format: "D2");
        var stars = new StarFlight(wheat);
        scene.Add(new Canvas("Hud")
        {
            new PJT1_HudManager { m_kiroText = wheat, m_grumoText = weeds, m_stars = stars }, TopRow.Pause("Game"), wheat, weeds, stars, Help(),
        });
    }

    /// <summary>It waits where the light will come; to who isn't led, only what is lit is shown.</summary>
    static ComesBack Help() => new(new("Shows") { new ShownHole() }, Lit(), done: () => PJT1_GameManager.instance.m_playerPoints, runs: () => PJT1_GameManager.Found is { m_playable: true });

    static IEnumerable<SceneObject> Lit()
    {
        foreach (PJT1_HoleBehavior hole in PJT1_GameManager.Found?.m_holes ?? []) yield return hole.Highlighted;
    }
}
