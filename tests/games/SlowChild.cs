namespace Kelmo.Tests.Games;

/// <summary>
/// Knows what to do, like the game's fair player, and needs a while for it: whatever it hasn't just been doing comes late, and by
/// then the thing may have gone. Going on with the same is quick.
/// </summary>
sealed class SlowChild(Play play, IFairPlayer knows) : IHand
{
    /// <summary>
    /// Seconds from seeing something to doing it; less for a jump or a throw, on the space bar, since one sees the moment coming, and for
    /// letting go, since one knows where one is going. So long somebody goes on with the same.
    /// </summary>
    const float Late = 0.7f, Awaited = 0.3f, LetsGo = 0.2f, GoesOn = 0.5f;

    Key[] kept = [];
    object? last;
    double until;

    public string Scene => play.Scene;

    public void Play()
    {
        if (play.FirstToTap("Play", "Next") is string way)
        {
            Keep();
            Tap(way);
        }
        else knows.Play(this);
    }

    public bool CanTap(string what) => play.CanTap(what);
    public bool CanTap(SceneObject it) => play.CanTap(it);
    public T Find<T>() where T : class => play.Find<T>();
    public void Wait(float seconds) => play.Wait(seconds);

    public void Tap(string what) => Do(what, () => play.CanTap(what), () => play.Tap(what));
    public void Tap(SceneObject it) => Do(it, () => IsThere(it), () => play.Tap(it));
    public void Tap(Vector2 place) => Tap(() => place);
    public void Tap(Func<Vector2> place) => Do(null, () => true, () => play.Tap(place()));

    float IHand.Late => Late;

    public void Hold(SceneObject it, float seconds) => Do(it, () => IsThere(it), () => play.Hold(it, seconds));
    public void Drag(SceneObject it, SceneObject to, float seconds = 0.4f) => Do(it, () => IsThere(it) && to.Alive(), () => play.Drag(it, to, 2 * seconds));
    public void Drag(Vector2 from, Vector2 to, float seconds = 0.4f) => Do(null, () => true, () => play.Drag(from, to, 2 * seconds));
    public void Press(Key key, float seconds = 0) => Do(key, () => true, () => play.Press(key, seconds));

    public void Keep(params ReadOnlySpan<Key> keys)
    {
        if (keys.SequenceEqual(kept)) return;
        kept = [.. keys];
        play.Wait(kept.Length == 0 ? LetsGo : kept.Contains(Key.Space) ? Awaited : Late);
        play.Keep(kept);
    }

    bool IsThere(SceneObject it) => it.Alive() && play.CanTap(it);

    void Do(object? what, Func<bool> isPossible, Action act)
    {
        if (what is Key.Space) play.Wait(Awaited);
        else if (what is null || !what.Equals(last) || Time.RealNow > until) play.Wait(Late);
        (last, until) = (what, Time.RealNow + GoesOn);
        if (isPossible()) act();
    }
}
