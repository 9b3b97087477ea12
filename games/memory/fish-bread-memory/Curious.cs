namespace Kelmo.Games.LoavesAndFishes;

/// <summary>A gull that walks from lid to lid and would like to look in too. It doesn't know what is where.</summary>
sealed class Curious(PMP_Cards[] baskets) : Component
{
    const float Stays = 3.5f, Speed = 240;

    static readonly Vector2 edge = new(18, 44), away = new(700, 330);

    int seat;
    float rest;
    Tween? way;

    protected override void OnFrame()
    {
        if (!PMP_GameManager.Instance.isPlaying) return;              // beside a question it looks like a thief
        rest -= Time.Delta;
        bool isOpen = !baskets[seat].hideNumber;
        if (way is { IsDone: false } || (rest > 0 && !isOpen)) return;
        int next = Enumerable.Range(1, baskets.Length).Select(step => (seat + step) % baskets.Length).FirstOrDefault(i => baskets[i].hideNumber, -1);
        Vector2 goal = next < 0 ? away : baskets[next].Object.Position + edge * baskets[next].Object.Scale;
        if (next >= 0) seat = next;
        if (Vector2.Distance(goal, Object.Position) < 1) return;
        rest = Stays;
        way = Object.MoveTo(goal, MathF.Max(0.6f, Vector2.Distance(goal, Object.Position) / Speed), Ease.InOutSine);
    }
}
