using System.Collections.Concurrent;

namespace Engine;

/// <summary>What one core paints while the game goes on: first what lies just beyond the edge of the screen, then what is hidden, then what is far off.</summary>
internal sealed class PaintingPlan
{
    /// <summary>Pixels that are painted for what is far off before anybody looks at the room again.</summary>
    const int Portion = 1_000_000;

    readonly ConcurrentQueue<Print> near = new();

    /// <summary>What the present screens have but don't show yet: the next step of somebody who walks, a pressed button, a hidden panel.</summary>
    ConcurrentQueue<Print> soon = new();

    /// <summary>The nearest first.</summary>
    ConcurrentQueue<Print> far = new();

    /// <summary>Screens that will open next.</summary>
    readonly Queue<Foresight> expected = [];
    readonly HashSet<string> known = [];

    Task work = Task.CompletedTask;

    public bool CanPaintFar => !far.IsEmpty && work.IsCompleted;

    public bool IsWorking => !work.IsCompleted || (expected.TryPeek(out Foresight? next) && next.IsLooking);

    public void AddNear(Print print) => near.Enqueue(print);

    public void AddSoon(Print print) => soon.Enqueue(print);

    public void AddFar(Print print) => far.Enqueue(print);

    /// <summary>Asked for again while the same screen is shown, it would be the same.</summary>
    public void Add(Foresight next)
    {
        if (known.Add(next.Name)) expected.Enqueue(next);
    }

    public void PaintNear()
    {
        if (!work.IsCompleted) return;
        if (!near.IsEmpty) work = Paint(near);
        else if (!soon.IsEmpty) work = Paint(soon);
    }

    public void PaintFar() => work = Paint(far);

    /// <summary>It is known what the next screen will show.</summary>
    public bool IsForeseen => expected.TryPeek(out Foresight? next) && next.Look(World.Current);

    public Foresight TakeForeseen() => expected.Dequeue();

    public void NextScene()
    {
        soon = new();
        far = new();
        expected.Clear();
        known.Clear();
    }

    static Task Paint(ConcurrentQueue<Print> prints) => Task.Run(() =>
    {
        for (int painted = 0; painted < Portion && prints.TryDequeue(out Print? print); painted += print.Pixels) print.Paint();
    });
}
