using System.Globalization;
using Dravon.Services.Insight;
using Dravon.Services.Notification;

namespace Kelmo.App;

/// <summary>What the program reminds a family of, and how it starts what belongs to that.</summary>
static class Reminders
{
    const int ComeBack = 1;

    public static NotificationChannel[] Channels { get; } = [new() { Id = "stories", Name = "Stories", Description = "Reminds the family of the next story" }];

    /// <summary>For the whole run.</summary>
    public static void Begin()
    {
        LocalNotificationInfo next = NextStory();
        Scenes.Keep(new SceneObject("Notification manager") { new NotificationManager() });
        Scenes.Keep(new SceneObject("Reminders") { new KeepsItsDay(next), new NotificationProgram { firstNotification = next }, new PushNotification() });
        Scenes.Keep(new SceneObject("Insight") { new InsightSetup(), new EngineAnalyticsController() });
        Texts.LanguageApplied += () =>
        {
            (next.title, next.body) = (Texts.Get("reminder-title"), Texts.Get("reminder-text"));
            if (!NotificationManager.ContainsNotification(next.Id)) return;
            next.CancelScheduleFromId();
            next.Schedule();
        };
    }

    /// <summary>When children are at home.</summary>
    static LocalNotificationInfo NextStory() => new(Texts.Get("reminder-title"), Texts.Get("reminder-text"), "")
    {
        customId = ComeBack, channel = Channels[0], timeFromNow = false, hours = 17, ShouldAutoCancel = true,
    };

    /// <summary>The day after the first start. A new start doesn't put it off, and what was due while the program didn't run is shown then.</summary>
    sealed class KeepsItsDay(LocalNotificationInfo reminder) : Component
    {
        const string Key = "next-reminder", Written = "yyyy-MM-dd";

        protected override void OnFirstFrame()
        {
            DateTime today = SystemNotifications.Now().Date, tomorrow = today.AddDays(1);
            string kept = Preferences.GetString(Key);
            bool isKnown = DateTime.TryParseExact(kept, Written, CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime day) && day <= tomorrow;
            if (!isKnown) Preferences.SetString(Key, (day = tomorrow).ToString(Written, CultureInfo.InvariantCulture));
            reminder.daysFromToday = (day - today).Days;
            reminder.onNotificationReceived += () => Preferences.Delete(Key);
        }
    }
}
