namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>
    /// The same game for children who have little in common: what is mended for one of them must not be taken from another.
    /// <code>PLAYERS=/tmp/players dotnet test tests --filter "FullyQualifiedName~Players&amp;DisplayName~water-jump"</code>
    /// writes what they met into table.md of that folder, a row for each, and all that happened into a file of their own.
    /// </summary>
    public sealed class Players
    {
        /// <summary>Seconds of play: the longest game takes ten minutes, and who loses tries again.</summary>
        const float Long = 1500;

        const float LongestSilence = 35, LooksFirst = 3;

        /// <summary>After all has been shown the child paints as it likes.</summary>
        static readonly string[] paintsFreely = ["drawing-easy", "card-maker", "card-maker-weeks", "drawing-advanced"];

        /// <summary>The basket drifts by itself, and the hand comes only when something is in its way.</summary>
        const string DriftsByItself = "river-basket";

        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_does_only_what_the_hand_shows_is_never_left_alone_and_loses_nothing_by_it(string game)
        {
            using Play play = Open(game, ages => ages.First());
            var child = new ObedientChild(play);
            var way = new Witness(play, "obeys", child);
            way.Follow(child.Play, Long);
            Assert.True(way.LostByObeying.Count == 0, string.Join("; ", way.LostByObeying));
            Assert.True(way.Silence.Seconds < LongestSilence || game == DriftsByItself || paintsFreely.Contains(game), $"Nothing was shown for {way.Silence}");
        }

        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_plays_well_is_left_alone(string game) => PlayWell(game, "plays well", play => () =>
        {
            if (Panel() is { IsLost: true } && play.CanTap("Again")) play.Tap("Again");
            else play.Fairly();
        });

        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_plays_well_with_one_finger_is_left_alone_too(string game) =>
            PlayWell(game, "plays well, one finger", play => new OneFinger(play, GameShelf.Get(game).NewPlayer()!).Play);

        /// <summary>At the age of eight, if it is for that. Everybody looks at a level before he begins.</summary>
        static void PlayWell(string game, string who, Func<Play, Action> player)
        {
            using Play play = Open(game, ages => ages.Last());
            Action act = player(play);
            var way = new Witness(play, who);
            int seen = -1;
            way.Follow(() =>
            {
                if (seen == way.Panels || !play.CanTap("Pause")) act();
                else
                {
                    seen = way.Panels;
                    play.Wait(LooksFirst);
                }
            }, Long);
            Assert.True(way.HasWon);
        }

        /// <summary>In the first week in which it is offered.</summary>
        /// <param name="choose">One of the ages for which it is.</param>
        static Play Open(string game, Func<IEnumerable<AppConstants.Age>, AppConstants.Age> choose)
        {
            Play play = Play.Game(game);
            AppController.CURRENT_AGE = choose(Enum.GetValues<AppConstants.Age>().Where(GameShelf.Get(game).IsFor));
            AppController.USER_AGE = (int)AppController.CURRENT_AGE;
            AppController.SELECTED_WEEK = GameShelf.Get(game).OfferedIn.First();
            Scenes.Reload();
            play.Frame();
            return play;
        }
    }
}
