namespace Kelmo.Games.MurosDeJerico;

public sealed class JerichoTrumpetsTests
{
    const string Game = "jericho-trumpets";

    static MJ1_LevelController Level => MJ1_LevelController.instance;

    [Fact]
    public void Seven_right_answers_bring_the_wall_down()
    {
        using Play play = Play.Game(Game);
        var lengths = new List<int>();
        for (int level = 0; level < 7; level++)
        {
            MyTurn(play);
            lengths.Add(Level.notesPlayed.Length);
            play.Until(() => Level.GetLevelIndex() == level + 1, seconds: 12, meanwhile: play.Fairly);
            if (level < 6) play.Until(() => play.CanTap("Next"), seconds: 3);
            Assert.Equal(level == 5, play.Sees("One more to go!"));
        }
        Assert.Equal([3, 4, 5, 5, 5, 5, 5], lengths);
        play.Until(() => play.Scene == "Victory", seconds: 2);
        play.Until(() => play.Sees("I trust God"), seconds: 3);
        play.Celebrate(seconds: 10);
    }

    /// <summary>A child who always taps the same trumpet, again and again: there is always something left to answer.</summary>
    [Fact]
    public void Every_third_mistake_makes_the_sequence_shorter_but_never_empty()
    {
        using Play play = Play.Game(Game);
        var lengths = new List<int>();
        while (lengths.Count < 10)
        {
            MyTurn(play);
            lengths.Add(Level.notesPlayed.Length);
            int wrong = (Level.notesPlayed[0] - '0' + 1) % 7;
            play.Until(() => play.CanTap("Again"), seconds: 12, meanwhile: () => { if (Level.Listens) play.Tap($"Trumpet {wrong}"); });
            play.Wait(0.5f);
            play.Tap("Again");
        }
        Assert.Equal([3, 3, 3, 2, 2, 2, 1, 1, 1, 1], lengths);
        MyTurn(play);
        play.Until(() => play.CanTap("Next"), seconds: 5, meanwhile: () => { if (Level.Listens) play.Fairly(); });
        MyTurn(play);
        Assert.Equal(2, Level.notesPlayed.Length);
    }

    [Fact]
    public void After_a_mistake_each_wrong_note_is_marked()
    {
        using Play play = Play.Game(Game);
        MyTurn(play);
        string blown = Level.notesPlayed;
        int always = blown[0] - '0';
        play.Until(() => play.CanTap("Again") || play.CanTap("Next"), seconds: 12, meanwhile: () =>
        {
            if (Level.Listens) play.Tap($"Trumpet {(Level.notesHit == "" ? always : (always + 1) % 7)}");
        });
        string played = $"{always}{(always + 1) % 7}{(always + 1) % 7}";
        SceneObject rows = Level.mistake.Child("Rows")!;
        Assert.Equal(blown.Zip(played).Count(pair => pair.First != pair.Second), rows.Children.Count(it => it.Name == "Wrong"));
    }

    [Fact]
    public void A_tap_counts_only_in_the_childs_turn()
    {
        using Play play = Play.Game(Game);
        play.Tap("Play");
        play.Until(() => Level.notesPlayed.Length == 2, seconds: 8);
        play.Tap("Trumpet 3");
        MyTurn(play);
        Assert.Equal("", Level.notesHit);
    }

    /// <summary>However fast or slowly a child plays, and though it taps each trumpet twice over: the right notes are right.</summary>
    [Theory, InlineData(0.4f, false), InlineData(0.9f, false), InlineData(1.6f, false), InlineData(0.4f, true), InlineData(1.1f, true)]
    public void Each_child_plays_at_its_own_pace(float pause, bool tapsTwice)
    {
        using Play play = Play.Game(Game);
        for (int level = 1; level <= 3; level++)
        {
            MyTurn(play);
            foreach (char note in Level.notesPlayed)
            {
                play.Tap($"Trumpet {note}");
                play.Wait(0.12f);
                if (tapsTwice) play.Tap($"Trumpet {note}");
                play.Wait(pause);
            }
            play.Until(() => play.CanTap("Next"), seconds: 5);
            Assert.Equal((level, 0), (Level.GetLevelIndex(), Level.errors));
        }
    }

    /// <summary>A second press on the way on must not blow a second sequence into the first.</summary>
    [Fact]
    public void Only_one_sequence_is_blown_at_a_time()
    {
        using Play play = Play.Game(Game);
        MyTurn(play);
        play.Until(() => play.CanTap("Next"), seconds: 12, meanwhile: play.Fairly);
        Vector2 next = play.PlaceOf("Next");
        play.Tap(next);
        play.Tap(next);
        play.Wait(0.5f);
        MJ1_UIController.instance.Memorize();
        MyTurn(play);
        Assert.Equal(4, Level.notesPlayed.Length);
    }

    /// <summary>Reads on until the trumpets have blown and the child may answer.</summary>
    static void MyTurn(Play play)
    {
        if (play.CanTap("Play")) play.Tap("Play");
        play.Wait(1);                                                 // a panel may have come up
        if (play.CanTap("Next")) play.Tap("Next");
        play.Until(() => MJ1_UIController.instance.canPlay && Level.notesHit == "", seconds: 20);
    }
}
