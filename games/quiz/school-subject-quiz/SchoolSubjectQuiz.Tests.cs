/*
 * Plays the quiz from outside, as a child would: the tests tap objects by name, let time pass, and
 * check what is on the screen or in the GameManager's Round. Begin opens a lesson for a week and a
 * language, and each test works on the Play it returns. The selected week is static and shared, so
 * Begin sets it anew before it loads the scene. Waiting with Until ends as soon as its condition
 * holds, and the seconds are the limit.
 */
namespace Kelmo.Games.Marnova;

public sealed class SchoolSubjectQuizTests
{
    [Fact]
    public void Who_knows_every_answer_sees_a_clean_score_and_the_party()
    {
        using Play play = Begin(week: 33);
        // In English a lesson has six questions, as there is no foreign language among its
        // subjects. The score is written with two digits, so six right answers read 06 and no
        // wrong ones 00.
        play.Until(() => play.Sees("06"), seconds: 120, meanwhile: play.Fairly);
        Assert.True(play.Sees("00"));
        play.Wait(2.5f);
        play.Tap("Box");                                              // too early to leave
        play.Wait(0.2f);
        Assert.True(play.Sees("06"));
        play.Celebrate(seconds: 2);
    }

    /// <summary>
    /// Nobody touches anything for longer than a question's time, and still nothing is counted.
    /// Hearing the question again is the first move, which starts the clock. From then on nobody
    /// answers, so each question runs out and the 06 at the end counts wrong answers.
    /// </summary>
    [Fact]
    public void The_clock_waits_for_the_first_move_and_then_leads_through_the_lesson()
    {
        using Play play = Begin(week: 24);
        GameManager game = play.Find<GameManager>();
        play.Wait(game.maxTime + 20);
        Assert.Equal((0, 0), (game.Round.Number, game.Round.WrongAmount));
        play.Tap("Say again");
        play.Until(() => game.Round.WrongAmount == 1, seconds: game.maxTime + 2);
        play.Until(() => play.Sees("06"), seconds: 6 * (game.maxTime + 8));
        play.Celebrate(seconds: 5);
    }

    /// <summary>
    /// Choosing and confirming are two steps: a tap on a card only lays its answer in the window,
    /// and Press has it scored.
    /// </summary>
    [Fact]
    public void Who_was_wrong_sees_the_right_answer_in_the_window_until_the_next_question()
    {
        using Play play = Begin(week: 24);
        play.Until(() => play.CanTap("Answer 1"), seconds: 5);
        QuizRound round = play.Find<GameManager>().Round;
        // Picks a wrong card wherever the right one lies: Answer 2 if the right one is Answer 1,
        // otherwise Answer 1.
        play.Tap(round.RightCard!.Name == "Answer 1" ? "Answer 2" : "Answer 1");
        play.Wait(0.5f);
        // The right answer stands first in Answers, so what is left after Skip(1) is wrong.
        Assert.Contains(round.Pair!.Shown, round.Now.Answers.Skip(1));
        play.Tap("Press");
        play.Wait(1.5f);
        Assert.Equal((0, 1), (round.RightAmount, round.WrongAmount));
        Assert.Equal(round.Now.Right, round.Pair.Shown);
        play.Until(() => round.Number == 1, seconds: 8);
        play.Frame();
        Assert.Null(round.Pair.Shown);
    }

    /// <summary>A question is scored once, also when its time would run out while the sign is still there.</summary>
    [Fact]
    public void An_answer_in_the_last_second_counts_once()
    {
        using Play play = Begin(week: 24);
        GameManager game = play.Find<GameManager>();
        play.Until(() => game.Round.IsOpen && play.CanTap("Answer 1"), seconds: 5);
        play.Tap("Answer 1");
        // Leaves 0.3 seconds on the clock, so that it would run out shortly after Press, within
        // the wait of 5 seconds that follows.
        play.Wait(game.maxTime - 0.3f);
        play.Tap("Press");
        play.Wait(5);
        // One point in all, whether right or wrong, and a single step on to question 1, as the
        // numbers begin at 0.
        Assert.Equal((1, 1), (game.Round.RightAmount + game.Round.WrongAmount, game.Round.Number));
    }

