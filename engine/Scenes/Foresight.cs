namespace Engine;

/// <summary>
/// Finds out what a screen will show before it opens: on another thread it opens once for nothing, in a world of its own. There it does
/// no harm, and its code has been compiled when the time comes.
/// </summary>
/// <param name="shape">How large the screen will be, if not as the present one.</param>
internal sealed class Foresight(string name, Action<Scene> build, Vector2? shape = null)
{
    Task? look;

    public string Name => name;

    public bool IsLooking => look?.IsCompleted != true;

    /// <summary>Pictures, or texts with their style, that it will show at first, as large as they will be on the screen. Nothing if that can't be told.</summary>
    public (object Thing, float Scale)[] Seen { get; private set; } = [];

    /// <summary>The units of the screen that it will fill.</summary>
    public Vector2 ScreenSize { get; private set; }

    /// <summary>Why it can't be told: it needs more than a world in which its game has just begun, and is painted when it opens.</summary>
    public Exception? Fault { get; private set; }

    /// <returns>Whether it has been seen.</returns>
    public bool Look(World now)
    {
        if (look is not null) return look.IsCompleted;
        Dictionary<object, object> statics = Copy(now.Statics);
        PreferenceFile stored = now.Preferences.Copy();
        Vector2 screen = shape ?? now.Camera.NextScreenSize ?? now.Camera.AskedSize, window = now.Camera.Window;
        var (shell, game) = (now.Scenes.Shell, now.Scenes.Game);
        look = Task.Run(() =>
        {
            using var apart = new World(Copy(statics)) { Preferences = stored, IsAhead = true };
            (apart.Scenes.Shell, apart.Scenes.Game) = (shell, game);          // the game knows where its files and texts are
            (apart.Camera.ScreenSize, apart.Camera.Window) = (screen, window);
            Look(apart, statics);
        });
        return false;
    }

    /// <summary>What the child has chosen, for a world of its own.</summary>
    static Dictionary<object, object> Copy(Dictionary<object, object> statics)
    {
        var copies = new Dictionary<object, object>();
        foreach (var (key, box) in statics)
            if (((IPerRun)key).Copy(box) is object copy) copies[key] = copy;
        return copies;
    }

    void Look(World apart, Dictionary<object, object> statics)
    {
        try
        {
            Open(apart);
            return;
        }
        catch (Exception fault) { Fault = fault; }
        if (apart.Scenes.Game is not SceneList game || game.First == name) return;
        try
        {
            apart.Scenes.Load(game.First);                            // many games are led by somebody who comes with their first screen
            apart.Scenes.Change();
            foreach (var (key, value) in Copy(statics)) apart.Statics[key] = value;          // it sets back what has been chosen
            Open(apart);
            Fault = null;
        }
        catch (Exception fault) { Fault = fault; }
    }

    /// <summary>Two frames: in the first many a screen puts others on top of itself, which come in the second.</summary>
    void Open(World apart)
    {
        int faults = apart.Log.Faults;
        apart.Scenes.OpenAhead(name, build);
        ScreenSize = apart.Camera.ScreenSize;
        HashSet<(Picture It, float Scale)> shown = Glance(apart);
        HashSet<Picture> known = [.. shown.Select(it => it.It)];      // the camera may be moving already
        apart.Step();
        shown.UnionWith(Glance(apart).Where(it => !known.Contains(it.It)));
        Dictionary<Picture, (string, TextStyle)> words = apart.Gallery.Words.Keys;
        (object, float)[] seen = [.. shown.Select(it => (words.TryGetValue(it.It, out var text) ? (object)text : it.It, it.Scale))];
        bool isWhole = apart.Log.Faults == faults;
        if (isWhole || seen.Length > Seen.Length) Seen = seen;
        if (isWhole) return;
        string fault = apart.Log.Errors[^1].Split('\n')[0];          // somebody on it fails; the others are there
        throw new InvalidOperationException($"{name} isn't whole when it is looked at ahead", new InvalidOperationException(fault));
    }

    static HashSet<(Picture It, float Scale)> Glance(World apart) => new Painter(apart).Glance((int)apart.Camera.Window.X, (int)apart.Camera.Window.Y);
}
