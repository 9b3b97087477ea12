using static Kelmo.Utils.CollectionsExtensions;

namespace Kelmo.Tests.Kit;

public sealed class CollectionsTests
{
    [Theory]
    [InlineData(0, 5, 2, new[] { 0, 2, 4 })]
    [InlineData(5, 0, -2, new[] { 5, 3, 1 })]
    [InlineData(3, 3, 0, new int[0])]
    [InlineData(0, 3, 0, null)]
    [InlineData(3, 0, 1, null)]
    public void A_range_ends_before_its_stop_and_a_step_that_never_gets_there_is_refused(int start, int stop, int step, int[]? expected)
    {
        if (expected is null) Assert.Throws<ArgumentException>("step", () => IntRange(start, stop, step));
        else Assert.Equal(expected, IntRange(start, stop, step));
    }

    [Fact]
    public void Weights_decide_how_often_an_item_is_drawn()
    {
        using var world = new World { Random = new Random(7) };
        int[] weights = [1, 0, 3], drawn = new int[3];
        for (int i = 0; i < 4000; i++) drawn[weights.WeightedSelectionIndex(4, weight => weight)]++;
        Assert.Equal(0, drawn[1]);
        Assert.InRange(drawn[2], 2850, 3150);
        Assert.Throws<ArgumentException>("weightSum", () => weights.WeightedSelectionIndex(0, weight => weight));
        Assert.Throws<ArgumentException>("weightSum", () => new[] { 0 }.WeightedSelectionIndex(5, weight => weight));
        Assert.Throws<InvalidOperationException>(() => Array.Empty<int>().WeightedSelectionIndex(4, weight => weight));
    }

    [Fact]
    public void Every_order_of_a_shuffled_list_is_equally_likely()
    {
        using var world = new World { Random = new Random(7) };
        var orders = new Dictionary<string, int>();
        for (int i = 0; i < 6000; i++)
        {
            List<char> letters = ['a', 'b', 'c'];
            letters.Shuffle();
            string order = string.Concat(letters);
            orders[order] = orders.GetValueOrDefault(order) + 1;
        }
        Assert.Equal(6, orders.Count);
        Assert.All(orders.Values, times => Assert.InRange(times, 880, 1120));
    }

    [Fact]
    public void Lists_are_cut_filled_up_and_sliced()
    {
        List<string> list = ["a", "b", "c", "d", "e"];
        Assert.Equal(["c", "d", "e"], Slice(list, 2, 5));
        Assert.Empty(Slice(list, 2, 2));
        Assert.Throws<ArgumentException>("stop", () => Slice(list, 2, 1));
        list.Resize(2, "x");
        list.Resize(4, "x");
        Assert.Equal(["a", "b", "x", "x"], list);
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(2.1f, false)]
    public void Rectangles_that_touch_overlap(float x, bool overlap) => Assert.Equal(overlap, Intersects(new(0, 0, 2, 2), new(x, 0, 2, 2)));
}
