namespace Kelmo.Games.FiguraMaluca;

public sealed class CrazyFigureTests
{
    const string Game = "crazy-figure";
    const int Drums = 24, Televisions = 7;

    /// <summary>Who changes a theme's things.txt is told here when too few of them can stand upright.</summary>
    [Fact]
    public void Each_week_that_offers_the_game_has_five_toys_that_can_be_told_apart()
    {
        var wrong = new List<string>();
        foreach (ThemeRow theme in Themes.All.Where(theme => theme.Games.Contains(Game)))
        {
            using var world = new World();
            AppController.SELECTED_WEEK = theme.Theme;
            int kinds = Week.Now.Figures.Select(toy => toy.Kind).Distinct().Count();
            if (kinds != Week.Toys) wrong.Add($"{theme.Number} {theme.Title.En}: {kinds}");
        }
        Assert.Empty(wrong);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Five_whole_toys_on_the_drums_are_worth_the_maximum(int luck)
    {
        using Play play = Open(Drums, luck);
        play.Until(() => play.Sees("YOU WON 1000 POINTS"), seconds: 120, meanwhile: play.Fairly);
        play.Until(() => play.Sees("YOU REACHED THE MAXIMUM SCORE"), seconds: 600, meanwhile: play.Fairly);
        play.Until(() => play.CanTap("Next"), seconds: 2);
        play.Tap("Next");
        play.Celebrate(seconds: 12);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Five_whole_toys_on_the_televisions_lead_to_the_party(int luck)
    {
        using Play play = Open(Televisions, luck);
        play.Until(() => play.Scene == PartyScene.Name, seconds: 600, meanwhile: play.Fairly);
        play.Wait(1);
        Assert.DoesNotContain(World.Current.Mixer.Playing, voice => voice.Loop);       // the music has stopped
        play.Celebrate(seconds: 20);
    }

    /// <summary>A third of a second after a turn he knows what fits, and needs this long for the tap.</summary>
    [Theory]
    [InlineData(Drums, 0.75f)]
    [InlineData(Televisions, 2)]
    public void A_slow_child_finds_all_toys_too(int week, float seconds)
    {
        using Play play = Open(week);
        Board board = play.Find<Board>();
        play.Until(() => Enumerable.Range(0, Week.Toys).All(board.IsFound), seconds: 300, meanwhile: () =>
        {
            if (!board.TakesTaps || FairPlayer.Next(board) is not Row seen) return;
            play.Wait(seconds);
            if (board.TakesTaps) play.Tap(seen);
        });
    }

    /// <summary>Also when hardly any toys are left: luck alone lets one wait for minutes.</summary>
    [Theory]
    [InlineData(Drums, 5, 6)]
    [InlineData(Televisions, 1, 17)]
    public void Once_a_block_stands_the_others_of_its_toy_come_soon(int week, int luck, float seconds)
    {
        using Play play = Open(week, luck);
        Board board = play.Find<Board>();
        (int Stopped, double Since) last = default;
        play.Until(() => Enumerable.Range(0, Week.Toys).All(board.IsFound), seconds: 400, meanwhile: () =>
        {
            int stopped = board.Rows.Count(row => row.IsStopped);
            if (stopped != last.Stopped || stopped == 0 || !board.TakesTaps) last = (stopped, Time.Now);
            Assert.True(Time.Now - last.Since < seconds, $"{stopped} blocks stand, and for {seconds} s the next one hasn't come");
            play.Fairly();
        });
    }

    [Fact]
    public void Three_blocks_of_Grumo_cost_points_but_never_more_than_there_are()
    {
        using Play play = Open(Drums);
        var board = play.Find<FM_LevelController>();
        play.Until(() => board.score == 1000 && board.TakesTaps, seconds: 120, meanwhile: play.Fairly);
        foreach (int time in new[] { 1, 2 })
        {
            play.Until(() => board.Rows.All(row => row.IsStopped), seconds: 200, meanwhile: () =>
            {
                if (board.TakesTaps && board.Rows.FirstOrDefault(row => row is { IsStopped: false, IsSettled: true, Shown: Board.Grumo }) is Row row) play.Tap(row);
            });
            Assert.Equal(0, board.score);
            play.Until(() => board.TakesTaps, seconds: 4);
        }
        Assert.True(board.HasErred);
    }

    [Theory]
    [InlineData(Drums)]
    [InlineData(Televisions)]
    public void A_second_tap_lets_a_row_go_on(int week)
    {
        using Play play = Open(week);
        Row head = play.Find<Board>().Rows[0];
        play.Tap(head);
        int shown = head.Shown;
        play.Wait(7);
        Assert.Equal(shown, head.Shown);
        play.Tap(head);
        play.Until(() => head.Shown != shown, seconds: 12);
    }

    /// <summary>While a block still slides in, the child means the one before.</summary>
    [Theory]
    [InlineData(0.05f, false)]
    [InlineData(0.25f, true)]
    public void A_tap_stops_what_is_seen(float afterTurn, bool isNew)
    {
        using Play play = Open(Drums);
        Row head = play.Find<Board>().Rows[0];
        int before = head.Shown;
        play.Until(() => head.Shown != before, seconds: 5);
        int shown = head.Shown;
        play.Wait(afterTurn);
        play.Tap(head);
        play.Wait(2);
        Assert.Equal(isNew ? shown : before, head.Shown);
    }

    [Fact]
    public void The_tutorial_begins_again_until_the_child_plays()
    {
        using Play play = Play.Game(Game);
        play.Tap("Play");
        play.Until(() => play.Scene == FIGURA_Tutorial.Name, seconds: 2);
        foreach (int time in new[] { 1, 2 })
        {
            play.Until(() => play.Sees(Texts.Get("header")), seconds: 30);
            play.Until(() => play.Sees(Texts.Get("stop")), seconds: 3.5f);
            play.Until(() => play.Sees(Texts.Get("grumo")), seconds: 15);
        }
        play.Tap("Next");
        play.Until(() => Scenes.Find<Board>() is { TakesTaps: true }, seconds: 8);
    }

    static Play Open(int week, int luck = 1)
    {
        Play play = Play.Game(Game, luck: luck);
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        Shell.Open(GameShelf.Get(Game));                              // again, in that week
        play.Frame();
        Scenes.Load(BoardScene.Name);
        play.Until(() => Scenes.Find<Board>() is { TakesTaps: true }, seconds: 8);
        return play;
    }
}
