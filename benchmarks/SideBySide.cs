using System.Collections.Concurrent;
using System.Threading;

namespace Kelmo.Benchmarks;

static class SideBySide
{
    /// <summary>Does the same for all, some at a time, each on a thread of its own: a world needs that.</summary>
    public static void Each<T>(IEnumerable<T> all, Action<T> act, int atOnce = 3) =>
        Parallel.ForEach(Partitioner.Create(all, EnumerablePartitionerOptions.NoBuffering), new ParallelOptions { MaxDegreeOfParallelism = atOnce }, it =>
        {
            var thread = new Thread(() => act(it));
            thread.Start();
            thread.Join();
        });
}
