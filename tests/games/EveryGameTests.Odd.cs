namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>Whatever somebody has begun, left lying or shut: there is a way on to the party.</summary>
    public sealed class DeadEnds
    {
        /// <summary>Of play: so long it goes on oddly, and then even the longest game is won.</summary>
        const float Oddly = 180, Longest = 1500;

        [Theory, ClassData(typeof(GamesOfOddLuck))]
        public void After_odd_things_the_game_can_still_be_won(string game, int luck)
        {
            using Play play = Play.Game(game, luck: luck);
            var child = new OddChild(play, GameShelf.Get(game), seed: luck);
            child.PlayOddly(Oddly);
            for (double end = Time.RealNow + Longest; !HasWon(); play.Frame())
            {
                child.PlayWell();
                Assert.True(Time.RealNow < end, $"In {game}, luck {luck}, nobody gets out of \"{play.Scene}\" any more. {child.Hindrance} Before: {child.Diary}");
            }
        }
    }
}
