/*
 * Plays the drawing game through its buttons and fingers and checks what is on the wall
 * afterwards: strokes, stickers, their colours, and how near the wall is. xUnit makes a new object
 * for each test, so the constructor opens the free wall afresh and Dispose ends that play. The
 * tests act through play and read the outcome from Picker, Stickers and Last; TakeSticker brings
 * them a sticker that already sticks. Some waits are set against the 0.45 seconds within which
 * FiguresMaster takes two taps for a double one.
 */
using Drawing;
using Figures;
using Painting;
using SkiaSharp;

namespace Kelmo.Games.DrawingAdvanced;

public sealed class DrawingAdvancedTests : IDisposable
{
    readonly Play play = Play.Game("drawing-advanced");

    public DrawingAdvancedTests()
    {
        play.Until(() => play.CanTap("Play"), seconds: 3);
        play.Tap("Play");
        play.Until(() => play.CanTap("drawing-advanced"), seconds: 3);
        play.Tap("drawing-advanced");
        play.Until(() => play.Scene == FabricaMain.FreeDrawing, seconds: 3);
        play.Wait(0.3f);
    }

    AdvancedColorPicker Picker => play.Find<AdvancedColorPicker>();

    FiguresMaster Stickers => play.Find<FiguresMaster>();

    public void Dispose() => play.Dispose();

    [Fact]
    public void A_stroke_begins_where_the_finger_is_and_the_last_one_can_be_taken_back()
    {
        play.Down(new Vector2(-200, 0));
        play.Frame();
        Assert.Equal(Camera.ToWorld(new Vector2(-200, 0)), Last.Points[0]);
        play.Move(new Vector2(-100, 40));
        play.Frame();
        Assert.Equal(Camera.ToWorld(new Vector2(-100, 40)), Last.Points[^1]);
        int points = Last.Points.Count;
        play.Wait(0.2f);
        Assert.Equal(points, Last.Points.Count);                      // a resting finger adds nothing
        play.Up();
        play.Frame();
        play.Drag(new Vector2(100, 0), new Vector2(200, 60));
        Assert.Equal(2, Picker.brushes.Count);
        // Three taps for two strokes: the last one finds nothing to take back and must do no harm.
        play.Tap("Undo");
        play.Tap("Undo");
        play.Tap("Undo");
        Assert.Empty(Picker.brushes);
    }

    /// <summary>Whoever slides from a button onto the wall draws nothing, not even a line from the last stroke.</summary>
    [Fact]
    public void A_stroke_never_begins_on_a_button()
    {
        play.Drag(new Vector2(-200, 0), play.PlaceOf("Undo"));
        // Counted after the first stroke has ended on the button. The second drag must neither add
        // a stroke nor lengthen this one.
        int points = Last.Points.Count;
        play.Drag(play.PlaceOf("Undo"), new Vector2(300, 100));
        Assert.Equal((1, points), (Picker.brushes.Count, Last.Points.Count));
    }

    /// <summary>A starry sky, and a flock.</summary>
    [Fact]
    public void Nothing_goes_from_the_wall_because_there_is_much_on_it()
    {
        // Neighbouring taps lie about 90 units apart, more than SamePlace (30), so no two of them
        // count as a double tap. Distinct would show a pool that hands out an old stroke again.
        for (int i = 0; i < 410; i++) play.Tap(new Vector2(-300 + i, i % 2 * 90));
        Assert.Equal(410, Picker.brushes.Distinct().Count(stroke => stroke.Active));
        FigureObject[] flock = [.. Enumerable.Range(0, 7).Select(_ => TakeSticker("Box to colour"))];
        Assert.Equal(7, flock.Distinct().Count(sheep => sheep.Object.Active));
    }

