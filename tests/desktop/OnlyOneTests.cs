using Kelmo.Desktop;
using System.Threading;

namespace Kelmo.Tests.Desktop;

public sealed class OnlyOneTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-one").FullName;

    [Fact]
    public void A_second_start_on_the_same_data_only_calls_the_first()
    {
        using var called = new ManualResetEventSlim();
        using (var first = new OnlyOne(folder))
        {
            first.WhenCalled(isWanted =>
            {
                if (isWanted()) called.Set();
            });
            using var second = new OnlyOne(folder);
            Assert.Equal((true, false), (first.IsFirst, second.IsFirst));
            Assert.True(called.Wait(TimeSpan.FromSeconds(20), TestContext.Current.CancellationToken));
            using var elsewhere = new OnlyOne(Path.Combine(folder, "other"));
            Assert.True(elsewhere.IsFirst);
        }
        using var later = new OnlyOne(folder);
        Assert.True(later.IsFirst);
    }

    /// <summary>Its clock runs on, but no window comes. The child has clicked again and again.</summary>
    [Fact]
    public async Task If_the_first_hangs_one_of_the_later_starts_plays()
    {
        using var first = new OnlyOne(folder);
        first.WhenCalled(_ => { });
        OnlyOne[] later = await Task.WhenAll(Enumerable.Range(0, 3).Select(_ => Task.Run(() => new OnlyOne(folder))));
        using OnlyOne playing = Assert.Single(later, it => it.IsFirst);
        playing.WhenCalled(isWanted => isWanted());
        using var last = new OnlyOne(folder);
        Assert.False(last.IsFirst);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
