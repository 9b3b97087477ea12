namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>How much wheat and how many weeds have grown.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        Tally wheat = new(Pictures.SmallWheat, at: Place.Top(54, -90), format: "D2"), weeds = new(Pictures.SmallWeeds, at: Place.Top(54, 90), format: "D2");
        var stars = new StarFlight(wheat);
        scene.Add(new Canvas("Hud")
        {
            new PJT1_HudManager { m_kiroText = wheat, m_grumoText = weeds, m_stars = stars }, TopRow.Pause("Game"), wheat, weeds, stars,
        });
    }
}
