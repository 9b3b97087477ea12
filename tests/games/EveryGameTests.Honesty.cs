namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>Looking pays: there is all the time in the world for it, and nobody wins without it.</summary>
    public sealed class Honesty
    {
        /// <summary>Of play, for a way of doing: longer than the longest game. So long nothing on the screen may change until it has led nowhere.</summary>
        const float Longest = 200, Stuck = 40;

        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_only_looks_on_loses_nothing_and_who_is_slow_is_not_thrown_out_of_the_first_level(string game)
        {
            using Play play = Play.Game(game);
            Assert.SkipUnless(ReachPause(play), NoPause);
            play.Wait(GameShelf.Get(game).LooksFirst);
            LookOn(play, seconds: 60);
            string level = play.Scene;
            var child = new SlowChild(play, GameShelf.Get(game).NewPlayer()!);
            for (double until = Time.RealNow + GameShelf.Get(game).EasySeconds; Time.RealNow < until && play.Scene == level && !HasEnded(); play.Frame()) child.Play();
            play.Wait(0.5f);                                              // a panel may have a scene of its own
            Assert.False(IsLost(), "A slow child has lost the first level");
        }

        /// <summary>A next level may be looked at first too, and so may a new try of one that was lost.</summary>
        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_only_looks_on_after_a_panel_loses_nothing_either(string game)
        {
            foreach (bool plays in new[] { true, false })
            {
                using Play play = Play.Game(game);
                Assert.SkipUnless(ReachPause(play), NoPause);
                for (int panels = 0; panels < 2 && ComeToPanel(play, plays) && LeadOn(play); panels++)
                {
                    play.Wait(GameShelf.Get(game).LooksFirst);
                    LookOn(play, seconds: 60);
                }
            }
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

        /// <summary>With good play to the end of a level, and with a single press to where its time is up.</summary>
        static bool ComeToPanel(Play play, bool plays)
        {
            if (!plays) play.Press(Key.Tab);
            for (double until = Time.RealNow + 2 * Longest; Time.RealNow < until && Panel() is null && Scenes.Find<CongratulationsController>() is null; play.Frame())
                if (plays) play.Fairly();
            return Panel() is not null;
        }

        /// <summary>From a panel, past all that is told, to where one plays again. After the last level there is no such place.</summary>
        static bool LeadOn(Play play)
        {
            const float Told = 60, Quiet = 3;                         // seconds: all of it at most, and nothing more comes after so long
            play.Keep();
            play.Tap(IsLost() ? "Again" : "Next");
            for (double end = Time.RealNow + Told, quiet = Time.RealNow; Time.RealNow < end && Scenes.Find<CongratulationsController>() is null; play.Frame())
            {
                if (play.FirstToTap("Play", "Next") is string way) play.Tap(way);
                else if (play.CanTap("Pause"))
                {
                    if (Time.RealNow > quiet + Quiet) return true;
                    continue;
                }
                quiet = Time.RealNow;
            }
            return false;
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

        static bool IsLost() => Panel() is { IsLost: true };
    }
}
