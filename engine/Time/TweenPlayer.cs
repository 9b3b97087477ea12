namespace Engine;

/// <summary>
/// A movement that belongs to an object and is played by others: a panel that slides in and out, a sign that shakes.
/// <code>new TweenPlayer("In", 0.3f, (it, t) => it.Y = float.Lerp(500, 0, t), Ease.OutBack)</code>
/// </summary>
/// <param name="pose">Puts the object where it is on its way, from 0 to 1.</param>
public sealed class TweenPlayer(string id, float seconds, Action<SceneObject, float> pose, Easing? ease = null) : Component
{
    float time;
    int direction;

    public string Id => id;

    /// <summary>Plays by itself whenever the object is shown.</summary>
    public bool PlaysWhenShown { get; init; }

    /// <summary>Begins again at each end.</summary>
    public bool Again { get; init; }

    public Action? OnComplete { get; set; }

    /// <summary>Called when it has played all the way back.</summary>
    public Action? OnBack { get; set; }

    public void Restart()
    {
        Rewind();
        direction = 1;
    }

    /// <summary>Goes back to the start from where it is.</summary>
    public void PlayBackwards() => direction = -1;

    public void Rewind()
    {
        direction = 0;
        Pose(0);
    }

    protected override void OnEnabled()
    {
        if (PlaysWhenShown) Restart();
    }

    protected override void OnFrame()
    {
        if (direction == 0) return;
        Pose(time + direction * Time.Delta);
        bool isBack = direction < 0;
        if (isBack ? time > 0 : time < seconds) return;
        if (Again && !isBack) time = 0;
        else direction = 0;                                // first, so that a call may start it again
        (isBack ? OnBack : OnComplete)?.Invoke();
    }

    void Pose(float at)
    {
        time = at < Clock.Grain ? 0 : at > seconds - Clock.Grain ? seconds : at;
        pose(Object, (ease ?? Ease.Default)(seconds > 0 ? time / seconds : 1));
    }
}

public static class TweenPlayers
{
    /// <summary>The players of an object, by their id or all.</summary>
    public static IEnumerable<TweenPlayer> Players(this SceneObject it, string? id = null) =>
        it.Components.OfType<TweenPlayer>().Where(player => id is null || player.Id == id);

    public static void Restart(this SceneObject it, string? id = null)
    {
        foreach (TweenPlayer player in it.Players(id)) player.Restart();
    }

    public static void PlayBackwards(this SceneObject it, string? id = null)
    {
        foreach (TweenPlayer player in it.Players(id)) player.PlayBackwards();
    }
}
