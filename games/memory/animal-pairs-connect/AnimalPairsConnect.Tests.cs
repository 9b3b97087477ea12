/*
 * Plays the game by taps and drags: Begin leads from the menu to the table, Pick taps both animals
 * of a couple, and the tests read the table's counters. For each couple that leaves,
 * cardsCollected grows by two and indexCard by one.
 */
namespace Kelmo.Games.ParesNaArca;

public sealed class AnimalPairsConnectTests
{
    static OD_UIController Table => Scenes.Find<OD_UIController>()!;

    [Fact]
    public void Who_is_barred_stays_and_can_try_again_when_the_way_is_free()
    {
        using Play play = Begin();
        // Couple 0 still bars couple 1, so this pick must fail and leave nobody chosen; once 0 has
        // left, the same pick succeeds.
        Pick(play, 1);
        Assert.True(Table is { cardsCollected: 0, indexCard: 0, HasErred: true, IsFree: true, First: null });
        Assert.All(Table.Left, stall => Assert.Equal(Vector2.One, stall.Scale));
        Pick(play, 0);
        Pick(play, 1);
        Assert.Equal((4, 2), (Table.cardsCollected, Table.indexCard));
    }

    [Fact]
    public void A_line_from_one_to_the_other_picks_both()
    {
        using Play play = Begin();
        SceneObject[] lions = [.. Table.Left.Where(stall => stall.Name == "Animal 0")];
        // Pressing taps the first stall; on release, Stall.Pull taps the one under the finger.
        play.Drag(lions[0], lions[1]);
        play.Until(() => Table.cardsCollected == 2, seconds: 4);
    }

    /// <summary>Couples 5 to 7 go in any order; when one of them went early, its turn has no hint, and none is spent.</summary>
    [Fact]
    public void A_hint_knows_only_the_couple_whose_turn_it_is()
    {
        using Play play = Begin();
        foreach (int id in new[] { 0, 1, 2, 3, 4, 6 }) Pick(play, id);
        play.Tap("Hint");
        play.Wait(1.5f);
        // With six couples gone it is the turn of id 6, which left before 5, so all 3 hints
        // remain.
        Assert.Equal((6, 3), (Table.indexCard, Table.hint.Left));
        play.Until(() => Table.cardsCollected == 16, seconds: 20, meanwhile: play.Fairly);
    }

    static void Pick(Play play, int id)
    {
        foreach (SceneObject stall in Table.Left.Where(stall => stall.Name == $"Animal {id}").ToArray())
        {
            play.Tap(stall);
            play.Wait(0.6f);
        }
        play.Until(() => Table.IsFree, seconds: 3);
    }

    static Play Begin()
    {
        Play play = Play.Game("animal-pairs-connect");
        play.Tap("Play");
        play.Until(() => play.Scene == "Game", seconds: 3);
        play.Wait(9);
        play.Tap("Next");
        play.Wait(0.5f);
        return play;
    }
}
