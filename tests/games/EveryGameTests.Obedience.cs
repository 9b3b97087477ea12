namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>
    /// The hand is a promise: who does what it shows, and nothing else, gets on and loses nothing by it.
    /// <code>HAND=/tmp/hand dotnet test tests --no-build --filter "DisplayName~does_what_the_hand_shows&amp;DisplayName~water-jump"</code>
    /// writes what happened into table.md of that folder, one row for each game, and all that the child did into a file of the game's
    /// own. Pictures, named by the second, show where it was left alone.
    /// </summary>
    public sealed class Obedience
    {
        const float Long = 300, WholeGame = 1500, LongestSilence = 35;

        /// <summary>After all has been shown the child paints as it likes.</summary>
        static readonly string[] paintsFreely = ["drawing-easy", "card-maker", "card-maker-weeks", "drawing-advanced"];

        /// <summary>The basket drifts by itself, and the hand comes only when something is in its way.</summary>
        const string DriftsByItself = "river-basket";

        static readonly string? folder = Environment.GetEnvironmentVariable("HAND");
        static readonly System.Threading.Lock writing = new();

        [Theory, ClassData(typeof(PlayableGames))]
        public void Who_does_what_the_hand_shows_is_never_left_alone_and_loses_nothing_by_it(string game)
        {
            using Play play = Open(game);
            var way = new ObedientWay(play, () => Save(play, game));
            way.Go(Long);
            if (folder is not null) Write(game, $"| {game} | {AppController.USER_AGE} | {way} |", way.Diary);
            Assert.True(way.Losses.Count == 0, string.Join("; ", way.Losses));
            Assert.True(way.Silence.Seconds < LongestSilence || game == DriftsByItself || paintsFreely.Contains(game), $"Nothing was shown for {way.Silence}");
        }

        /// <summary>Games whose later levels, or last heart, once led nowhere.</summary>
        [Theory, InlineData("mustard-seed-logs"), InlineData("picture-pairs"), InlineData("ring-tracing-quiz"), InlineData("tower-of-babel")]
        public void Who_goes_on_doing_what_the_hand_shows_wins_in_the_end(string game)
        {
            using Play play = Open(game);
            var way = new ObedientWay(play, () => { });
            way.Go(WholeGame);
            Assert.True(way.HasWon, $"After {WholeGame} s he is still in {play.Scene}: {way}");
        }

        /// <summary>At the youngest age for which it is, in the first week in which it is offered.</summary>
        static Play Open(string game)
        {
            Play play = Play.Game(game);
            AppController.CURRENT_AGE = Enum.GetValues<AppConstants.Age>().First(GameShelf.Get(game).IsFor);
            AppController.USER_AGE = (int)AppController.CURRENT_AGE;
            AppController.SELECTED_WEEK = GameShelf.Get(game).OfferedIn.First();
            Scenes.Reload();
            play.Frame();
            return play;
        }

        static void Save(Play play, string game)
        {
            if (folder is not null) play.Picture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"{game}-{Time.RealNow:0}.png"));
        }

        static void Write(string game, string row, IEnumerable<string> diary)
        {
            File.WriteAllLines(Path.Combine(Directory.CreateDirectory(folder!).FullName, $"{game}.txt"), diary);
            lock (writing)
            {
                string table = Path.Combine(folder!, "table.md");
                if (!File.Exists(table)) File.WriteAllText(table, "| game | age | reached | lost games | hearts lost after obeying | of all | longest time without being shown anything |\n|---|---|---|---|---|---|---|\n");
                File.AppendAllText(table, row + "\n");
            }
        }
    }

    /// <summary>What an obedient child meets on its way through a game.</summary>
    /// <param name="whenLeftAlone">Told once in each long time in which nothing is shown.</param>
    sealed class ObedientWay(Play play, Action whenLeftAlone)
    {
        const float Soon = 1.6f, Look = 0.5f, LeftAlone = 36;

        readonly Dictionary<Art.HeartRow, int> hearts = [];
        readonly ObedientChild child = new(play);
        double quiet = Time.RealNow, nextLook, end;
        int lostGames, lostHearts;
        bool wasLost, isTold;

        public List<string> Losses { get; } = [];

        public (float Seconds, string Where) Silence { get; private set; } = (0, "");

        public IEnumerable<string> Diary => child.Diary;

        public bool HasWon { get; private set; }

        public void Go(float seconds)
        {
            for (end = Time.RealNow + seconds; Time.RealNow < end && !HasWon && play.Scene != "GameSelection"; play.Frame())
            {
                child.Play();
                CountLosses();
                if (Time.RealNow >= nextLook) Listen();
                HasWon = Scenes.Find<CongratulationsController>() is not null || Scenes.Find("Share") is not null;
            }
            end = Time.RealNow;
        }

        public override string ToString() =>
            $"{(HasWon ? $"**party**, {end:0} s" : play.Scene)} | {lostGames} | {Losses.Count}{(Losses.Count > 0 ? $": {Losses[0]}" : "")} | {lostHearts} | {Silence.Seconds:0} s{Silence.Where}";

        /// <summary>While a game goes on by itself, nothing need be shown.</summary>
        void Listen()
        {
            nextLook = Time.RealNow + Look;
            if (child.LastShown > quiet || !Sight.WaitsForChild(play)) (quiet, isTold) = (Time.RealNow, false);
            float silent = (float)(Time.RealNow - quiet);
            if (silent > Silence.Seconds) Silence = (silent, $", from {quiet:0} s on in {play.Scene}");
            if (silent < LeftAlone || isTold) return;
            isTold = true;
            whenLeftAlone();
        }

        void CountLosses()
        {
            foreach (Art.HeartRow row in Scenes.Objects().OfType<Art.HeartRow>())
            {
                int lost = hearts.GetValueOrDefault(row, row.Left) - row.Left;
                hearts[row] = row.Left;
                if (lost <= 0) continue;
                lostHearts += lost;
                if (Time.RealNow - child.Obeyed.When < Soon) Losses.Add($"a heart at {Time.RealNow:0} s in {play.Scene}, after it {child.Obeyed.What}");
            }
            bool isLost = Panel() is { IsLost: true };
            if (isLost && !wasLost) lostGames++;
            wasLost = isLost;
        }
    }
}
