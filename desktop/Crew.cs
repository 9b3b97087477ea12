using System.Threading;

namespace Kelmo.Desktop;

/// <summary>
/// Threads that do nothing but draw frames, together with the one that calls them. The program's common threads may all be painting
/// what comes next, and a frame would wait for them.
/// </summary>
/// <remarks>With a single processor there are none, and the caller draws alone.</remarks>
sealed class Crew : IDisposable
{
    readonly SemaphoreSlim calls = new(0);
    readonly int hands;
    volatile Job? now;
    volatile bool isOver;

    public Crew(int hands)
    {
        this.hands = hands;
        for (int i = 0; i < hands; i++) new Thread(Serve) { IsBackground = true, Name = "Frames" }.Start();
    }

    /// <summary>Does all pieces of a work, and waits only for those that have been begun.</summary>
    public void Do(int pieces, Action<int> work)
    {
        var job = new Job(pieces, work);
        now = job;
        Call(Math.Min(hands, pieces - 1));
        job.Help();
        SpinWait.SpinUntil(() => job.IsDone);
        now = null;
        job.Check();
    }

    public void Dispose()
    {
        isOver = true;
        Call(hands);
    }

    void Call(int others)
    {
        if (others > 0) calls.Release(others);
    }

    void Serve()
    {
        while (!isOver)
        {
            calls.Wait();
            now?.Help();                                              // else who was called comes too late
        }
    }

    sealed class Job(int pieces, Action<int> work)
    {
        int next, done;
        volatile Exception? fault;

        public bool IsDone => Volatile.Read(ref done) == pieces;

        public void Help()
        {
            for (int piece; (piece = Interlocked.Increment(ref next) - 1) < pieces; Interlocked.Increment(ref done))
            {
                try { work(piece); }
                catch (Exception problem) { fault = problem; }
            }
        }

        /// <summary>What went wrong on any thread is told on the calling one.</summary>
        public void Check()
        {
            if (fault is Exception problem) throw new InvalidOperationException("A part of the frame could not be drawn", problem);
        }
    }
}
