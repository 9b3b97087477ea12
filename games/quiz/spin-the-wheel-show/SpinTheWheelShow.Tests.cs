/*
 * Plays the whole show through the Play driver, mostly the way a child would, by tapping, dragging
 * and waiting until something is true. Begin opens the show for a week and an age and stops where
 * the wheel can be spun. Choose then sends one field straight to the GameManager, so that a test
 * need not wait for the lots. PlayBadly and play.Fairly are handed to play.Until as what to do
 * meanwhile. What counts in the end is read from the manager: its hearts, HasErred and
 * IsAnyGameRunning.
 */
namespace Kelmo.Games.GiraGira;

public sealed class SpinTheWheelShowTests
{
    const string Game = "spin-the-wheel-show";

    /// <summary>Whoever changes a theme's words and pictures may leave too little for a turn.</summary>
    [Fact]
    public void Each_week_that_offers_the_show_has_enough_for_six_turns()
    {
        using Play play = Play.Game(Game);
        AppConstants.Theme[] weeks = [.. GameShelf.Get(Game).OfferedIn];
        Assert.NotEmpty(weeks);
        // Week and age are static and the scene reads them while it is built, so they must be set
        // before the reload.
        foreach (AppConstants.Theme week in weeks)
        {
            (AppController.SELECTED_WEEK, AppController.USER_AGE) = (week, 4);
            Scenes.Reload();
            play.Frame();
            // The stage stays inactive until the title has been left, so the arrow is found only
            // with hiddenToo.
            foreach (MiniGameSlot slot in Scenes.FindAll<GiraGiraArrow>(hiddenToo: true).Single().m_gameSlots)
            {
                // Builds the turn directly, without spinning or playing. The contents are drawn by
                // lot, so a run checks one draw for each field.
                int choices = slot.Turn("Turn").Tree().Count(it => it.Components.Any(part => part is ClickItem or DragPiece));
                // Three is the least for any age, though at four a turn may offer four. The
                // questions are let through whatever the count is.
                Assert.True(choices >= 3 || slot.Sign == Signs.Questions, $"{week}: {slot.MiniGame} has {choices} things to choose from");
            }
        }
    }

    /// <summary>All seven kinds: no week has them all.</summary>
    [Theory, InlineData(24, 3), InlineData(27, 4)]
    public void Each_turn_can_be_won_without_a_mistake(int week, int age)
    {
        // Two weeks are enough for all seven kinds: 24 % 4 = 0 leaves out the letters, 27 % 4 = 3
        // leaves out the fitting. Each field gets a new Play, so no heart or mistake is carried
        // over.
        for (int field = 0; field < 6; field++)
        {
            using Play play = Begin(week, age);
            Choose(play, field);
            play.Until(() => !Show.IsAnyGameRunning, seconds: 90, meanwhile: play.Fairly);
            Assert.False(Show.HasErred, $"{week}: {field}");
        }
    }

    /// <summary>Letters and the story's order cost nothing: who is wrong there tries again.</summary>
    [Theory, InlineData(24, 3), InlineData(27, 4)]
    public void A_wrong_choice_costs_a_heart_where_there_is_one(int week, int age)
    {
        for (int field = 0; field < 6; field++)
        {
            using Play play = Begin(week, age);
            Choose(play, field);
            // Looked up after Choose, since the mini game exists only then. PlayBadly has no wrong
            // move for letters and would play them fairly.
            if (Scenes.Find<MiniGameLigueAsLetras>() is not null) continue;
            play.Until(() => !Show.IsAnyGameRunning, seconds: 90, meanwhile: () => PlayBadly(play));
            Assert.Equal((2, true), (Show.m_lifeController.lifes.Count, Show.HasErred));
        }
    }

    [Fact]
    public void A_double_tap_on_the_task_chooses_nothing()
    {
        using Play play = Begin();
        // The place of a kind on the wheel changes with the week, so the field is looked up by its
        // sign; in week 24 the shadow is field 4. A kind the week lacks gives -1, and Choose fails
        // on that index.
        Choose(play, play.Find<GiraGiraArrow>().m_gameSlots.ToList().FindIndex(slot => slot.Sign == Signs.Shadow));
        SceneObject wrong = Scenes.FindAll<ClickItem>().First(it => !it.IsCorrect).Object;
        // Choose has just tapped Next. After 0.2 seconds a second tap must still find nothing to
        // choose, after 0.7 seconds in all it must.
        play.Wait(0.2f);
        Assert.False(play.CanTap(wrong));
        play.Wait(0.5f);
        Assert.True(play.CanTap(wrong));
    }

