/*
 * Plays the story game with a simulated hand and checks rings, hearts, help and the way to the
 * end. Apart from the title test, the tests open with Begin, which leaves the game in its first
 * playable round. Put then carries a number to a ring by list position, and PlaceOf turns a ring's
 * id into that position. Level and Ui look up the current controller at each use, so they need the
 * Game scene to be there.
 */
namespace Kelmo.Games.DanielNaCova;

public sealed class StorySequencingTests
{
    static DCL1_LevelController Level => DCL1_LevelController.instance;

    static DCL1_UIController Ui => DCL1_UIController.instance;

    [Fact]
    public void The_start_says_the_title()
    {
        using Play play = Play.Game("story-sequencing");
        Assert.Contains(World.Current.Mixer.Playing, voice => voice.Clip.Name == Texts.Get("title"));
    }

    [Fact]
    public void Who_knows_the_story_comes_to_the_lions_in_the_garden()
    {
        using Play play = Begin();
        play.Until(() => play.Scene == "Victory", seconds: 120, meanwhile: play.Fairly);
        play.Wait(1);
        play.Tap("Next");
        play.Until(() => play.Scene == "Menu", seconds: 30, meanwhile: play.ReadOn);       // after the party the story can be told again
    }

    /// <summary>From everywhere to everywhere, straight: no other ring lies on the way.</summary>
    [Fact]
    public void Every_number_reaches_every_picture()
    {
        // Three numbers, three rings and two aims (the ring's centre and a point moved by
        // GameScene.Above) make 18 games. Each starts afresh, so the ring is empty and the number
        // still at home.
        foreach (int number in Enumerable.Range(0, 3))
            foreach (int place in Enumerable.Range(0, 3))
                foreach (Vector2 aim in new[] { Vector2.Zero, GameScene.Above })
                {
                    using Play play = Begin();
                    DCL1_DragButtons carried = Level.Numbers.ElementAt(number);
                    play.Drag(carried.Object.WorldPosition, Level.buttonPlaces[place].Object.WorldPosition + aim);
                    play.Wait(0.5f);
                    Assert.Equal(carried.id, Level.buttonPlaces[place].idPlaced);
                }
    }

    [Fact]
    public void A_ring_keeps_its_first_number_and_the_second_goes_home()
    {
        using Play play = Begin();
        DCL1_DragButtons first = Level.Numbers.First(), second = Level.Numbers.Last();
        // Noted before the first drag: read after a move, it would no longer tell where home is.
        Vector2 home = second.Object.Position;
        Put(play, first, 0);
        Put(play, second, 0);
        Assert.Equal((first.id, home), (Level.buttonPlaces[0].idPlaced, second.Object.Position));
        Assert.False(play.CanTap("Press"));
        Put(play, second, 1);
        Assert.Equal(second.id, Level.buttonPlaces[1].idPlaced);
    }

    /// <summary>Who sees that all is wrong needn't lose a heart. Nor does a hand lead to the tick then: it lifts numbers.</summary>
    [Fact]
    public void A_number_can_be_taken_out_again_until_it_is_judged()
    {
        using Play play = Begin();
        DCL1_DragButtons[] numbers = [.. Level.Numbers];
        // Zip sends the first number to the ring with id 2, the second to 1 and the third to 3:
        // the rings are full, but two numbers are swapped.
        foreach (var (number, id) in numbers.Zip([2, 1, 3])) Put(play, number, PlaceOf(id));
        play.Until(() => numbers.Any(number => number.Object.Nudge != default), seconds: 25);
        Assert.DoesNotContain(Scenes.FindAll<PressHere>(), help => help.Shown is not null);
        // The first number has to leave ring 2 before the second can move in, because a full ring
        // refuses a newcomer; that move in turn frees ring 1. With one ring empty the tick can't
        // be tapped.
        play.Drag(numbers[0].Object.WorldPosition, new Vector2(0, -330));
        play.Wait(0.6f);
        Assert.False(play.CanTap("Press"));
        Put(play, numbers[1], PlaceOf(2));
        Put(play, numbers[0], PlaceOf(1));
        play.Until(() => Scenes.FindAll<PressHere>().Any(help => help.Shown is not null), seconds: 12);
        play.Tap("Press");
        play.Wait(1);
        Assert.Equal(DCL1_UIController.Hearts, Ui.lives);
    }

