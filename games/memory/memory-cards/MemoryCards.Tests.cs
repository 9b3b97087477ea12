/*
 * Plays the game through taps and waiting, as a child would, and checks what is seen and how the
 * cards stand. Most tests go straight to a board with Open, which also lets the deal happen, and
 * then find cards by their numbers, since each run may deal them differently. One test plays from
 * the menu through both boards, and one checks the mixing without a board.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

public sealed class MemoryCardsTests
{
    const string Game = "memory-cards";

    [Fact]
    public void Who_remembers_the_cards_wins_both_boards()
    {
        using Play play = Play.Game(Game);
        play.Tap("Play");
        // Reaching the second board shows that the first was won.
        play.Until(() => play.Scene == "Game2", seconds: 300, meanwhile: play.Fairly);
        play.Celebrate(seconds: 300);
    }

    [Fact]
    public void When_the_time_is_up_the_same_board_is_dealt_anew()
    {
        using Play play = Open("Game2");
        Led.Level = 1;                                                // in the first one the clock waits for who hesitates
        play.Wait(5);
        Assert.True(play.Sees("03:00"));                              // nothing runs out before the first card
        play.Tap(Scenes.FindAll<SM1_CardScript>().First().Object);
        play.Until(() => play.Sees("Time is up!"), seconds: 180);
        Assert.True(play.Sees("00:00"));
        play.Wait(1);
        play.Tap("Again");
        // One second is enough only if the board is dealt at once with a full clock.
        play.Until(() => play.Sees("03:00"), seconds: 1);
        Assert.Equal("Game2", play.Scene);
    }

    [Fact]
    public void Wrong_cards_turn_back_and_a_pair_stops_the_clock_until_its_message_is_closed()
    {
        using Play play = Open("Game1");
        SM1_CardScript[] cards = [.. Scenes.FindAll<SM1_CardScript>()];
        // Each number lies on two cards, so whichever card is neither first nor its twin has
        // another number.
        SM1_CardScript first = cards[0], twin = cards[1..].First(card => card.GetIndex() == first.GetIndex()), other = cards[1..].First(card => card != twin);
        play.Tap(first.Object);
        play.Tap(other.Object);                                       // while the first one is turning
        play.Wait(0.5f);
        // The tap on the other card came while the first was turning and must have been ignored.
        Assert.Equal((true, false), (first.GetFlipped(), other.GetFlipped()));
        play.Tap(first.Object);                                       // lies open already
        play.Tap(other.Object);
        play.Wait(2);
        Assert.Equal((false, false), (first.GetFlipped(), other.GetFlipped()));
        // The flag alone would not show that the back is seen again, so the picture is compared
        // too.
        Assert.Same(first.m_backSide, first.Get<Image>().Picture);

        play.Tap(first.Object);
        play.Wait(0.5f);
        play.Tap(twin.Object);
        play.Wait(1);
        string clock = play.Find<SM1_GameController>().m_timerText.Text;
        // Five seconds would change the text if the clock ran behind the open message.
        play.Wait(5);
        Assert.Equal((true, true, clock), (first.GetFinished(), twin.GetFinished(), play.Find<SM1_GameController>().m_timerText.Text));
        play.Tap("Close");
        // Longer than a second, because the text shows whole seconds only.
        play.Wait(1.5f);
        Assert.NotEqual(clock, play.Find<SM1_GameController>().m_timerText.Text);
    }

    /// <summary>The second card of the last pair is still turning: the board is lost, and stays it.</summary>
    [Fact]
    public void A_pair_that_comes_too_late_opens_nothing_over_the_end()
    {
        using Play play = Open("Game1");
        SM1_CardScript[] cards = [.. Scenes.FindAll<SM1_CardScript>()];
        play.Tap(cards[0].Object);
        play.Wait(0.5f);
        // Leaves 1.1 seconds of the three minutes, so the board ends within the two seconds waited
        // below.
        play.Find<SM1_GameController>().m_time = 178.9f;
        play.Tap(cards[1..].First(card => card.GetIndex() == cards[0].GetIndex()).Object);
        play.Wait(2);
        Assert.True(play.Sees("Time is up!"));
        Assert.Null(Scenes.Find("Message"));
    }

    [Fact]
    public void Every_board_has_two_cards_of_each_pair_it_deals()
    {
        using Play play = Open("Game1");
        // Eight cards need four different pairs. An odd number fails, as 7 draws 3 pairs and gives
        // 6, and too few pairs make Draw throw.
        Assert.All(GameFiles.Here.Json<Dictionary<string, MemoryBoard>>("boards.json").Values, board => Assert.Equal(board.Cards, board.Draw().Distinct().Count() * 2));
    }

    [Theory, InlineData(1), InlineData(2), InlineData(5), InlineData(12)]
    public void Mixed_cards_never_stay_in_their_places(int count)
    {
        using var world = new World();
        int[] list = [.. Enumerable.Range(0, count)];
        MemoryDeal.RandomizeArray(list);
        // Sorted, the list must be the old one: no number lost or doubled.
        Assert.Equal(Enumerable.Range(0, count), list.Order());
        // A single card has no other place to go, so it is exempt.
        Assert.True(count == 1 || list.Index().All(it => it.Index != it.Item));
    }

    static Play Open(string board)
    {
        Play play = Play.Game(Game);
        Scenes.Load(board);
        play.Until(() => play.Scene == board, seconds: 1);
        // One frame more, so that the shuffler has dealt before a test reads the numbers.
        play.Frame();
        return play;
    }
}