    /// <summary>Even the wrong one: only where it is let go counts.</summary>
    [Fact]
    public void A_tap_on_a_picture_that_is_to_be_carried_only_says_what_it_is()
    {
        using Play play = Begin();
        Choose(play, play.Find<GiraGiraArrow>().m_gameSlots.ToList().FindIndex(slot => slot.Sign == Signs.Scene));
        foreach (string tapped in new[] { "Wrong", "Right" })
        {
            play.Until(() => play.CanTap(tapped), seconds: 3);
            play.Tap(tapped);
            play.Wait(0.2f);
            Assert.True(Scenes.Find(tapped)!.Get<SpokenText>().IsSpeaking);
            play.Wait(3);
        }
        // Had a tap been judged like a drop, the wrong picture would have set HasErred, and the
        // right one would no longer be there to tap.
        Assert.Equal((true, false), (play.CanTap("Right"), Show.HasErred));
    }

    /// <summary>The others are still to be read.</summary>
    [Fact]
    public void An_answer_counts_as_soon_as_it_has_been_read()
    {
        using Play play = Begin();
        Choose(play, play.Find<GiraGiraArrow>().m_gameSlots.ToList().FindIndex(slot => slot.Sign == Signs.Questions));
        AnswerCards answers = play.Find<MiniGamePerguntas>().Answers;
        play.Until(() => answers.Active, seconds: 20);
        bool isJudged = false;
        // Taps every tenth of a second, for about six seconds at most, because the moment at which
        // the right answer has been read isn't known here. A card row that has gone deaf is the
        // sign that a tap was accepted, and IsOpen must be false all that time.
        for (int time = 0; time < 60 && !isJudged; time++)
        {
            play.Tap(answers.Right!);
            play.Wait(0.1f);
            isJudged = answers.Cards[0].Parent!.Deaf;
            Assert.False(answers.IsOpen);
        }
        Assert.True(isJudged);
    }

    [Fact]
    public void A_letter_that_the_word_does_not_have_goes_home_with_a_cross_and_the_turn_goes_on()
    {
        using Play play = Begin(week: 27, age: 4);
        Choose(play, Scenes.FindAll<GiraGiraArrow>().First().m_gameSlots.ToList().FindIndex(slot => slot.Sign == Signs.Letters));
        play.Wait(0.5f);
        // No box wants a piece without a Goal, so it is wrong wherever it is dropped.
        SceneObject wrong = Scenes.FindAll<DragPiece>().First(piece => piece.Goal is null).Object;
        Vector2 home = wrong.Position;
        play.Drag(wrong, Scenes.FindAll<DropPlace>().First().Object);
        play.Wait(1);
        Assert.NotNull(Scenes.Find("Error"));
        Assert.Equal(home, wrong.Position);
        play.Until(() => !Show.IsAnyGameRunning, seconds: 60, meanwhile: play.Fairly);
        Assert.Equal(3, Show.m_lifeController.lifes.Count);
    }

    [Theory, InlineData(1, 2), InlineData(2, 3)]
    public void More_than_half_of_the_questions_must_be_right(int right, int hearts)
    {
        using Play play = Begin();
        Choose(play, Scenes.Find<GiraGiraArrow>()!.m_gameSlots.ToList().FindIndex(slot => slot.Sign == Signs.Questions));
        AnswerCards answers = play.Find<MiniGamePerguntas>().Answers;
        // The first answers are right and the rest wrong. One of three is less than half and costs
        // a heart, two of three keep all three hearts.
        for (int question = 0; question < 3; question++)
        {
            play.Until(() => answers.IsOpen, seconds: 40);
            play.Tap(question < right ? answers.Right! : answers.Cards.First(card => card != answers.Right));
        }
        play.Until(() => !Show.IsAnyGameRunning, seconds: 20);
        Assert.Equal(hearts, Show.m_lifeController.lifes.Count);
    }

