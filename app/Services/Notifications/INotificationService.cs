namespace Dravon.Services.Notification;

/// <summary>A way to the notifications of one system.</summary>
public interface INotificationService
{
    /// <summary>One was shown while the program runs.</summary>
    event Action<INotificationInfo>? NotificationReceived;

    INotificationInfo CreateNotification();

    void ScheduleNotification(INotificationInfo notificationInfo);

    void CancelNotification(int notificationId);

    /// <summary>Takes away what is shown already.</summary>
    void DismissNotification(int notificationId);

    void CancelAllScheduledNotifications();

    void DismissAllDisplayedNotifications();

    void OnForeground();

    void OnBackground();
}

public interface INotificationService<T> : INotificationService where T : INotificationInfo
{
    new T CreateNotification();

    void ScheduleNotification(T notification);
}
