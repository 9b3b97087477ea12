using Kelmo.Tests.Games;

namespace Labirinto;

public sealed class WaterToWineMazeTests
{
    const string Game = "water-to-wine-maze";

    /// <summary>Who changes mazes.txt is told here what went wrong.</summary>
    [Fact]
    public void In_each_maze_everything_can_be_reached_and_no_wolf_looks_at_the_start_or_at_the_jar()
    {
        using Play play = Play.Game(Game);
        for (int number = 0; number < 3; number++)
        {
            GameManager game = Begin(play, number);
            Maze maze = game.m_currentLevel!.Maze;
            Assert.Empty(new Ways(maze.Field).Lost('@').Except("1234abcd"));
            Assert.NotEmpty(play.Find<Lookout>().Plan());
            foreach (char sign in "@J")
                for (float time = 0; time < 20; time += 0.1f)         // there and back
                    Assert.All(Scenes.FindAll<EnemyBehaviour>(), wolf =>
                        Assert.False(Lookout.IsInLight(wolf, maze.Field, Ways.PlaceOf(maze.Field.PlaceOf(sign)), time), $"In maze {number + 1} a wolf sees '{sign}'"));
        }
    }

    [Fact]
    public void Who_is_seen_is_back_at_the_start_and_so_are_the_drops()
    {
        using Play play = Play.Game(Game);
        GameManager game = Begin(play, 0);
        int drops = Scenes.FindAll<WhenTouched>().Count;
        play.Press(Key.Right, 0.6f);
        Assert.Equal(1, Manager.DropsGet);
        game.m_player.WorldPosition = game.m_currentLevel!.Maze.Field.PlaceOf('3') - new Vector2(1, 0);
        play.Until(() => game.Wolf.IsShown, seconds: 12);
        EnemyBehaviour wolf = play.Find<EnemyBehaviour>();
        (Vector2 there, float until) = (wolf.Object.WorldPosition, wolf.UntilLook);
        play.Wait(3);                                                 // it neither walks nor looks behind its own screen
        Assert.Equal((there, until), (wolf.Object.WorldPosition, wolf.UntilLook));
        play.Tap("Again");
        play.Wait(0.1f);
        Assert.Equal(0, Manager.DropsGet);
        Assert.True(play.Sees("x0"));
        Assert.Equal(drops, Scenes.FindAll<WhenTouched>().Count);
        Assert.Equal(game.m_currentLevel.GetSpawnPoint(), game.m_player.WorldPosition);
    }

    [Fact]
    public void Who_begins_a_maze_anew_keeps_the_drops_of_earlier_ones_and_none_counts_twice()
    {
        using Play play = Play.Game(Game);
        GameManager game = Begin(play, 0);
        play.Press(Key.Right, 0.6f);
        Answer(play, game, isRight: true);
        play.Until(() => play.Sees("LEVEL 2/3") && game.IsPlaying, seconds: 4);
        play.Press(Key.Right, 0.6f);
        Assert.Equal(2, Manager.DropsGet);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Restart");
        play.Until(() => play.Sees("x1"), seconds: 3);
        Assert.Equal((1, 1), (Manager.LevelToPlay, Manager.DropsGet));
    }

    /// <summary>It may be another child.</summary>
    [Fact]
    public void Who_goes_on_in_a_later_maze_is_shown_the_way_there()
    {
        using Play play = Play.Game(Game);
        Manager.LevelToPlay = 1;
        Scenes.Load("LabirintoMenu");
        play.Wait(1);
        Begin(play, 1);
        play.Until(() => Scenes.FindAll<PressHere>().Any(help => help.Shown is not null), seconds: 5);
    }

    [Fact]
    public void Between_two_looks_the_wolf_notices_nobody()
    {
        using Play play = Play.Game(Game);
        GameManager game = Begin(play, 0);
        play.Press(Key.Right, 0.1f);
        EnemyBehaviour wolf = play.Find<EnemyBehaviour>();
        play.Until(() => wolf.UntilLook is > 1 and < 1.8f, seconds: 3);
        game.m_player.WorldPosition = wolf.PlaceIn(0.3f);             // it runs into him
        play.Wait(0.8f);
        Assert.False(game.Wolf.IsShown);
    }

