/*
 * Plays the game by simulated taps and drags, and checks the state of the two controllers after
 * them. Most tests start with Begin, which lets the fair player get past the story and returns
 * once the garden is found. Waits between the steps leave the game time to show or clear things,
 * so a change to its timing can break a test.
 */
namespace Kelmo.Games.JardimDeSalomao;

public sealed class GridColouringTests
{
    /// <summary>A bed that is seen with every drawing, and stays bare in the first one.</summary>
    const int Corner = 22;

    /// <summary>
    /// A property and not a field, so that each use asks for the controller of the game now
    /// running.
    /// </summary>
    static SS1_LevelController Garden => SS1_LevelController.instance;

    static SS1_UIController Ui => SS1_UIController.instance;

    [Fact]
    public void Five_drawings_uncover_five_pictures_and_lead_to_the_tower()
    {
        using Play play = Begin();
        for (int picture = 0; picture < 5; picture++)
        {
            // Drawings left and pictures uncovered: (5, 0) at first, then (4, 1), down to (1, 4).
            Assert.Equal((5 - picture, picture), (Garden.drawsSO.Count, Ui.sceneIndex));
            // Both ends count: 12 and 30 flowers are still allowed.
            Assert.InRange(Garden.currentDraw.ColorInfos.Count(digit => digit != '0'), 12, 30);
            play.Until(() => Ui.sceneGO.Active, seconds: 60, meanwhile: play.Fairly);
            play.Wait(2);
            play.Tap("Next");
            play.Wait(0.5f);
        }
        Assert.Equal("Victory", play.Scene);
        play.Celebrate(seconds: 20);
    }

    [Fact]
    public void Story_goal_and_tutorial_come_before_the_garden_and_one_tap_leads_on_from_each()
    {
        using Play play = Play.Game("grid-colouring");
        play.Until(() => play.CanTap("Play"), seconds: 3);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game", seconds: 5);
        foreach (SceneObject page in new[] { Ui.historyGO, Ui.objectiveGO, Ui.tutorialGO })
        {
            // Exactly one panel is active at each step, and it is the one whose turn it is.
            Assert.Equal([page], new[] { Ui.historyGO, Ui.objectiveGO, Ui.tutorialGO, Ui.gameplayGO }.Where(panel => panel.Active));
            play.Until(() => play.CanTap("Next"), seconds: 1.5f);
            play.Tap("Next");
        }
        Assert.True(Ui.gameplayGO.Active);
    }

    /// <summary>The last one of the list was planted first: then there was no drawing at its place.</summary>
    [Fact]
    public void After_the_last_drawing_comes_the_first()
    {
        using Play play = Begin();
        SS1_DrawInfos first = Garden.currentDraw;
        play.Tap("Drawing before");
        // One step back from 0 leads to the last of five. Once that is planted, four are left and
        // index 4 is past the end, so the end of this test expects 0 and the first drawing.
        Assert.Equal(4, Garden.drawIndex);
        play.Until(() => Ui.sceneGO.Active, seconds: 60, meanwhile: play.Fairly);
        play.Wait(2);
        play.Tap("Next");
        play.Wait(0.5f);
        Assert.Equal((0, first), (Garden.drawIndex, Garden.currentDraw));
        Assert.All(Garden.Quads, quad => Assert.Equal("0", quad.colorInfo));
    }

    /// <summary>The arrows lie close to the bulb that a child taps for help.</summary>
    [Fact]
    public void Who_looks_at_another_drawing_finds_the_beds_as_they_were()
    {
        using Play play = Begin();
        play.Tap("Colour 3");
        play.Tap(Garden.Quads[Corner].Object);
        play.Tap("Next drawing");
        // The next drawing has beds of its own, all bare; the flower must come back with the first
        // one.
        Assert.All(Garden.Quads, quad => Assert.Equal("0", quad.colorInfo));
        play.Tap("Drawing before");
        Assert.Equal([Corner], Enumerable.Range(0, SS1_DrawInfos.Beds).Where(i => Garden.Quads[i].colorInfo == "3"));
    }

    [Fact]
    public void Moles_sit_in_what_is_wrong_and_white_again_is_white()
    {
        using Play play = Begin();
        play.Tap("Colour 1");
        play.Tap(Garden.Quads[Corner].Object);
        play.Tap("Confirm");
        play.Wait(0.3f);
        // Nothing that the drawing wants has been planted, so each of its flowers is missing.
        int missing = Garden.currentDraw.ColorInfos.Count(digit => digit != '0');
        // One more than is missing, for the flower in the corner that should be bare.
        Assert.Equal(missing + 1, Garden.Quads.Count(quad => quad.Wrong.Active));
        play.Wait(2);
        Assert.DoesNotContain(Garden.Quads, quad => quad.Wrong.Active);
        // Colour 0 makes the corner bare again, so its mole must stay away the next time.
        play.Tap("Colour 0");
        play.Tap(Garden.Quads[Corner].Object);
        play.Tap("Confirm");
        play.Wait(0.3f);
        Assert.Equal(missing, Garden.Quads.Count(quad => quad.Wrong.Active));
    }

