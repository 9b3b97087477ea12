/*
 * Plays the whole game through its taps and drags and checks the counts, the token's place and
 * what can be tapped. Begin goes through the menu and the tutorial until the first question is
 * open. Lay then puts the token on a right or a wrong card, and Answer also confirms it and goes
 * on to the next question. The waits between the steps leave time for the moves and for Grumo, as
 * the counts change only at the reveal.
 */
namespace Kelmo.Games.MaiorDoReino2;

public sealed class KingdomQuizRaceTests
{
    /// <summary>
    /// Looked up anew at each use, so after a restart the tests read the new game and not the old
    /// one.
    /// </summary>
    static MRC2_GameManager Game => Scenes.Find<MRC2_GameManager>()!;

    static MRC2_UIManager Ui => Scenes.Find<MRC2_UIManager>()!;

    static MRC2_GrowthManager Growth => Scenes.Find<MRC2_GrowthManager>()!;

    static SceneObject Token => Scenes.Find("Token")!;

    /// <summary>Never below zero, and the fifth wrong answer ends the game at once, over the sign that says so.</summary>
    [Fact]
    public void Five_wrong_answers_end_the_game_and_again_begins_it_anew()
    {
        using Play play = Begin();
        Answer(play, rightly: true);
        Assert.Equal((1, 0), (Growth.m_correctAnswersCount, Growth.m_wrongAnswersCount));
        // The first mistake takes the one right answer back, from 1 to 0, and the other three
        // leave it at 0.
        for (int wrong = 1; wrong <= 4; wrong++) Answer(play, rightly: false);
        Assert.Equal((0, 4), (Growth.m_correctAnswersCount, Growth.m_wrongAnswersCount));
        // Answer can't be used here: it would tap Next, which is not offered after the fifth
        // mistake.
        Lay(play, rightly: false);
        play.Tap("Press");
        // Grumo's moves and the 2.4 s before the panel opens have to fit in here.
        play.Wait(5);
        Assert.True(Scenes.Find("End panel") is EndPanel { IsLost: true } && !play.CanTap("Next"));
        // Five answers went on to the next question, 1 + 5 = 6, and the lost one did not.
        Assert.Equal(6, Game.Number);
        play.Tap("Again");
        play.Until(() => Scenes.Find<MRC2_GameManager>() is { Number: 1 } && Scenes.Find("End panel") is null, seconds: 5);
        Assert.Equal((0, 0), (Growth.m_correctAnswersCount, Growth.m_wrongAnswersCount));
    }

    /// <summary>Who takes the token off its card again can't say yes to an empty card, and who thinks again keeps the question.</summary>
    [Fact]
    public void Nothing_is_confirmed_that_does_not_lie_on_a_card()
    {
        using Play play = Begin();
        Vector2 home = Token.Position;
        string asked = Game.Now.Ask.Now;
        Lay(play, rightly: true);
        play.Drag(Token.WorldPosition, new Vector2(560, 280));
        play.Wait(0.6f);
        Assert.False(play.CanTap("Press"));
        Assert.Equal(home, Token.Position);
        Lay(play, rightly: true);
        // Back starts the same question again while it is still open, so the token goes home and
        // nothing is counted.
        play.Tap("Back");
        play.Wait(0.8f);
        Assert.False(play.CanTap("Press"));
        Assert.Equal((home, asked, 0), (Token.Position, Game.Now.Ask.Now, Growth.m_correctAnswersCount));
    }

    [Fact]
    public void Who_goes_back_from_the_page_can_be_somebody_else()
    {
        using Play play = Play.Game("kingdom-quiz-race");
        play.Tap("Play");
        foreach (string next in new[] { "Child 2", "Back", "Child 3", "Next" })
        {
            play.Until(() => play.CanTap(next), seconds: 10);
            play.Tap(next);
        }
        play.Until(() => Scenes.Find<MRC2_UIManager>() is { IsOpen: true }, seconds: 10);
        // All counts from zero, so index 2 is Child 3.
        Assert.Equal(MRC2_PlayerInfo.All[2], MRC2_GameManager.s_playerInfo);
    }

    [Fact]
    public void After_a_mistake_the_right_answer_lies_beside_the_question()
    {
        using Play play = Begin();
        Lay(play, rightly: false);
        play.Tap("Press");
        play.Wait(2.5f);
        // The first answer of a question is the right one, wherever its card lies.
        Assert.Equal(Game.Now.Answers[0], ((AskedPair)Scenes.Find("Pair")!).Shown);
    }

