/*
 * Walks breadth first through every set of departed couples that can be reached, and compares the
 * ways of WayTable with a search on the deck itself. A set is an int in which bit id stands for a
 * couple that is gone: 5, binary 101, means that 0 and 2 have left. IsOpen judges each couple
 * still there, and those it finds open lead to the next sets.
 */
namespace Kelmo.Games.ParesNaArca;

/// <summary>The table of the ways must say what the eye sees, in whatever order the couples go.</summary>
public sealed class DeckTests
{
    [Theory]
    [InlineData(0, 8)]
    [InlineData(1, 10)]
    [InlineData(2, 14)]
    public void Every_way_is_open_exactly_when_nobody_stands_in_it_and_no_order_gets_stuck(int level, int couples)
    {
        Deck deck = Deck.All[level];
        Assert.Equal(couples, deck.Couples);
        var seen = new HashSet<int> { 0 };
        var next = new Queue<int>(seen);
        while (next.TryDequeue(out int gone))
        {
            int[] left = [.. Enumerable.Range(0, couples).Where(id => (gone & (1 << id)) == 0)], free = [.. left.Where(id => IsOpen(deck, level, id, gone))];
            Assert.True(left.Length == 0 || free.Length > 0, $"Stuck with {string.Join(' ', left)}");
            // Leaving as 0, 2 or as 2, 0 gives the same set; seen lets it into the queue only
            // once.
            foreach (int id in free)
                if (seen.Add(gone | (1 << id))) next.Enqueue(gone | (1 << id));
        }
        Assert.Contains((1 << couples) - 1, seen);
    }

    /// <summary>In both orders of tapping.</summary>
    static bool IsOpen(Deck deck, int level, int id, int gone)
    {
        // Rows of places count from the bottom, those of IdAt from the top. The lanes around the
        // deck fail the range checks first, so IdAt isn't asked about them and they count as free.
        bool IsTaken((int X, int Y) place) =>
            place is { X: >= 0, Y: >= 0 and < Deck.Height } && place.X < deck.Width && !IsGone(deck.IdAt(place.X, Deck.Height - 1 - place.Y));
        bool IsGone(int couple) => (gone & (1 << couple)) != 0;
        int[] obstacles = deck.ObstaclesOf(id);
        Vector2[] ends =
        [
            .. from x in Enumerable.Range(0, deck.Width)
               from y in Enumerable.Range(0, Deck.Height)
               where deck.IdAt(x, Deck.Height - 1 - y) == id
               select new Vector2(x, y),
        ];
        Assert.Equal(2, ends.Length);
        bool[] open = [.. new[] { ends, [.. ends.Reverse()] }.Select(pair =>
        {
            var both = new Ends(pair[0], pair[1], new(-1), new(deck.Width, Deck.Height));
            int Met(Vector2[] way) => Passage.Crossed(way).Count(place => IsTaken(place) && !ends.Contains(new(place.X, place.Y)));
            // Both conditions get an index into obstacles, not a couple's id.
            Way? way = WayTable.Find(level, id, System.Numerics.BitOperations.PopCount((uint)gone), i => IsGone(obstacles[i]), i => !IsGone(obstacles[i]));
            string state = $"Level {level}, couple {id}, gone {gone:b}";
            // Fails either way: for a way through somebody, and for none although the best one is
            // free.
            Assert.True(way is not null == (Met(Passage.Best(both, IsTaken)) == 0), state);
            if (way is not null)
            {
                bool isStraight = way(both).Zip(way(both).Skip(1)).All(piece => piece.First.X == piece.Second.X || piece.First.Y == piece.Second.Y);
                Assert.True(Met(way(both)) == 0 && isStraight, state);
            }
            return way is not null;
        })];
        Assert.Equal(open[0], open[1]);
        return open[0];
    }
}
