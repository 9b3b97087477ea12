/*
 * Takes a Rounds of two levels through its cards, ends and new tries, with calls doubled or made
 * at the wrong moment. The callbacks write into one list, told, and Seen reads which cards and
 * panels are active; together they show that a refused call left no trace. The constructor builds
 * the rounds first and then the bench that holds them, after which level 0 is prepared and its
 * card is up.
 */
using Kelmo.Tests.Engine;

namespace Kelmo.Tests.Kit;

/// <summary>Levels in the hands of a child who presses twice, and of a clock that runs out while the last fish is caught.</summary>
public sealed class RoundsTests : IDisposable
{
    readonly List<string> told = [];
    readonly SceneObject won = new("Won", active: false), lost = new("Lost", active: false);
    readonly SceneObject[] cards = [new("Card 0"), new("Card 1")];
    readonly Rounds rounds;
    readonly Bench bench;

    public RoundsTests()
    {
        rounds = new Rounds(2)
        {
            Cards = cards, CardsComeAgain = false,
            Prepare = level => told.Add($"prepare {level}"), Begin = level => told.Add($"begin {level}"), AtEnd = () => told.Add("end"),
        };
        bench = new Bench([won, lost, .. cards, new SceneObject("Rounds") { rounds }]);
    }

    [Fact]
    public void Each_level_has_one_end_and_no_press_skips_one()
    {
        Assert.Equal("Card 0", Seen());
        Assert.False(rounds.End(lost));                               // the clock behind the card
        rounds.Play();
        // The second press does nothing, which the single "begin 0" in the list proves at the end.
        rounds.Play();
        Assert.True(rounds.IsPlaying && rounds.End(won));
        Assert.False(rounds.End(lost) || rounds.IsPlaying);
        // The panel comes some time after End; until then nothing is to be seen.
        Assert.Equal("", Seen());
        bench.Seconds(1);
        Assert.Equal("Won", Seen());
        rounds.Next();
        rounds.Next();
        Assert.Equal("Card 1", Seen());
        rounds.Play();
        rounds.End(won);
        bench.Seconds(1);
        rounds.Next();
        // The first Next after the last level calls AtEnd, and this one must not call it again.
        rounds.Next();
        Assert.Equal(["prepare 0", "begin 0", "prepare 1", "begin 1", "end"], told);
    }

    [Fact]
    public void A_new_try_begins_the_same_level_and_no_panel_of_the_old_one_comes_over_it()
    {
        rounds.Play();
        rounds.End(lost);
        rounds.Again();                                               // out of the pause, before the panel is there
        bench.Seconds(1);
        Assert.Equal(("", true), (Seen(), rounds.IsPlaying));
        rounds.Again();
        Assert.Equal(["prepare 0", "begin 0", "prepare 0", "begin 0", "prepare 0", "begin 0"], told);
    }

    public void Dispose() => bench.Dispose();

    string Seen() => string.Join(", ", cards.Append(won).Append(lost).Where(it => it.Active).Select(it => it.Name));
}
