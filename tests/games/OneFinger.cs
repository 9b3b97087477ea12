using Art;

namespace Kelmo.Tests.Games;

/// <summary>
/// Has only a mouse: does what the game's fair player would do, without keys, one thing at a time, and needs a while from one button
/// to the next.
/// </summary>
sealed class OneFinger(Play play, IFairPlayer knows) : IHand
{
    /// <summary>Seconds from one thing to the next. What was pressed last is pressed again at once.</summary>
    const float Way = 0.7f;

    /// <summary>So far apart are two places on the same thing.</summary>
    const float Same = 30;

    Vector2 over;
    double arrives;
    bool isDown;

    public string Scene => play.Scene;

    float IHand.Late => Way;

    bool IHand.HasKeys => false;

    public void Play()
    {
        if (play.FirstToTap("Play", "Next") is string way) Tap(way);
        else if (Scenes.Objects().Any(it => it is EndPanel { IsLost: true }) && play.CanTap("Again")) Tap("Again");
        else knows.Play(this);
    }

    public bool CanTap(string what) => play.CanTap(what);
    public bool CanTap(SceneObject it) => play.CanTap(it);
    public T Find<T>() where T : class => play.Find<T>();
    public void Wait(float seconds) => play.Wait(seconds);

    public void Tap(string what)
    {
        if (!play.CanTap(what)) return;
        GoTo(play.PlaceOf(what));
        if (play.CanTap(what)) play.Tap(what);
    }

    public void Tap(SceneObject it) => At(it, () => play.Tap(it));
    public void Tap(Vector2 place) => Tap(() => place);

    public void Tap(Func<Vector2> place)
    {
        GoTo(place());
        play.Tap(place());
    }

    public void Hold(SceneObject it, float seconds) => At(it, () => play.Hold(it, seconds));
    public void Drag(SceneObject it, SceneObject to, float seconds = 0.4f) => At(it, () => play.Drag(it, to, 2 * seconds));

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.4f)
    {
        GoTo(from);
        play.Drag(from, to, 2 * seconds);
    }

    public void Press(Key key, float seconds = 0)
    {
        if (ButtonFor([key]) is not (Vector2 button, _)) return;
        GoTo(button);
        if (ButtonFor([key]) is (_, Vector2 place)) play.Hold(place, seconds);
    }

    /// <summary>Of running and jumping only one is possible. While the mouse is on its way, the eyes go on looking.</summary>
    public void Keep(params ReadOnlySpan<Key> keys)
    {
        if (ButtonFor(keys) is not (Vector2 button, Vector2 place)) LetGo();
        else if (!IsOver(button)) SetOut(button);
        else if (isDown) play.Move(place);
        else if (Time.RealNow >= arrives)
        {
            play.Down(place);
            isDown = true;
        }
    }

    void At(SceneObject it, Action act)
    {
        if (!it.Alive() || !play.CanTap(it)) return;
        GoTo(Camera.ToScreen(it.Find<Visual>()!.Middle));
        if (it.Alive() && play.CanTap(it)) act();
    }

    void GoTo(Vector2 place)
    {
        LetGo();
        if (!IsOver(place)) SetOut(place);
        while (Time.RealNow < arrives) play.Frame();
    }

    bool IsOver(Vector2 place) => Vector2.Distance(place, over) < Same;

    void SetOut(Vector2 to)
    {
        LetGo();
        (over, arrives) = (to, Time.RealNow + Way);
    }

    void LetGo()
    {
        if (isDown) play.Up();
        isDown = false;
    }

    /// <summary>What on the screen does the same as these keys, and where it is pressed for that.</summary>
    (Vector2 Button, Vector2 Place)? ButtonFor(ReadOnlySpan<Key> keys)
    {
        if (keys.Length == 0) return null;
        Key key = keys.Contains(Key.Space) ? Key.Space : keys[0];
        if (Scenes.FindAll<Button>().FirstOrDefault(it => (it.Key == key || it.OtherKey == key) && play.CanTap(it.Object)) is Button button) return On(button.Middle);
        if (key != Key.Space && Scenes.Find<Joystick>() is { IsFree: true, Object: SceneObject cross })
        {
            Vector2 way = default;
            foreach (Key arrow in keys) way += arrow switch { Key.Left => new(-1, 0), Key.Right => new(1, 0), Key.Up => new(0, 1), Key.Down => new(0, -1), _ => default };
            return (Camera.ToScreen(cross.WorldPosition), Camera.ToScreen(cross.ToWorld(SteerCross.ArrowAt(way))));
        }
        string name = key == Key.Space ? "Jump" : key.ToString();     // in some games the key belongs to the hero, not to the button
        return play.CanTap(name) ? On(Camera.ToWorld(play.PlaceOf(name))) : null;

        static (Vector2, Vector2) On(Vector2 middle) => (Camera.ToScreen(middle), Camera.ToScreen(middle));
    }
}