    /// <summary>Most children tap the answer. Their face goes there, and still nothing is judged before they say yes.</summary>
    [Fact]
    public void A_tap_on_an_answer_sends_the_face_there()
    {
        using Play play = Begin();
        Vector2 home = Token.Position;
        // The second tap moves the token from one card straight to the other, without going home
        // between.
        foreach (bool rightly in new[] { true, false })
        {
            MRC2_AnswerHolder answer = Ui.m_answers.First(it => it.IsCorrect == rightly);
            play.Tap(answer.Object);
            play.Wait(0.8f);
            Assert.True(Room.Of(answer.Object).Contains(Token.WorldPosition) && play.CanTap("Press"));
        }
        play.Tap("Back");
        play.Wait(0.8f);
        Assert.Equal((home, 0), (Token.Position, Growth.m_wrongAnswersCount));
        play.Tap(Ui.m_answers.First(it => it.IsCorrect).Object);
        play.Wait(0.8f);
        play.Tap("Press");
        play.Wait(2.5f);
        Assert.Equal(1, Growth.m_correctAnswersCount);
    }

    [Fact]
    public void Once_confirmed_the_token_stays_until_the_next_question()
    {
        using Play play = Begin();
        Lay(play, rightly: true);
        play.Tap("Press");
        Vector2 lies = Token.WorldPosition;
        // Tried once just after the yes, and below once more when the answer has been revealed and
        // counted.
        play.Drag(lies, new Vector2(560, 280));
        play.Wait(3);
        play.Drag(lies, Ui.m_answers.First(answer => !answer.IsCorrect).Object.WorldPosition);
        play.Wait(0.5f);
        Assert.Equal((lies, 1, false), (Token.WorldPosition, Growth.m_correctAnswersCount, play.CanTap("Press")));
    }

    /// <summary>However often the child changes its mind on one card, three tokens lie side by side.</summary>
    [Fact]
    public void Tokens_never_lie_on_each_other()
    {
        using Play play = Begin();
        // Each new grip gives the place on the card back. Otherwise the fourth drop would ask for
        // a fourth place where there are three.
        for (int drop = 0; drop < 4; drop++) Lay(play, rightly: false);
        play.Tap("Press");
        play.Wait(2);
        Vector2[] places = [Token.WorldPosition, .. Scenes.Objects().Where(it => it.Name == "Paw").Select(it => it.WorldPosition)];
        Assert.Equal(3, places.Length);
        // Each place finds itself at distance 0, so a single hit means that no other token is
        // nearer than 40.
        foreach (Vector2 one in places) Assert.Single(places, other => Vector2.Distance(one, other) < 40);
    }

    /// <summary>Eighteen questions; who loses less than five hearts is greater than nine in the end.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    public void Who_is_wrong_four_times_still_wins(int age)
    {
        using Play play = Begin(age);
        // Ages 3 and 4 take the two different ways of putting the questions together, and both
        // have to give 18.
        Assert.Equal(18, Game.m_quiz.Count);
        // The mistakes come last, where each one really costs a point: 14 - 4 = 10, just above the
        // 9 that are not enough. At the start they would be lost at zero.
        for (int number = 1; number <= 18; number++) Answer(play, rightly: number <= 14);
        play.Until(() => Scenes.Find<MRC2_FinalController>() is not null, seconds: 3);
        play.Celebrate(seconds: 12);
    }

    static Play Begin(int age = 3)
    {
        Play play = Play.Game("kingdom-quiz-race");
        // Has to be set before the game step opens, because the game manager picks its questions
        // by age as it is created.
        AppController.SELECTED_WEEK = (AppConstants.Theme)22;
        AppController.USER_AGE = age;
        // Taps whatever the menu or the tutorial offers at the moment, until the question is open.
        play.Until(() => Scenes.Find<MRC2_UIManager>() is { IsOpen: true }, seconds: 30, meanwhile: () =>
        {
            if (play.CanTap("Play")) play.Tap("Play");
            else if (play.CanTap("Child 2")) play.Tap("Child 2");
            else if (play.CanTap("Next")) play.Tap("Next");
        });
        play.Wait(1);
        return play;
    }

    static void Lay(Play play, bool rightly)
    {
        play.Drag(Token.WorldPosition, Ui.m_answers.First(answer => answer.IsCorrect == rightly).Object.WorldPosition);
        // Longer than the token's slowest flight to its place, 0.35 s.
        play.Wait(0.5f);
    }

    static void Answer(Play play, bool rightly)
    {
        Lay(play, rightly);
        play.Tap("Press");
        // Two paws at 0.3 s each and a pause of 0.3 s bring the reveal after about 0.9 s; the rest
        // is for the verdict and Next.
        play.Wait(2.5f);
        play.Tap("Next");
        play.Wait(0.8f);
    }
}
