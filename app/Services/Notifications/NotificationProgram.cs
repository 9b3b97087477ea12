namespace Dravon.Services.Notification;

/// <summary>Schedules the first notification at each start. It always has the same number, so there is never more than one.</summary>
public sealed class NotificationProgram : Component
{
    const string Blocked = "Brazil";

    public bool blockOnF2P;
    public required LocalNotificationInfo firstNotification;

    public void CheckProgram()
    {
        if (!NotificationManager.ContainsNotification(firstNotification.Id)) firstNotification.Schedule();
    }

    protected override void OnFirstFrame() => Run(Schedule());

    IEnumerator<Wait> Schedule()
    {
        if (blockOnF2P && GeoAddressData.CountryName == Blocked) yield break;
        yield return Wait.Until(() => NotificationManager.NotificationService is not null);
        CheckProgram();
    }
}

/// <summary>
/// Would register with a service that sends messages from outside. A desktop has none, so it only writes down that it was
/// asked to.
/// </summary>
public sealed class PushNotification : Component
{
    /// <summary>Names the program to the service; a setting.</summary>
    public static string APPID => Kelmo.Services.Setting("push") ?? "";

    protected override void OnFirstFrame() => World.Current.Log.Write(APPID == "" ? "Push service: none" : "Push service: not on this system");
}
