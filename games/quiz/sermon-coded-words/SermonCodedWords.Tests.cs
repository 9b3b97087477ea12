/*
 * Plays the game through its own taps and checks the rules of spelling, hints, lamps and clock.
 * Begin starts it with a fixed week, in which lamp 1 is SALT and lamp 5 shares its S; Open and
 * Type tap lamps and stones, and the checks read the controller through Game and Written. Waits
 * run until a state is reached, with a limit in seconds. The tests depend on that week's words, so
 * a change of its board changes what they must type.
 */
using Art;
using Kelmo.Tests.Games;

namespace Kelmo.Games.SermaoDaMontanha;

public sealed class SermonCodedWordsTests
{
    /// <summary>
    /// Looked up at each use, so it is the controller of the scene that is loaded now.
    /// </summary>
    static SDM_GameController Game => Scenes.Find<SDM_GameController>()!;

    /// <summary>
    /// One character for each window, with a space for an empty one. It needs an open house, since
    /// Row is null on the hill.
    /// </summary>
    static string Written => string.Concat(Game.Row!.Boxes.Select(box => box.IsFull ? box.Held[0].Object.Name[0] : ' '));

    [Fact]
    public void Another_word_forgets_the_letters_of_this_one_and_stones_come_only_with_a_word()
    {
        using Play play = Begin();
        Assert.False(play.CanTap("Hint"));
        Open(play, 1);
        Type(play, "SA");
        Open(play, 2);
        Open(play, 1);
        // Four empty windows: leaving destroyed the row, and the new one gets only letters that a
        // solved word has told.
        Assert.Equal("    ", Written);
    }

    /// <summary>Who fills it anyhow gets no more hints for it, also when letters are taken back.</summary>
    [Fact]
    public void A_wrong_word_costs_its_hints_and_can_be_mended()
    {
        using Play play = Begin();
        Open(play, 1);
        Type(play, "SALA");
        // The fourth letter fills the row, so it is judged at once: one mistake, and the hints
        // fall from three to none.
        Assert.Equal((1, 0), (Game.Mistakes, Game.Open!.RemainingHints));
        play.Tap("Take back");
        play.Wait(0.3f);
        Assert.Equal(("SAL ", false), (Written, Scenes.Find("Hint")!.Get<Art.RoundButton>().Interactable));
        Type(play, "T");
        // Open is null also while the solved word is being told; IsPlaying is true again only once
        // the house has closed and the lamp is lit.
        play.Until(() => Game is { IsPlaying: true, Open: null }, seconds: 8);
        Assert.Equal(8, Game.DarkLamps.Count());
    }

    /// <summary>Neither stones nor colours tell which letters were right: else trying all stones would light the town.</summary>
    [Fact]
    public void While_a_wrong_word_stands_there_only_its_last_letter_can_be_taken_back()
    {
        using Play play = Begin();
        Open(play, 1);
        Type(play, "SLAT");
        // S and T are in their right places and L and A aren't, yet all four windows must have the
        // same frame.
        Assert.Single(Game.Row!.Boxes.Select(box => box.Object.Get<Image>().Picture).Distinct());
        // These taps must do nothing, as the row is full and wrong: neither the letters nor the
        // count of mistakes may change.
        Type(play, "SALT");
        Assert.Equal(("SLAT", 1), (Written, Game.Mistakes));
        for (int i = 0; i < 3; i++) play.Tap("Take back");
        play.Wait(0.3f);
        Assert.Equal("S   ", Written);
        Type(play, "ALT");
        play.Until(() => Game is { IsPlaying: true, Open: null }, seconds: 8);
        Assert.Equal((1, 8), (Game.Mistakes, Game.DarkLamps.Count()));
    }

    /// <summary>Later ones are known from their clue, or from hints.</summary>
    [Fact]
    public void Only_the_first_word_shows_its_letters()
    {
        using Play play = Begin();
        Open(play, 1);
        Assert.Equal(4, Shown());
        Type(play, "SALT");
        play.Until(() => Game is { IsPlaying: true, Open: null }, seconds: 8);
        Open(play, 2);
        // Long enough for a help that comes late to show itself, if there were one.
        play.Wait(30);
        Assert.Equal(0, Shown());

        static int Shown() => Game.Row!.Boxes.Count(box => box.Object.Child("Wanted") is not null);
    }

    /// <summary>All lamps would be lost before.</summary>
    [Fact]
    public void Who_cannot_spell_is_soon_shown_which_stone_comes_next()
    {
        using Play play = Begin();
        Open(play, 1);
        Type(play, "SALT");
        play.Until(() => Game is { IsPlaying: true, Open: null }, seconds: 8);
        Open(play, 2);
        play.Until(() => Led.HasLost, seconds: 65, meanwhile: () =>
        {
            // Z can be tapped because the whole alphabet lies there once a word is solved. When
            // the row is full of wrong letters, only time passes.
            if (!Game.IsWrong) play.Tap("Key Z");
            play.Wait(3);
        });
        // Here a wrong letter stands in the row, so the next key is the one that takes it back.
        SceneObject next = Scenes.Objects().OfType<SDM_KeyboardControl>().Single().NextKey;
        play.Until(() => Sight.Hand() is PointingHand hand && Vector2.Distance(hand.Object.WorldPosition, next.WorldPosition) < 20, seconds: 10);
    }

