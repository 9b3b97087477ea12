/*
 * Plays on the map of themes in the running program: its cards, the parents' sheet, dragging, the
 * wheel, the arrows and windows of other shapes. The constructor brings a new program to the open
 * map before each test, and Dispose ends it. Movement is measured by Camera.Position.Y, and what
 * lies open is judged by what can be tapped. Where something glides or pops up, a test waits
 * first, unless the tap in between is the very thing it tests.
 */
namespace Kelmo.Tests.App;

public sealed class MapTests : IDisposable
{
    readonly Play play = Play.Program();

    public MapTests()
    {
        play.Until(() => play.CanTap("Age 6"), seconds: 5);
        play.Tap("Age 6");
        // The scene alone is not enough: taps do nothing on the map while the fade still covers
        // it.
        play.Until(() => play.Scene == "ThemeSelection" && FadeController.Alpha == 0, seconds: 3);
    }

    [Fact]
    public void Only_parents_come_to_what_is_theirs()
    {
        play.Tap("Profile");
        play.Wait(0.5f);
        // The sheet lies over the map, and editing stays hidden until the gate is passed.
        Assert.False(play.CanTap("Theme 3") || play.CanTap("Edit") || play.CanTap("Back"));
        play.Tap("For parents");
        play.Wait(1.5f);
        play.Press(Key.Escape);                                       // a child goes away from the gate
        play.Wait(0.5f);
        Assert.False(play.CanTap("Edit"));
        play.Tap("For parents");
        play.Wait(0.3f);
        play.Tap(new Vector2(-600, -330));               // the second half of a double tap
        play.Wait(1);
        Assert.True(play.Sees(Texts.Get("tap-in-order")));
        // The same spot as before: 0.3 seconds after the gate was called for, the tap was ignored;
        // now, a second later, it closes the gate without letting anyone in.
        play.Tap(new Vector2(-600, -330));               // beside the board
        play.Wait(0.5f);
        Assert.False(play.Sees(Texts.Get("tap-in-order")) || play.CanTap("Edit"));
        play.Tap("For parents");
        play.PassGate();
        play.Tap("Edit");
        play.Wait(0.5f);
        Assert.True(play.CanTap("Name"));
        for (int step = 0; step < 2; step++)                          // back to the sheet, back to the map
        {
            play.Press(Key.Escape);
            play.Wait(0.5f);
        }
        Assert.True(play.CanTap("Theme 3") && play.CanTap("Back"));
    }

    /// <summary>Little hands tap everything, also while the screen closes for the games.</summary>
    [Fact]
    public void Who_taps_play_and_then_the_cross_still_comes_to_the_games()
    {
        play.Tap("Theme 3");
        play.Wait(0.5f);
        play.Tap("Play");
        // Short enough for the cross to be tapped while the screen is still closing.
        play.Wait(0.2f);
        play.Tap("Close");
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
    }

    [Fact]
    public void A_tap_on_a_map_that_can_t_be_seen_yet_opens_no_story()
    {
        play.Tap("Back");
        play.Until(() => play.CanTap("Age 6"), seconds: 4);
        play.Tap("Age 6");
        play.Until(() => play.Scene == "ThemeSelection", seconds: 2);
        // Makes sure that the next tap really falls on a covered map; otherwise the test would
        // prove nothing.
        Assert.True(FadeController.Alpha > 0.8f);
        play.Tap("Theme 3");
        play.Wait(1.5f);
        Assert.False(play.CanTap("Play"));
        // The same tap on the open map does open the card, so it was the cover that stopped the
        // first one.
        play.Tap("Theme 3");
        play.Wait(0.5f);
        Assert.True(play.CanTap("Play"));
    }

    [Fact]
    public void A_child_who_can_t_read_taps_the_picture_of_a_story()
    {
        // Aims at a place on the land beside theme 3, not at the theme's own button.
        play.Tap(Camera.ToScreen(Art.ThemeMap.Beside(3) + new Vector2(-40, 90)));
        play.Wait(0.5f);
        Assert.Equal("Jesus is born!", play.Find<ThemeBanner>()._title.Text);
    }

    /// <summary>The card's cross comes to lie under the finger, or its large button.</summary>
    [Fact]
    public void A_double_tap_opens_a_theme_and_neither_closes_it_again_nor_plays()
    {
        play.Until(() => play.CanTap("Theme 8"), seconds: 2);
        foreach (Vector2 place in new Vector2[] { new(-488, 266), new(480, -200) })
        {
            play.Hold(place, 0);
            play.Wait(0.3f);
            play.Hold(place, 0);
            play.Wait(1);
            // The card is open, so the second tap hasn't closed it, and the scene is the same, so
            // it hasn't started the games.
            Assert.True(play.CanTap("Play") && play.Scene == "ThemeSelection");
            play.Tap("Close");
            play.Wait(0.5f);
            Assert.False(play.CanTap("Play"));
        }
    }