    [Fact]
    public void A_wrong_answer_asks_again_and_a_right_one_leads_to_the_next_maze()
    {
        using Play play = Play.Game(Game);
        GameManager game = Begin(play, 0);
        Answer(play, game, isRight: false);
        play.Until(() => game.HasErred && Scenes.Find<QuizController>() is { Answers.IsOpen: true }, seconds: 3);
        Assert.Equal(0, Manager.LevelToPlay);
        Answer(play, game, isRight: true);
        play.Until(() => play.Sees("LEVEL 2/3"), seconds: 4);
        Assert.Equal(1, Scenes.FindAll<JarBehaviour>().Count(jar => jar.IsFull));
    }

    [Fact]
    public void Whom_the_wolf_has_sent_back_still_has_to_answer_by_himself()
    {
        using Play play = Play.Game(Game);
        GameManager game = Begin(play, 0);
        Led.Loses();
        game.OnGetJar();
        play.Until(() => Scenes.Find<QuizController>() is { Answers.IsOpen: true }, seconds: 3);
        play.Wait(12);
        Assert.Empty(Scenes.FindAll<Art.PointingHand>());
        Answer(play, game, isRight: false);
        play.Until(() => Scenes.Find<QuizController>() is { Answers.IsOpen: true } && Scenes.FindAll<Art.PointingHand>().Any(), seconds: 15);
    }

    /// <summary>The finger that chose the answer may lie there for long.</summary>
    [Fact]
    public void A_finger_that_is_still_held_does_not_close_the_board()
    {
        using Play play = Play.Game(Game);
        GameManager game = Begin(play, 0);
        game.OnGetJar();
        play.Until(() => Scenes.Find<QuizController>() is { Answers.IsOpen: true }, seconds: 3);
        play.Wait(0.5f);
        play.Tap(play.Find<QuizController>().Answers.Right!);
        play.Down(new Vector2(-600, 300), 1);
        play.Wait(3);
        Assert.True(play.Sees("Well done!"));
        play.Up(1);
        play.Frame();
        play.Tap(new Vector2(-600, 300));
        play.Until(() => Scenes.Find<QuizController>() is null, seconds: 1);
    }

    /// <summary>Also for who plays the game again and again, whatever was answered before.</summary>
    [Fact]
    public void No_question_comes_twice_until_all_were_asked_and_there_is_always_another()
    {
        using Play play = Play.Game(Game);
        Quiz quiz = Begin(play, 0).m_currentGameQuiz;
        for (int round = 0; round < 2; round++)
        {
            var asked = new HashSet<Question>();
            do
            {
                Question next = quiz.Draw();
                Assert.True(asked.Add(next));
                quiz.RuntimeQuestions.Remove(next);
            }
            while (quiz.RuntimeQuestions.Count > 0);
            Assert.True(asked.Count >= 3);
        }
    }

    /// <summary>Whatever it sees it does most of a second later.</summary>
    [Fact]
    public void A_slow_child_gets_through_the_first_maze()
    {
        using Play play = Play.Game(Game);
        Begin(play, 0);
        var child = new SlowChild(play, new FairPlayer());
        play.Until(() => Manager.LevelToPlay == 1, seconds: 150, child.Play);
    }

    /// <summary>The game may be played again and again while the program runs.</summary>
    [Fact]
    public void After_the_last_maze_comes_the_party_and_all_begins_anew()
    {
        using Play play = Play.Game(Game);
        GameManager game = Begin(play, 2);
        Answer(play, game, isRight: true);
        play.Until(() => play.Scene == "EndScene", seconds: 5);
        Assert.Equal((0, 0), (Manager.LevelToPlay, Manager.DropsGet));
        play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 30, play.Fairly);
    }

    static GameManager Begin(Play play, int level)
    {
        Manager.LevelToPlay = level;
        Scenes.Load("Game");
        play.Wait(1);
        while (play.CanTap("Next"))
        {
            play.Tap("Next");
            play.Wait(0.6f);
        }
        return play.Find<GameManager>();
    }

    static void Answer(Play play, GameManager game, bool isRight)
    {
        game.OnGetJar();
        play.Until(() => Scenes.Find<QuizController>() is { Answers.IsOpen: true }, seconds: 3);
        play.Wait(0.5f);
        AnswerCards answers = play.Find<QuizController>().Answers;
        play.Tap(answers.Cards.First(card => card == answers.Right == isRight));
        play.Until(() => play.CanTap("Next"), seconds: 3);
        play.Wait(0.5f);
        play.Tap("Next");
    }
}