    /// <summary>Rain and grass are painted with quick strokes.</summary>
    [Fact]
    public void Quick_strokes_over_a_sticker_all_stay()
    {
        FigureObject sticker = TakeSticker("Stickers' box");
        // The strokes follow each other faster than a double tap runs out, but each moves about 81
        // units from its first press. That is beyond SamePlace, so tapCount falls back to 0 and
        // the sticker isn't selected.
        for (int i = 0; i < 6; i++) play.Drag(new Vector2(-200 + i * 50, 60), new Vector2(-215 + i * 50, -20), seconds: 0.1f);
        Assert.Null(Stickers.selectedFigure);
        Assert.Equal(6, Picker.brushes.Count);
        Assert.True(sticker.Object.Active);
    }

    [Fact]
    public void Who_takes_a_coloured_sticker_again_does_not_colour_it()
    {
        FigureObject sticker = TakeSticker("Box to colour");
        PaintedArea area = sticker.Object.Tree().SelectMany(it => it.Components).OfType<PaintedArea>().First(it => play.CanTap(it.Object));
        play.Tap(area.Object);
        SKColor first = area.Colour;
        Assert.NotEqual(Paintable.White, first);
        play.Wait(0.8f);
        // PaintFigure passes over an area that already has the colour in hand. With another colour
        // the first of the two taps really paints, and CountTaps has to take that back before it
        // selects the sticker.
        Picker.currentColor = SKColors.Navy;
        play.Tap(area.Object);
        play.Tap(Camera.ToScreen(area.Middle));
        Assert.Same(sticker, Stickers.selectedFigure);
        Assert.Equal(first, area.Colour);
    }

    [Fact]
    public void Undo_takes_back_colours_and_strokes_in_their_order()
    {
        PaintedArea area = Stickers.currentFiguresSpawned[0].Object.Tree().SelectMany(it => it.Components).OfType<PaintedArea>()
            .First(it => play.CanTap(it.Object));
        play.Drag(new Vector2(-200, 0), new Vector2(-100, 40));
        play.Tap(area.Object);
        play.Drag(new Vector2(-200, 90), new Vector2(-100, 90));
        // The colour was noted when there was one stroke. With two on the wall TakeBack finds 1 >=
        // 2 false, so the later stroke goes first; with one left, 1 >= 1 holds and the colour goes
        // next.
        play.Tap("Undo");
        Assert.Equal((1, true), (Picker.brushes.Count, area.IsPainted));
        play.Tap("Undo");
        Assert.Equal((1, false), (Picker.brushes.Count, area.IsPainted));
        play.Tap("Undo");
        Assert.Empty(Picker.brushes);
    }

    /// <summary>The bin is the first of a sticker's buttons, beside the one that makes it smaller.</summary>
    [Fact]
    public void A_sticker_comes_back_out_of_the_bin_with_its_colours()
    {
        play.Drag(new Vector2(-200, 90), new Vector2(-100, 90));
        FigureObject sticker = TakeSticker("Box to colour");
        PaintedArea area = sticker.Object.Tree().SelectMany(it => it.Components).OfType<PaintedArea>().First(it => play.CanTap(it.Object));
        play.Tap(area.Object);
        // Longer than doubleTapThreshold, so the tap that painted isn't taken for the first of the
        // next two. Those two select the sticker and note no change, since the area already has
        // the colour in hand.
        play.Wait(0.8f);
        play.Tap(area.Object);
        play.Tap(area.Object);
        play.Wait(0.4f);
        play.Tap("Trash");
        Assert.False(sticker.Object.Active);
        // The colour and the throwing away were both noted at one stroke, so the stack alone
        // decides between them: first the sticker returns, then its area turns white, and the
        // older stroke goes last.
        play.Tap("Undo");
        Assert.Equal((true, true, 1), (sticker.Object.Active, area.IsPainted, Picker.brushes.Count));
        play.Tap("Undo");
        Assert.Equal((false, 1), (area.IsPainted, Picker.brushes.Count));
        play.Tap("Undo");
        Assert.Empty(Picker.brushes);
    }

