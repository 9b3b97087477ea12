namespace Kelmo.Games.EliasEliseu2;

/// <summary>Climbs a mountain without a mistake, to tell how long it takes.</summary>
static class Solver
{
    const int TooMany = 100;

    public static int Turns(Board board, int level)
    {
        int at = 0, target = 0, turns = 0;
        while (at < board.Last && turns < TooMany)
        {
            turns++;
            target += Roll.Throw(level).Result;
            int stop = board.Stop(at, target);
            at = board.Lands(stop);
            if (at != stop) target = at;
        }
        return turns;
    }
}
