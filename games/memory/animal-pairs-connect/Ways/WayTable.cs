using static Kelmo.Games.ParesNaArca.Shapes;

namespace Kelmo.Games.ParesNaArca;

/// <summary>
/// Which way two of a couple can take to each other, as the deck stands now: the first rule that holds counts, and without one
/// somebody is in their way. The three decks of <see cref="Deck"/> are made for it.
/// </summary>
static class WayTable
{
    static readonly Rule[][] levels =
    [
        [
            new(Direct, If(0, at: 0)),
            new(TopLane, If(1, at: 1)),
            new(TopLane, If(2, at: 2)),
            new(RightLane, If(3, at: 3), If(4, at: 4)),
            new(CornerAtR, If(5, from: 5)),
            new(MiddleRow, If(6, from: 5)),
            new(MiddleRow, If(7, from: 5)),
        ],
        [
            new(TopLane, If(0, at: 0), If(1, at: 1), If(2, at: 2)),
            new(CornerAtR, If(4, at: 4, gone: [1])),
            new(RightOfBoth, If(6, at: 6, gone: [2])),
            new(LeftOfBoth, If(6, from: 5, gone: [1]), If(5, from: 5, gone: [1, 2])),
            new(LeftOfL, If(7, from: 5, gone: [0])),
            new(CornerAtR, If(7, from: 6, gone: [1]), If(8, gone: [1]), If(9, from: 3, gone: [1])),
            new(TopLane, If(9, from: 3, gone: [0]), If(8, from: 4, gone: [0])),
            new(CornerAtR, If(3, from: 3, gone: [0]), If(4, from: 3, gone: [0])),
            new(LeftLane, If(5, from: 4, gone: [1, 3], there: 2)),
            new(Direct, If(5, from: 4, gone: [0]), If(6, from: 5, gone: [0])),
        ],
        [
            new(BottomLane, If(0, at: 0)),
            new(BumpAboveR, If(10, gone: [2])),
            new(CornerAtR, If(11, gone: [1])),
            new(CornerOnRowOfR, If(1, gone: [0]), If(13, gone: [0])),
            new(LeftOfR, If(12, gone: [1, 2])),
            new(DipBelowR, If(2, gone: [0])),
            new(Direct, If(3, gone: [0])),
            new(RightOfR, If(4, gone: [0]), If(7, gone: [2])),
            new(MiddleRow, If(5, gone: [0]), If(6, gone: [0]), If(9, gone: [0])),
            new(CornerAtR, If(8, gone: [0]), If(10, gone: [0, 1]), If(7, gone: [3])),
            new(DipBelowR, If(11, gone: [0])),
            new(CornerAtR, If(5, gone: [1])),
            new(BumpAboveR, If(4, gone: [1])),
            new(CornerOnRowOfR, If(12, gone: [0])),
        ],
    ];

    /// <param name="taken">So many couples sleep already.</param>
    /// <param name="isGone">Whether the obstacle with this number has left its stall.</param>
    /// <param name="isThere">Whether it still stands there; one that is just leaving does neither.</param>
    public static Way? Find(int level, int id, int taken, Func<int, bool> isGone, Func<int, bool> isThere)
    {
        return levels[level].FirstOrDefault(rule => rule.Cases.Any(Holds))?.Way;

        bool Holds(Case it) => it.Id == id && taken >= it.From && taken <= it.To
            && it.Gone.All(isGone) && (it.There is not int other || isThere(other));
    }

    /// <param name="at">Only after exactly so many couples.</param>
    /// <param name="from">After so many couples at least.</param>
    static Case If(int id, int? at = null, int from = 0, int[]? gone = null, int? there = null) => new(id, at ?? from, at ?? int.MaxValue, gone ?? [], there);

    sealed record Rule(Way Way, params Case[] Cases);

    sealed record Case(int Id, int From, int To, int[] Gone, int? There);
}
