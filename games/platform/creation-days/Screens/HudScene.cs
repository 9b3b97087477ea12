namespace Kelmo.Games.ACriacao2;

/// <summary>Lies over the day: the seven coins, and the buttons.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        AC2_GameController? game = AC2_GameController.Instance;
        int number = Math.Min(game?.m_level ?? 1, Day.Last);
        var coins = new FoundRow(Enumerable.Repeat(Ui.Centred(Day.Of(number).Coin, 74), AC2_GameController.m_maxCoins), Place.Top(52), apart: 76);
        coins.Add(new ClearsFor(() => game?.m_player.Object));
        var buttons = new SceneObject("Steering")
        {
            TopRow.Pause($"Level{number}"),
            new SteerButtons(
                () => game?.m_player.m_controller, () => game?.m_player.Inputs(-1), () => game?.m_player.Inputs(1), () => game?.m_player.Jump(),
                goesBack: () => game?.MissesOne == true),
        };
        scene.Add(new Canvas("Hud") { new AC2_HudDisplay(coins, buttons), coins, buttons });
    }
}

/// <summary>The day's coins: pale ones are missing.</summary>
public sealed class AC2_HudDisplay(FoundRow coins, SceneObject buttons) : Component
{
    public const float FlightSeconds = 1.2f;

    public void ActivateBar(int number, Vector2 from) => coins.Find(number, from);

    /// <summary>Nobody steers any more; the row waits for the last coin.</summary>
    public void RemoveButtons() => buttons.Active = false;
}