    /// <summary>What was drawn on the wall beforehand is nobody's work.</summary>
    [Fact]
    public void Who_has_painted_nothing_leaves_without_a_question()
    {
        play.Tap("Leave");
        play.Until(() => play.Scene == FabricaMain.Name, seconds: 1);
    }

    /// <summary>The question before it had darkened the screen.</summary>
    [Fact]
    public void Who_stays_and_is_done_at_once_shows_a_bright_picture()
    {
        // Reads one point of the finished picture straight after the tap, without a wait, so that
        // a darkening which is still fading would change the colour.
        SKColor Shown()
        {
            play.Tap("Done");
            return Scenes.Find("Painting")!.Get<Image>().Picture!.ColourAt(0, 0);
        }
        play.Drag(new Vector2(-200, 90), new Vector2(-100, 90));
        SKColor wall = Shown();
        play.Wait(1);
        play.Tap("Go on painting");
        play.Wait(0.6f);
        play.Tap("Leave");
        play.Wait(1);
        play.Tap("Stay");
        play.Until(() => play.CanTap("Done"), seconds: 1);
        Assert.Equal(wall, Shown());
    }

    [Fact]
    public void The_picture_of_colours_gives_the_one_under_the_finger()
    {
        play.Tap("Pot");
        play.Wait(0.4f);
        play.Tap(new Vector2(-530, 80));
        SKColor red = Picker.currentColor;
        // A margin of 40 over green and blue asks for a clear red without tying the test to one
        // exact shade.
        Assert.True(red.Red > red.Green + 40 && red.Red > red.Blue + 40);
        // Another tool closes the picture of colours through OnToolChange. A second tap on the
        // glass, further down, gives the brush back, and the colour must have outlasted both.
        play.Tap("Glass");
        Assert.False(Picker.showingPanel);
        play.Drag(new Vector2(0, 0), new Vector2(100, 0));
        Assert.Empty(Picker.brushes);                                 // the glass moves the wall
        play.Tap("Glass");
        play.Drag(new Vector2(0, 0), new Vector2(100, 0));
        Assert.Equal(red, Last.Colour);
        play.Tap("Pot");
        play.Wait(0.4f);
        play.Drag(new Vector2(150, 0), new Vector2(220, 60));
        Assert.Equal((2, false), (Picker.brushes.Count, Picker.showingPanel));               // who paints needs the whole wall
    }

    [Fact]
    public void A_sticker_is_moved_sticks_and_two_quick_taps_take_it_again()
    {
        play.Tap("Stickers' box");
        play.Wait(0.5f);
        play.Tap("Entry");
        play.Wait(0.4f);
        FigureObject sticker = Stickers.selectedFigure!;
        Assert.False(Scenes.Find("Undo")!.Find<Button>()!.Interactable);
        // The sticker was spawned in the middle of the view, so the drag begins on it, and the
        // wait before has outlasted selectionCd. MoveFigure goes only part of the way in each
        // frame, half of it at 60 frames a second, so a slow drag is needed to end within 1 unit.
        play.Drag(new Vector2(0, 0), new Vector2(-200, 60), seconds: 0.6f);
        Assert.True(Vector2.Distance(sticker.Object.WorldPosition, Camera.ToWorld(new Vector2(-200, 60))) < 1);
        play.Tap("Mirror");
        Assert.True(sticker.Object.Scale.X < 0);
        play.Tap("Stick");
        Assert.Equal((null, AllTools.Drawing), (Stickers.selectedFigure, Picker.currentTool));

        play.Tap(new Vector2(-200, 60));
        play.Wait(0.8f);
        play.Tap(new Vector2(-200, 60));
        Assert.Null(Stickers.selectedFigure);                         // too slow
        play.Wait(0.8f);
        // Counted after the slow taps, whose dots may stay. The first of the two quick taps may
        // leave a dot as well, but CountTaps removes it, so the number must be the same
        // afterwards.
        int strokes = Picker.brushes.Count;
        play.Tap(new Vector2(-200, 60));
        play.Tap(new Vector2(-200, 60));
        Assert.Same(sticker, Stickers.selectedFigure);
        Assert.Equal(strokes, Picker.brushes.Count);
        play.Tap("Trash");
        Assert.False(sticker.Object.Active);
    }

