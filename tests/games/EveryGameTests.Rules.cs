namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>Who can't read and taps everywhere.</summary>
    public sealed class Wild
    {
        [Theory, ClassData(typeof(GamesOfLuck))]
        public void Five_wild_minutes_break_nothing_and_leave_a_way_back(string game, int luck)
        {
            using Play play = Play.Game(game, luck: luck);
            var child = new WildChild(seed: luck);
            for (double until = Time.RealNow + 300; Time.RealNow < until;)          // a wild child also leaves, and comes back
            {
                child.GoWild(play, seconds: 60);
                LeaveAndReturn(play, game);
            }
        }
    }

    /// <summary>Also while something is being said, a panel comes in or a scene changes.</summary>
    public sealed class Leaving
    {
        [Theory, ClassData(typeof(Games))]
        public void The_game_can_be_left_at_any_moment(string game)
        {
            using Play play = Play.Game(game);
            var child = new WildChild(seed: 3);
            for (float seconds = 0.1f; seconds < 20; seconds *= 1.7f)
            {
                child.GoWild(play, seconds);
                LeaveAndReturn(play, game);
            }
            if (GameShelf.Get(game).NewPlayer() is null) return;
            for (int seconds = 3; seconds < 60; seconds *= 3)              // and out of a game that goes well
            {
                PlayOn(play, seconds, HasEnded);
                LeaveAndReturn(play, game);
            }
        }
    }

    /// <summary>The space bar is what small children find first.</summary>
    public sealed class Hammering
    {
        const float Seconds = 90, Apart = 0.4f;

        /// <summary>Who he is, where to build, which flag, when to tap: no key does that for him.</summary>
        static readonly string[] WantsChoice = ["kingdom-quiz-race", "house-on-sand-or-rock", "saul-flag-climb", "lit-button-columns"];

        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_hammers_the_space_bar_comes_into_play_and_passes_no_lost_game(string game)
        {
            using Play play = Play.Game(game);
            EndPanel? lost = null;
            bool hasPlayed = false;
            for (double end = Time.RealNow + Seconds; Time.RealNow < end; play.Wait(Apart - 2 * Clock.FrameSeconds))
            {
                play.Press(Key.Space);
                hasPlayed |= play.CanTap("Pause");
                Assert.True(lost is null || lost == Panel(), $"At {Time.RealNow:0} s he has passed a lost game without seeing it");
                lost = Panel() is { IsLost: true } panel ? panel : null;
            }
            Assert.SkipWhen(!hasPlayed && WantsChoice.Contains(game), "One has to choose first");
            Assert.SkipUnless(hasPlayed || ReachPause(play), NoPause);
            Assert.True(hasPlayed, "He is held up by what comes before the play");
        }
    }

    /// <summary>Small children tap with the whole hand.</summary>
    public sealed class Fingers
    {
        /// <summary>A demonstration talks to a server, which answers now sooner, now later.</summary>
        [Theory, ClassData(typeof(PlayableGames))]
        public void Two_taps_in_one_frame_count_once(string game)
        {
            foreach (bool inPlay in new[] { false, true })
                for (int number = 0; After(inPlay, number, fingers: 1) is string[] once; number++) Assert.Equal(once, After(inPlay, number, fingers: 2));

            // What is seen after a tap on one of the things that can be tapped.
            string[]? After(bool inPlay, int number, int fingers)
            {
                using Play play = Play.Game(game);
                if (inPlay && !ReachPause(play)) return null;
                play.Wait(1);
                SceneObject[] things = [.. Scenes.FindAll<Visual>().Where(visual => visual.Touchable && play.CanTap(visual.Object)).Select(visual => visual.Object).DistinctBy(it => it.Name)];
                if (number >= things.Length) return null;
                Vector2 place = Camera.ToScreen(things[number].Find<Visual>()!.Middle);
                for (int finger = 0; finger < fingers; finger++) play.Down(place, finger);
                play.Frame();
                for (int finger = 0; finger < fingers; finger++) play.Up(finger);
                play.Wait(1);
                return Sight.Everything();
            }
        }
    }

    /// <summary>Nothing goes on behind a pause, and its house leads to the game's first screen.</summary>
    public sealed class Pausing
    {
        [Theory, ClassData(typeof(Games))]
        public void While_the_game_is_paused_nothing_changes_until_the_house_leads_to_its_first_screen(string game)
        {
            using Play play = Play.Game(game);
            Assert.SkipUnless(ReachPause(play), NoPause);
            play.Tap("Pause");
            play.Wait(2);                                                 // its panel has come in
            string[] before = Sight.Everything();
            play.Wait(5);
            Assert.Equal(before, Sight.Everything());
            play.Tap("Leave");                                            // one house, one meaning
            play.Wait(1);
            Assert.Equal(World.Current.Scenes.Game?.First, play.Scene);
        }
    }

    /// <summary>Steps and oars end with who walks and rows.</summary>
    public sealed class Looping
    {
        [Theory, ClassData(typeof(Games))]
        public void No_effect_goes_on_behind_the_pause_or_in_the_menu(string game)
        {
            using Play play = Play.Game(game);
            for (int seconds = 1; seconds < 60; seconds *= 3)
            {
                if (!ReachPause(play)) return;
                PlayOn(play, seconds, HasEnded);
                if (!ReachPause(play)) return;
                Voice[] before = Loops();
                play.Tap("Pause");
                play.Wait(1);
                Assert.Empty(before.Intersect(Loops()));
                play.Tap("Leave");
                play.Wait(1);
                Assert.Empty(before.Intersect(Loops()));
                if (play.Scene == "GameSelection") Shell.Open(GameShelf.Get(game));
            }
        }
    }

    /// <summary>Whose finger still lies on an arrow when the end comes.</summary>
    public sealed class Holding
    {
        [Theory, ClassData(typeof(PlayableGames))]
        public void Nobody_is_steered_behind_an_end_panel(string game)
        {
            foreach (bool plays in new[] { true, false })
                if (AfterTheEnd(plays, holds: true) is string[] seen) Assert.Equal(AfterTheEnd(plays, holds: false), seen);

            // Who doesn't play well only holds the way to the right, until the game is lost. Nothing, if no finger holds anything then.
            string[]? AfterTheEnd(bool plays, bool holds)
            {
                using Play play = Play.Game(game);
                if (!ReachPause(play)) return null;
                var fingers = new Dictionary<Key, int>();
                if (!plays)
                {
                    play.Keep(Key.Right);
                    play.Frame();
                }
                for (double until = Time.RealNow + (plays ? 900 : 200); Time.RealNow < until && !HasEnded();)
                {
                    if (plays) PlayOn(play);
                    HoldButtons(play, fingers);
                    if (!plays && fingers.Count == 0) return null;
                    play.Frame();
                }
                if (fingers.Count == 0 || !HasEnded()) return null;
                play.Keep();
                if (!holds) foreach (int finger in fingers.Values) play.Up(finger);
                play.Wait(1.5f);
                return Sight.Everything();
            }
        }

        /// <summary>Wherever a key is held, a finger lies on its button too.</summary>
        static void HoldButtons(Play play, Dictionary<Key, int> fingers)
        {
            foreach (Key key in fingers.Keys.Where(key => !Input.Held(key)).ToArray())
                if (fingers.Remove(key, out int finger)) play.Up(finger);
            foreach (Key key in new[] { Key.Left, Key.Right, Key.Up, Key.Down, Key.Space }.Where(key => Input.Held(key) && !fingers.ContainsKey(key)))
            {
                if (Scenes.FindAll<Button>().FirstOrDefault(it => (it.Key == key || it.OtherKey == key) && play.CanTap(it.Object)) is not Button button) continue;
                fingers[key] = (int)key;                              // the first finger is the fair player's own
                play.Down(Camera.ToScreen(button.Middle), fingers[key]);
            }
        }
    }

    /// <summary>What the game's own fair player can't win would be unfair to children.</summary>
    public sealed class Winning
    {
        [Theory, ClassData(typeof(PlayableGamesOfLuck))]
        public void Who_plays_well_comes_to_the_party_whatever_lots_are_drawn(string game, int luck)
        {
            using Play play = Play.Game(game, luck: luck);
            if (luck == 2) play.Slip = new(14, -14);                  // small fingers don't stand still,
            if (luck == 3 && !GameShelf.Get(game).CountsEachTap) play.TapsTwice = 3;                    // and tap again
            var ways = new WaysOut();
            var loudness = new Loudness();
            play.Until(() => Scenes.Find<CongratulationsController>() is not null || play.Scene == "GameSelection", seconds: 1500, () =>
            {
                ways.Look(play);
                loudness.Look();
                PlayOn(play);
            });
            Assert.Null(ways.Missing);
            Assert.Null(loudness.Fault);
            play.Until(() => play.Scene == "GameSelection" || play.Scene == World.Current.Scenes.Game?.First, seconds: 11);      // some games begin anew
        }
    }

    /// <summary>Over is over.</summary>
    public sealed class Ending
    {
        [Theory, ClassData(typeof(Games))]
        public void After_the_end_nobody_plays_or_scores(string game)
        {
            using Play play = Play.Game(game);
            if (GameShelf.Get(game).NewPlayer() is null)
            {
                Assert.Empty(GameShelf.Get(game).OfferedIn);              // what children are offered, somebody can play to its end
                return;
            }
            play.Until(HasEnded, seconds: 900, () => PlayOn(play));
            play.Wait(2);                                                 // points have been counted up
            string[] numbers = Sight.Numbers();
            play.Wait(1.5f);
            Assert.Equal(numbers, Sight.Numbers());
            Leave(play);
        }
    }

    /// <summary>Each screen by itself.</summary>
    public sealed class Screens
    {
        [Theory, ClassData(typeof(GamesInAllLanguages))]
        public void No_words_are_cut_off_or_lie_on_others(string game, LocalizationLanguage language)
        {
            using Play play = Play.Game(game, language);
            foreach (string scene in GameShelf.Get(game).Scenes.Names)
            {
                Scenes.Load(scene);
                play.Wait(4);                                             // panels have come in, texts are typed
                if (play.Scene == scene) Assert.Empty(Layout.LastingFaults(play));
            }
        }
    }

    /// <summary>Tutorials, questions, results: what is seen only by who plays.</summary>
    public sealed class Reading
    {
        [Theory, ClassData(typeof(PlayableGamesInAllLanguages))]
        public void What_a_player_reads_on_the_way_is_not_cut_off_either(string game, LocalizationLanguage language)
        {
            const int Looks = 20;
            using Play play = Play.Game(game, language);
            for (int look = 0; look < Looks && !HasEnded(); look++)
            {
                PlayOn(play, seconds: 2, HasEnded);
                Assert.Empty(Layout.LastingFaults(play));
            }
        }
    }
}
