/*
 * Plays the duel through its screen and checks stones, lives, scenes and music. Most tests call
 * Begin to reach the first pick, tap stones with Pick, then wait for a known moment in the round.
 * Some set a life directly, to reach a deal or an ending without playing the rounds before it.
 */
namespace Kelmo.Games.DaveDozeza2;

public sealed class CardDuelTests
{
    /// <summary>
    /// Looked up anew at each use, so it follows a change of scene; it needs the duel's scene to be
    /// open.
    /// </summary>
    static DG2_GameManager Game => Scenes.Find<DG2_GameManager>()!;

    static (int David, int Goliath) Lives => (Game.daviCharacter.life, Game.goliasCharacter.life);

    /// <summary>
    /// The deal is the first whose limit the life reaches: 12 still gets 5 to 7 smooth stones, 11
    /// drops to the deal from 8 on, and 7 brings level 2 with 21 places.
    /// </summary>
    [Theory]
    [InlineData(12, 5, 7, 12)]
    [InlineData(11, 3, 5, 12)]
    [InlineData(8, 3, 5, 12)]
    [InlineData(7, 5, 6, 21)]
    [InlineData(3, 3, 4, 21)]
    public void The_weaker_Goliath_is_the_fewer_smooth_stones_lie_there(int life, int fewest, int most, int all)
    {
        using Play play = Begin();
        Assert.Equal((6, 12), Count());
        Pick(play, good: 2, bad: 1);
        // Both blows are over by now: 1.2 + 1 + 0.3 seconds to Goliath's, then 2 + 1 + 0.5 to
        // David's, 6 in all. A life set earlier could still be lowered by the hits.
        play.Wait(7);
        Game.goliasCharacter.life = life;
        play.Wait(1.2f);                                              // 8 seconds after the third pick
        var (good, total) = Count();
        Assert.InRange(good, fewest, most);
        Assert.Equal(all, total);
        play.Until(() => Game.IsPicking, seconds: 14);
        // At level 2 four of the 21 stones sink before the picking; they stay among the cards but
        // cannot be touched.
        Assert.Equal(all == 21 ? 17 : 12, Game.Cards.Count(card => card.Interactable));
    }

    [Fact]
    public void All_stones_of_the_first_deal_lie_elsewhere_when_they_are_picked()
    {
        using Play play = Play.Game("card-duel");
        play.Tap("Play");
        play.Until(() => Scenes.Find<DG2_GameManager>() is { } game && game.Cards.Any(), seconds: 10, meanwhile: play.ReadOn);
        // The stones slide in for 1.5 seconds and start to swim 6.5 after the deal, so here they
        // lie still.
        play.Wait(2);
        Dictionary<DG2_CardBehaviour, Vector2> before = Game.Cards.ToDictionary(card => card, card => card.Object.Position);
        play.Until(() => Game.IsPicking, seconds: 12);
        Assert.All(before, card => Assert.True(Vector2.Distance(card.Key.Object.Position, card.Value) > 50));
        // One stone on each old place shows that they only changed places.
        Assert.All(before.Values, place => Assert.Single(Game.Cards, card => Vector2.Distance(card.Object.Position, place) < 1));
    }

    [Fact]
    public void No_stone_swims_out_of_sight()
    {
        using Play play = Begin();
        // One hit leaves him 6, which brings the 21 stones of level 2; these scatter instead of
        // turning in rings.
        Game.goliasCharacter.life = 7;
        Pick(play, good: 1, bad: 2);
        play.Wait(9);
        Area screen = Area.Of(Camera.ScreenSize);
        play.Until(() => Game.IsPicking, seconds: 20, meanwhile: () =>
            Assert.All(Game.Cards, card => Assert.True(screen.Contains(card.Object.WorldPosition + new Vector2(0, -40)))));
    }

    [Fact]
    public void A_stone_counts_once_and_after_the_third_pick_none_does()
    {
        using Play play = Begin();
        DG2_CardBehaviour smooth = Game.Cards.First(card => card.IsGood), wave = Game.Cards.First(card => !card.IsGood);
        for (int tap = 0; tap < 4; tap++) play.Tap(Camera.ToScreen(smooth.Object.WorldPosition));
        Assert.True(Game.IsPicking);
        Pick(play, good: 1, bad: 1);
        Assert.False(Game.IsPicking);
        play.Tap(Camera.ToScreen(wave.Object.WorldPosition));
        play.Wait(7);
        Assert.Equal((DG2_GameManager.DavidsLife - 1, DG2_GameManager.GoliathsLife - 2), Lives);
    }