    /// <summary>"Salt" and "sand" share their S: it lies there already, stays when letters are taken back, and no hint is wasted on it.</summary>
    [Fact]
    public void A_solved_word_lays_its_letter_into_the_other_one()
    {
        using Play play = Begin();
        Open(play, 1);
        Type(play, "SALT");
        play.Until(() => Game.IsPlaying, seconds: 8);
        Open(play, 5);
        Assert.Equal("S   ", Written);
        play.Tap("Take back");
        // A hint picks its window at random from the three unshared ones and may hit the same one
        // again, so one to three new letters lie there afterwards. That is why the check asks only
        // for more than the S, and the stones fill what is left.
        for (int hint = 0; hint < 3; hint++)
        {
            play.Tap("Hint");
            play.Wait(0.3f);
        }
        Assert.StartsWith("S", Written, StringComparison.Ordinal);
        Assert.True(Written.Trim().Length > 1);
        foreach (DropPlace box in Game.Row!.Boxes) if (!box.IsFull) play.Tap($"Key {box.Object.Name[^1]}");
        play.Until(() => Game is { IsPlaying: true, IsFree: true }, seconds: 8);
        Assert.Equal(7, Game.DarkLamps.Count());
    }

    /// <summary>There is nothing to do there, and the lamps are out of sight.</summary>
    [Fact]
    public void Out_of_a_house_that_shines_already_one_is_shown_the_way_and_goes_on()
    {
        using Play play = Begin();
        Open(play, 1);
        Type(play, "SALT");
        play.Until(() => Game.IsFree, seconds: 8);
        Open(play, 1);
        // A solved word leaves Open null while the house can still be left, and this is when the
        // hand points to the way back.
        play.Until(() => Scenes.FindAll<PressHere>().Any(hand => hand.Shown is { Name: "Hill" }), seconds: 12);
        play.Until(() => Game.DarkLamps.Count() == 7, seconds: 30, meanwhile: play.Fairly);
    }

    /// <summary>The last word is solved in the last second: the child has won.</summary>
    [Fact]
    public void The_last_word_stops_the_clock()
    {
        using Play play = Begin();
        play.Until(() => Game.DarkLamps.Count() == 1 && Game is { IsPlaying: true, IsFree: true }, seconds: 200, meanwhile: play.Fairly);
        // Nobody plays meanwhile, so the time runs down to the last three seconds with one lamp
        // still dark.
        play.Until(() => SDM_Clock.instance.GetTime() < 3, seconds: 600);
        // Play only goes on in the game's own scene, because the scene changes while this waits.
        play.Until(() => play.Scene == "Victory", seconds: 15, meanwhile: () => { if (play.Scene == "Game") play.Fairly(); });
    }

    [Theory]
    [InlineData(18)]
    [InlineData(36)]
    public void Every_word_can_be_written_with_the_stones(int week)
    {
        using Play play = Play.Game("sermon-coded-words");
        // The week has to be chosen before the board is read.
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        Board board = Board.OfWeek;
        foreach (Clue[] clues in new[] { board.Pt, board.En, board.Es })
        {
            Assert.Equal(9, clues.Length);
            Assert.All(clues, clue => Assert.All(clue.Sentence.Word.ToUpperInvariant(), letter => Assert.Contains(letter, SDM_KeyboardControl.Alphabet)));
            // At most seven different letters, so that of the ten stones at least three don't
            // belong to the word.
            Assert.All(clues, clue => Assert.InRange(clue.Sentence.Word.ToUpperInvariant().Distinct().Count(), 1, SDM_KeyboardControl.Few - 3));
            Assert.All(clues, clue => Assert.NotNull(clue.Look(100)));
            // A shared letter is entered in both words, so two pairs make four words with one
            // entry each.
            Assert.Equal(4, SDM_WordCode.Of(clues).Count(word => word.Shared.Count == 1));
        }
    }

    /// <summary>Who learns to read Spanish or English doesn't know them.</summary>
    [Fact]
    public void Portuguese_letters_lie_there_only_in_Portuguese()
    {
        using Play play = Begin();
        // Until a word is solved, each one gets its own ten stones with a random share of others,
        // so all nine are looked at.
        for (int word = 1; word <= 9; word++)
        {
            Open(play, word);
            Assert.False(play.CanTap("Key Ç") || play.CanTap("Key Ã"));
        }
    }

    static void Open(Play play, int number)
    {
        // The lamps are hidden while a house is open, so the way to another word leads over the
        // hill.
        if (play.CanTap("Hill")) play.Tap("Hill");                    // another word is open
        play.Tap($"Lamp {number}");
        // Longer than the quarter of a second in which the house pops in.
        play.Wait(0.4f);
    }

    static void Type(Play play, string letters)
    {
        foreach (char letter in letters) play.Tap($"Key {letter}");
        play.Wait(0.2f);
    }

    /// <summary>
    /// Returns once the child can play; the caller disposes of it. The week is set before the scene
    /// loads, and the pattern also waits while there is no controller yet.
    /// </summary>
    static Play Begin()
    {
        Play play = Play.Game("sermon-coded-words");
        AppController.SELECTED_WEEK = (AppConstants.Theme)18;
        Scenes.Load("Game");
        play.Until(() => Scenes.Find<SDM_GameController>() is { IsPlaying: true }, seconds: 20, meanwhile: play.ReadOn);
        play.Wait(0.5f);
        return play;
    }
}
