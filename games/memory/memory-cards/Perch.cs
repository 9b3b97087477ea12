namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>A sparrow that sits on a card and flutters on to another one as soon as its own is turned.</summary>
/// <param name="cards">Those that a bird can sit on now.</param>
/// <param name="step">Takes it to other cards than the next bird. It never looks what they show.</param>
sealed class Perch(IReadOnlyList<SceneObject> cards, Func<SceneObject, bool> isFree, int step) : Component
{
    const float Flight = 0.7f;

    static readonly Vector2 away = new(0, 560);
    static readonly Vector2 edge = new(34, 78);

    SceneObject? seat;
    int place;

    protected override void OnFrame()
    {
        if (seat is not null && isFree(seat)) return;
        if (seat is null && cards.Count(isFree) < cards.Count / 2) return;                    // gone for good, the rest is for the child
        SceneObject? next = null;
        for (int i = 0; i < cards.Count && next is null; i++)
        {
            place = (place + step) % cards.Count;
            if (isFree(cards[place])) next = cards[place];
        }
        seat = next;
        Vector2 from = Object.Position, to = next is null ? away : next.Position + edge * next.Scale;
        Object.Animate(Flight, t => Object.Position = Vector2.Lerp(from, to, t) + new Vector2(0, 110 * MathF.Sin(t * MathF.PI)));
    }
}
