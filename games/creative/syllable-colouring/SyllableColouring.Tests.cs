using Kelmo.Utils.Localization;

namespace Kelmo.Games.RoziveZEdarad2;

public sealed class SyllableColouringTests
{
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
            Assert.Equal(word.IsNonsense ? 0 : 3, suits.Length);
            Assert.All(suits, dye => Assert.Equal(word.Syllables.Count, dye.Pieces));
        }
        Assert.All(boards, board => Assert.True(board.Where(word => !word.IsNonsense).DistinctBy(word => word.SyllableClass).Count() > 1));
    }

    [Fact]
    public void Without_a_colour_a_tap_paints_nothing()
    {
        using Play play = Open("Game");
        play.Tap(Boxes[0]);
        Assert.Equal(("dissilaba", ""), (Game.currentSyllableClassification, Game.currentColorClassification));
        Assert.False(Boxes[0].Get<SD2_SyllableBehaviour>().IsPainted);
    }

    /// <summary>The first piece was wrong, then right. When the second one was wrong too, the word began anew, and could never be finished.</summary>
    [Fact]
    public void A_word_that_begins_anew_keeps_the_pieces_that_are_right()
    {
        using Play play = Open("Game");
        SceneObject li = Boxes[0], on = Boxes[1];
        Paint(play, "Turquoise 1", li);
        Paint(play, "Turquoise 1", li);                                     // counts once
        SD2_WordBehaviour lion = li.Parent!.Get<SD2_WordBehaviour>();
        Assert.Equal([false], lion.allSyllablesRight);
        Paint(play, "Turquoise 2", li);
        Paint(play, "Turquoise 1", on);
        Assert.Equal([true], lion.allSyllablesRight);
        play.Wait(2.2f);
        Assert.NotNull(li.Child("Right"));
        Assert.Null(on.Child("Wrong"));
        Assert.False(on.Get<SD2_SyllableBehaviour>().IsPainted);
        play.Tap("More colours");
        play.Wait(0.3f);
        play.Tap("More colours");
        play.Wait(0.3f);
        Paint(play, "Raspberry 2", on);                                    // another colour of the same class
        Assert.Single(Game.allWordsCorrect);
        play.Wait(2.5f);
        Paint(play, "Raspberry 1", Boxes[2]);
        play.Until(() => play.CanTap("Next"), seconds: 4);
    }

    [Fact]
    public void The_next_word_comes_by_itself_unless_the_child_has_turned_to_another_one()
    {
        using Play play = Open("Game 3");
        Loom loom = (Loom)Scenes.Find("Board")!;
        Paint(play, "Turquoise 1", Boxes[0]);
        play.Wait(2);
        Assert.Equal(loom.Ribbons[1], loom.Looked);
        foreach (SceneObject box in loom.Ribbons[1].Boxes) Paint(play, "Turquoise 2", box);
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
        SceneObject cat = loom.Ribbons[0].Boxes[0], honey = loom.Ribbons[1].Boxes[0];
        play.Tap("Turquoise 2");
        play.Tap(honey);
        play.Tap(cat);
        Assert.Equal(loom.Ribbons[1], loom.Looked);
        play.Wait(0.5f);
        play.Tap(honey);
        Assert.NotNull(honey.Child("Right"));
        Assert.False(cat.Get<SD2_SyllableBehaviour>().IsPainted);
    }

    [Fact]
    public void Balls_lie_on_the_word_until_their_piece_is_woven_and_fall_if_they_are_too_few()
    {
        using Play play = Open("Game");
        play.Tap("Turquoise 1");
        play.Wait(1);
        Assert.Single(balls());
        play.Wait(2);
        Assert.Empty(balls());
        play.Tap("Turquoise 2");
        play.Wait(3);
        Assert.All(balls().Zip(Boxes), pair => Assert.True(Vector2.Distance(pair.First.WorldPosition, pair.Second.WorldPosition) < 5));
        play.Tap(Boxes[0]);
        play.Wait(0.1f);
        Assert.Single(balls());

        static SceneObject[] balls() => [.. Scenes.Objects().Where(it => it.Name == "Ball")];
    }

    /// <summary>It was right before the moment of looking was over.</summary>
    [Fact]
    public void A_piece_painted_right_while_its_word_begins_anew_keeps_its_colour()
    {
        using Play play = Open("Game");
        SceneObject sun = Boxes[2];
        play.Tap(sun);
        play.Wait(0.5f);
        Paint(play, "Turquoise 2", sun);
        Paint(play, "Turquoise 1", sun);
        play.Wait(2.5f);
        Assert.NotNull(sun.Child("Right"));
        Assert.Single(Game.allWordsCorrect);
    }

    [Fact]
    public void A_word_that_does_not_exist_shakes_its_colours_off_when_all_of_it_is_painted()
    {
        using Play play = Open("Game 3");
        SceneObject[] nonsense = [.. Boxes.Where(box => box.Get<SD2_SyllableBehaviour>().myWrongWord is not null)];
        Assert.Equal(3, nonsense.Length);
        play.Tap(nonsense[0]);
        play.Wait(0.5f);
        foreach (SceneObject box in nonsense.Append(nonsense[0])) Paint(play, "Turquoise 2", box);
        play.Wait(2.2f);
        Assert.All(nonsense, box => Assert.False(box.Get<SD2_SyllableBehaviour>().IsPainted));
        Assert.Empty(Game.allWordsCorrect);
    }

    [Fact]
    public void The_strip_ends_at_both_sides_and_a_colour_out_of_sight_still_paints()
    {
        using Play play = Open("Game");
        play.Tap("Turquoise 1");
        Assert.False(play.CanTap("Colours before"));
        for (int i = 0; i < 8; i++)
        {
            play.Tap("More colours");
            play.Wait(0.3f);
        }
        Assert.Equal((8, false), (Colours.supportNumber, play.CanTap("More colours")));
        play.Tap(Boxes[2]);
        play.Wait(0.5f);
        play.Tap(Boxes[2]);
        Assert.Single(Game.allWordsCorrect);
    }

    static void Paint(Play play, string colour, SceneObject box)
    {
        play.Tap(colour);
        play.Wait(0.1f);
        play.Tap(box);
        play.Wait(0.1f);
    }

    static Play Open(string board)
    {
        Play play = Play.Game("syllable-colouring");
        Scenes.Load(board);
        play.Wait(1);
        return play;
    }
}
