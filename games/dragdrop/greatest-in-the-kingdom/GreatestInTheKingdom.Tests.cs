namespace Kelmo.Games.MaiorNoReinoDoCeu;

public sealed class GreatestInTheKingdomTests
{
    static MRC_GameManager Game => Scenes.Find<MRC_GameManager>()!;

    static MRC_HUDManager Hud => Scenes.Find<MRC_HUDManager>()!;

    /// <summary>Twelve seconds for each card, and all seven are built before the time is up.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_slow_child_builds_all_seven(int luck)
    {
        using Play play = Play.Game("greatest-in-the-kingdom", luck: luck);
        play.Until(() => play.Scene == "Victory", seconds: 600, meanwhile: () =>
        {
            play.Fairly();
            play.Wait(11);
        });
        play.Celebrate(seconds: 20);
    }

    [Theory]
    [InlineData(65.4f, "1 : 05")]
    [InlineData(360, "6 : 00")]
    [InlineData(-0.2f, "0 : 00")]
    public void The_clock_shows_minutes_and_two_digits(float time, string shown) => Assert.Equal(shown, MRC_Timer.Format(time));

    /// <summary>Another person's part lies there, and leaves when the right one is dropped on it. A full place takes nothing more.</summary>
    [Fact]
    public void A_slot_is_found_under_a_card_that_lies_on_it()
    {
        using Play play = Begin();
        MRC_Item own = Game.Itens[1], other = Other(play, MRC_Item.BodyPart.Torso);
        Bring(play, other, "Torso slot");
        Assert.NotNull(other.Piece.Place);
        Assert.False(Slot("Torso slot").HasItem);
        Bring(play, own, "Torso slot");
        Assert.True(Slot("Torso slot").HasItem);
        play.Wait(1);
        Assert.Null(other.Piece.Place);
        Assert.Equal(other.Piece.Home, other.Object.Position);
        Bring(play, other, "Torso slot");
        play.Wait(1);
        Assert.Null(other.Piece.Place);
    }

    /// <summary>It springs back, also when it is caught at once. Somebody who has only tapped it can carry it off at once, too.</summary>
    [Fact]
    public void Dropped_beside_every_slot_a_card_goes_home()
    {
        using Play play = Begin();
        MRC_Item card = Game.Itens[0];
        Vector2 home = card.Object.Position;
        play.Drag(card.Object.WorldPosition, new Vector2(-300, 300));
        play.Wait(0.1f);
        play.Drag(card.Object.WorldPosition, new Vector2(0, 300));
        play.Wait(1);
        Assert.Equal(home, card.Object.Position);
        play.Drag(card.Object.WorldPosition, card.Object.WorldPosition);
        play.Wait(0.1f);
        Bring(play, card, "Head slot");
        Assert.True(Slot("Head slot").HasItem);
    }

    [Fact]
    public void The_clock_stands_still_while_a_finished_figure_is_admired()
    {
        using Play play = Begin();
        play.Until(() => !Game.IsPlaying, seconds: 20, meanwhile: play.Fairly);
        float left = Hud.Timer.Left;
        play.Wait(20);
        Assert.Equal(left, Hud.Timer.Left);
        play.Tap("Next");
        play.Until(() => Game is { Id: 1, IsPlaying: true }, seconds: 8);
        Assert.InRange(Hud.Timer.Left, left - 3, left);
    }

    /// <summary>The last right part is held over its place when the time is up: it goes home and wins nothing.</summary>
    [Fact]
    public void What_is_in_the_hand_when_time_is_up_is_not_judged()
    {
        using Play play = Begin();
        Bring(play, Game.Itens[0], "Head slot");
        Bring(play, Game.Itens[1], "Torso slot");
        MRC_Item last = Game.Itens[2];
        Vector2 home = last.Object.Position;
        Hud.Timer.ResetTimer(1);
        play.Down(last.Object.WorldPosition);
        play.Frame();
        play.Move(Scenes.Find("Legs slot")!.WorldPosition);
        play.Until(() => Hud.TimeGameOver.Active, seconds: 3);
        play.Up();
        play.Wait(1);
        Assert.Equal(home, last.Object.Position);
        Assert.False(Slot("Legs slot").HasItem);
        play.Tap("Again");
        play.Until(() => Game.IsPlaying, seconds: 8);
        Assert.Equal(0, Game.Id);
        Assert.InRange(Hud.Timer.Left, MRC_GameManager.StatTime - 5, MRC_GameManager.StatTime);
    }

    static MRC_SlotController Slot(string name) => Scenes.Find(name)!.Get<MRC_SlotController>();

    /// <summary>The last card becomes the shepherd's, so that there is surely a wrong one for this place.</summary>
    static MRC_Item Other(Play play, MRC_Item.BodyPart part)
    {
        MRC_Item card = Game.Itens[^1];
        card.SetItem(MRC_PeopleSettings.Peoples[3].BodyParts[(int)part - 1], isCorrect: false);
        play.Frame();
        return card;
    }

    static Play Begin()
    {
        Play play = Play.Game("greatest-in-the-kingdom");
        play.Until(() => Scenes.Find<MRC_GameManager>() is { IsPlaying: true }, seconds: 30, meanwhile: play.Fairly);
        return play;
    }

    static void Bring(Play play, MRC_Item card, string place)
    {
        play.Drag(card.Object.WorldPosition, Scenes.Find(place)!.WorldPosition);
        play.Wait(0.4f);
    }
}
