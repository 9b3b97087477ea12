namespace Kelmo.Games.ParabolaTalentosKiro;

public sealed class TalentsBouquetsTests
{
    static PTB_GameController Game => PTB_GameController.instance;

    static PTB_GamePlayController Table => PTB_GamePlayController.instance;

    [Theory]
    [InlineData(0, "d")]
    [InlineData(1, "c")]
    [InlineData(2, "b")]
    [InlineData(3, "")]
    public void Each_bus_has_its_card(int bus, string card)
    {
        var game = new PTB_GameController();
        for (int i = 0; i < bus; i++) game.IncreaseBusIndex();
        game.SetCode("ptmrotx");
        Assert.Equal(
            ("p", "t", "o", "x", card, "ptmrotx" + card),
            (game.GetWrapperCode(), game.GetNumberedFlowerCode(0), game.GetNumberedFlowerCode(3), game.GetLaceCode(), game.GetMessageCode(), game.GetFlowerCode()));
    }

    /// <summary>The right flowers in a wrong order, and one too many: it isn't the bouquet, and only a new beginning helps.</summary>
    [Fact]
    public void The_order_of_the_flowers_counts()
    {
        using Play play = AtTheTable();
        Game.SetCode("pttmttx");
        Take("p", "tmttt", "x", "d");
        Assert.Equal((2, 5), (Table.Mistakes, Table.GetFlowerNumber()));
        Table.Take(Kind.Flower, 'm');
        Assert.Equal((2, 5), (Table.Mistakes, Table.GetFlowerNumber()));
        play.Tap("Ready");
        play.Wait(1);
        Assert.True(Table.m_notQuite.Active && Table.MustBeginAgain);
        play.Tap("Next");
        play.Wait(0.5f);
        play.Tap("Begin again");
        play.Wait(0.5f);
        Assert.Equal((0, false, false), (Table.GetFlowerNumber(), Table.Has(Kind.Wrapper), Table.MustBeginAgain));
        play.Until(() => Table.Open == Kind.Wrapper, seconds: 1);     // what comes first is offered again
        Take("p", "ttmtt", "x", "d");
        play.Tap("Ready");
        play.Wait(1);
        Assert.True(Table.IsOver && Table.m_congrats.Active);
    }

    /// <summary>Small hands tap twice, and no flower can be taken out again.</summary>
    [Fact]
    public void A_double_tap_takes_one_flower()
    {
        using Play play = AtTheTable();
        Table.OpenTab(Kind.Flower);
        play.Wait(1);
        foreach (int flowers in new[] { 1, 2 })
        {
            play.Tap("Flower t");
            play.Wait(0.1f);
            play.Tap("Flower t");
            Assert.Equal(flowers, Table.GetFlowerNumber());
            play.Wait(0.5f);
        }
    }

    /// <summary>A wrapper, a lace or a card can be exchanged.</summary>
    [Fact]
    public void What_is_wrong_around_the_flowers_can_be_replaced()
    {
        using Play play = AtTheTable();
        Game.SetCode("pttmttx");
        Take("w", "ttmtt", "y", "c");
        Take("p", "", "x", "d");
        Table.CheckCode();
        Assert.True(Table.IsOver);
    }

    [Fact]
    public void After_what_is_right_the_next_kind_is_offered_but_nobody_is_led_away_from_a_mistake()
    {
        using Play play = AtTheTable();
        Game.SetCode("pttmttx");
        play.Tap("Wrapper w");
        play.Wait(1);
        Assert.Equal(Kind.Wrapper, Table.Open);
        play.Tap("Wrapper p");
        play.Wait(1);
        Assert.Equal(Kind.Flower, Table.Open);
    }

    /// <summary>Three clocks that run out must not be a victory: the same passenger still waits for the same bouquet.</summary>
    [Fact]
    public void Too_late_leads_back_to_the_same_wish()
    {
        using Play play = AtTheTable();
        string wish = Game.GetFlowerCode();
        play.Tap("Wrapper p");
        play.Keep(Key.Tab);                                           // for who does nothing the first clock waits
        play.Until(() => Table.TimeOver.Active, seconds: 245);
        play.Keep();
        Table.CheckCode();
        play.Wait(1);
        Assert.False(Table.m_congrats.Active);
        play.Tap("Again");
        play.Until(() => PTB_GamePlayController.IsPlaying, seconds: 5);
        Assert.Equal((wish, 0, 0), (Game.GetFlowerCode(), Game.GetBusIndex(), Game.Given.Count));
    }

    /// <summary>The next passenger gets the next card, and the menu begins a new day.</summary>
    [Fact]
    public void Who_is_left_without_flowers_is_passed_over()
    {
        using Play play = AtTheTable();
        Scenes.Load("BUS");
        play.Until(() => PTB_BusController.Found is { WayToFlowers.Active: true }, seconds: 10);
        Assert.Equal((1, 1, "c"), (PTB_BusController.instance.Index, Game.GetBusIndex(), Game.GetMessageCode()));
        play.Tap("Leave");
        play.Until(() => play.Scene == "ParabolaTalentosKiroMain" && PTB_GameController.Found is null, seconds: 5);
    }

    static void Take(string wrapper, string flowers, string lace, string card)
    {
        Table.Take(Kind.Wrapper, wrapper[0]);
        foreach (char flower in flowers) Table.Take(Kind.Flower, flower);
        Table.Take(Kind.Lace, lace[0]);
        Table.Take(Kind.Card, card[0]);
    }

    static Play AtTheTable()
    {
        Play play = Play.Game("talents-bouquets");
        Scenes.Load("BUS");
        play.Until(() => PTB_GamePlayController.IsPlaying, seconds: 30, meanwhile: play.ReadOn);
        return play;
    }
}
