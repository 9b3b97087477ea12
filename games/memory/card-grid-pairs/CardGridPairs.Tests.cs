/*
 * Plays the game through its scenes as a child would and checks clock, cards and panels. Open
 * starts a game, sets the week and lets the fair player reach the wanted level; Turn taps one card
 * and waits until it lies open. The properties at the top look the controller up at each use, so
 * they also hold after a level or scene has changed.
 */
namespace Kelmo.Games.CardGridPairs;

public sealed class CardGridPairsTests
{
    static JPP_UIController Game => Scenes.Find<JPP_UIController>()!;

    /// <summary>
    /// In seconds: a fresh level has 2 * 60 + 30 = 150.
    /// </summary>
    static int Left => Game.min * 60 + Game.sec;

    /// <summary>
    /// An array made at the time of the call; cards that turn later do not change one already
    /// taken.
    /// </summary>
    static JPP_Cards[] Down => [.. Game.Cards.Where(card => !card.IsUp)];

    [Theory, InlineData(30), InlineData(50)]
    public void Who_remembers_the_cards_sees_the_sun_rise(int week)
    {
        using Play play = Open(week: week);
        play.Until(() => Game.levelIndex == 2, seconds: 290, meanwhile: play.Fairly);
        play.Celebrate(seconds: 150);
    }

    /// <summary>The second card of a pair was still turning: the level is lost and stays it, and the next try has its whole time.</summary>
    [Fact]
    public void A_pair_that_comes_too_late_opens_nothing_over_the_end()
    {
        using Play play = Open();
        // Both halves of pair 1: the first and the last card with that id.
        JPP_Cards first = Down.First(card => card.id == 1), twin = Down.Last(card => card.id == 1);
        Turn(play, first);
        // Takes away just what is left, so the time runs out while one card lies open.
        Game.Gain(-Left);
        Assert.True(play.Sees("0:00"));
        play.Tap(twin.Object);
        play.Until(() => play.Sees(Texts.Get("lost")), seconds: 3);
        play.Wait(4);
        Assert.False(Game.descriptionBox.Active);
        play.Tap("Again");
        play.Until(() => Game.Waits, seconds: 1);
        // The whole time, ten cards face down and still the first level.
        Assert.Equal((150, 10, 0), (Left, Down.Length, Game.levelIndex));
    }

    /// <summary>Also as a second pick, after which the first card goes on waiting; and nobody has less than no time.</summary>
    [Theory]
    [InlineData(JPP_Cards.Bonus, 55, 65)]
    [InlineData(JPP_Cards.Penalty, 65, 55)]
    [InlineData(JPP_Cards.Penalty, 6, 0)]
    public void Fire_and_wind_change_the_clock(int special, int before, int after)
    {
        using Play play = Open(level: 2);
        JPP_Cards waits = Down.First(card => card.specialID == 0);
        Turn(play, waits);
        // Brings the clock to the wanted value before the special card is tapped.
        Game.Gain(before - Left);
        JPP_Cards card = Down.First(card => card.specialID == special);
        play.Tap(card.Object);
        play.Until(() => play.Find<PairPicker>().IsFree, seconds: 2);
        // One second may tick away during the turn, hence the range; below zero nothing is
        // allowed.
        Assert.InRange(Left, Math.Max(0, after - 1), after);
        Assert.Equal((true, waits.id), (card.IsUp, Game.OpenId));
        if (after == 0) play.Until(() => play.Sees(Texts.Get("lost")), seconds: 4);
    }

    [Fact]
    public void Grumo_moves_what_lies_face_down_by_two_places()
    {
        using Play play = Open(level: 1);
        JPP_Cards waits = Down.First(card => card.specialID == 0), grumo = Down.Single(card => card.specialID == JPP_Cards.Antagonist);
        Turn(play, waits);
        Vector2 place = waits.Object.Position;
        // Leaves out Grumo, and the waiting card is already up, so these are just the cards that
        // move.
        JPP_Cards[] before = [.. Down.Except([grumo])];
        Vector2[] places = [.. before.Select(card => card.Object.Position)];
        Turn(play, grumo);
        play.Wait(1);
        Assert.Equal(place, waits.Object.Position);
        // Place i now holds the card that lay two further on. With five cards, place 0 gets card 2
        // and place 4 gets card 1.
        for (int i = 0; i < before.Length; i++) Assert.True(Vector2.Distance(places[i], before[(i + 2) % before.Length].Object.Position) < 1);
    }

    /// <summary>The clock stands still while a pair is told, and after the last one for good.</summary>
    [Fact]
    public void A_pair_is_told_and_then_the_level_is_won()
    {
        using Play play = Open();
        // Sorting by id puts partners next to each other and special cards, with id 0, at the end.
        foreach (JPP_Cards card in Down.OrderByDescending(card => card.id).ToArray())
        {
            Turn(play, card);
            // After the second card of a pair the controller waits a second before it opens the
            // box, so the test waits a bit longer than that.
            play.Wait(card.specialID == 0 && Game.OpenId is null ? 1.2f : 0);
            // No box opens after the first card of a pair, nor for a pair that has nothing to
            // tell.
            if (!Game.descriptionBox.Active)
            {
                play.Until(() => Game.Waits || play.Sees(Texts.Get("won")), seconds: 4);
                continue;
            }
            int left = Left;
            play.Wait(4);
            Assert.Equal(left, Left);
            play.Tap("Next");
            play.Until(() => Game.Waits, seconds: 3);
        }
        play.Until(() => play.Sees(Texts.Get("won")), seconds: 3);
        int end = Left;
        play.Wait(3);
        Assert.Equal(end, Left);
    }

    static void Turn(Play play, JPP_Cards card)
    {
        play.Tap(card.Object);
        // A card takes 1 second to turn, so 1.1 sees it open.
        play.Wait(1.1f);
    }

    /// <summary>
    /// The week is set before Play is tapped, so that the deck draws from its story.
    /// </summary>
    static Play Open(int level = 0, int week = 50)
    {
        Play play = Play.Game("card-grid-pairs");
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        play.Tap("Play");
        play.Until(() => Scenes.Find<JPP_UIController>() is { Waits: true }, seconds: 20, meanwhile: play.ReadOn);
        play.Until(() => Game.levelIndex == level && Game.Waits, seconds: 290, meanwhile: play.Fairly);
        return play;
    }
}
