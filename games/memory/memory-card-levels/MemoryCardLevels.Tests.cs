/*
 * Plays the game through its own screens and checks the three levels, a lost round, a restart and
 * each special card. Enter starts from the menu in a given week, Begin reads the preview until the
 * board is open, and Open joins them for tests that need a dealt board. Turn then taps one card
 * and waits for it. Game and Cards are looked up at each use, since a level brings its own cards.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

public sealed class MemoryCardLevelsTests
{
    static JRL1_GameController Game => JRL1_GameController.instance;

    /// <summary>
    /// A new search each time. Keep the result in a variable where the same card is needed after a
    /// level has changed.
    /// </summary>
    static JRL1_CardScript[] Cards => [.. Scenes.FindAll<JRL1_CardScript>()];

    [Theory, InlineData(13), InlineData(31)]
    public void Who_remembers_the_cards_opens_the_tomb(int week)
    {
        using Play play = Enter(week);
        for (int level = 1; level <= JRL1_GameController.Levels; level++)
        {
            Begin(play);
            // The count is (level + 2) squared, a square board with sides of 3, 4 and 5.
            Assert.Equal((level, level * level + 4 * level + 4), (JRL1_GameController.m_level, Cards.Length));      // 9, 16, 25
            // m_playerWon is set as soon as the last card is found, but the result comes after a
            // pause; so the button is awaited too. The limit stays below the 300 seconds of the
            // game's own clock.
            play.Until(() => Game.m_playerWon && play.CanTap("Next"), seconds: 290, meanwhile: play.Fairly);
            // By now the level has gone up and the found cards are back at 0: after level 2 that
            // is (3 - 1 + 0) / 3, the same two thirds as with a full board before.
            Assert.Equal(level / 3f, Game.Progress, 0.001f);
            if (level < JRL1_GameController.Levels) play.Tap("Next");
        }
        play.Celebrate(seconds: 5);
    }

    /// <summary>The last card was still turning when the time was up: the next try takes taps all the same, and has its whole time.</summary>
    [Fact]
    public void A_lost_level_is_dealt_anew()
    {
        using Play play = Open(level: 1);
        play.Tap(Cards[0].Object);
        // m_time counts upwards to 300, so about 1.1 seconds are left. With the 0.4 seconds before
        // the result, the loss shows well within the three allowed below.
        Game.m_time = 298.9f;
        play.Until(() => play.Sees(Texts.Get("lost")), seconds: 3);
        Assert.False(Game.m_playerWon);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.Sees(string.Format(Texts.Get("level"), 1)), seconds: 1);                // its pages come again
        Begin(play);
        Assert.Equal(1, JRL1_GameController.m_level);
        // The clock may already have ticked once when the board is ready, so both readings count
        // as the whole time.
        Assert.True(play.Sees("05:00") || play.Sees("04:59"));
        play.Tap(Cards[0].Object);
        play.Wait(1);
        Assert.True(Cards[0].GetFlipped());
    }

    /// <summary>Pause can be pressed in the very moment in which the last result comes.</summary>
    [Fact]
    public void Begun_anew_after_the_last_level_there_is_one_to_play()
    {
        using Play play = Open(level: 3);
        // Stops once the level number has become 4, which happens in the same step that adds the
        // result. The restart must then bring it back to 3, as there is no fourth board.
        play.Until(() => JRL1_GameController.m_level > JRL1_GameController.Levels, seconds: 290, meanwhile: play.Fairly);
        play.Press(Key.Escape);
        play.Wait(1);
        play.Tap("Restart");
        Begin(play);
        Assert.Equal((JRL1_GameController.Levels, 25), (JRL1_GameController.m_level, Cards.Length));
    }

    [Fact]
    public void The_clock_gives_ten_seconds_and_sends_a_waiting_card_back()
    {
        using Play play = Open(level: 1);
        JRL1_CardScript waits = Cards.First(card => card.GetIndex() > 0), clock = Special(JRL1_GameController.Clock);
        Turn(play, waits);
        float time = Game.m_time;
        Turn(play, clock);
        // The clock takes 10 off the time played while Turn lets about 0.9 seconds pass, so the
        // change is near -9.1.
        Assert.InRange(Game.m_time, time - 10, time - 8);
        // Only the clock counts as found; the waiting card is face down again and adds nothing.
        Assert.Equal((true, false, 1), (clock.GetFinished(), waits.GetFlipped(), Game.m_cardsFlipped));
    }

    [Fact]
    public void Grumo_moves_every_card_that_is_not_yet_found()
    {
        using Play play = Open(level: 2);
        // These two are found before Grumo comes, so that the test also has cards which must stay
        // where they are.
        JRL1_CardScript[] pair = [.. Cards.Where(card => card.GetIndex() == 3)];
        Turn(play, pair[0]);
        Turn(play, pair[1]);
        JRL1_CardScript grumo = Special(JRL1_GameController.Grumo);
        Dictionary<JRL1_CardScript, Vector2> before = Cards.ToDictionary(card => card, card => card.Object.Position);
        Turn(play, grumo);
        play.Wait(1);
        // Found cards keep their exact place and all others leave theirs. Grumo himself stays,
        // being finished before the rest are gathered.
        Assert.All(Cards, card => Assert.Equal(card.GetFinished(), card.Object.Position == before[card]));
        // Every old place holds exactly one card again: the places were exchanged, none lost or
        // doubled.
        Assert.All(before.Values, place => Assert.Single(Cards, card => Vector2.Distance(card.Object.Position, place) < 1));
    }

    /// <summary>A pair, while another card waits; and nothing at all when only special cards are left.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Kiro_shows_a_pair_if_there_is_one(bool isLate)
    {
        using Play play = Open(level: 2);
        // Sorting by number puts partners next to each other, so each two turns make a pair.
        // ToArray fixes that order before the first card is turned.
        if (isLate)
            foreach (JRL1_CardScript card in Cards.Where(card => card.GetIndex() > 0).OrderBy(card => card.GetIndex()).ToArray()) Turn(play, card);
        else Turn(play, Cards.First(card => card.GetIndex() > 0));
        int found = Game.m_cardsFlipped;
        Turn(play, Special(JRL1_GameController.Kiro));
        play.Wait(1);
        // Late, 14 cards are found and Kiro adds only himself, which makes 15. Otherwise it goes
        // from 0 to 3: Kiro and the two he shows.
        Assert.Equal(found + (isLate ? 1 : 3), Game.m_cardsFlipped);
        Assert.Equal(Game.m_cardsFlipped, Cards.Count(card => card.GetFinished()));
        // The waiting card is either part of the shown pair or turned back; it may not stay open
        // alone.
        Assert.DoesNotContain(Cards, card => card.GetFlipped() && !card.GetFinished());
        if (!isLate) return;
        Turn(play, Special(JRL1_GameController.Grumo));                // the last card of all
        play.Until(() => play.Sees(Texts.Get("won")), seconds: 3);
    }

    /// <summary>
    /// Single fails if the number is missing or there twice, so this suits special cards on a board
    /// that has them, not pairs.
    /// </summary>
    static JRL1_CardScript Special(int index) => Cards.Single(card => card.GetIndex() == index);

    static void Turn(Play play, JRL1_CardScript card)
    {
        play.Tap(card.Object);
        play.Wait(0.9f);
    }

    static void Begin(Play play) => play.Until(() => Game.m_playable && Cards.Length > 0, seconds: 20, meanwhile: play.ReadOn);

    static Play Enter(int week)
    {
        Play play = Play.Game("memory-card-levels");
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        play.Tap("Play");
        return play;
    }

    static Play Open(int level)
    {
        Play play = Enter(week: 13);
        Begin(play);
        if (level > 1)
        {
            play.Until(() => Game.m_playerWon && play.CanTap("Next"), seconds: 290, meanwhile: play.Fairly);
            play.Tap("Next");
            Begin(play);
        }
        // The numbers are dealt on the shuffler's first frame, while Begin only waits until cards
        // exist; the tests read GetIndex right after this.
        play.Frame();
        return play;
    }
}
