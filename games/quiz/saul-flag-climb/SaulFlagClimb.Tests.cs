/*
 * Plays the game from outside, with taps, keys and waiting, and compares what the manager, the
 * stage and the scenes then show. A test starts with Begin, which opens the game and goes straight
 * to one level, and Choose gives a right or wrong answer through the cards. Levels are won by a
 * direct call to Congratulations where the answers don't matter. Each test owns its Play and
 * disposes of it at the end.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

public sealed class SaulFlagClimbTests
{
    /// <summary>
    /// Looked up anew at each use, because loading a scene brings another manager; one that was
    /// kept would be that of the old level.
    /// </summary>
    static HSJ1_GameManager Game => Scenes.Find<HSJ1_GameManager>()!;

    /// <summary>The pushes carry him up, down and to each of the five sockets, the last one far away.</summary>
    [Fact]
    public void Each_flag_takes_four_to_seven_seconds_and_is_planted_at_its_place()
    {
        using Play play = Begin(1);
        for (int flag = 0; flag < HSJ1_GameManager.SubLevels; flag++)
        {
            play.Until(() => Game.kiroBehaviour.IsClimbing, seconds: 20, meanwhile: play.Fairly);
            double from = Time.Now;
            // No fair player helps here: once begun, the climb must come to its end by itself.
            play.Until(() => Game.currentSubLevel == flag + 1, seconds: 9);
            Assert.InRange(Time.Now - from, 3.5, 7.5);
            Assert.Equal(flag + 1, Game.flagHolders.Count(holder => holder.Child("Flag")!.Active));
            // The count may only rise when he is back on the road, to within a hundredth.
            Assert.InRange(Game.kiroBehaviour.Object.Y, Wall.Ground - 0.01f, Wall.Ground + 0.01f);
            play.Wait(0.3f);
        }
        play.Until(() => play.Scene == "SelectLevel", seconds: 5, meanwhile: play.Fairly);
    }

    /// <summary>A question whose words were changed would lose its drawing.</summary>
    [Fact]
    public void Each_question_is_drawn_for_who_cannot_read_it()
    {
        using Play play = Begin(1);
        // A line that can't be read throws and fails the test too, instead of being left out.
        Assert.All(Question.Read(GameFiles.Here.Lines("questions.txt"), fault => throw fault), question => Assert.True(Moments.Has(question), question.Ask.En));
    }

    /// <summary>A second tap during the climb, or while the cross is seen, must neither start another climb nor cost another heart.</summary>
    [Fact]
    public void Nothing_counts_between_a_verdict_and_the_panels_button()
    {
        using Play play = Begin(1);
        Choose(play, isRight: false);
        for (int i = 0; i < 5; i++)
        {
            // The taps go along the row of cards, at x -400, -150, 100, 350 and 600.
            play.Tap(new Vector2(-400 + i * 250, -230));
            play.Press(Key.Enter);
        }
        play.Until(() => play.CanTap("Again"), seconds: 5);
        // One of three hearts is gone and one mistake counted, however often was tapped, and the
        // same flag is still to be won.
        Assert.Equal((2, 1, 0), (Game.life, Game.Mistakes, Game.currentSubLevel));
        play.Wait(0.6f);
        play.Tap("Again");
        play.Wait(2);
        Choose(play, isRight: true);
        for (int i = 0; i < 5; i++) play.Tap(new Vector2(-400 + i * 250, -230));
        play.Until(() => play.CanTap("Next"), seconds: 9);
        Assert.Equal((2, 1, 1), (Game.life, Game.Mistakes, Game.currentSubLevel));
    }

    /// <summary>
    /// Each round ends with "Again", but the third time it is the button of the end panel, which
    /// loads the level from the start. That is why three hearts are back at the end.
    /// </summary>
    [Fact]
    public void The_third_wrong_card_loses_the_level_and_it_begins_anew()
    {
        using Play play = Begin(2);
        for (int wrong = 1; wrong <= 3; wrong++)
        {
            Choose(play, isRight: false);
            play.Until(() => play.CanTap("Again"), seconds: 5);
            play.Wait(0.8f);
            // The pattern is false for a missing panel as well, so this also proves that two
            // mistakes don't lose the level.
            Assert.Equal(wrong == 3, Scenes.Find("End panel") is EndPanel { IsLost: true });
            play.Tap("Again");
            play.Wait(2);
        }
        Assert.Equal(("Gameplay_2", 3, 0), (play.Scene, Game.life, Game.currentSubLevel));
    }

    [Fact]
    public void A_card_is_heard_to_its_end_before_the_question()
    {
        using Play play = Begin(1);
        SpokenText words = Game.Stage.Tree().OfType<AnswerCards>().Single().Find<SpokenText>()!;
        play.Until(() => play.CanTap(Game.Stage.Right!), seconds: 2);
        foreach (SceneObject card in Game.Stage.Right!.Parent!.Children.Take(2)) play.Tap(card);      // the first one is silent
        Assert.True(words.IsSpeaking);
        double began = Time.Now;
        play.Until(() => !words.IsSpeaking, seconds: 10);
        // Were the question to cut in, the card would fall silent before its full length.
        Assert.InRange(Time.Now - began, words.Seconds - 0.1, words.Seconds + 0.3);
    }

    /// <summary>Whichever level comes first: the party is after the third, and then all three are open anew.</summary>
    [Fact]
    public void Three_levels_in_any_order_lead_to_the_party()
    {
        using Play play = Begin(2);
        foreach (int level in new[] { 2, 1 })
        {
            Scenes.Load($"Gameplay_{level}");
            play.Wait(0.2f);
            Game.Congratulations();
            play.Until(() => play.Scene == "SelectLevel", seconds: 3);
        }
        play.Fairly();
        Assert.Equal("SelectLevel", play.Scene);                      // he still gallops: nothing can be chosen
        // Only the third level is still open, so the fair player has to end there.
        play.Until(() => play.Scene == "Gameplay_3", seconds: 9, meanwhile: play.Fairly);
        Game.Congratulations();
        play.Celebrate(seconds: 3);
        Assert.Equal(0, HSJ1_SelectLevelManager.Finished);
    }

    /// <summary>
    /// The first tap only chooses; the card counts when "Press" confirms it. A wrong one is the
    /// first sibling of the right card that isn't the right card itself.
    /// </summary>
    static void Choose(Play play, bool isRight)
    {
        play.Until(() => Game.Stage is { IsOpen: true, Right: SceneObject right } && play.CanTap(right), seconds: 5);
        SceneObject card = isRight ? Game.Stage.Right! : Game.Stage.Right!.Parent!.Children.First(it => it != Game.Stage.Right);
        play.Tap(card);
        play.Wait(0.5f);
        play.Tap("Press");
    }

    /// <summary>
    /// Menu and story are skipped. The wait is needed because the tests use Game at once, and the
    /// caller must dispose of what is returned.
    /// </summary>
    static Play Begin(int level)
    {
        Play play = Play.Game("saul-flag-climb");
        Scenes.Load($"Gameplay_{level}");
        play.Until(() => Scenes.Find<HSJ1_GameManager>() is not null, seconds: 5);
        return play;
    }
}
