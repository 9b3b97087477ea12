/*
 * Plays the levels by simulated touches and compares what the managers count with what the screen
 * shows. Begin opens a level and waits until it can be played, then Put lays things by id into
 * boxes counted from 0. Manager, Boxes and Counts are read anew at each use, because the current
 * boxes change with the task and the manager with the scene.
 */
namespace Kelmo.Games.TravessiaDoJordao1;

public sealed class JordanCrossingTests
{
    static TRJ1_GameManager Manager => TRJ1_GameManager.instance;

    static TRJ1_Validater Boxes => Manager.currentValidater!;

    static TRJ1_Fase4Manager Counts => TRJ1_Fase4Manager.instance;

    [Fact]
    public void Two_right_and_a_wrong_thing_can_be_checked_and_all_three_come_home_for_one_heart()
    {
        using Play play = Begin(1);
        foreach (int id in new[] { 1, 2, 4 }) Put(play, id, 0);
        Assert.Equal((3, 3), (Boxes.numberOfAnswers, Boxes.sceneItemsDraged.Count()));
        play.Tap("Press");
        play.Wait(0.3f);
        play.Tap(Vector2.Zero);
        play.Wait(3.5f);
        Assert.Equal((2, 0), (Manager.lifes, Boxes.sceneItemsDraged.Count()));
        Assert.False(play.CanTap("Press"));
        Assert.All(new[] { 1, 2, 4 }, id => Assert.True(play.CanTap(Piece(id).Object)));
    }

    [Fact]
    public void A_wrong_thing_can_be_taken_out_and_a_right_one_stays()
    {
        using Play play = Begin(1);
        foreach (int id in new[] { 1, 5, 4 }) Put(play, id, 0);
        Assert.True(play.CanTap("Press"));
        // Both things are dragged to the same spot, so the different outcome comes from the things
        // and not from the place.
        play.Drag(Piece(5).Object.WorldPosition, new Vector2(-560, 60));
        play.Drag(Piece(1).Object.WorldPosition, new Vector2(-560, 60));
        play.Wait(1);
        Assert.False(play.CanTap("Press"));
        Assert.Equal([1, 4], Boxes.sceneItemsDraged.Select(piece => piece.id).Order());
        Put(play, 2, 0);
        Assert.True(play.CanTap("Press"));
    }

    /// <summary>One stone is as good as another: each stays in the hollow that it was brought to.</summary>
    [Fact]
    public void A_stone_lies_where_the_child_has_put_it()
    {
        using Play play = Begin(1);
        // Hollow 2 of 3 lies (2 - 1) * 132 = 132 to the right of the middle of the box.
        Vector2 last = Boxes.boxes[0].Object.WorldPosition + Pictures.Hollow(2, 3, Pictures.LargeApart);
        play.Drag(Piece(1).Object.WorldPosition, last);
        play.Wait(0.5f);
        Assert.Equal(last, Piece(1).Object.WorldPosition);
        play.Drag(Piece(2).Object.WorldPosition, last);
        play.Wait(0.5f);
        // The last hollow is taken, so the second stone ends in the middle one, whose offset is 0.
        Assert.Equal(Boxes.boxes[0].Object.WorldPosition, Piece(2).Object.WorldPosition);
    }

    [Fact]
    public void A_full_box_takes_nothing_more()
    {
        using Play play = Begin(2);
        Put(play, 1, 1);
        Put(play, 2, 1);
        Assert.Equal([1], Boxes.sceneItemsDraged.Select(piece => piece.id));
    }

    [Fact]
    public void Full_boxes_are_counted_as_right_or_wrong()
    {
        using Play play = Begin(4);
        // The row is right although 3 is laid before 1 and 2.
        foreach (int id in new[] { 3, 1, 2 }) Put(play, id, 0);
        Assert.Equal((1, 0), (Counts.correctCounts, Counts.incorrectCounts));
        // Two wrong things in a full row still make one wrong row, for rows are counted and not
        // things.
        foreach (int id in new[] { 4, 7, 8 }) Put(play, id, 1);
        Assert.Equal((1, 1), (Counts.correctCounts, Counts.incorrectCounts));

        play.Tap(Piece(7).Object.WorldPosition);                      // a touch sends it home, and it rests there
        play.Wait(0.5f);
        // For a while after its way home the thing can't be touched; the longer wait below lets
        // that pass before it is dragged again.
        Assert.False(Piece(7).Piece.canClick);
        Assert.Equal((1, 0), (Counts.correctCounts, Counts.incorrectCounts));
        play.Wait(0.8f);
        Put(play, 7, 2);
        play.Tap(Piece(8).Object.WorldPosition);
        play.Wait(1.3f);
        foreach (int id in new[] { 5, 6 }) Put(play, id, 1);
        // The 7 lies alone in the third row, which is not full and so counts neither as right nor
        // as wrong.
        Assert.Equal((2, 0), (Counts.correctCounts, Counts.incorrectCounts));
    }

