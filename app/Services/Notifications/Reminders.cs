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
        Scenes.Keep(new SceneObject("Reminders") { new NotificationProgram { firstNotification = next }, new PushNotification() });
        Scenes.Keep(new SceneObject("Insight") { new InsightSetup(), new EngineAnalyticsController() });
        Texts.LanguageApplied += () =>
        {
            (next.title, next.body) = (Texts.Get("reminder-title"), Texts.Get("reminder-text"));
            next.CancelScheduleFromId();
            next.Schedule();
        };
    }

    /// <summary>Tomorrow, when children are at home.</summary>
    static LocalNotificationInfo NextStory() => new(Texts.Get("reminder-title"), Texts.Get("reminder-text"), "")
    {
        customId = ComeBack, channel = Channels[0], timeFromNow = false, daysFromToday = 1, hours = 17, ShouldAutoCancel = true,
    };
}
