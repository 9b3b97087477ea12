/*
 * Runs the program on a clock that starts one minute before 17:00 and checks when reminders are
 * due, shown, cancelled or carried over to the next start. The constructor opens the map first and
 * then ties SystemNotifications.Now to Time.RealNow, so that waiting in the play also moves the
 * reminders on. A reminder that is due appears on the map, but waits while a game or the first
 * screen is open.
 */
using Dravon.Services.Notification;

namespace Kelmo.Tests.App;

public sealed class NotificationTests : IDisposable
{
    readonly Play play = Play.Program();
    readonly DateTime start = new(2030, 5, 17, 16, 59, 0);

    public NotificationTests()
    {
        OpenMap(play);
        double begin = Time.RealNow;
        SystemNotifications.Now = () => start.AddSeconds(Time.RealNow - begin);
    }

    /// <summary>
    /// Two seconds are added in each case. From 16:59:00, 2 days, 1 hour and 5 minutes give
    /// 18:04:02 two days on; without timeFromNow the hours count from midnight, so 8 and 30 give
    /// 08:30:02.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 0, 0, "2030-05-17 16:59:02")]
    [InlineData(true, 2, 1, 5, "2030-05-19 18:04:02")]
    [InlineData(false, 1, 8, 30, "2030-05-18 08:30:02")]
    public void A_time_counts_from_now_or_from_the_morning(bool fromNow, int days, int hours, int minutes, string expected) =>
        Assert.Equal(DateTime.Parse(expected), new LocalNotificationInfo { timeFromNow = fromNow, daysFromToday = days, hours = hours, minutes = minutes }.DeliveryTime);

    [Fact]
    public void A_reminder_that_is_due_is_shown_once_and_disturbs_no_game()
    {
        int told = 0;
        var bread = new LocalNotificationInfo("Bread", "is ready", "") { customId = 7, minutes = 1, onNotificationReceived = () => told++ };
        bread.Schedule();
        // One minute and the two added seconds make 62: after 50 the reminder is still stored,
        // after 63 it is shown and gone from the store.
        play.Wait(50);
        Assert.True(!play.Sees("Bread") && NotificationManager.ContainsNotification(7));
        play.Wait(13);
        Assert.True(play.Sees("is ready") && play.CanTap("Theme 3") && !NotificationManager.ContainsNotification(7));
        play.Wait(20);
        Assert.False(play.Sees("Bread"));
        Assert.Equal(1, told);
    }

    [Fact]
    public void Whoever_plays_is_reminded_when_the_game_is_over()
    {
        new LocalNotificationInfo("Bread", "is ready", "") { minutes = 1 }.Schedule();
        GameShelf.Find("animal-pairs")!.Open();
        // The reminder falls due after 62 seconds, in the middle of the game, and has to wait for
        // the row of games.
        play.Wait(70);
        Assert.False(play.Sees("is ready"));
        AppController.SELECTED_WEEK = AppConstants.Theme.diluvio;
        GameSelection.Show();
        play.Wait(2);
        Assert.True(play.Sees("is ready"));
    }

    [Fact]
    public void What_was_cancelled_never_comes()
    {
        var bread = new LocalNotificationInfo("Bread", "", "") { customId = 7 };
        bread.Schedule();
        // Bread would be due after two seconds, so it is cancelled before a frame can pass. Soup
        // has no customId and goes with CancelAllNotifications.
        bread.CancelScheduleFromId();
        var nameless = new LocalNotificationInfo("Soup", "", "") { minutes = 1 };
        nameless.Schedule();
        NotificationManager.Instance.CancelAllNotifications();
        play.Wait(65);
        Assert.False(play.Sees("Bread") || play.Sees("Soup"));
    }

    /// <summary>A program that stays open over night.</summary>
    [Fact]
    public void Tomorrow_in_the_afternoon_the_family_is_reminded_in_its_language()
    {
        LocalizationManager.Instance.SetLanguage(LocalizationLanguage.Spanish);
        double begin = Time.RealNow;
        // The clock jumps a day to 16:59:00. After 30 seconds it is too early, and after 64 it is
        // past 17:00.
        SystemNotifications.Now = () => start.AddDays(1).AddSeconds(Time.RealNow - begin);
        play.Wait(30);
        Assert.False(play.Sees("Una historia te espera"));
        play.Wait(34);
        Assert.True(play.Sees("Una historia te espera"));
    }

    /// <summary>Most families close the program before the reminder is due.</summary>
    [Theory]
    [InlineData("", 5, false)]
    [InlineData("2030-05-18", 5, false)]
    [InlineData("2030-05-17", 70, true)]
    [InlineData("2030-05-15", 5, true)]
    [InlineData("2091-01-01", 70, false)]
    public void A_reminder_keeps_its_day_over_new_starts(string day, float seconds, bool isSeen)
    {
        using Play later = Play.Start(prepare: () =>
        {
            double begin = Time.RealNow;
            SystemNotifications.Now = () => start.AddSeconds(Time.RealNow - begin);
            if (day != "") Preferences.SetString("next-reminder", day);
        });
        later.Wait(6);
        Assert.False(later.Sees("A story is waiting"));               // it would hide the children's candles
        OpenMap(later);
        bool wasSeen = false;
        // A message leaves the screen by itself, so a single look at the end could miss one that
        // came early.
        for (float waited = 0; waited < seconds; waited++)
        {
            later.Wait(1);
            wasSeen |= later.Sees("A story is waiting");
        }
        // A reminder that was shown empties the stored day. Otherwise tomorrow stands there, also
        // where nothing was stored or the day lay far ahead, as with 2091.
        Assert.Equal((isSeen, isSeen ? "" : "2030-05-18"), (wasSeen, Preferences.GetString("next-reminder")));
    }

    public void Dispose() => play.Dispose();

    static void OpenMap(Play play)
    {
        if (play.CanTap("Enter")) play.Tap("Enter");
        play.Until(() => play.CanTap("Age 6"), seconds: 8);
        play.Tap("Age 6");
        play.Until(() => play.Scene == "ThemeSelection", seconds: 2);
    }
}
