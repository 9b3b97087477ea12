/*
 * Plays the game as a finger would: after a first test that reads the boards, each one opens a
 * board by its scene name, taps things, lets time pass and looks at the manager, the loom and the
 * pieces. The waits belong to what is checked, as words move, marks vanish and the strip opens
 * again only after a while. The tests also lean on what the boards hold: in "Game", boxes 0 and 1
 * are one word and box 2 is another.
 */
namespace Kelmo.Games.RoziveZEdarad2;

public sealed class SyllableColouringTests
{
    /// <summary>
    /// Looked up anew at each use, like the strip and the boxes below, so it belongs to the board
    /// that is open now.
    /// </summary>
    static SD2_GameManager Game => Scenes.Find<SD2_GameManager>()!;

    static SD2_AllColorsSetup Colours => (SD2_AllColorsSetup)Scenes.Find("Colours")!;

    static SceneObject[] Boxes => [.. Scenes.Objects().Where(it => it.Name == "Syllable")];

    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Each_board_has_more_words_of_several_classes_and_colours_for_all_of_them(LocalizationLanguage language)
    {
        using Play play = Play.Game("syllable-colouring", language);
        BoardWord[][] boards = BoardWord.ReadBoards(GameFiles.Here.Lines("boards.txt"));
        Assert.Equal([2, 3, 4], boards.Select(board => board.Count(word => !word.IsNonsense)));
        Assert.Equal([0, 1, 1], boards.Select(board => board.Count(word => word.IsNonsense)));
        foreach (BoardWord word in boards.SelectMany(board => board))
        {
            Dye[] suits = [.. Dye.All.Where(dye => SD2_GameManager.Suits(word.SyllableClass, dye.ColorClassification))];
            // A nonsense word must suit no colour at all, so it can never be finished. The check
            // of the pieces below then has nothing to go through for it.
            Assert.Equal(word.IsNonsense ? 0 : 3, suits.Length);
            Assert.All(suits, dye => Assert.Equal(word.Syllables.Count, dye.Pieces));
        }
        // If all real words of a board had the same class, one colour would do for the whole board
        // and nobody would have to count.
        Assert.All(boards, board => Assert.True(board.Where(word => !word.IsNonsense).DistinctBy(word => word.SyllableClass).Count() > 1));
    }

    [Fact]
    public void Without_a_colour_a_tap_paints_nothing()
    {
        using Play play = Open("Game");
        play.Tap(Boxes[0]);
        // The tap did reach the piece, as its class has arrived in the manager; it is only the
        // missing colour that keeps it from being painted.
        Assert.Equal(("dissilaba", ""), (Game.currentSyllableClassification, Game.currentColorClassification));
        Assert.False(Boxes[0].Get<SD2_SyllableBehaviour>().IsPainted);
    }

    /// <summary>The first piece was wrong, then right. When the second one was wrong too, the word began anew, and could never be finished.</summary>
    [Fact]
    public void A_word_that_begins_anew_keeps_the_pieces_that_are_right()
    {
        using Play play = Open("Game");
        SceneObject li = Boxes[0], on = Boxes[1];
        Paint(play, "Grey", li);
        Paint(play, "Grey", li);                                     // counts once
        SD2_WordBehaviour lion = li.Parent!.Get<SD2_WordBehaviour>();
        // One entry for two taps: a piece painted twice must not stand for two, or a word of two
        // pieces would seem complete with one still bare.
        Assert.Equal([false], lion.allSyllablesRight);
        Paint(play, "Red", li);
        Paint(play, "Grey", on);
        // The second piece was wrong, which completes the word and makes it begin anew. Only the
        // entry of the right piece stays in the list.
        Assert.Equal([true], lion.allSyllablesRight);
        play.Wait(2.2f);
        Assert.NotNull(li.Child("Right"));
        Assert.Null(on.Child("Wrong"));
        Assert.False(on.Get<SD2_SyllableBehaviour>().IsPainted);
        // Each push moves the strip by one, so after two of them colours 2 to 7 are seen, counted
        // from 0. The waits outlast the slide of 0.2 seconds.
        play.Tap("More colours");
        play.Wait(0.3f);
        play.Tap("More colours");
        play.Wait(0.3f);
        Paint(play, "Yellow", on);                                    // another colour of the same class
        Assert.Single(Game.allWordsCorrect);
        // Longer than the 2 seconds after which the manager counts the words. That first count
        // finds one of two and shows no panel, so the second word has to bring it.
        play.Wait(2.5f);
        Paint(play, "White", Boxes[2]);
        play.Until(() => play.CanTap("Next"), seconds: 4);
    }

