/*
 * Drives the running program with two quick presses on one spot and checks that the second, which
 * may fall on whatever has replaced the target, triggers nothing. The first two tests start a Play
 * of their own, wait until a target can be tapped and click through DoubleClick, whose closing
 * second lets the screen settle before the checks. The last test uses single taps and follows the
 * caption of the full-screen button.
 */
using Dravon.UI;

namespace Kelmo.Tests.App;

/// <summary>Many parents double-click whatever they want to open, and small hands do it too. The second half falls on what has come since.</summary>
public sealed class DoubleClickTests
{
    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.35f)]
    [InlineData(0.5f)]
    public void Whoever_double_clicks_all_the_way_comes_where_single_clicks_lead(float apart)
    {
        using Play play = Play.Start(prepare: () => Preferences.SetInt("LastPlayedTheme", 35));      // the map opens there
        play.Wait(1);
        (string Click, string Opens)[] way =
        [
            ("Parents", "log-in"), ("log-in", "Send login"), ("Close", "log-in"), ("Close", "Enter"),
            ("Enter", "Age 6"), ("Age 6", "Theme 35"), ("Theme 35", "Play"), ("Close", "Theme 35"), ("Theme 35", "Play"), ("Play", "river-basket"),
            ("river-basket", "Play"), ("Leave", "river-basket"), ("river-basket", "Play"), ("Play", "Next"),
        ];
        foreach (var (click, opens) in way)
        {
            // A target may still be on its way in, so a step starts when it can be tapped. What it
            // opens is then the next step's target, or lies beside it.
            play.Until(() => play.CanTap(click), seconds: 4);
            DoubleClick(play, play.PlaceOf(click), apart);
            play.Until(() => play.CanTap(opens), seconds: 4, words: $"{click} opens {opens}");
        }
        DoubleClick(play, play.PlaceOf("Next"), apart);
        // Pages count from 0, so index 1 is the second page; a double turn would show index 2.
        Assert.True(play.Sees(Texts.Story("story")[1].Now));          // the arrow has turned one page
    }

    /// <summary>The list lies where the gate has been, and the languages where the list was.</summary>
    [Theory]
    [InlineData(0.25f, 1)]
    [InlineData(0.35f, 2)]
    [InlineData(0.5f, 3)]
    public void Behind_the_gate_nothing_is_chosen_that_nobody_has_seen(float apart, int luck)
    {
        using Play play = Play.Program();
        World.Current.Random = new Random(luck);                      // the last sheep lies elsewhere
        play.Until(() => play.CanTap("Age 6"), seconds: 5);
        play.Tap("Parents");
        play.Until(() => Scenes.FindAll<ParentalItem>().Count == ParentalController.AllColors.Length, seconds: 3);
        play.Wait(0.5f);
        // The question is a list of colour words joined by ", ". Each word is matched to the sheep
        // whose translated key reads the same, and they are clicked in that order.
        foreach (string colour in Scenes.Find("Question")!.Get<Label>().Text.Split(", "))
            DoubleClick(play, Camera.ToScreen(Scenes.FindAll<ParentalItem>().First(item => Texts.Get("Colors/" + item.ItemKey) == colour).Object.WorldPosition), apart);
        // The world must go on: the second half of the last click on a sheep may not have hit the
        // button that closes the program.
        Assert.True(play.CanTap("close-program") && !World.Current.IsOver);
        DoubleClick(play, play.PlaceOf("language"), apart);
        Assert.True(play.CanTap("Español"));
        Assert.Equal(LocalizationLanguage.English, LocalizationManager.Instance.CurrentLanguage);
    }

    [Fact]
    public void The_button_for_the_full_screen_says_what_it_does_next()
    {
        // A plain flag takes the window's place: the first delegate flips it, the second reports
        // it.
        bool isFull = false;
        using Play play = Play.Start(prepare: () => FullScreen.Window = (() => isFull = !isFull, () => isFull));
        play.Wait(1);
        foreach (string says in new[] { "Full screen", "Leave full screen", "Full screen" })
        {
            play.Tap("Parents");
            play.Wait(0.6f);
            play.Tap(says);
            play.Wait(0.6f);
        }
        // Three flips from false give true, so each of the three taps has switched once.
        Assert.True(isFull);
    }

    /// <param name="apart">Seconds from press to press.</param>
    static void DoubleClick(Play play, Vector2 place, float apart)
    {
        const float Lasts = 0.08f;
        play.Hold(place, Lasts);
        // The first hold has used part of the gap already. With 0.25 seconds apart, 0.17 less one
        // frame remain to wait.
        play.Wait(apart - Lasts - Clock.FrameSeconds);
        play.Hold(place, Lasts);
        play.Wait(1);
    }
}
