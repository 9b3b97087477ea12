namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>Whatever somebody has begun, shut or left lying: there is a way on to the party.</summary>
    public sealed class DeadEnds
    {
        /// <summary>Seconds of play: so long it goes on oddly, and within the others even the longest game is won.</summary>
        const float Oddly = 180, Longest = 1500;

        /// <summary>Who finds nothing to do for so long is caught, even if a clock sets him free in the end.</summary>
        const float Caught = 150;

        [Theory, ClassData(typeof(PlayableGamesOfLuck))]
        public void After_odd_things_the_game_can_still_be_won(string game, int luck)
        {
            using Play play = Play.Game(game, luck: luck);
            var child = new OddChild(play, GameShelf.Get(game), seed: luck);
            child.PlayOddly(Oddly);
            for (double end = Time.RealNow + Longest; !HasWon(); play.Frame())
            {
                child.PlayWell();
                if (Time.RealNow > end || child.Idle > Caught) Assert.Fail($"Nobody gets on any more in {child}");
            }
        }
    }
}
