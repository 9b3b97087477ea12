namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>Looking pays: there is all the time in the world for it, and nobody wins without it.</summary>
    public sealed class Honesty
    {
        /// <summary>Of play, for a way of doing; and so long nothing on the screen may change until it has led nowhere.</summary>
        const float Longest = 150, Stuck = 40;

        /// <summary>Before the play one may only look, and a clock tells how long still: that takes nothing from anybody.</summary>
        static readonly Dictionary<string, float> looksFirst = new() { ["fish-bread-memory"] = 12 };

        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_only_looks_on_loses_nothing_and_who_is_slow_is_not_thrown_out_of_the_first_level(string game)
        {
            using Play play = Play.Game(game);
            Assert.SkipUnless(ReachPause(play), NoPause);
            play.Wait(looksFirst.GetValueOrDefault(game));
            LookOn(play, seconds: 60);
            string level = play.Scene;
            var child = new SlowChild(play, GameShelf.Get(game).NewPlayer()!);
            for (double until = Time.RealNow + Longest; Time.RealNow < until && play.Scene == level && !HasEnded(); play.Frame()) child.Play();
            play.Wait(0.5f);                                              // a panel may have a scene of its own
            Assert.False(IsLost(), "A slow child has lost the first level");
        }

        [Theory, ClassData(typeof(GamesToLookAt))]
        public void Who_never_looks_does_not_win(string game)
        {
            IFairPlayer judge = GameShelf.Get(game).NewPlayer()!;
            for (int number = 0; ; number++)
            {
                using Play play = Play.Game(game);
                if (!ReachPause(play) || BlindChild.All(play).ElementAtOrDefault(number) is not BlindChild child) return;
                Assert.False(Wins(play, child, judge), $"Who {child.Way} wins within {Time.RealNow:0} s");
            }
        }

        static void LookOn(Play play, float seconds)
        {
            play.Keep();
            play.Wait(1);                                             // what the last tap has begun
            Dictionary<string, int> before = Sight.Counts();
            for (double until = Time.RealNow + seconds; Time.RealNow < until; play.Wait(5))
            {
                Assert.Empty(Sight.Counts().Where(now => now.Value < before.GetValueOrDefault(now.Key)).Select(now => $"{now.Key} is down from {before[now.Key]} to {now.Value}"));
                Assert.False(IsLost(), "Who only looks on has lost");
            }
        }

        /// <summary>Where one chooses, a party after a mistake is no win.</summary>
        static bool Wins(Play play, BlindChild child, IFairPlayer judge)
        {
            play.Keep();
            string[] seen = [];
            for (double until = Time.RealNow + Longest, patience = 0; Time.RealNow < until && !IsLost() && play.Scene != "GameSelection";)
            {
                if (Scenes.Find<CongratulationsController>() is not null) return true;
                if (play.CanTap("Next")) play.Tap("Next");
                for (int i = 0; i < 5; i++) child.Act();
                if (judge.HasErred == true) return false;
                string[] now = Sight.Numbers();
                if (!now.SequenceEqual(seen)) patience = Time.RealNow + Stuck;
                if (Time.RealNow > patience) return false;
                seen = now;
            }
            return false;
        }

        static bool IsLost() => Scenes.Find("End panel") is EndPanel { IsLost: true };
    }
}
