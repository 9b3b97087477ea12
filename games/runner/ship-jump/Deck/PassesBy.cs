namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Stands on the ship, goes by with its planks, and comes again after a while.</summary>
sealed class PassesBy(float reach) : Component
{
    protected override void OnFrame()
    {
        JAT2_GameController game = JAT2_GameController.instance;
        if (game.GetPause() || game.m_jesusCutscene) return;
        Object.X -= game.GetGameSpeed() * Time.Delta;
        if (Object.X < -reach) Object.X += 2 * reach;
    }
}