    [Fact]
    public void In_the_last_task_two_rows_stand_from_the_start_and_again_after_a_mistake()
    {
        using Play play = Begin(4);
        play.Until(() => Manager.Done == 1, seconds: 90, meanwhile: play.Fairly);
        // Done alone doesn't tell that the second task can be played already, so that is awaited
        // too.
        play.Until(() => Manager.IsPlaying, seconds: 20, meanwhile: play.Fairly);
        play.Wait(1);
        Assert.True(play.Sees("2/4") && play.Sees("0/4"));
        // 12 and 9 have changed places: both rows are full, and each holds one thing that belongs
        // to the other.
        foreach (int id in new[] { 7, 8, 12 }) Put(play, id, 0);
        foreach (int id in new[] { 10, 11, 9 }) Put(play, id, 1);
        Assert.True(play.Sees("2/4"));
        // Now both labels read 2/4, and the text can't tell one from the other; the number of
        // wrong rows has to be asked for itself.
        Assert.Equal(2, Counts.incorrectCounts);
        play.Tap("Press");
        play.Wait(3.5f);
        // One check costs one heart though two rows were wrong, and the two rows that stood from
        // the start are still counted.
        Assert.Equal((2, 2, 0), (Manager.lifes, Counts.correctCounts, Counts.incorrectCounts));
        play.Until(() => play.Scene == "Victory", seconds: 60, meanwhile: play.Fairly);
    }

    [Fact]
    public void What_is_done_is_not_asked_for_again()
    {
        using Play play = Begin(1);
        string asked = Texts.Get("ask.stones");
        Assert.True(play.Sees(asked));
        play.Until(() => Scenes.Find("Won panel") is { IsActive: true }, seconds: 30, meanwhile: play.Fairly);
        play.Until(() => play.CanTap("Next"), seconds: 1);
        play.Tap("Next");
        // The old request is looked for before each frame of the wait, so a single frame that
        // shows it again fails the test.
        play.Until(() => play.Sees(Texts.Get("ask.walk")), seconds: 5, meanwhile: () =>
        {
            Assert.False(play.Sees(asked));
            play.Frame();
        });
    }

    [Fact]
    public void The_third_mistake_ends_the_level_and_it_begins_again_with_all_hearts()
    {
        using Play play = Begin(2);
        for (int check = 0; check < TRJ1_GameManager.Hearts; check++)
        {
            // Things 1, 2, 3 and 4 go to boxes 1, 2, 3 and 0: each box gets one, so the check can
            // be pressed, and the answer is wrong.
            for (int id = 1; id <= 4; id++) Put(play, id, id % 4);
            play.Tap("Press");
            play.Wait(3.5f);
        }
        Assert.True(play.Sees("Splash!"));
        play.Tap("Again");
        play.Until(() => Manager is { IsPlaying: true }, seconds: 5);
        Assert.Equal((2, 3), (Manager.currentLevel, Manager.lifes));
    }

    /// <summary>
    /// Single throws unless exactly one thing that is found has this id.
    /// </summary>
    static TRJ1_DragNDrop Piece(int id) => Scenes.FindAll<TRJ1_DragNDrop>().Single(piece => piece.id == id);

    static void Put(Play play, int id, int box)
    {
        play.Drag(Piece(id).Object, Boxes.boxes[box].Object);
        play.Wait(0.6f);
    }

    /// <summary>
    /// Goes straight to the level, past menu and tutorial. The pattern also holds out while no
    /// manager can be found yet.
    /// </summary>
    static Play Begin(int level)
    {
        Play play = Play.Game("jordan-crossing");
        Scenes.Load($"Level{level}");
        play.Until(() => Scenes.Find<TRJ1_GameManager>() is { IsPlaying: true }, seconds: 5);
        play.Wait(1);
        return play;
    }
}
