namespace Dravon.Services.Notification;

/// <summary>A notification as it was handed to the system.</summary>
public sealed class SystemNotification
{
    public string Title = "", Text = "";
    public string? SmallIcon, LargeIcon;
    public DateTime FireTime;

    /// <summary>-1 for none.</summary>
    public int Number = -1;

    public bool ShouldAutoCancel;

    public override string ToString() => $"{Title}: {Text} at {FireTime:yyyy-MM-dd HH:mm:ss}";
}

/// <summary>
/// What a phone's system does, for a program on a desk: it keeps notifications until they are due, and shows them in the
/// program's own window. What is due while the program doesn't run isn't shown.
/// </summary>
public sealed class SystemNotifications : Component
{
    static readonly PerRun<SystemNotifications?> current = new();
    static readonly PerRun<Func<DateTime>> now = new(() => () => DateTime.Now);

    readonly Dictionary<string, NotificationChannel> channels = [];
    readonly Dictionary<int, (SystemNotification Record, string Channel)> scheduled = [];
    readonly Dictionary<int, Notice> shown = [];
    int lastId;

    /// <summary>Told of each one that is shown: its number, what it says, its channel.</summary>
    public event Action<int, SystemNotification, string>? Received;

    /// <summary>The time of day, which a test sets.</summary>
    public static ref Func<DateTime> Now => ref now.Value;

    /// <summary>Nothing lies over a game, a film or the children of "Who is playing?": what is due by then comes on the map or a theme's shelf.</summary>
    static bool IsWelcome => World.Current.Scenes is { Game: null, Active.Name: Kelmo.App.ThemeSelectionScene.Name or Kelmo.App.GameSelectionScene.Name };

    public static SystemNotifications OfThisRun => current.Value.Alive() ? current.Value : current.Value = Make();

    public void Register(NotificationChannel channel) => channels[channel.Id] = channel;

    /// <param name="id">One that is known already is sent anew; left out, it gets a new one.</param>
    public int Send(SystemNotification record, string channel, int? id)
    {
        int number = id ?? Enumerable.Range(lastId + 1, scheduled.Count + 1).First(free => !scheduled.ContainsKey(free));
        lastId = Math.Max(lastId, id is null ? number : lastId);
        scheduled[number] = (record, channel);
        return number;
    }

    public void Cancel(int id) => scheduled.Remove(id);

    public void CancelAll() => scheduled.Clear();

    public void Dismiss(int id)
    {
        if (shown.Remove(id, out Notice? notice) && notice.Alive()) notice.Close();
    }

    public void DismissAll()
    {
        foreach (int id in shown.Keys.ToArray()) Dismiss(id);
    }

    protected override void OnFrame()
    {
        if (scheduled.Count == 0 || !IsWelcome) return;
        DateTime moment = Now();
        foreach (int id in scheduled.Where(it => it.Value.Record.FireTime <= moment).Select(it => it.Key).ToArray())
        {
            scheduled.Remove(id, out var due);
            Show(id, due.Record, due.Channel);
        }
    }

    void Show(int id, SystemNotification record, string channel)
    {
        Dismiss(id);
        if (channels.GetValueOrDefault(channel)?.Style is not NotificationChannel.NotificationStyle.None)
        {
            shown[id] = new Notice(record);
            Scenes.Keep(shown[id]);
        }
        Received?.Invoke(id, record, channel);
    }

    static SystemNotifications Make()
    {
        var system = new SystemNotifications();
        Scenes.Keep(new SceneObject("Notifications") { system });
        return system;
    }
}