    /// <summary>Each field once, whatever the lots; the sixth turn ends the show even if it was lost.</summary>
    [Fact]
    public void The_wheel_never_stops_twice_on_a_field_and_the_sixth_turn_ends_the_show()
    {
        using Play play = Begin();
        GiraGiraArrow arrow = play.Find<GiraGiraArrow>();
        for (int turn = 1; turn <= 6; turn++)
        {
            Assert.Null(Scenes.Find<CongratulationsController>());
            play.Until(() => Show.IsAnyGameRunning, seconds: 20, meanwhile: play.Fairly);
            // The arrow calls DisableSelection only after SetSelectedGame, so the field gets a
            // moment to show that it was played.
            play.Wait(0.1f);
            Assert.Equal(turn, arrow.m_gameSlots.Count(slot => slot.Object.Find<Image>()!.Picture == Pictures.Played));
            bool isLast = turn == 6;
            // Five turns are won, so the bad play in the sixth can take one heart at most and the
            // curtain can't come down. After the last turn the scene itself changes, which is why
            // that is waited for instead.
            play.Until(() => isLast ? play.Scene != GameManager.MainScene : !Show.IsAnyGameRunning, seconds: 90, meanwhile: isLast ? () => PlayBadly(play) : play.Fairly);
        }
        play.Celebrate(seconds: 3);
    }

    [Fact]
    public void The_third_lost_heart_brings_the_curtain_down_and_the_next_show_has_three()
    {
        using Play play = Begin();
        // PlayBadly falls back to fair play where nothing wrong can be done, and so it also spins
        // the wheel between the turns.
        play.Until(() => play.Sees("The curtain is down!"), seconds: 300, meanwhile: () => PlayBadly(play));
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.CanTap("Play"), seconds: 2);
        play.Until(() => play.CanTap("Spin"), seconds: 8, meanwhile: play.Fairly);
        Assert.Equal((3, false), (Show.m_lifeController.lifes.Count, Show.HasErred));
    }

    /// <summary>
    /// Asked for anew each time, because every reload builds another manager and a kept one would
    /// show old hearts.
    /// </summary>
    static GameManager Show => GameManager.Instance;

    /// <summary>Spins, reads on, and does the wrong thing wherever there is one.</summary>
    internal static void PlayBadly(Play play)
    {
        // One call makes one move at most, and play.Until repeats it. Next comes first, since an
        // open message box has to be closed before anything else. While the answers aren't open
        // yet, the quiz branch does nothing and waits.
        if (play.CanTap("Next")) play.Tap("Next");
        else if (Scenes.Find<MiniGamePerguntas>() is MiniGamePerguntas quiz)
        {
            if (quiz.Answers.IsOpen) play.Tap(quiz.Answers.Cards.First(card => card != quiz.Answers.Right));
        }
        else if (Scenes.FindAll<ClickItem>().FirstOrDefault(it => !it.IsCorrect)?.Object is SceneObject item)
        {
            if (play.CanTap(item)) play.Tap(item);
        }
        else if (Scenes.Find<MiniGameQualAImagem>() is not null)
        {
            SceneObject wrong = Scenes.FindAll<DragPiece>().First(piece => piece.Goal is null).Object;
            if (play.CanTap(wrong)) play.Drag(wrong, Scenes.Find<DropPlace>()!.Object);
        }
        else play.Fairly();
    }

    /// <summary>As if the arrow had stopped there.</summary>
    static void Choose(Play play, int field)
    {
        // Does what the arrow does at its stop, but without DisableSelection, so the field doesn't
        // count as played.
        Show.SetSelectedGame(play.Find<GiraGiraArrow>().m_gameSlots[field]);
        play.Until(() => play.CanTap("Next"), seconds: 4);
        play.Tap("Next");
    }

    static Play Begin(int week = 24, int age = 3)
    {
        // The show must be running before it can be reloaded, and the reload must follow the new
        // week and age. The wait for Spin covers the second after the tap, the white and the
        // curtains. Whoever calls this disposes of the Play.
        Play play = Play.Game(Game);
        (AppController.SELECTED_WEEK, AppController.USER_AGE) = ((AppConstants.Theme)week, age);
        Scenes.Reload();
        play.Frame();
        play.Tap("Play");
        play.Until(() => play.CanTap("Spin"), seconds: 6);
        return play;
    }
}