    [Fact]
    public void The_next_word_comes_by_itself_unless_the_child_has_turned_to_another_one()
    {
        using Play play = Open("Game 3");
        Loom loom = (Loom)Scenes.Find("Board")!;
        Paint(play, "Grey", Boxes[0]);
        play.Wait(2);
        Assert.Equal(loom.Ribbons[1], loom.Looked);
        foreach (SceneObject box in loom.Ribbons[1].Boxes) Paint(play, "Lime", box);
        // Comes before the loom has moved on by itself from the finished word. Without this tap
        // ribbon 2 would be next; the check after the wait shows that the late move doesn't take
        // the loom away from ribbon 3.
        play.Tap(loom.Ribbons[3].Boxes[0]);
        play.Wait(2);
        Assert.Equal(loom.Ribbons[3], loom.Looked);
        Assert.True(loom.Looked.Scale.X > loom.Ribbons[2].Scale.X);
    }

    /// <summary>A child's tap often comes twice, and by then another word lies under the finger.</summary>
    [Fact]
    public void A_word_on_the_line_comes_onto_the_loom_before_it_is_painted()
    {
        using Play play = Open("Game 3");
        Loom loom = (Loom)Scenes.Find("Board")!;
        SceneObject cat = loom.Ribbons[0].Boxes[0], honey = loom.Ribbons[2].Boxes[0];
        play.Tap("Red");
        play.Tap(honey);
        // Follows at once, while the other word is still on its way. It must neither turn the loom
        // back nor paint, though a colour is picked.
        play.Tap(cat);
        Assert.Equal(loom.Ribbons[2], loom.Looked);
        play.Wait(0.5f);
        play.Tap(honey);
        Assert.NotNull(honey.Child("Right"));
        Assert.False(cat.Get<SD2_SyllableBehaviour>().IsPainted);
    }

    [Fact]
    public void Balls_lie_on_the_word_until_their_piece_is_woven_and_fall_if_they_are_too_few()
    {
        using Play play = Open("Game");
        play.Tap("Grey");
        play.Wait(1);
        // Red has a ball for each of the two pieces and Grey only one, so the Grey ball is there
        // after one second and gone after three.
        Assert.Single(balls());
        play.Wait(2);
        Assert.Empty(balls());
        play.Tap("Red");
        play.Wait(3);
        // Zip stops at the shorter list, so the two balls are held against the two pieces of the
        // first word and the third box is left out.
        Assert.All(balls().Zip(Boxes), pair => Assert.True(Vector2.Distance(pair.First.WorldPosition, pair.Second.WorldPosition) < 5));
        play.Tap(Boxes[0]);
        play.Wait(0.1f);
        Assert.Single(balls());

        static SceneObject[] balls() => [.. Scenes.Objects().Where(it => it.Name == "Ball")];
    }

    [Fact]
    public void On_later_boards_only_a_wrong_colour_brings_the_balls()
    {
        using Play play = Open("Game 2");
        play.Tap("Red");
        play.Wait(1);
        Assert.Null(Scenes.Find("Ball"));
        play.Tap(Boxes[0]);                                           // one piece, two balls
        play.Wait(0.5f);
        Assert.NotNull(Scenes.Find("Ball"));
    }

    [Fact]
    public void A_word_that_is_wrong_all_over_becomes_fresh_and_waits_until_another_one_was_looked_at()
    {
        using Play play = Open("Game");
        Loom loom = (Loom)Scenes.Find("Board")!;
        SceneObject sun = Boxes[2];
        // Only brings the word onto the loom: no colour is picked yet, so nothing is painted.
        play.Tap(sun);
        play.Wait(0.5f);
        Paint(play, "Red", sun);
        // While a wrong word is being cleared, the strip takes no taps; a new colour can be picked
        // once the word is fresh.
        Assert.False(play.CanTap("Grey"));
        play.Wait(2.5f);
        Assert.Equal((false, loom.Ribbons[0]), (sun.Get<SD2_SyllableBehaviour>().IsPainted, loom.Looked));
        Assert.True(play.CanTap("Grey"));
    }

