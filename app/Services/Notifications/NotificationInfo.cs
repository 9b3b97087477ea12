namespace Dravon.Services.Notification;

/// <summary>What a notification says, and when.</summary>
public interface INotificationInfo
{
    /// <summary>Nothing until it has one.</summary>
    int? Id { get; set; }

    string? Title { get; set; }

    string? Body { get; set; }

    string? Subtitle { get; set; }

    string? SmallIcon { get; set; }

    string? LargeIcon { get; set; }

    /// <summary>The channel that it is sent to.</summary>
    string? Group { get; set; }

    int? BadgeNumber { get; set; }

    /// <summary>A tap takes it away.</summary>
    bool ShouldAutoCancel { get; set; }

    DateTime? DeliveryTime { get; set; }

    bool Scheduled { get; }

    Action? OnNotificationReceived { get; }
}

/// <summary>A notification that is written down with the program. Its time counts from the moment in which it is asked for.</summary>
public sealed class LocalNotificationInfo : INotificationInfo
{
    const int SecondsMore = 2;

    /// <summary>Below 0 it has none, and the system chooses one.</summary>
    public int customId = -1;

    public string title = "", body = "", icon = "";
    public int daysFromToday, hours, minutes;

    /// <summary>Off, days, hours and minutes count from the beginning of this day.</summary>
    public bool timeFromNow = true;

    public Action? onNotificationReceived;
    public NotificationChannel? channel;

    public LocalNotificationInfo() { }

    public LocalNotificationInfo(string title, string body, string icon) => (this.title, this.body, this.icon) = (title, body, icon);

    public int? Id { get => customId >= 0 ? customId : null; set { } }

    public string? Title { get => title; set => title = value ?? ""; }

    public string? Body { get => body; set => body = value ?? ""; }

    public string? Subtitle { get => null; set { } }

    public string? SmallIcon { get => NotificationManager.defaultTrayIcon; set { } }

    public string? LargeIcon { get => string.IsNullOrWhiteSpace(icon) ? NotificationManager.defaultColorIcon : icon; set { } }

    public string? Group { get => channel?.Id; set { } }

    public NotificationChannel? Channel => channel;

    public int? BadgeNumber { get; set; }

    public bool ShouldAutoCancel { get; set; }

    public DateTime? DeliveryTime
    {
        get
        {
            DateTime now = SystemNotifications.Now();
            return (timeFromNow ? now : now.Date).AddDays(daysFromToday).AddHours(hours).AddMinutes(minutes).AddSeconds(SecondsMore);
        }
        set { }
    }

    public bool Scheduled { get; private set; }

    public Action? OnNotificationReceived => onNotificationReceived;

    public void Schedule() => Scheduled = NotificationManager.Instance.ScheduleNotification(this) is not null;

    public void CancelScheduleFromId()
    {
        if (Id is int id) NotificationManager.Instance.CancelNotification(id);
    }
}

/// <summary>A notification as the system keeps it.</summary>
public sealed class AndroidNotificationInfo : INotificationInfo
{
    const int NoNumber = -1;

    readonly SystemNotification record;

    public AndroidNotificationInfo() : this(new SystemNotification()) { }

    /// <summary>One that the system has just shown.</summary>
    public AndroidNotificationInfo(SystemNotification record, int? id = null, string? channel = null) =>
        (this.record, Id, DeliveredChannel) = (record, id, channel);

    internal SystemNotification Record => record;

    public int? Id { get; set; }

    public string? DeliveredChannel { get; set; }

    public string? Title { get => record.Title; set => record.Title = value ?? ""; }

    public string? Body { get => record.Text; set => record.Text = value ?? ""; }

    public string? Subtitle { get => null; set { } }

    public string? SmallIcon { get => record.SmallIcon; set => record.SmallIcon = value; }

    public string? LargeIcon { get => record.LargeIcon; set => record.LargeIcon = value; }

    public string? Group { get => DeliveredChannel; set => DeliveredChannel = value; }

    public int? BadgeNumber { get => record.Number == NoNumber ? null : record.Number; set => record.Number = value ?? NoNumber; }

    public bool ShouldAutoCancel { get => record.ShouldAutoCancel; set => record.ShouldAutoCancel = value; }

    public DateTime? DeliveryTime
    {
        get => record.FireTime;
        set => record.FireTime = value ?? throw new ArgumentNullException(nameof(value));
    }

    /// <summary>The system has it.</summary>
    public bool Scheduled { get; internal set; }

    public Action? OnNotificationReceived { get; set; }
}

/// <summary>One that this run has scheduled and that hasn't come yet.</summary>
public sealed class PendingNotification(INotificationInfo notification)
{
    public INotificationInfo Notification { get; } = notification ?? throw new ArgumentNullException(nameof(notification));

    public bool Reschedule { get; set; }
}
