/*
 * Hands notifications to the SystemNotifications of this run and brings back word of those that
 * are shown. Both ways to schedule end in the typed method, which sends the record and writes the
 * id and the Scheduled flag back into it. While the component is enabled, Tell turns what the
 * system reports into NotificationReceived. Channels come first, since the first of them becomes
 * the default for notifications without one.
 */
namespace Dravon.Services.Notification;

/// <summary>Turns what the program wants to say into what the system keeps, channel by channel.</summary>
public sealed class LocalAndroidNotifications : Component, INotificationService<AndroidNotificationInfo>, IDisposable
{
    public event Action<INotificationInfo>? NotificationReceived;

    public NotificationChannel[] notificationChannels = [];

    /// <summary>For notifications that name none.</summary>
    public string DefaultChannelId { get; private set; } = "";

    readonly SystemNotifications system = SystemNotifications.OfThisRun;

    public void RegisterChannels(NotificationChannel[] notificationChannels)
    {
        this.notificationChannels = notificationChannels;
        // An empty list leaves the former default standing.
        if (notificationChannels.Length > 0) DefaultChannelId = notificationChannels[0].Id;
        foreach (NotificationChannel channel in notificationChannels) system.Register(channel);
    }

    public AndroidNotificationInfo CreateNotification() => new() { DeliveredChannel = DefaultChannelId };

    INotificationInfo INotificationService.CreateNotification() => CreateNotification();

    public void ScheduleNotification(INotificationInfo notification)
    {
        ArgumentNullException.ThrowIfNull(notification);
        // An AndroidNotificationInfo goes through as it is; anything else is copied into a new
        // one. DeliveryTime must be set, as the copy's setter throws on null before anything is
        // sent.
        ScheduleNotification(notification as AndroidNotificationInfo ?? new AndroidNotificationInfo
        {
            Id = notification.Id, Title = notification.Title, Body = notification.Body, BadgeNumber = notification.BadgeNumber,
            SmallIcon = notification.SmallIcon, LargeIcon = notification.LargeIcon, Group = notification.Group ?? DefaultChannelId,
            DeliveryTime = notification.DeliveryTime, ShouldAutoCancel = notification.ShouldAutoCancel,
        });
    }

    public void ScheduleNotification(AndroidNotificationInfo notification)
    {
        ArgumentNullException.ThrowIfNull(notification);
        // Only a null channel falls back to the default; an empty name is sent as it stands.
        notification.Id = system.Send(notification.Record, notification.DeliveredChannel ?? DefaultChannelId, notification.Id);
        notification.Scheduled = true;
    }

    public void CancelNotification(int notificationId) => system.Cancel(notificationId);

    public void DismissNotification(int notificationId) => system.Dismiss(notificationId);

    public void CancelAllScheduledNotifications() => system.CancelAll();

    public void DismissAllDisplayedNotifications() => system.DismissAll();

    public void OnForeground() { }

    public void OnBackground() { }

    /// <summary>
    /// Ends the listening only; what is scheduled stays with the system. It may run twice, from
    /// OnDisabled and from NotificationManager, as a second removal does nothing.
    /// </summary>
    public void Dispose() => system.Received -= Tell;

    protected override void OnEnabled()
    {
        system.Received += Tell;
        if (notificationChannels.Length > 0) RegisterChannels(notificationChannels);
    }

    protected override void OnDisabled() => Dispose();

    void Tell(int id, SystemNotification record, string channel)
    {
        World.Current.Log.Write($"Notification received!\nId:{id}\nNotification:{record}\nChannel:{channel}");
        NotificationReceived?.Invoke(new AndroidNotificationInfo(record, id, channel) { Scheduled = true });
    }
}
