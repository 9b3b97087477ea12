namespace Kelmo.Games.ParesDeAnimais;

public sealed class AnimalPairsTests
{
    static OD1_UIController Table => Scenes.Find<OD1_UIController>()!;

    /// <summary>The smallest have fewer heads to remember.</summary>
    [Theory, InlineData(0, 8, 14, 20), InlineData(1, 6, 8, 10)]
    public void Three_levels_lead_to_the_water_and_the_party(int age, params int[] heads)
    {
        using Play play = Begin(age);
        foreach (int cards in heads)
        {
            Assert.Equal((cards, 100), (Table.cardsGame.Count, Table.sec));
            play.Until(() => Table.cardsCollected == cards, seconds: 60, meanwhile: play.Fairly);
            play.Until(() => play.CanTap("Next"), seconds: 3);
            play.Wait(1);
            play.Tap("Next");
            play.Wait(0.5f);
        }
        play.Until(() => play.Scene == "Victory", seconds: 2);
        play.Celebrate(seconds: 20);
    }

    [Fact]
    public void Two_strangers_sink_back_also_when_the_second_is_tapped_early_and_a_tap_meanwhile_comes_next()
    {
        using Play play = Begin();
        SceneObject one = Head(0), stranger = Head(1), late = Head(2);
        play.Tap(one);
        play.Wait(0.6f);
        play.Tap(one);                                                // nobody is his own partner
        play.Wait(0.6f);
        Assert.Equal(one, Table.First);
        play.Find<PairPicker>().Clear();
        play.Tap(one);
        play.Wait(0.2f);
        play.Tap(stranger);                                           // the first one still rises
        play.Wait(0.6f);
        play.Tap(late);
        play.Wait(1.7f);
        Assert.True(Table is { IsFree: true, HasErred: true, cardsCollected: 0 });
        Assert.Equal((late, Vector2.One), (Table.First, one.Scale));
    }

    /// <summary>No right tap is lost on the way, else all that follow would be paired wrongly.</summary>
    [Theory, InlineData(0.6f), InlineData(0.7f), InlineData(0.8f), InlineData(0.9f), InlineData(1.1f)]
    public void Who_sees_all_pairs_at_once_finds_them_at_his_own_pace(float pace)
    {
        using Play play = Begin();
        foreach (SceneObject head in Table.cardsGame.OrderBy(card => card.Name).ToArray())
        {
            play.Tap(head);
            play.Wait(pace);
        }
        play.Wait(2);
        Assert.Equal((8, false), (Table.cardsCollected, Table.HasErred));
    }

    [Fact]
    public void Over_whom_somebody_runs_to_his_partner_can_be_tapped()
    {
        using Play play = Begin();
        SceneObject one = Head(0), other = Table.Left.Last(card => card.Name == one.Name), below = Head(1);
        below.Parent!.Position = (one.Parent!.Position + other.Parent!.Position) / 2;
        below.Parent.ToFront();
        play.Tap(one);
        play.Wait(0.6f);
        play.Tap(other);
        play.Wait(0.75f);                                             // half way
        play.Tap(below.WorldPosition);
        play.Wait(1.2f);
        Assert.Equal((below, 2), (Table.First, Table.cardsCollected));
    }

    [Fact]
    public void The_smallest_have_all_the_time_they_need()
    {
        using Play play = Begin(age: 1);
        play.Tap(Head(0));
        play.Wait(120);
        Assert.Equal(PairTable.Seconds, Table.sec);
        play.Until(() => Table.cardsCollected == 6, seconds: 40, meanwhile: play.Fairly);
    }

    /// <summary>Somebody was picked when the time ran out: the new deal knows nothing of it.</summary>
    [Fact]
    public void After_a_hundred_seconds_the_level_begins_anew_without_the_old_pick()
    {
        using Play play = Begin();
        play.Wait(20);
        Assert.Equal(100, Table.sec);                                 // nothing has been touched
        play.Tap(Head(0));
        play.Keep(Key.Tab);                                           // for who does nothing the first evening waits
        play.Until(() => play.Sees("It’s dark already!"), seconds: 103);
        play.Keep();
        play.Wait(1);
        play.Tap("Again");
        play.Wait(0.5f);
        Assert.True(Table is { First: null, IsFree: true, sec: 100 });
        play.Until(() => Table.cardsCollected == 8, seconds: 40, meanwhile: play.Fairly);
    }

    [Fact]
    public void Three_hints_show_partners_and_leave_a_picked_head_as_large_as_it_is()
    {
        using Play play = Begin();
        SceneObject first = Table.cardsGame[0], partner = Table.cardsGame.Single(card => card != first && card.Name == first.Name);
        play.Tap(first);
        play.Wait(0.7f);
        for (int left = 2; left >= 0; left--)
        {
            play.Tap("Hint");
            play.Wait(0.3f);
            Assert.Equal(left + 1, Table.hint.Left);
            play.Wait(0.3f);
            Assert.Equal(left, Table.hint.Left);
            Assert.True(partner.Scale.X > 1.1f);
            SceneObject finger = Assert.Single(Table.hint.Children, child => child.Name == "Finger");                // none for the one that is picked
            Assert.True(Room.Of(partner).Contains(finger.WorldPosition));
            play.Wait(1);
            Assert.Equal((1.2f, 1f), (first.Scale.X, partner.Scale.X));
        }
        play.Tap("Hint");
        play.Wait(0.6f);
        Assert.Equal((0, 1f), (Table.hint.Left, partner.Scale.X));
    }

    [Fact]
    public void Who_begins_again_from_the_pause_stays_in_the_level()
    {
        using Play play = Begin();
        play.Until(() => play.CanTap("Next"), seconds: 60, meanwhile: play.Fairly);
        play.Wait(1);
        play.Tap("Next");
        play.Wait(0.5f);
        play.Until(() => Table.cardsCollected == 2, seconds: 10, meanwhile: play.Fairly);
        play.Tap("Pause");
        play.Wait(0.5f);
        play.Tap("Restart");
        play.Wait(0.5f);
        Assert.Equal((14, 0, 1), (Table.Left.Count(), Table.cardsCollected, Table.Level));
        Assert.True(Table.IsFree);
    }

    static SceneObject Head(int id) => Table.Left.First(card => card.Name == $"Animal {id}");

    static Play Begin(int age = 0)
    {
        Play play = Play.Game("animal-pairs");
        AppController.USER_AGE = age;
        play.Tap("Play");
        play.Until(() => play.Scene == "Game", seconds: 3);
        play.Wait(9);
        play.Tap("Next");
        play.Wait(0.5f);
        return play;
    }
}
