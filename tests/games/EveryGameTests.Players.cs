namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>Where somebody runs and jumps, more weeks than the first one are played.</summary>
    sealed class GamesWithWeeks : TheoryData<string, int?>
    {
        public GamesWithWeeks()
        {
            foreach (GameCard card in GameShelf.All.Where(IsPlayable)) Add(card.Key, null);
            foreach (int week in new[] { 12, 17, 23, 26, 35 }) Add("adventure", week);
            foreach (int week in new[] { 6, 15, 20, 33 }) Add("lesson-platformer", week);
        }
    }

    /// <summary>
    /// Each game is played by children who have little in common: what is mended for one of them must not be taken from another.
    /// <code>PLAYERS=/tmp/players dotnet test tests --filter "FullyQualifiedName~Players&amp;DisplayName~water-jump"</code>
    /// writes what they met into table.md of that folder, a row for each, and all that happened into a file of their own.
    /// </summary>
    public sealed class Players
    {
        /// <summary>Seconds of play: the longest game takes ten minutes, and who loses tries again.</summary>
        const float Long = 1500;

        /// <summary>Who only obeys may sit out each clock once before he is led: Joseph's dreams have twenty minutes of them.</summary>
        const float Longest = 2000;

        const float LongestSilence = 35, LooksFirst = 3;

        /// <summary>Led through the first level, and through each one that he has lost; the others he can't win without looking.</summary>
        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_does_only_what_the_hand_shows_gets_on_but_does_not_win_at_once(string game)
        {
            using Play play = Open(game, ages => ages.First());
            var child = new ObedientChild(play);
            var way = new Witness(play, "obeys", child);
            way.Follow(child.Play, Longest);
            Assert.Multiple(
                () => Assert.Empty(way.LostByObeying),
                () => Assert.True(way.Silence.Seconds < LongestSilence || GameShelf.Get(game).LetsAlone, $"Nothing was shown for {way.Silence}"),
                () => Assert.True(way.HasWon || way.Level == 0, $"He was led through the first level, and never gets through level {way.Level}"),
                () => WinsNothingAtOnce(way, game));
        }

        /// <summary>Each time the hand shows something else, and in the end all of it.</summary>
        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_watches_the_hand_for_long_and_then_does_it_all_does_not_win_at_once_either(string game)
        {
            using Play play = Open(game, ages => ages.First());
            var child = new ObedientChild(play, watches: 4);
            var way = new Witness(play, "watches, then obeys", child);
            Assert.True(way.IsOfChoice || !IsIn(game, "quiz", "memory"), "Its fair player must say in HasErred whether something was wrong");
            if (!way.IsOfChoice) return;
            way.Follow(child.Play, Long / 2);
            WinsNothingAtOnce(way, game);
        }

        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_plays_well_is_left_alone(string game) => PlayWell(game, "plays well", play => () =>
        {
            if (Panel() is { IsLost: true } && play.CanTap("Again")) play.Tap("Again");
            else play.Fairly();
        });

        [Theory, ClassData(typeof(GamesWithWeeks))]
        public void Who_plays_well_with_one_finger_is_left_alone_too(string game, int? week) =>
            PlayWell(game, "plays well, one finger", play => new OneFinger(play, GameShelf.Get(game).NewPlayer()!).Play, week);

        /// <summary>A touch screen tells of it as of any finger, which would be in the way in these games.</summary>
        [Theory]
        [InlineData("find-the-items")]
        [InlineData("find-the-items-seven")]
        [InlineData("rich-young-man-coins")]
        [InlineData("river-journey")]
        [InlineData("sower-seed-cannon")]
        public void Who_holds_the_screens_edge_with_a_thumb_is_not_hindered(string game) => PlayWell(game, "holds the edge", play =>
        {
            play.HoldEdge();
            return new OneFinger(play, GameShelf.Get(game).NewPlayer()!).Play;
        });

        /// <summary>At the age of eight, if it is for that. Everybody looks at a level before he begins.</summary>
        static void PlayWell(string game, string who, Func<Play, Action> player, int? week = null)
        {
            using Play play = Open(game, ages => ages.Last(), week);
            Action act = player(play);
            var way = new Witness(play, who + (week is null ? "" : $", week {week}"));
            int seen = -1;
            way.Follow(() =>
            {
                if (seen == way.Tries || !play.CanTap("Pause")) act();
                else
                {
                    seen = way.Tries;
                    play.Wait(LooksFirst);
                }
            }, Long);
            Assert.Multiple(
                () => Assert.True(way.HasWon, $"After {Long} s he is still in {play.Scene}"),
                () => Assert.True(way.Teachers.Count <= 1, $"He is taught the buttons in more than one way: {string.Join(", ", way.Teachers)}"),
                () => Assert.True(way.HelpsLater.Count == 0, $"Nobody need lead him any more, and {way.HelpsLater.Count} times he is shown something"),
                () => Assert.True(way.HelpsAtOnce <= 1, $"{way.HelpsAtOnce} hands at once"),
                () => Assert.True(way.TakenPresses == 0, $"{way.TakenPresses} presses were ended for him"));
        }

        /// <summary>Of a quiz not even the first level: its answers are shown only to who has lost.</summary>
        static void WinsNothingAtOnce(Witness way, string game)
        {
            int[] levels = [.. way.WonAtOnce.Where(level => level > 0 || IsIn(game, "quiz"))];
            Assert.True(levels.Length == 0 || GameShelf.Get(game).TakesAnyTap, $"Without looking he has made no mistake in level {string.Join(", ", levels)}");
        }

        static bool IsIn(string game, params string[] families) => families.Any(family => GameShelf.Get(game).GetType().Assembly.GetName().Name!.EndsWith(family, StringComparison.OrdinalIgnoreCase));

        /// <param name="choose">One of the ages for which it is.</param>
        /// <param name="week">Left out, the first one in which it is offered; before it is offered at all, any.</param>
        static Play Open(string game, Func<IEnumerable<AppConstants.Age>, AppConstants.Age> choose, int? week = null)
        {
            Play play = Play.Game(game);
            AppController.CURRENT_AGE = choose(Enum.GetValues<AppConstants.Age>().Where(GameShelf.Get(game).IsFor));
            AppController.USER_AGE = (int)AppController.CURRENT_AGE;
            AppController.SELECTED_WEEK = (AppConstants.Theme?)week ?? GameShelf.Get(game).OfferedIn.FirstOrDefault(Themes.All.First().Theme);
            Scenes.Reload();
            play.Frame();
            return play;
        }
    }
}
