/*
 * Drives the app with taps, swipes and keys from its first screen over the choice of an age to the
 * map of themes, and in one test on to a game and back. Each test holds a Play until its end and
 * works through it in a fixed order: wait with Until for what the next tap needs, then tap. What
 * the map shows when it opens is settled beforehand, so LastPlayedTheme and the window's size are
 * set before the tap on an age. World.Current is the world that these settings and the camera's
 * position belong to.
 */
namespace Kelmo.Tests.App;

/// <summary>From the first screen to a game and back, as a family goes.</summary>
public sealed class RoadTests
{
    /// <summary>The second time the first screen goes on by itself.</summary>
    [Fact]
    public void Four_taps_lead_a_family_that_came_back_to_a_game()
    {
        using Play first = Play.Start();
        first.Wait(3);
        first.Tap("Enter");
        first.Until(() => first.CanTap("Age 6"), seconds: 4);
        // The preferences are taken from the first world while it is still the current one; the
        // second start gets the same object, and so counts as a return.
        PreferenceFile kept = World.Current.Preferences;

        using Play play = Play.Start(prepare: () =>
        {
            // This comes before SetInt, so that 35 is written into the kept preferences and not
            // into ones that are then replaced.
            World.Current.Preferences = kept;
            Preferences.SetInt("LastPlayedTheme", 35);                // the map opens there
        });
        play.Until(() => play.CanTap("Age 6"), seconds: 6);
        play.Tap("Age 6");
        // The fade must be over as well as the button there, since the tap belongs to a map that
        // is fully shown.
        play.Until(() => play.CanTap("Theme 35") && FadeController.Alpha == 0, seconds: 3);
        play.Tap("Theme 35");
        play.Wait(0.5f);
        Assert.True(play.Sees("Baby Moses"));
        play.Tap("Play");
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
        play.Tap("river-basket");
        play.Until(() => play.Sees("River basket") && play.Scene == "Menu", seconds: 1);
        // Checked only in the game's menu: the age tapped at the beginning has to last through the
        // map and the selection.
        Assert.Equal(AppConstants.Age.six_seven, AppController.CURRENT_AGE);

        // The names stand in the order in which Escape meets them, coming from the game's menu.
        // Each scene must be there before the key is pressed again.
        foreach (string screen in new[] { "GameSelection", "ThemeSelection", "SelectAccount" })       // the back key goes back one step
        {
            play.Press(Key.Escape);
            play.Until(() => play.Scene == screen, seconds: 2);
        }
    }

    /// <summary>A number may come as a text; what is no number at all, or said twice, locks nothing.</summary>
    [Theory]
    [InlineData("10", 10)]
    [InlineData("\"10\"", 10)]
    [InlineData("\"soon\"", 52)]
    [InlineData("9, \"themes-unlocked\": 10", 52)]
    public void Themes_that_are_not_open_yet_say_so(string told, int open)
    {
        using Play play = Play.Start(prepare: () => Services.Play("configuration", _ => new WebAnswer(200, $$"""{ "themes-unlocked": {{told}} }""")));
        // The configuration holds the text of the case as raw JSON by now: with quotes it is a
        // string, and the last case closes the 9 and writes the same key a second time.
        play.Tap("Enter");
        play.Until(() => play.CanTap("Age 6"), seconds: 4);
        Preferences.SetInt("LastPlayedTheme", 10);                    // the map opens there
        play.Tap("Age 6");
        play.Until(() => play.CanTap("Theme 11") && FadeController.Alpha == 0, seconds: 3);
        // Theme 10 is open in each case, as the last one when the number is 10. Theme 11 is the
        // first that can be locked.
        play.Tap("Theme 10");
        play.Wait(0.5f);
        Assert.True(play.CanTap("Play"));
        play.Press(Key.Escape);
        play.Wait(0.5f);
        play.Tap("Theme 11");
        play.Wait(0.5f);
        // Just one of the two may be seen. With 10 open, 10 < 11 gives (true, false), the message
        // without the title; with 52 it is (false, true).
        Assert.Equal((open < 11, open >= 11), (play.Sees("We apologize, these contents are not yet available."), play.Sees(Themes.Of((AppConstants.Theme)11).Title.Now)));
    }

