namespace Kelmo.Games.EliasEliseu2;

/// <summary>Climbs a mountain without a mistake, to tell how long it takes.</summary>
static class Solver
{
    const int TooMany = 100;

    public static int Turns(Board board, int level)
    {
        int at = 0, turns = 0;
        while (at < board.Last && turns < TooMany)
        {
            turns++;
            at = board.Lands(board.Stop(at, at + Roll.Throw(level).Result));
        }
        return turns;
    }
}
