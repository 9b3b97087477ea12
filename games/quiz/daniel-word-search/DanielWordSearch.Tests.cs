namespace Kelmo.Games.DanielCovaDosLeoes2;

public sealed class DanielWordSearchTests
{
    static DCL_GameManager Game => Scenes.Find<DCL_GameManager>()!;

    /// <summary>Who changes levels.json is told here what went wrong.</summary>
    [Fact]
    public void Each_word_stands_once_in_its_wall_and_the_first_three_walls_are_read_to_the_right()
    {
        using Play play = Play.Game("daniel-word-search");
        Level[] levels = GameFiles.Here.Json<Level[]>("levels.json");
        foreach (var (number, level) in levels.Index())
            foreach (Puzzle puzzle in new[] { level.Pt, level.En, level.Es })
            {
                string where = $"Level {number + 1}, {puzzle.Sentence}";
                Assert.True(puzzle.Words.Count == level.Pictures.Length, $"{where}: not as many words as pictures");
                Assert.True(puzzle.Board.All(row => row.Length == puzzle.Columns), $"{where}: a row is longer than the first one");
                (int X, int Y)[][] places = [.. puzzle.Words.Select(word =>
                {
                    (int X, int Y)[][] found = [.. puzzle.PlacesOf(word)];
                    Assert.True(found.Length == 1, $"{where}: {word} stands there {found.Length} times");
                    return found[0];
                })];
                if (number < 3) Assert.All(places, word => Assert.True(word[1] == (word[0].X + 1, word[0].Y), $"{where}: a word doesn't run to the right"));
                Assert.True(places.SelectMany(it => it).Distinct().Count() == places.Sum(it => it.Length), $"{where}: two words share a letter");
            }
    }

    /// <summary>Letters that only fill the wall can spell something too, and children read in all directions.</summary>
    [Fact]
    public void No_wall_has_a_rude_word_in_any_language_in_any_direction()
    {
        string[] rude =
        [
            "ANUS", "ARSE", "BITCH", "COCK", "CRAP", "CUNT", "DICK", "FUCK", "NAZI", "PISS", "PORN", "RAPE", "SEX", "SHIT", "SLUT", "TITS", "WANK",
            "BOSTA", "BUNDA", "CACETE", "CAGA", "FODA", "MERDA", "PICA", "PORRA", "PUTA", "PUTO", "XOTA",
            "CACA", "COÑO", "CULO", "JODE", "MIERDA", "PAJA", "PENE", "PIJA", "POLLA", "TETA", "VERGA",
        ];
        using Play play = Play.Game("daniel-word-search");
        Assert.Empty(
            from level in GameFiles.Here.Json<Level[]>("levels.json")
            from puzzle in new[] { level.Pt, level.En, level.Es }
            from word in rude
            where puzzle.PlacesOf(word).Any()
            select $"{word} in \"{puzzle.Sentence}\"");
    }

    [Fact]
    public void Who_wipes_over_the_whole_wall_finds_nothing()
    {
        using Play play = Begin();
        Letter[] letters = [.. Game.currentBoard!.Children.OfType<Letter>()];
        play.Down(letters[0].WorldPosition);
        foreach (Letter letter in letters)
        {
            play.Move(Camera.ToScreen(letter.WorldPosition));
            play.Frame();
        }
        play.Up();
        play.Wait(0.5f);
        Assert.DoesNotContain(letters, letter => letter.imFound);
    }

    [Fact]
    public void A_finger_that_begins_too_early_and_stops_too_late_finds_the_word_too()
    {
        using Play play = Begin();
        DCL_AnswerComponent sun = Game.currentBoard!.Words[0];
        Vector2 first = sun.Letters[0].WorldPosition, step = sun.Letters[1].WorldPosition - first;
        play.Drag(first - step, sun.Letters[^1].WorldPosition + step);
        play.Wait(0.7f);
        Assert.True(Game.currentBoard.alreadyFindWordsList[0]);
    }

    [Fact]
    public void A_line_may_begin_beside_the_wall()
    {
        using Play play = Begin();
        IReadOnlyList<Letter> sun = Game.currentBoard!.Words[0].Letters;
        play.Drag(sun[0].WorldPosition - new Vector2(175, 0), sun[^1].WorldPosition);
        play.Wait(0.7f);
        Assert.True(Game.currentBoard.alreadyFindWordsList[0]);
    }

