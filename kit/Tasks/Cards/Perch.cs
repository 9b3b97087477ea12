namespace Kelmo.Games.Generics;

/// <summary>A bird or a butterfly that sits on a card and flies on to another one as soon as its own is turned.</summary>
/// <param name="cards">Those that it can sit on now.</param>
/// <param name="step">Takes it to other cards than the next one. It never looks what they show.</param>
public sealed class Perch(IReadOnlyList<SceneObject> cards, Func<SceneObject, bool> isFree, int step) : Component
{
    const float Flight = 0.7f;

    static readonly Vector2 away = new(0, 560);

    SceneObject? seat;
    int place;

    /// <summary>Where on a card it sits, from the card's middle.</summary>
    public Vector2 Edge { get; init; } = new(34, 78);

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
        Vector2 from = Object.Position, to = next is null ? away : next.Position + Edge * next.Scale;
        Object.Animate(Flight, t => Object.Position = Vector2.Lerp(from, to, t) + new Vector2(0, 110 * MathF.Sin(t * MathF.PI)));
    }
}