    /// <summary>As a small hand pushes: over half the screen, in a third of a second.</summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    [InlineData(720, 1280)]
    public void Five_swipes_lead_from_the_first_theme_to_the_last(int width, int height)
    {
        using Play play = Play.Program();
        World.Current.Camera.Window = new(width, height);
        play.Until(() => play.CanTap("Age 4"), seconds: 6);
        play.Tap("Age 4");
        play.Until(() => play.Scene == "ThemeSelection" && FadeController.Alpha == 0, seconds: 3);
        // From a quarter above the middle to a quarter beyond it makes half the height, whatever
        // the window's shape.
        float quarter = Camera.ScreenSize.Y / 4;
        for (int swipe = 0; swipe < 5; swipe++)
        {
            play.Drag(new Vector2(90, quarter), new Vector2(90, -quarter), 0.3f);
            play.Wait(2);
        }
        // If it fails, the text tells how far the camera came and how far the map goes.
        Assert.True(play.CanTap("Theme 52"), $"{Camera.Position.Y} of {Art.ThemeMap.Highest}");
    }

    [Fact]
    public void The_map_sticks_to_the_finger_and_never_leaves_the_land()
    {
        using Play play = Play.Program();
        play.Until(() => play.CanTap("Age 4"), seconds: 5);
        play.Tap("Age 4");
        play.Until(() => play.Scene == "ThemeSelection" && FadeController.Alpha == 0, seconds: 3);
        play.Down(new Vector2(0, 200));
        play.Move(new Vector2(0, 150));                               // after 40 units it is a drag
        // The app gets a frame with the finger at 150, 50 units from where it went down, so that
        // the drag has begun before the long move.
        play.Frame();
        play.Move(new Vector2(0, -150));
        play.Frame();
        // The finger went from 200 to -150, which is 350 units; the first 40 only made it a drag,
        // and the map followed for the other 310.
        Assert.Equal(310, Camera.Position.Y, 1f);
        play.Up();
        play.Wait(2);
        // Letting go at the end of a drag must not count as a tap on a theme.
        Assert.Equal("ThemeSelection", play.Scene);
        play.Drag(new Vector2(0, -300), new Vector2(0, 600), 0.1f);
        play.Drag(new Vector2(0, -300), new Vector2(0, 600), 0.1f);
        play.Wait(3);
        // Two throws of 900 units back are far more than the 310 gained, so the map has to stop at
        // its beginning, and exactly there.
        Assert.Equal(0, Camera.Position.Y);
    }

    /// <summary>Kiro waits where the child played last, and the map opens there.</summary>
    [Theory]
    [InlineData(1280, 720, 27)]
    [InlineData(1024, 768, 26)]
    [InlineData(720, 1280, 27)]
    public void No_arrow_covers_Kiro(int width, int height, int theme)
    {
        using Play play = Play.Program();
        World.Current.Camera.Window = new(width, height);
        Preferences.SetInt("LastPlayedTheme", theme);
        play.Until(() => play.CanTap("Age 4"), seconds: 6);
        play.Tap("Age 4");
        play.Until(() => play.Scene == "ThemeSelection" && FadeController.Alpha == 0, seconds: 3);
        Area kiro = Room.Of(Scenes.Find($"Theme {theme}")!.Child("Kiro")!), arrow = Room.Of(Scenes.Find("Down")!);
        // Kiro is clear of the arrow when he lies wholly to its right, wholly to its left, or
        // wholly at greater Y.
        Assert.True(kiro.Least.X > arrow.Most.X || kiro.Most.X < arrow.Least.X || kiro.Least.Y > arrow.Most.Y);
        // X counts from the middle, so half the width is the edge on either side. Kiro may not get
        // clear of the arrow by leaving the screen.
        Assert.True(kiro.Least.X > -Camera.ScreenSize.X / 2 && kiro.Most.X < Camera.ScreenSize.X / 2);
    }
}