    /// <summary>
    /// Three hits take 3 to 0 and end the duel, but leave 1 of 4, so the round goes on to Goliath's
    /// blow.
    /// </summary>
    [Theory, InlineData(3, true), InlineData(4, false)]
    public void Three_smooth_stones_end_it_only_when_he_cannot_take_more(int life, bool ends)
    {
        using Play play = Begin();
        Game.goliasCharacter.life = life;
        Pick(play, good: 3);
        play.Wait(3);
        Assert.Equal(ends, play.Sees(Texts.Get("won")));
        if (!ends)
        {
            play.Wait(6);
            Assert.Equal((DG2_GameManager.DavidsLife, 1), Lives);
            return;
        }
        play.Until(() => play.Scene == "EndScene", seconds: 4);
        Assert.False(DG2_BackgroundAudio.HasInstance);
        play.Celebrate(seconds: 20);
    }

    [Fact]
    public void Who_picks_waves_is_wet_in_the_end_and_may_try_again()
    {
        using Play play = Begin();
        Game.daviCharacter.life = 3;
        Pick(play, bad: 3);
        play.Wait(7);
        Assert.False(play.Sees(Texts.Get("lost")));
        // David is at 0 after 6 seconds, but the panel waits for the next deal, due at 8.
        play.Until(() => play.Sees(Texts.Get("lost")), seconds: 2);
        Assert.Equal(DG2_GameManager.GoliathsLife, Game.goliasCharacter.life);
        play.Wait(1);
        play.Tap("Again");
        play.Wait(5);
        Assert.False(play.CanTap("Next"));                            // nobody explains it again
        Assert.Equal(DG2_GameManager.DavidsLife, Game.daviCharacter.life);
    }

    /// <summary>Also after the way back to the menu, which brings a music of its own.</summary>
    [Fact]
    public void Two_tunes_take_turns_and_end_with_the_duel()
    {
        using Play play = Play.Game("card-duel");
        // This second of lead matters: waiting a tune's whole length then lands inside the next
        // tune, not on the change.
        play.Wait(1);
        AudioClip first = Tune();
        play.Wait(first.Seconds);
        AudioClip second = Tune();
        Assert.NotEqual(first.Name, second.Name);
        play.Tap("Play");
        play.Wait(3);
        play.Press(Key.Escape);
        play.Until(() => play.Scene == "Menu", seconds: 2);
        // A player started afresh would begin with the first tune again, so this shows that the
        // old one lived on.
        Assert.Equal(second.Name, Tune().Name);
        play.Wait(second.Seconds);
        Assert.Equal(first.Name, Tune().Name);
        play.Press(Key.Escape);
        play.Until(() => play.Scene == "GameSelection", seconds: 5);
        Assert.False(DG2_BackgroundAudio.HasInstance);
    }

    /// <summary>
    /// Fails also when no looping voice plays, or two at once.
    /// </summary>
    static AudioClip Tune() => Assert.Single(World.Current.Mixer.Playing, voice => voice.Loop).Clip;

    static (int Good, int All) Count() => (Game.Cards.Count(card => card.IsGood), Game.Cards.Count());

    static void Pick(Play play, int good = 0, int bad = 0)
    {
        IEnumerable<DG2_CardBehaviour> Free(bool isGood) => Game.Cards.Where(card => card.IsGood == isGood && card.Interactable);
        // The array fixes the choice before the first tap, since a tap changes which stones are
        // free.
        foreach (DG2_CardBehaviour card in Free(isGood: true).Take(good).Concat(Free(isGood: false).Take(bad)).ToArray()) play.Tap(card.Object);
    }

    /// <summary>To the first pick.</summary>
    static Play Begin()
    {
        Play play = Play.Game("card-duel");
        play.Tap("Play");
        play.Until(() => Scenes.Find<DG2_GameManager>() is { IsPicking: true }, seconds: 30, meanwhile: play.ReadOn);
        return play;
    }
}
