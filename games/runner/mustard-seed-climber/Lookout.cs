namespace Kelmo.Games.GraoMostarda1;

/// <summary>What comes down the branches, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    /// <summary>So far above Nuva a snake matters on her own branch, and so far above and below on the one beside.</summary>
    const float Ahead = 6.5f, Near = 5, Passed = -1.2f;

    /// <summary>-1 when a branch to the left helps now, 1 when one to the right does, or any as a first move; 0 while no snake comes.</summary>
    public static int WayAround()
    {
        if (GM1_HudController.Found is { Move.IsMade: false }) return 1;
        if (GM1_GameController.Found is not { m_winGame: false, m_endGame: false } game || IsFree(game, 0, Ahead)) return 0;
        int inwards = game.m_branchIndex > Tree.Branches / 2 + 1 ? -1 : 1;
        return IsFree(game, inwards, Near) ? inwards : IsFree(game, -inwards, Near) ? -inwards : 0;
    }

    static bool IsFree(GM1_GameController game, int way, float ahead)
    {
        int branch = game.m_branchIndex - 1 + way;
        return branch is >= 0 and < Tree.Branches && !game.m_objToSpawn.Any(it => it.Active && it.Get<GM1_ObstaclesController>() is { m_isSnake: true } snake
            && snake.m_index == branch && snake.GetFallState() && it.Y - game.m_player.Y is var y && y > Passed && y < ahead);
    }
}
