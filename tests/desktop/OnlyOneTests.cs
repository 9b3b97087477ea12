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
            first.WhenCalled(called.Set);
            using var second = new OnlyOne(folder);
            Assert.Equal((true, false), (first.IsFirst, second.IsFirst));
            Assert.True(called.Wait(TimeSpan.FromSeconds(20), TestContext.Current.CancellationToken));
            using var elsewhere = new OnlyOne(Path.Combine(folder, "other"));
            Assert.True(elsewhere.IsFirst);
        }
        using var later = new OnlyOne(folder);
        Assert.True(later.IsFirst);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
