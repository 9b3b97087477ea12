namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>How much wheat and how many weeds have grown.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        Tally wheat = new(Pictures.SmallWheat, at: Place.Top(54, -90), format: "D2"), weeds = new(Pictures.SmallWeeds, at: Place.Top(54, 90), format: "D2");
        scene.Add(new Canvas("Hud") { new PJT1_HudManager { m_kiroText = wheat, m_grumoText = weeds }, TopRow.Pause("Game"), wheat, weeds });
    }
}
