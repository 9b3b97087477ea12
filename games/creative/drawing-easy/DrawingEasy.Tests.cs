/*
 * Plays the drawing game by script, with taps, drags and waits, and checks the colours, the camera
 * and the scenes that come of it. Most tests start with OpenDrawing, which brings the game to a
 * drawing scene, and then look up the book, the picker or the areas there. The waits are part of
 * the tests: the game holds back areas after a letter, takes back a tap when a second finger
 * follows, and needs time to move its pencils and show its questions.
 */
using Art;
using Drawing;
using Painting;
using Settings;
using Settings.Classes;
using SkiaSharp;

namespace Kelmo.Games.DrawingEasy;

public sealed class DrawingEasyTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new object for each test case, so each plays its own game, which Dispose ends.
    /// </summary>
    readonly Play play = Play.Game("drawing-easy");

    public void Dispose() => play.Dispose();

    [Fact]
    public void Each_drawing_keeps_its_colours_until_the_book_is_left_and_that_is_told_first()
    {
        OpenDrawing();
        var book = play.Find<FCClassesScript>();
        PaintedArea area = Largest(book.Page);
        play.Tap(area.Object);
        SKColor given = area.Colour;
        Assert.NotEqual(Paintable.White, given);
        play.Tap("Drawings");
        play.Wait(0.5f);
        play.Tap(Scenes.Objects().First(it => it.Name == "Page" && it.Find<Tap>() is not null));
        play.Wait(0.2f);
        Assert.Equal(0, GameStatus.instance!.SelectedTheme);
        // The book had opened at drawing 1, so drawing 0 is still white here, and going back to 1
        // must bring the given colour again.
        Assert.All(book.Page.Areas, other => Assert.Equal(Paintable.White, other.Colour));
        book.SelectDrawing(1);
        Assert.Equal(given, Largest(book.Page).Colour);

        // Leaving asks first. Stay must keep the colours, and only Go leads out to FabricaMain.
        play.Tap("Leave");
        play.Until(() => play.CanTap("Stay"), seconds: 1);
        play.Tap("Stay");
        play.Wait(0.2f);
        Assert.Equal(given, area.Colour);
        play.Tap("Leave");
        play.Until(() => play.CanTap("Go"), seconds: 1);
        play.Tap("Go");
        play.Until(() => play.Scene == FabricaMain.Name, seconds: 1);
        Assert.True(Scenes.Find("Week's drawings") is not null);       // not back to the doors
    }

    /// <summary>
    /// With false a single page is painted and Next goes straight to the party. With true drawing 2
    /// is painted as well, so a page that isn't open has colours and Next must ask.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void The_party_takes_other_coloured_pages_along_only_after_a_question(bool another)
    {
        OpenDrawing();
        var book = play.Find<FCClassesScript>();
        play.Tap(Largest(book.Page).Object);
        if (another) book.SelectDrawing(2);
        play.Wait(0.3f);
        play.Tap(book.Page.Areas.First(area => play.CanTap(area.Object)).Object);
        play.Tap("Done");
        play.Until(() => play.CanTap("Next"), seconds: 4);
        play.Tap("Next");
        play.Wait(0.5f);
        if (another)
        {
            // Stay leads back to the page, where Done works again. The question then comes a
            // second time and is answered with Go.
            play.Tap("Stay");
            play.Wait(0.3f);
            Assert.True(play.CanTap("Done"));
            play.Tap("Done");
            play.Until(() => play.CanTap("Next"), seconds: 4);
            play.Tap("Next");
            play.Wait(0.5f);
            play.Tap("Go");
        }
        play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 5);
    }

    /// <summary>Small children tap on while their picture is shown to everybody.</summary>
    [Fact]
    public void While_the_picture_is_shown_it_stays_as_it_is_and_is_shown_once()
    {
        OpenDrawing();
        PaintedArea[] areas = [.. play.Find<FCClassesScript>().Page.Areas];
        play.Tap(Largest(play.Find<FCClassesScript>().Page).Object);
        // The areas are live objects, so their colours are copied now, after the one wanted tap,
        // to compare with at the end.
        SKColor[] colours = [.. areas.Select(area => area.Colour)];
        // The place is kept because the later taps must hit the same spot, whatever lies there by
        // then.
        Vector2 done = play.PlaceOf("Done");
        play.Tap(done);
        play.Wait(0.2f);
        for (int i = 0; i < 3; i++) play.Tap(done);
        // Tapped by place and not by object, as a child would, so that the taps land on whatever
        // is in front.
        foreach (PaintedArea area in areas) play.Tap(Camera.ToScreen(area.Middle));
        Assert.Single(Scenes.Objects(), it => it.Name == "Go on painting");
        play.Wait(1);
        play.Tap("Go on painting");
        play.Wait(0.2f);
        Assert.True(play.CanTap("Done"));
        Assert.Equal(colours, areas.Select(area => area.Colour));
    }

    [Fact]
    public void Letters_are_coloured_one_by_one_and_for_a_moment_no_area_is()
    {
        OpenDrawing();
        PaintedLetter[] letters = [.. Scenes.Objects().OfType<PaintedPhrase>().First().Letters];
        play.Tap(letters[2].Object);
        Assert.Single(letters, letter => letter.Colour != Paintable.White);
        PaintedArea area = Largest(play.Find<FCClassesScript>().Page);
        // This tap comes right after the letter, within the phrasePaintedTimer of DrawingColoring,
        // 0.2 seconds unless set otherwise, and so paints nothing. After the wait the same tap
        // counts.
        play.Tap(area.Object);
        Assert.Equal(Paintable.White, area.Colour);
        play.Wait(0.2f);
        play.Tap(area.Object);
        Assert.NotEqual(Paintable.White, area.Colour);
    }

    [Fact]
    public void A_pencil_is_taken_by_a_tap_or_by_pushing_the_row()
    {
        OpenDrawing();
        var picker = play.Find<SimpleColorPicker>();
        SceneObject[] pencils = [.. picker.pencils.Select(pencil => pencil.Object)];
        play.Tap(pencils[4]);
        Assert.Equal(Pencils.Colours[4], picker.currentColor);
        play.Wait(0.6f);
        Vector2 place = play.PlaceOf(pencils[5].Name);
        // The push is 312 units to the left, three times the 104 between two pencils, so the
        // choice goes from 4 to 7.
        play.Drag(new Vector2(100, -330), new Vector2(-212, -330));
        play.Wait(0.6f);
        Assert.Equal(Pencils.Colours[7], picker.currentColor);
        Assert.Single(picker.pencils, pencil => pencil.isSelected);
        // The chosen pencil has to come to rest in the middle of the row, give or take 2 units.
        Assert.InRange(pencils[7].X, -2, 2);
    }

    [Fact]
    public void The_white_pencil_paints_like_all_others()
    {
        OpenDrawing();
        var book = play.Find<FCClassesScript>();
        // The last pencil is SKColors.White. Painted means other than Paintable.White, so this
        // test fails if the two whites ever become the same.
        play.Find<SimpleColorPicker>().currentColor = Pencils.Colours[^1];
        PaintedArea area = Largest(book.Page);
        play.Tap(area.Object);
        Assert.True(area.IsPainted && book.IsPainted);
    }

    /// <summary>What is between the fingers stays there, and nothing beyond the ground is ever seen.</summary>
    [Fact]
    public void Two_fingers_bring_the_page_nearer()
    {
        OpenDrawing();
        // The first finger paints at once, since nobody can know yet that a second will follow.
        // The second comes within the 0.35 seconds of DrawingColoring, which gives the area its
        // old colour back.
        play.Down(new Vector2(200, 100));
        play.Frame();
        Assert.True(play.Find<FCClassesScript>().IsPainted);
        play.Down(new Vector2(240, 100), finger: 1);
        play.Frame();
        Assert.False(play.Find<FCClassesScript>().IsPainted);          // it wasn't meant as a tap
        // The fingers part evenly around 220, from 40 units to 100, so this point of the world
        // must still lie under 220 afterwards.
        Vector2 between = Camera.ToWorld(new Vector2(220, 100));
        play.Move(new Vector2(170, 100));
        play.Move(new Vector2(270, 100), finger: 1);
        play.Frame();
        Assert.InRange(Camera.HalfHeight, 2.2f, 2.3f);                 // 2.81 at first, and 60 units of the screen are 0.6
        Assert.True(Vector2.Distance(between, Camera.ToWorld(new Vector2(220, 100))) < 0.01f);
        // Now the fingers close from 100 units to 1. That alone would widen the view by 0.99 to
        // about 3.2, so the camera must stop at its first size and return to the centre.
        play.Move(new Vector2(219, 100));
        play.Move(new Vector2(220, 100), finger: 1);
        play.Frame();
        Assert.Equal(2.8125f, Camera.HalfHeight);
        Assert.Equal(Vector2.Zero, Camera.Position);
    }

    [Fact]
    public void Week_and_language_are_those_of_the_program_unless_somebody_works_on_the_game()
    {
        AppController.SELECTED_WEEK = (AppConstants.Theme)12;
        LocalizationManager.Instance.SetLanguage(LocalizationLanguage.Spanish);
        var settings = new GameSettings { LanguageId = 1 };
        // Without DevelopmentMode the program's week 12 and its Spanish, number 2 here, win over
        // the LanguageId of 1 that was set.
        Assert.Equal((12, 2), (settings.SelectedWeek, settings.LanguageId));
        settings = new GameSettings { DevelopmentMode = true, selectedWeek = 7, LanguageId = 1 };
        Assert.Equal((7, 1), (settings.SelectedWeek, settings.LanguageId));
    }

    /// <summary>The free drawing isn't for them, so there is nothing to choose but the drawing itself.</summary>
    [Fact]
    public void The_youngest_find_no_doors()
    {
        AppController.CURRENT_AGE = (AppConstants.Age)1;
        play.Until(() => play.CanTap("Play"), seconds: 3);
        play.Tap("Play");
        play.Until(() => play.Scene == FabricaMain.Name, seconds: 3);
        // Without this wait the next check could pass just because the doors haven't appeared yet.
        play.Wait(0.5f);
        Assert.False(play.CanTap("drawing-easy"));
        Assert.NotNull(Scenes.Find("Week's drawings"));
    }

    /// <summary>Else a child looks for the last white spot and never finds it.</summary>
    [Fact]
    public void Every_area_of_every_week_is_somewhere_in_front()
    {
        // Gathers all hidden areas before the check, so that one failure names the week, phrase,
        // colour and bounds of each.
        var hidden = new List<string>();
        foreach (ThemeRow row in Themes.All.Where(row => ThemeBook.HasDrawings(row.Theme)))
            foreach (PageToColour drawing in ThemeBook.Of(row.Theme).Drawings)
            {
                ColouringPage page = drawing.NewPage();
                var seen = new HashSet<ColouringPage.Area>();
                // Probes 113 by 72 points, 8 units apart. An area that shows only between the
                // points counts as hidden too, so a very thin one can fail here.
                for (float x = -450; x < 450; x += 8)
                    for (float y = -280; y < 290; y += 8)
                        if (page.AreaAt(x, y) is ColouringPage.Area area) seen.Add(area);
                hidden.AddRange(page.Areas.Except(seen).Select(it => $"{row.Number} {drawing.Phrase.En}: {it.Colour} {it.Outline.Bounds}"));
            }
        Assert.Empty(hidden);
    }

    void OpenDrawing()
    {
        // Stops as soon as a drawing scene is there, because FairPlayer would go on to paint the
        // page that the tests need white.
        play.Until(() => play.Scene.StartsWith("Aula"), seconds: 8, meanwhile: play.Fairly);
        play.Wait(0.3f);
    }

    /// <summary>
    /// Goes by the box around an area, not by its true surface. The page must have at least one
    /// area, else MaxBy gives null.
    /// </summary>
    static PaintedArea Largest(PaintedPage page) => page.Areas.MaxBy(area => area.Bounds.Width * area.Bounds.Height)!;
}
