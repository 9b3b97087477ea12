/*
 * Keeps a list of what this run has scheduled beside the system's own, so that others can ask for
 * an id and be called when it comes. OnCreated sets up the run's service and its channels, and
 * until then the methods that schedule, cancel or dismiss throw. Scheduling and cancelling go to
 * the service first and to the list second. While enabled, OnReceived matches what was shown to
 * the list by id, calls back and strikes the entry out.
 */
using Kelmo.App;

namespace Dravon.Services.Notification;

/// <summary>
/// Schedules notifications, takes them back, and knows which of this run are still to come. It lasts as long as the program.
/// </summary>
public sealed class NotificationManager : Singleton<NotificationManager>
{
    public const string defaultTrayIcon = "icon_tray", defaultColorIcon = "icon_default";

    static readonly PerRun<INotificationService?> service = new();

    public List<PendingNotification> PendingNotifications = [];
    public Action<PendingNotification>? OnLocalNotificationDelivered, OnLocalNotificationExpired;

    bool inForeground = true;

    public static INotificationService? NotificationService { get => service.Value; private set => service.Value = value; }

    public bool Initialized { get; private set; }

    static Log Log => World.Current.Log;

    /// <summary>
    /// A null id is turned away first, since it would equal a pending notification that has none.
    /// Without a manager the answer is false.
    /// </summary>
    public static bool ContainsNotification(int? id) => id is not null && Current?.PendingNotifications.Exists(it => it.Notification.Id == id) == true;

    /// <summary>Nothing when there is nothing to schedule, or no way to.</summary>
    public PendingNotification? ScheduleNotification(INotificationInfo? notification)
    {
        Ask();
        if (notification is null || NotificationService is null) return null;
        // The list comes after the service: if this throws, no entry is left waiting for a
        // notification that was never sent.
        NotificationService.ScheduleNotification(notification);
        var pending = new PendingNotification(notification);
        PendingNotifications.Add(pending);
        return pending;
    }

    public void CancelNotification(int notificationId)
    {
        Ask();
        if (NotificationService is null) return;
        NotificationService.CancelNotification(notificationId);
        // The service has been asked already, whether or not the list knows the id; -1 means that
        // it doesn't. Of several entries with one id, only the first goes.
        int place = PendingNotifications.FindIndex(it => it.Notification.Id == notificationId);
        if (place >= 0) PendingNotifications.RemoveAt(place);
    }

    public void CancelAllNotifications()
    {
        Ask();
        NotificationService?.CancelAllScheduledNotifications();
        PendingNotifications.Clear();
    }

    public void DismissNotification(int notificationId)
    {
        Ask();
        NotificationService?.DismissNotification(notificationId);
    }

    public void DismissAllNotifications()
    {
        Ask();
        NotificationService?.DismissAllDisplayedNotifications();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Initialized) throw new InvalidOperationException("NotificationsManager already initialized.");
        Initialized = true;
        // A service that is there already is used again, without a second component or
        // registration. OnEnabled and OnDisabled pass over a missing service, so it has to be set
        // before they can subscribe.
        if (NotificationService is null)
        {
            var notifications = new LocalAndroidNotifications();
            Object.Add(notifications);
            NotificationService = notifications;
            notifications.RegisterChannels(Reminders.Channels);
        }
        NotificationService.OnForeground();
        World.Current.FocusChanged += OnFocus;
    }

    protected override void OnEnabled()
    {
        if (NotificationService is not null) NotificationService.NotificationReceived += OnReceived;
    }

    protected override void OnDisabled()
    {
        if (NotificationService is not null) NotificationService.NotificationReceived -= OnReceived;
    }

    protected override void OnDestroyed()
    {
        World.Current.FocusChanged -= OnFocus;
        inForeground = false;
        // Only a service that sits on this manager's own object is disposed.
        if (NotificationService is LocalAndroidNotifications own && own.Object == Object) own.Dispose();
    }

    void OnFocus(bool hasFocus)
    {
        inForeground = hasFocus;
        if (hasFocus) NotificationService?.OnForeground();
    }

    void OnReceived(INotificationInfo delivered)
    {
        // Without focus the entry stays in the list and nobody is called.
        if (!inForeground) return;
        Log.Write($"Delivered Index: {delivered.Id}");
        Log.Write($"Pending Notifications: {PendingNotifications.Count}");
        if (PendingNotifications.Find(it => it.Notification.Id == delivered.Id) is not PendingNotification pending) return;
        Log.Write($"Removed  Pending Notification: {pending.Notification.Id}");
        pending.Notification.OnNotificationReceived?.Invoke();
        OnLocalNotificationDelivered?.Invoke(pending);
        // Struck out last, so during the callbacks ContainsNotification still finds the id. If a
        // callback has cancelled it already, this does nothing.
        PendingNotifications.Remove(pending);
    }

    void Ask()
    {
        if (!Initialized) throw new InvalidOperationException("Must call Initialize() first.");
    }
}
