/*
 * Plays whole rounds through Play, with taps, waits and the texts on the screen, and reads the
 * state of the running OD_GameController beside them. A test opens the game with Begin, waits in
 * MyTurn until the child's turn is open, and then answers rightly through play.Fairly or wrongly
 * with Wrong. The waits are fitted to the pauses in the controller's routines, so a change there
 * can break a test here.
 */
namespace Kelmo.Games.VIdazera3;

public sealed class AnimalSequenceTests
{
    const string Name = "animal-sequence";

    /// <summary>
    /// Looked up on each use, since "Again" on the lost panel loads the scene anew and with it
    /// another controller.
    /// </summary>
    static OD_GameController Game => Scenes.Find<OD_GameController>()!;

    [Fact]
    public void Orders_of_two_three_and_four_bring_everybody_aboard()
    {
        using Play play = Begin();
        // A won round adds 2 seconds to the first 15 and one animal to the order. With 4 as the
        // last length, the win after it makes 5 > 4 and opens the panel with "Next".
        foreach (var (length, clock) in new[] { (2, "0:15"), (3, "0:17"), (4, "0:19") })
        {
            MyTurn(play);
            Assert.Equal(length, Game.Called.Distinct().Count());
            Assert.Equal(length, Game.Called.Count);
            Assert.True(play.Sees(clock));
            // The length grows only after the animals have boarded, so MyTurn can't mistake the
            // old turn for the new one.
            play.Until(() => Game.currentTurnSequences == length + 1, seconds: 20, meanwhile: play.Fairly);
        }
        play.Until(() => play.CanTap("Next"), seconds: 3);
        play.Wait(1);
        play.Tap("Next");
        play.Until(() => play.Scene == "VIdazera3_Victory", seconds: 3);
        play.Celebrate(seconds: 20);
    }

    [Fact]
    public void A_wrong_animal_is_judged_with_the_whole_order_and_the_next_one_is_as_long()
    {
        using Play play = Begin();
        MyTurn(play);
        play.Tap(Wrong());
        play.Wait(2);
        Assert.True(Game.Listens);
        play.Tap(Wrong());
        play.Wait(2);
        // 2 seconds have gone since the last tap: 1 of pause, then one head at once and the other
        // at 1.55. The message follows only at 2.65.
        Assert.Equal(Game.Called.Select(animal => Game.animalsButtons[animal].Head), Told());       // how it would have been right
        play.Until(() => play.Sees("Almost!"), seconds: 2);
        Assert.Equal((3, 2, 15f), (Game.life, Game.currentTurnSequences, Game.initialTimer));
        play.Wait(1);
        play.Tap("Again");
        MyTurn(play);
        Assert.Equal(2, Game.Called.Count);
    }

    [Fact]
    public void In_the_childs_turn_an_animal_is_seen_only_when_its_place_is_tapped()
    {
        using Play play = Begin();
        MyTurn(play);
        play.Wait(1);
        Assert.All(Game.animalsButtons, animal => Assert.Equal(0, Body(animal).Alpha));
        SceneObject tapped = Wrong();
        play.Tap(tapped);
        // A peep lasts 0.9 seconds, so after 0.5 the body is still in sight.
        play.Wait(0.5f);
        Assert.Equal([tapped], Game.animalsButtons.Where(animal => Body(animal).Alpha > 0));

        static SceneObject Body(SceneObject animal) => animal.Children.Single(it => it.Name == "Body");
    }

    [Fact]
    public void The_clock_waits_for_the_first_tap_and_then_runs_out()
    {
        using Play play = Begin();
        MyTurn(play);
        play.Wait(30);
        Assert.True(play.Sees("0:15"));
        play.Tap(Game.NextOfSequence);
        play.Keep(Key.Tab);                                           // for who does nothing the first clock waits
        play.Until(() => play.Sees("0:0"), seconds: 16);
        play.Until(() => play.Sees("Time’s up!"), seconds: 4);
        Assert.False(play.Sees("Almost!"));
        Assert.Equal(3, Game.life);
    }

    [Fact]
    public void After_the_last_heart_the_message_uncovers_the_lost_panel()
    {
        using Play play = Begin();
        for (int life = OD_GameController.Lives; life > 0; life--)
        {
            MyTurn(play);
            play.Tap(Wrong());
            play.Wait(0.5f);
            play.Tap(Wrong());
            play.Until(() => play.Sees("Almost!"), seconds: 3);
            // The fourth message comes with no life left, but StartNextRound looks at that only
            // once "Again" is tapped.
            Assert.False(play.Sees("Oops, stuck!"));
            play.Wait(1);
            play.Tap("Again");
        }
        play.Until(() => play.Sees("Oops, stuck!"), seconds: 2);
        play.Wait(10);
        Assert.False(Game.Listens);
        play.Tap("Again");
        play.Wait(1);
        Assert.Equal(OD_GameController.Lives, Game.life);
    }

    /// <summary>The heads on Noah's list.</summary>
    static IEnumerable<Picture> Told() => Game.list.Tree().Where(it => it.Name == "Head").Select(head => head.Find<Image>()!.Picture!);

    /// <summary>Always the same: one that isn't called now.</summary>
    static SceneObject Wrong() => Game.animalsButtons.First(animal => !Game.Called.Contains(Array.IndexOf(Game.animalsButtons, animal)));

    static Play Begin()
    {
        Play play = Play.Game(Name);
        play.Tap("Play");
        play.Until(() => play.Scene == "Zozuvor3_Gameplay", seconds: 3);
        return play;
    }

    static void MyTurn(Play play) => play.Until(() => Game.Listens, seconds: 25);
}