    /// <summary>Until it is painted anew.</summary>
    [Fact]
    public void A_wrong_piece_keeps_its_colour_and_its_mark_while_another_colour_is_chosen()
    {
        using Play play = Open("Game");
        Paint(play, "Grey", Boxes[0]);
        // The strip is shut for a while after a wrong colour, so the test waits for it. The second
        // piece is still bare, so the word isn't complete and doesn't begin anew.
        play.Until(() => play.CanTap("Red"), seconds: 3);
        play.Tap("Red");
        play.Wait(1);
        Assert.True(Boxes[0].Get<SD2_SyllableBehaviour>().IsPainted);
        Assert.NotNull(Boxes[0].Child("Wrong"));
        play.Tap(Boxes[0]);
        Assert.Null(Boxes[0].Child("Wrong"));
    }

    [Fact]
    public void A_word_that_does_not_exist_shakes_its_colours_off_when_all_of_it_is_painted()
    {
        using Play play = Open("Game 3");
        SceneObject[] nonsense = [.. Boxes.Where(box => box.Get<SD2_SyllableBehaviour>().myWrongWord is not null)];
        Assert.Equal(3, nonsense.Length);
        play.Tap(nonsense[0]);
        play.Wait(0.5f);
        play.Tap("Red");
        // Four taps for three pieces: the last one falls on a piece that is painted already, as a
        // hasty finger would do, and must not leave colour behind.
        foreach (SceneObject box in nonsense.Append(nonsense[0])) play.Tap(box);
        play.Wait(2.2f);
        Assert.All(nonsense, box => Assert.False(box.Get<SD2_SyllableBehaviour>().IsPainted));
        Assert.Empty(Game.allWordsCorrect);
    }

    [Fact]
    public void The_strip_ends_at_both_sides_and_a_colour_out_of_sight_still_paints()
    {
        using Play play = Open("Game");
        play.Tap("Grey");
        Assert.False(play.CanTap("Colours before"));
        // Eight pushes with six colours seen reach the end of a strip of 14. Grey has long left
        // the window by then, and its tab is no longer marked, but the manager keeps its class.
        for (int i = 0; i < 8; i++)
        {
            play.Tap("More colours");
            play.Wait(0.3f);
        }
        Assert.Equal((8, false), (Colours.supportNumber, play.CanTap("More colours")));
        // The first tap brings the word onto the loom, the second one paints it.
        play.Tap(Boxes[2]);
        play.Wait(0.5f);
        play.Tap(Boxes[2]);
        Assert.Single(Game.allWordsCorrect);
    }

    /// <summary>It takes one tray after the other, and taps all that is on the loom.</summary>
    [Fact]
    public void A_child_that_does_not_count_gets_nowhere()
    {
        using Play play = Open("Game");
        for (int i = 0; i < 40; i++)
        {
            SceneObject tray = Colours.currentColors.ElementAt(i % 4);
            play.Until(() => play.CanTap(tray), seconds: 5);
            play.Tap(tray);
            // The list is fixed before the first tap, since a tap can change what may be tapped
            // and which word is looked at.
            foreach (SceneObject box in ((Loom)Scenes.Find("Board")!).Looked.Boxes.Where(play.CanTap).ToArray()) play.Tap(box);
            play.Wait(0.3f);
        }
        Assert.NotEqual(Game.totalNumberOfWords, Game.allWordsCorrect.Count);
    }

    /// <summary>
    /// Waits until the strip takes taps again, for at most 3 seconds, then picks and paints. It
    /// doesn't check the outcome, so wrong colours can be painted with it too.
    /// </summary>
    static void Paint(Play play, string colour, SceneObject box)
    {
        play.Until(() => play.CanTap(colour), seconds: 3);
        play.Tap(colour);
        play.Wait(0.1f);
        play.Tap(box);
        play.Wait(0.1f);
    }

    /// <summary>
    /// Goes straight to a board without the menu or the tutorial, and gives it a second to settle.
    /// The caller owns the play and ends it with using.
    /// </summary>
    static Play Open(string board)
    {
        Play play = Play.Game("syllable-colouring");
        Scenes.Load(board);
        play.Wait(1);
        return play;
    }
}
