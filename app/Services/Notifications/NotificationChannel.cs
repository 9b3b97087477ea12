namespace Dravon.Services.Notification;

/// <summary>A kind of notifications that the user can hush by itself.</summary>
public sealed class NotificationChannel
{
    public enum NotificationStyle { None = 0, NoSound = 2, Default = 3, Popup = 4 }

    public enum PrivacyMode { Secret = -1, Private = 0, Public = 1 }

    public string Id = "", Name = "", Description = "";
    public bool ShowsBadge = true, ShowLights, Vibrates = true, HighPriority;
    public NotificationStyle Style = NotificationStyle.Popup;
    public PrivacyMode Privacy = PrivacyMode.Public;

    /// <summary>Milliseconds, off and on in turn.</summary>
    public int[]? VibrationPattern;
}