    /// <summary>The last missing letter is touched together with one that was found before.</summary>
    [Fact]
    public void Parts_of_a_word_add_up_in_any_order()
    {
        using Play play = Begin();
        DCL_AnswerComponent moon = Game.currentBoard!.Words[1];
        Draw(play, moon.Letters[3], moon.Letters[2]);
        Assert.Equal(0, Game.currentBoard.numberOfWordsFound);
        Draw(play, moon.Letters[0], moon.Letters[1]);
        Assert.Equal(1, Game.currentBoard.numberOfWordsFound);
        Draw(play, moon.Letters[0], moon.Letters[3]);
        Assert.Equal(1, Game.currentBoard.numberOfWordsFound);
    }

    [Fact]
    public void A_word_can_be_tapped_at_its_two_ends_but_not_by_tapping_all_letters_in_turn()
    {
        using Play play = Begin();
        foreach (Letter letter in Game.currentBoard!.Children.OfType<Letter>()) Tap(letter);
        Assert.DoesNotContain(Game.currentBoard.Words, word => word.Letters.Any(letter => letter.imFound));
        DCL_AnswerComponent moon = Game.currentBoard.Words[1];
        Tap(moon.Letters[3]);
        Tap(moon.Letters[0]);
        Assert.True(Game.currentBoard.alreadyFindWordsList[1]);

        void Tap(Letter letter)
        {
            play.Tap(letter);
            play.Wait(0.7f);
        }
    }

    [Fact]
    public void Praise_waits_until_the_sentence_has_been_heard()
    {
        using Play play = Begin();
        play.Until(() => Game.currentBoard!.HasFoundAllWords, seconds: 10, meanwhile: play.Fairly);
        play.Tap("Say again");
        SpokenText sentence = Scenes.FindAll<SpokenText>().Single(voice => voice.IsSpeaking);
        play.Until(() => !sentence.IsSpeaking, seconds: 20, meanwhile: () => Assert.False(play.Sees("GOOD JOB!")));
        play.Until(() => play.Sees("GOOD JOB!"), seconds: 3);
    }

    [Fact]
    public void The_last_word_stops_the_countdown()
    {
        using Play play = Begin();
        play.Until(() => Game.currentBoard!.numberOfWordsFound == 1, seconds: 10, meanwhile: play.Fairly);
        play.Keep(Key.Tab);                                           // for who does nothing the first clock waits
        play.Wait(Game.timer - 0.7f);                                 // in the last moment
        play.Keep();
        play.Until(() => Game.currentBoard!.HasFoundAllWords, seconds: 0.6f, meanwhile: play.Fairly);
        play.Until(() => play.Sees("GOOD JOB!"), seconds: 3);
        play.Wait(3);
        Assert.False(play.Sees("Time is up!"));
    }

    [Fact]
    public void When_time_is_up_no_line_counts_any_more_and_the_same_level_begins_again()
    {
        using Play play = Begin();
        play.Until(() => Game.currentLevel == 2 && Game.IsPlaying, seconds: 30, meanwhile: play.Fairly);
        play.Tap(new Vector2(0, -340));                               // the clock waits for a move
        play.Until(() => play.Sees("Time is up!"), seconds: 140);
        IReadOnlyList<Letter> god = Game.currentBoard!.Words[0].Letters;
        Assert.True(play.CanTap(god[^1]));                            // it lies beside the panel
        play.Drag(god[^1].WorldPosition, god[0].WorldPosition);
        play.Wait(0.7f);
        Assert.Equal(0, Game.currentBoard.numberOfWordsFound);
        play.Tap("Again");
        play.Until(() => Scenes.Find<DCL_GameManager>() is { IsPlaying: true }, seconds: 20);
        Assert.Equal(2, Game.currentLevel);
    }

    static void Draw(Play play, Letter from, Letter to)
    {
        play.Drag(from, to);
        play.Wait(0.7f);
    }

    static Play Begin()
    {
        Play play = Play.Game("daniel-word-search");
        play.Tap("Play");
        play.Until(() => Scenes.Find<DCL_GameManager>() is { IsPlaying: true }, seconds: 20);
        play.Wait(0.5f);
        return play;
    }
}