    [Fact]
    public void A_wrong_check_costs_one_heart_and_only_the_wrong_numbers_come_back()
    {
        using Play play = Begin();
        DCL1_DragButtons[] numbers = [.. Level.Numbers];
        Put(play, numbers[0], PlaceOf(1));
        // The second and third numbers are swapped: two errors in one check, which still takes the
        // hearts just from 5 to 4.
        Put(play, numbers[1], PlaceOf(3));
        Put(play, numbers[2], PlaceOf(2));
        play.Tap("Press");
        Assert.Equal(4, Ui.lives);
        play.Wait(3);
        Assert.Equal([true, false, false], numbers.Select(number => number.Piece.Place is not null));
        // Read again after the wait, since the way home of the wrong numbers must not cost a heart
        // either.
        Assert.Equal(4, Ui.lives);
        play.Until(() => Level.levelIndex == 1, seconds: 20, meanwhile: play.Fairly);
        play.Until(() => Ui.IsPlaying, seconds: 20, meanwhile: play.Fairly);
        Assert.Equal(4, Ui.lives);                                    // they last for the whole story
        Assert.All(Level.buttonPlaces, place => Assert.False(place.placed));
    }

    /// <summary>Two are wrong: two crosses, one after the other, which leave together.</summary>
    [Fact]
    public void Each_wrong_number_gets_its_cross_in_turn()
    {
        using Play play = Begin();
        DCL1_DragButtons[] numbers = [.. Level.Numbers];
        foreach (var (number, id) in numbers.Zip([1, 3, 2])) Put(play, number, PlaceOf(id));
        int Crosses() => numbers.Count(number => number.Object.Children.Any(child => child.Find<PopIn>() is not null));
        play.Tap("Press");
        Assert.Equal(1, Crosses());
        play.Wait(0.5f);
        Assert.Equal(2, Crosses());
        play.Wait(2);
        Assert.Equal(0, Crosses());
    }

    [Fact]
    public void The_fifth_wrong_check_ends_the_game_and_the_next_one_has_all_hearts()
    {
        using Play play = Begin();
        for (int check = 0; check < DCL1_UIController.Hearts; check++)
        {
            // The ids 1, 2, 3 go to rings 2, 3, 1, so no number is right in any check.
            foreach (DCL1_DragButtons number in Level.Numbers.ToArray()) Put(play, number, PlaceOf(number.id % 3 + 1));
            play.Tap("Press");
            // The pause lets the wrong numbers come home before they are dragged again. It is left
            // out after the last heart, because "Again" has to be tappable within two seconds.
            if (Ui.lives > 0) play.Wait(3);
        }
        play.Until(() => play.CanTap("Again"), seconds: 2);           // as soon as in all games, though the check still lies over the round
        Assert.True(play.Sees("All mixed up!"));
        play.Tap("Again");
        play.Until(() => Ui.lives == DCL1_UIController.Hearts, seconds: 3);
    }

    [Fact]
    public void While_a_text_is_read_aloud_a_bead_runs_along_its_line()
    {
        using Play play = Begin();
        play.Tap("Say");
        SceneObject bead = Scenes.Find("Stick")!, line = bead.Parent!;
        play.Until(() => bead.X > 59, seconds: 6, meanwhile: () => Assert.Equal(line.WorldPosition.Y, bead.WorldPosition.Y));
    }

    /// <summary>
    /// Ids start at 1 and list positions at 0, so one can't stand for the other. FindIndex gives -1
    /// when no ring has the id, and Put can't use that.
    /// </summary>
    static int PlaceOf(int id) => Level.buttonPlaces.ToList().FindIndex(place => place.id == id);

    static void Put(Play play, DCL1_DragButtons number, int place)
    {
        play.Drag(number.Object, Level.buttonPlaces[place].Object);
        play.Wait(0.6f);
    }

    static Play Begin()
    {
        Play play = Play.Game("story-sequencing");
        play.Tap("Play");
        // The pattern is false while there is no controller, so the polling can begin before the
        // Game scene has loaded.
        play.Until(() => Scenes.Find<DCL1_UIController>() is { IsPlaying: true }, seconds: 20, meanwhile: play.ReadOn);
        play.Wait(0.5f);
        return play;
    }
}
