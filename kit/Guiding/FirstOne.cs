namespace Kelmo.Games.Generics;

/// <summary>
/// Where right things come among others: while the child is <see cref="Led"/>, a hand follows the first right one and taps it, once. The next one
/// it finds out.
/// <code>new SceneObject("First paper", order: 950) { new FirstOne(() => Papers().FirstOrDefault(it => it.IsWanted)?.Object) }</code>
/// </summary>
/// <param name="right">Nothing as long as there is none. When it is another one, the first has been taken or has left.</param>
/// <param name="after">Seconds for a child who finds it by itself.</param>
public sealed class FirstOne(Func<SceneObject?> right, float after = 0) : Component
{
    const float Shows = 4;

    SceneObject? shown;
    float waited;

    protected override void OnFrame()
    {
        SceneObject? now = Led.Now ? right() : null;
        if (shown is not null && now != shown) Object.Destroy();
        if (shown is not null || now is null || (waited += Time.Delta) < after) return;
        shown = now;
        Object.Add(new SceneObject("Hand") { new PointingHand(default(Vector2)) { Moving = () => [Object.ToOwn(Room.MiddleOf(now))] } });
        Object.Later(Shows, Object.Destroy);
    }
}