    [Fact]
    public void In_a_window_of_another_shape_the_map_stays_where_it_was()
    {
        play.Drag(new Vector2(0, 300), new Vector2(0, -300), 0.15f);
        play.Wait(3);
        // Remembers a theme, not a height, because the theme in the middle can be compared between
        // windows of different shapes.
        int middle = Nearest();
        foreach (var (width, height) in new[] { (1920, 1130), (720, 1280), (1280, 720) })
        {
            play.Resize(width, height);
            play.Wait(1.5f);
            Assert.InRange(Nearest(), middle - 8, middle + 8);
        }
        // Proves that the drag has gone far enough. From 13 on, the lowest theme allowed above is
        // 5, so a map that jumped back to its first theme would fail.
        Assert.True(middle > 12);

        static int Nearest() => Enumerable.Range(1, Art.ThemeMap.Themes).MinBy(theme => MathF.Abs(Art.ThemeMap.Spot(theme).Y - Camera.Position.Y));
    }

    [Fact]
    public void The_card_of_a_theme_is_open_again_in_a_window_of_another_shape()
    {
        play.Tap("Theme 3");
        play.Wait(0.5f);
        play.Resize(1000, 720);
        play.Wait(1.5f);
        Assert.Equal("Jesus is born!", play.Find<ThemeBanner>()._title.Text);
        // The card that came back must work, not just be seen.
        play.Tap("Play");
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
    }

    [Fact]
    public void What_a_parent_writes_stays_in_a_window_of_another_shape()
    {
        play.Tap("Profile");
        play.Wait(0.5f);
        play.Tap("For parents");
        play.PassGate();
        play.Tap("Edit");
        play.Wait(0.5f);
        play.Tap("Name");
        play.Type("Ana");
        play.Tap("Send");
        // The name has been sent but not looked at yet; the new shape must still show it.
        play.Resize(1920, 1130);
        play.Wait(1);
        Assert.True(play.Sees("Ana"));
    }

    [Fact]
    public void Two_fingers_push_the_map_no_further_than_one()
    {
        Vector2[] at = [new(-200, -100), new(200, 300)];
        for (int finger = 0; finger < 2; finger++)
        {
            play.Down(at[finger], finger);
            // Moves the stored place and sends the new one, so the steps add up. One finger goes
            // 50 and then 20 times 5, 150 in all; two that were added together would push 300.
            play.Move(at[finger] -= new Vector2(0, 50), finger);
            play.Frame();
        }
        for (int step = 0; step < 20; step++)
        {
            for (int finger = 1; finger >= 0; finger--) play.Move(at[finger] -= new Vector2(0, 5), finger);
            play.Frame();
        }
        Assert.InRange(Camera.Position.Y, 80, 160);                   // 10 and 110 units
    }

    [Fact]
    public void The_wheel_turns_a_map_that_still_glides()
    {
        play.Drag(new Vector2(0, 300), new Vector2(0, -300), 0.15f);
        play.Wait(0.1f);
        // Read while the map still glides upwards. The wheel must turn it round and bring it at
        // least 300 below this height.
        float before = Camera.Position.Y;
        World.Current.Input.TurnWheel(-3);
        play.Wait(1);
        Assert.InRange(before - Camera.Position.Y, 300, 460);
    }

    /// <summary>An arrow shows the next two rows: two at once would pass over eight themes.</summary>
    [Fact]
    public void A_double_click_on_an_arrow_counts_once_and_the_next_click_again()
    {
        // The calls run from left to right, each from where the last one stopped; they can be
        // compared because After returns a distance and not a height.
        float once = After(0), twice = After(0.2f), again = After(0.6f);
        Assert.True(once > 0);
        Assert.Equal(once, twice, 5f);
        // Clicks 0.6 seconds apart are two wishes and go twice as far; 0.2 apart they count as
        // one.
        Assert.Equal(2 * once, again, 5f);

        // How far the land has gone after a click, or after two with so many seconds between them.
        float After(float apart)
        {
            float before = Camera.Position.Y;
            play.Tap("Up");
            if (apart > 0)
            {
                play.Wait(apart);
                play.Tap("Up");
            }
            play.Wait(2);
            return Camera.Position.Y - before;
        }
    }

    [Fact]
    public void A_content_server_can_send_other_pictures()
    {
        Picture star = Art.Ui.Star;
        // Must be in the library before the card opens. The card then has to show this very
        // picture object.
        Dravon.Loading.LoadingManager.Library.Add("themeThumb03", star);
        play.Tap("Theme 3");
        play.Wait(0.5f);
        Assert.True(play.Find<ThemeBanner>()._thumb.Picture == star && play.CanTap("Play"));
    }

    public void Dispose() => play.Dispose();
}