    /// <summary>The way on has the same key, and rests meanwhile.</summary>
    [Fact]
    public void Enter_sticks_a_sticker()
    {
        play.Tap("Stickers' box");
        play.Wait(0.5f);
        play.Tap("Entry");
        play.Wait(0.4f);
        play.Press(Key.Enter);
        Assert.Null(Stickers.selectedFigure);
        Assert.False(play.CanTap("Party"));
    }

    [Fact]
    public void A_sticker_low_on_the_wall_isnt_hidden_by_its_buttons()
    {
        play.Tap("Phrases' box");
        play.Wait(0.5f);
        play.Tap("Entry");
        play.Wait(0.4f);
        // With the sticker's middle near -180 the place below it is at -228 or lower, which is
        // under FixedScale's Lowest of -200, so the buttons have to go above it.
        play.Drag(new Vector2(0, 0), new Vector2(-100, -180), seconds: 0.6f);
        play.Wait(0.1f);
        Assert.True(play.PlaceOf("Stick").Y > Camera.ToScreen(Room.Of(Stickers.selectedFigure!.Object).Most).Y);
    }

    /// <summary>A mouse may have no wheel, and it has no second finger.</summary>
    [Fact]
    public void A_tap_with_the_glass_brings_the_wall_nearer_and_the_next_one_shows_it_whole()
    {
        float whole = Camera.HalfHeight;
        play.Tap("Glass");
        play.Tap(new Vector2(200, 0));
        play.Wait(1);
        Assert.Equal(whole / 2, Camera.HalfHeight, tolerance: 0.05f);
        Assert.True(Camera.Position.X > 0);
        // A drag with the glass moves the wall and isn't a tap, so it must leave the nearness
        // alone.
        play.Drag(new Vector2(0, 0), new Vector2(100, 0));
        Assert.Equal(whole / 2, Camera.HalfHeight, tolerance: 0.05f);
        play.Tap(new Vector2(200, 0));
        play.Wait(1);
        Assert.Equal(whole, Camera.HalfHeight, tolerance: 0.05f);
    }

    /// <summary>One of them hardly moves, and that isn't a tap.</summary>
    [Fact]
    public void What_two_fingers_have_brought_nearer_stays_there_when_they_are_lifted()
    {
        float whole = Camera.HalfHeight;
        play.Tap("Glass");
        play.Down(new Vector2(0, 0));
        play.Frame();
        play.Down(new Vector2(60, 0), finger: 1);
        play.Frame();
        // The fingers part from 60 to 260 units, which brings the wall nearer.
        play.Move(new Vector2(260, 0), finger: 1);
        play.Frame();
        float nearer = Camera.HalfHeight;
        Assert.True(nearer < whole - 1);
        play.Up(1);
        play.Wait(0.1f);
        // This finger leaves where it came down, as in a tap. If it counted as one, the nearness
        // would change within the second that follows.
        play.Up();
        play.Wait(1);
        Assert.Equal(nearer, Camera.HalfHeight, tolerance: 0.05f);
    }

    /// <summary>The first one in a box, which sticks where it is.</summary>
    FigureObject TakeSticker(string box)
    {
        play.Tap(box);
        play.Wait(0.5f);
        play.Tap("Entry");
        play.Wait(0.4f);
        // Read before Stick is tapped, because sticking sets selectedFigure to null.
        FigureObject taken = Stickers.selectedFigure!;
        play.Tap("Stick");
        play.Wait(0.6f);
        return taken;
    }

    /// <summary>
    /// Looked up anew at each use, so it changes with every new stroke. It needs at least one
    /// stroke on the wall.
    /// </summary>
    Line Last => Picker.brushes[^1].Get<BrushScript>().myLineRenderer;
}
