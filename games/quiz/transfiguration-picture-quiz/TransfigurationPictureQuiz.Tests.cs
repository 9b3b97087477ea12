namespace Kelmo.Games.TransfiguracaoJesus2;

public sealed class TransfigurationPictureQuizTests
{
    static TJ2_GameController Game => TJ2_GameController.instance;

    static TJ2_QuestionController Asks => TJ2_QuestionController.instance;

    /// <summary>The seventh right answer doesn't end it, the eighth does; a second tap on the right card counts nothing.</summary>
    [Fact]
    public void Eight_puffs_must_go_and_each_answer_counts_once()
    {
        using Play play = Begin();
        for (int gone = 1; gone <= TJ2_GameController.Puffs; gone++)
        {
            play.Until(() => Asks.Hud.IsOpen, seconds: 30, meanwhile: play.Fairly);
            Vector2 right = Camera.ToScreen(Asks.Hud.Right!.WorldPosition);
            play.Tap(right);
            play.Tap(right);
            play.Tap(right);
            play.Until(() => Asks.IsHubOpen || Game.m_finalImage.Active, seconds: 4);
            Assert.Equal((gone, gone == TJ2_GameController.Puffs, 0), (Game.m_questionCounter, Game.m_finalImage.Active, Asks.Mistakes));
        }
        play.Wait(4.8f);
        Assert.Equal("Game", play.Scene);
        play.Until(() => play.Scene == ClosingStory.Name, seconds: 1);
        play.Celebrate(seconds: 30);
    }

    /// <summary>The clock ends at 00:00 and stays there; opened anew, the same question has its whole time. The third miss takes no heart.</summary>
    [Fact]
    public void Three_questions_without_an_answer_lose()
    {
        using Play play = Begin();
        for (int miss = 1; miss <= 3; miss++)
        {
            play.Tap("Puff 3");
            play.Until(() => Asks.Hud.IsOpen, seconds: 30);
            play.Wait(0.2f);
            Assert.True(play.Sees("00:44"));
            play.Until(() => Asks.Mistakes == miss, seconds: TJ2_QuestionController.Seconds);
            Assert.True(play.Sees("00:00"));
            play.Wait(3);
            Assert.Equal((Math.Max(1, 3 - miss), miss), (Game.m_lives, Asks.Mistakes));
            if (miss == 3) break;
            play.Tap("Again");
            play.Wait(0.6f);
        }
        Assert.NotNull(Scenes.Find<GameOverModal>());
        Assert.False(Asks.m_timesUpHud.IsActive);
        play.Tap("Again");
        play.Until(() => TJ2_GameController.Found is { m_lives: 3, m_questionCounter: 0 }, seconds: 5);
    }

    /// <summary>An answer in the last second stops the clock: its time must not run out as well while the mark is seen.</summary>
    [Fact]
    public void A_wrong_answer_in_the_last_second_is_one_miss_and_the_puff_asks_again()
    {
        using Play play = Begin();
        play.Tap("Puff 1");
        play.Until(() => Asks.Hud.IsOpen, seconds: 30);
        play.Until(() => play.Sees("00:01"), seconds: TJ2_QuestionController.Seconds);
        play.Tap(Asks.Hud.Right!.Parent!.Children.First(card => card != Asks.Hud.Right));
        play.Wait(3);
        Assert.Equal((2, 1), (Game.m_lives, Asks.Mistakes));
        Assert.False(Asks.IsHubOpen);
        play.Tap("Again");
        play.Wait(0.6f);
        Assert.True(Asks.IsHubOpen && play.CanTap("Puff 1"));
    }

    /// <summary>At six and seven the answers are read aloud after it: none of them, and no earlier question, is said again in its place.</summary>
    [Fact]
    public void Each_question_is_said_to_its_end()
    {
        using Play play = Begin();
        for (int asked = 0; asked < 3; asked++)
        {
            TJ2_PieceScript puff = play.Find<TJ2_PieceScript>();
            play.Tap(puff.Object);
            Voice? said = null;
            play.Until(() => (said = World.Current.Mixer.Playing.FirstOrDefault(voice => voice.Clip.TakesTurns)) is not null, seconds: 2);
            play.Until(() => !said!.IsPlaying, seconds: 15);
            Assert.Equal((puff.Question.Ask.Now, true), (said!.Clip.Name, said.Position >= said.Clip.Seconds));
            play.Until(() => Asks.IsHubOpen, seconds: 30, meanwhile: play.Fairly);
        }
    }

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    public void Each_age_has_eight_questions(int age)
    {
        using Play play = Play.Game("transfiguration-picture-quiz");
        AppController.USER_AGE = age;
        Scenes.Load("Game");
        play.Wait(0.1f);
        Assert.Equal(TJ2_GameController.Puffs, Scenes.FindAll<TJ2_PieceScript>().Select(piece => piece.Question).Distinct().Count());
    }

    static Play Begin()
    {
        Play play = Play.Game("transfiguration-picture-quiz");
        Scenes.Load("Game");
        play.Until(() => TJ2_QuestionController.Found is { IsHubOpen: true } && play.CanTap("Puff 1"), seconds: 5);
        return play;
    }
}