    /// <summary>A quick one is over the last bed in the next frame already.</summary>
    [Theory, InlineData(0.4f), InlineData(0.01f)]
    public void A_finger_plants_all_beds_that_it_runs_over(float seconds)
    {
        using Play play = Begin();
        // Sections are at least six beds wide, so the first three that can be tapped lie side by
        // side in one row.
        SS1_Quad[] beds = [.. Garden.Quads.Where(quad => play.CanTap(quad.Object)).Take(3)];
        play.Tap("Colour 2");
        play.Drag(beds[0].Object, beds[2].Object, seconds);
        // Compares the whole list, so a flower in any further bed fails too.
        Assert.Equal(beds, Garden.Quads.Where(quad => quad.colorInfo == "2"));
    }

    [Fact]
    public void A_finger_that_comes_down_between_two_beds_plants_what_it_then_runs_over()
    {
        using Play play = Begin();
        SS1_Quad[] beds = [.. Garden.Quads.Where(quad => play.CanTap(quad.Object)).Take(3)];
        play.Tap("Colour 2");
        // Starts half a bed from either middle, farther than the 0.36 at which Sowing plants a bed
        // in passing. The finger then moves away from the first bed and over the other two.
        play.Drag((beds[0].Object.WorldPosition + beds[1].Object.WorldPosition) / 2, beds[2].Object.WorldPosition, 0.4f);
        Assert.Equal(beds[1..], Garden.Quads.Where(quad => quad.colorInfo == "2"));
    }

    [Fact]
    public void One_hint_sweeps_over_all_beds_and_a_press_meanwhile_does_nothing()
    {
        using Play play = Begin();
        // Gathers the hints over all frames, as they needn't be lit at the same time.
        var shown = new HashSet<int>();
        play.Tap("Hint");
        play.Wait(0.5f);
        // Pressed while the first sweep is still under way.
        play.Tap("Hint");
        for (int frame = 0; frame < 260; frame++)
        {
            shown.UnionWith(Enumerable.Range(0, SS1_DrawInfos.Beds).Where(i => Garden.Quads[i].Hint.Active));
            play.Frame();
        }
        Assert.Equal(Enumerable.Range(0, SS1_DrawInfos.Beds).Where(i => Garden.currentDraw.ColorInfos[i] != '0'), shown.Order());
        // A new hint is allowed again, and the range is back at 0 to 10.
        Assert.Equal((true, 0, 10), (Garden.canHelp, Garden.min, Garden.max));
        Assert.DoesNotContain(Garden.Quads, quad => quad.Hint.Active);
    }

    [Fact]
    public void What_stands_in_flower_cannot_be_changed_any_more()
    {
        using Play play = Begin();
        SS1_DrawInfos drawing = Garden.currentDraw;
        // Stops as soon as the drawing is complete, so the taps below fall into the time when its
        // flowers must stay.
        play.Until(() => Ui.IsComplete, seconds: 60, meanwhile: play.Fairly);
        play.Tap("Next drawing");
        play.Tap("Colour 4");
        play.Tap(Garden.Quads[Corner].Object);
        Assert.Equal(drawing, Garden.currentDraw);
        Assert.Equal(drawing.ColorInfos, string.Concat(Garden.Quads.Select(quad => quad.colorInfo)));
    }

    /// <summary>
    /// The first drawing has a row of five; the message has to count drawings from 1.
    /// </summary>
    [Fact]
    public void A_drawing_that_is_not_ten_by_ten_is_named() =>
        Assert.Contains("Drawing 1", Assert.Throws<FormatException>(() => SS1_DrawInfos.Read(["..4..", ""])).Message);

    /// <summary>Small drawings are shown from close by, and the section changes with the drawing.</summary>
    [Fact]
    public void Every_flower_of_a_drawing_can_be_planted()
    {
        using Play play = Begin();
        // Goes through a copy in list order, while the taps at the end move the game along in
        // step.
        foreach (SS1_DrawInfos drawing in Garden.drawsSO.ToArray())
        {
            Assert.Equal(drawing, Garden.currentDraw);
            // Bare beds may lie outside the section, so only those with a flower must be within
            // reach.
            Assert.All(Enumerable.Range(0, SS1_DrawInfos.Beds).Where(i => drawing.ColorInfos[i] != '0'),
                i => Assert.True(play.CanTap(Garden.Quads[i].Object), $"bed {i}"));
            play.Tap("Next drawing");
            play.Wait(0.2f);
        }
    }

    /// <summary>
    /// The garden is found only after the story's pages, which the fair player taps away; 40
    /// seconds is the limit for that.
    /// </summary>
    static Play Begin()
    {
        Play play = Play.Game("grid-colouring");
        play.Until(() => Scenes.Find<SS1_LevelController>() is not null, seconds: 40, meanwhile: play.Fairly);
        play.Wait(0.2f);
        return play;
    }
}
