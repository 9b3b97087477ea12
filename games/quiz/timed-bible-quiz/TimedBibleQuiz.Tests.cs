/*
 * Plays the quiz from outside, as a child would, and checks what is seen and counted. Each test
 * starts with Begin, which loads the game scene of a week, and then taps, waits, or lets the round
 * answer for it. Until goes on until its condition holds, within a limit of seconds, while Wait
 * lets a set time pass. The tests lean on the names of scene objects such as "Tower", "Gap",
 * "Answer 1" and "Press", so renaming one of those breaks them.
 */
namespace Kelmo.Games.Tavurin;

public sealed class TimedBibleQuizTests
{
    [Fact]
    public void Who_knows_the_story_builds_a_tower_for_each_answer()
    {
        using Play play = Begin(week: 32);
        // Answers over and over until the score appears, so the test needn't know when a card can
        // be tapped.
        play.Until(() => play.Sees("YOUR SCORE:"), seconds: 200, meanwhile: () => play.Find<VN_GameManager>().Round.AnswerWith(play));
        Assert.True(play.Sees("CORRECT: 10") && play.Sees("INCORRECT: 0"));
        // The score panel sets up one tower for each right answer, and a heap for each wrong one.
        Assert.Equal(10, Scenes.Objects().Count(it => it.Name == "Tower"));
        play.Wait(1);
        play.Tap("Next");
        play.Celebrate(seconds: 3);
    }

    /// <summary>Hears the question and every answer, and thinks a while. The youngest are meant to get through.</summary>
    [Theory]
    [InlineData(31, LocalizationLanguage.Spanish)]
    [InlineData(4, LocalizationLanguage.Portuguese)]
    public void A_slow_child_answers_everything_in_time(int week, LocalizationLanguage language)
    {
        using Play play = Begin(week, language);
        QuizRound round = play.Find<VN_GameManager>().Round;
        for (int question = 0; question < round.Questions.Count; question++)
        {
            // Waiting for the number keeps the loop in step with the game; otherwise a tap could
            // still hit the question before.
            play.Until(() => round.Number == question && play.CanTap("Answer 1"), seconds: 12);
            play.Wait(1);
            play.Until(() => !round.IsReading, seconds: 10);
            // Taps each of the three once to hear it, then goes back to the first, which "Press"
            // confirms. With 2.5 seconds each, that takes ten seconds per question.
            foreach (string answer in new[] { "Answer 1", "Answer 2", "Answer 3", "Answer 1" })
            {
                play.Tap(answer);
                play.Wait(2.5f);
            }
            play.Wait(4);
            play.Tap("Press");
        }
        play.Wait(8);
        // Only the number of answers counts here, as the first card may be right or wrong.
        Assert.Equal(round.Questions.Count, round.RightAmount + round.WrongAmount);
    }

    /// <summary>Its place is still growing when the first card can be tapped.</summary>
    [Fact]
    public void Whoever_chooses_at_once_sees_the_answer_in_its_place()
    {
        using Play play = Begin(week: 24);
        play.Until(() => play.CanTap("Answer 1"), seconds: 8);
        play.Tap("Answer 1");
        play.Wait(1);
        // The answer is a child of the gap, so its position is measured from there: a length near
        // 0 means that it has arrived.
        Assert.InRange(Scenes.Find("Gap")!.Child("Answer")!.Position.Length(), 0, 2);
    }

    /// <summary>Its place hops for joy while the answer is still on its way.</summary>
    [Fact]
    public void Whoever_confirms_at_once_sees_the_answer_in_its_place()
    {
        using Play play = Begin(week: 24);
        play.Until(() => play.CanTap("Answer 1"), seconds: 8);
        play.Tap(play.Find<VN_GameManager>().Round.RightCard!);
        play.Wait(0.1f);
        // Confirms a tenth of a second after the tap, while the card is still moving.
        play.Tap("Press");
        play.Wait(0.7f);
        Assert.InRange(Scenes.Find("Gap")!.Child("Answer")!.Position.Length(), 0, 2);
    }

    /// <summary>The time runs out while the sign is still there: one end, and the answer counts.</summary>
    [Fact]
    public void The_game_ends_once_and_keeps_what_was_right()
    {
        using Play play = Begin(week: 24);
        VN_GameManager game = play.Find<VN_GameManager>();
        play.Until(() => game.IsRunning, seconds: 6);
        play.Wait(0.1f);
        play.Press(Key.Space);                                        // the sand waits for the first move
        // Stops just before the end, so that the right answer below falls into the last second.
        play.Until(() => game.timeText.Text == "00:01", seconds: 400);
        play.Until(() => game.Round.RightAmount == 1, seconds: 1, meanwhile: () => game.Round.AnswerWith(play));
        // Long enough for the sign to go and the time to run out, so that a second end would show
        // up.
        play.Wait(12);
        Assert.True(play.Sees("CORRECT: 1"));
        Assert.Single(Scenes.Objects(), it => it.Name == "Gameover");
        // Still the first question: the end of the time has kept the next one from coming.
        Assert.Equal(0, game.Round.Number);
    }

    [Fact]
    public void Beginning_again_gives_a_full_glass_and_a_full_clock()
    {
        using Play play = Begin(week: 24);
        // Gets one answer right first, so that there is a count, and sand that has run, for the
        // restart to clear.
        play.Until(() => play.Find<VN_GameManager>().Round.RightAmount == 1, seconds: 90, meanwhile: () => play.Find<VN_GameManager>().Round.AnswerWith(play));
        play.Wait(8);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Restart");
        play.Wait(5);
        VN_GameManager game = play.Find<VN_GameManager>();
        Assert.Equal((0, 0, "0/10"), (game.Round.Number, game.Round.RightAmount, game.progress.Text));
        // A little sand may have run since the restart, hence a range and not exactly 0.
        Assert.InRange(game.Sand.Share, 0, 0.01f);
    }

    /// <summary>
    /// The week must be set before the scene is loaded, because the scene picks its story while it
    /// is built. The caller disposes of the Play.
    /// </summary>
    static Play Begin(int week, LocalizationLanguage language = LocalizationLanguage.English)
    {
        Play play = Play.Game("timed-bible-quiz", language);
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        Scenes.Load(VN_Menu.Class);
        play.Frame();
        play.Frame();
        return play;
    }
}