    /// <summary>
    /// Stops right after the first answer is scored, when the step to the next question is still to
    /// come. Had that step outlived Restart, the six seconds of waiting would bring it out as
    /// question 1.
    /// </summary>
    [Fact]
    public void Beginning_again_while_the_sign_is_up_skips_no_question()
    {
        using Play play = Begin(week: 24);
        play.Until(() => play.Find<GameManager>().Round.WrongAmount + play.Find<GameManager>().Round.RightAmount == 1, seconds: 20, meanwhile: play.Fairly);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Restart");
        play.Wait(6);
        // The manager is looked up again, so that the numbers are those of the round now in the
        // scene.
        Assert.Equal((0, 0, 0), (play.Find<GameManager>().Round.Number, play.Find<GameManager>().Round.RightAmount, play.Find<GameManager>().Round.WrongAmount));
    }

    /// <summary>
    /// The names are joined in the order of the round, so a changed order or a missing subject
    /// fails here as well as a wrong name. English has six, the others seven.
    /// </summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese, "Ciências, História, Português, Geografia, Inglês, Educação Cristã, Matemática")]
    [InlineData(LocalizationLanguage.Spanish, "Ciencia, Historia, Español, Geografía, Inglés, Educación Cristiana, Matemáticas")]
    [InlineData(LocalizationLanguage.English, "Science, History, Grammar, Geography, Christian Education, Math")]
    public void Each_subject_has_its_name_in_each_language(LocalizationLanguage language, string names)
    {
        using Play play = Begin(week: 1, language);
        Assert.Equal(names, string.Join(", ", play.Find<GameManager>().Round.Questions.Select(question => Category.GetCorrectName(Category.Of(question)))));
    }

    /// <summary>Science, too, whose number is 0 in Portuguese.</summary>
    [Fact]
    public void The_first_subject_has_a_card()
    {
        using Play play = Begin(week: 1, LocalizationLanguage.Portuguese);
        Assert.True(play.Sees("CIÊNCIAS"));
    }

    /// <summary>A question about words speaks of another animal in each language, and the window shows that one.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.Spanish, "Wolf")]
    [InlineData(LocalizationLanguage.English, "Sheep")]
    public void The_window_shows_what_the_question_speaks_of_in_this_language(LocalizationLanguage language, string drawn)
    {
        using Play play = Begin(week: 24, language);
        // Single also demands that the round has exactly one question about language.
        Question question = play.Find<GameManager>().Round.Questions.Single(question => question.About == "language");
        Assert.Equal(drawn, QuestionTopic.DrawnIn(question, ThemeBook.Now.Things));
    }

    /// <summary>Both quizzes are hushed where others play or sleep. The next game is heard.</summary>
    [Fact]
    public void Whoever_has_hushed_the_quiz_finds_it_silent_at_the_next_visit()
    {
        using Play play = Begin(week: 7);
        Assert.Equal("MV_CLASS_7", play.Scene);
        play.Until(() => play.CanTap("Pause"), seconds: 5);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Mute");
        play.Tap("Leave");
        play.Wait(1);
        play.Tap("Leave");
        play.Until(() => play.Scene == "GameSelection", seconds: 5);
        play.Wait(1);
        // Outside the quizzes the volume is back at 1, though the mute is still remembered: the
        // other quiz opens at 0 below.
        Assert.Equal(1, World.Current.Mixer.Volume);
        Shell.Open(GameShelf.Get("timed-bible-quiz"));
        play.Wait(1);
        Assert.Equal(0, World.Current.Mixer.Volume);
        play.Tap("Play");
        play.Until(() => play.Scene == "VN_CLASS_07" && play.CanTap("Pause"), seconds: 5);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Mute");
        play.Wait(0.1f);
        // The second tap on Mute takes the hush back, in the mixer and in the stored preference.
        Assert.Equal((1, 0), (World.Current.Mixer.Volume, Preferences.GetInt("MUTE")));
    }

    /// <summary>
    /// The week must be set before the scene is loaded, because MV_Menu.Class builds the scene's
    /// name from it: week 7 gives MV_CLASS_7. The caller disposes of the Play.
    /// </summary>
    static Play Begin(int week, LocalizationLanguage language = LocalizationLanguage.English)
    {
        Play play = Play.Game("school-subject-quiz", language);
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        Scenes.Load(MV_Menu.Class);
        play.Frame();
        play.Frame();
        return play;
    }
}
