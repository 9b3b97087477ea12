/*
 * Plays the basket game through a simulated player and checks what the baskets hold, how lives and
 * levels carry on, and how pause, clock and help behave. Begin chooses the level on the shared
 * game manager before Play is tapped, and ToPlay reads on until the baskets can be opened. Count
 * and Number look at the cards themselves, while most results are checked on the screen or on the
 * manager. Level is only valid once the game scene stands, so waits that may come earlier ask for
 * the instance first.
 */
namespace Kelmo.Games.LoavesAndFishes;

public sealed class FishBreadMemoryTests
{
    static PMP_GameManager Game => PMP_GameManager.Instance;

    static PMP_Gameplay Level => PMP_Gameplay.Instance!;

    /// <summary>
    /// The numbers are the level, then fish, bread and empty baskets while fish are sought, then
    /// the same three while bread is sought. With the one wolf the sum stays equal within a level:
    /// 2 + 5 + 1 + 0 and 2 + 2 + 1 + 3 are both 8; the next levels have 10 and 14.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 5, 0, 2, 2, 3)]
    [InlineData(1, 2, 6, 1, 5, 2, 2)]
    [InlineData(2, 3, 8, 2, 9, 3, 1)]
    public void Much_bread_lies_among_the_fish_and_later_much_fish_among_the_bread(
        int level, int fishes, int breads, int empty, int fishesThen, int breadsThen, int emptyThen)
    {
        using Play play = Begin(level);
        Assert.Equal((fishes, breads, 1, empty), Count());
        // Finding the fish leads to the second round; isPlaying makes sure that its baskets have
        // been shown and closed again before they are counted.
        play.Until(() => Level.Wanted == Kind.Bread && Game.isPlaying, seconds: 60, meanwhile: play.Fairly);
        Assert.Equal((fishesThen, breadsThen, 1, emptyThen), Count());
    }

    /// <summary>Each life lost stays lost, and a new try has those with which its level began.</summary>
    [Fact]
    public void Lives_run_through_all_levels()
    {
        using Play play = Begin(level: 0);
        Open(play, Kind.Wolf);
        // The life goes with a delay: after 0.8 seconds there are still five, after 1.2 there are
        // four.
        play.Wait(0.8f);
        Assert.Equal(5, Game.lives);
        play.Wait(0.4f);
        Assert.Equal(4, Game.lives);
        play.Until(() => play.Sees(Texts.Get("won")), seconds: 60, meanwhile: play.Fairly);
        play.Wait(1);
        play.Tap("Next");
        ToPlay(play);
        Assert.Equal((1, 4), (Game.indice, Game.lives));
        // Fish are sought now, so four baskets of bread are four mistakes and use up the four
        // lives that are left.
        Open(play, Kind.Bread, count: 4);
        play.Until(() => play.Sees(Texts.Get("lives")), seconds: 3);
        Assert.DoesNotContain(World.Current.Mixer.Playing, voice => voice.Clip == Game.menuTheme);
        play.Wait(1);
        play.Tap("Again");
        // The heading counts levels from 1 and indice from 0, so indice 1 reads as level 2.
        play.Until(() => play.Sees(string.Format(Texts.Get("level"), 2)), seconds: 3);                // all is told again
        // The new try gets back the four lives with which this level began, not the full five.
        Assert.Equal((1, 4), (Game.indice, Game.lives));
        Assert.Contains(World.Current.Mixer.Playing, voice => voice.Clip == Game.menuTheme);
    }

    /// <summary>Also while the baskets stand open; but nobody looks into them for longer.</summary>
    [Fact]
    public void A_pause_covers_the_baskets_and_leads_back_to_them()
    {
        using Play play = Play.Game("fish-bread-memory");
        Game.indice = 2;
        play.Tap("Play");
        // The instance is looked for first, because Number would fail without a level; a fish
        // among the cards shows that the baskets have been filled.
        play.Until(() => Scenes.Find<PMP_Gameplay>() is not null && Number(Kind.Fish) > 0, seconds: 10, meanwhile: play.ReadOn);
        play.Wait(1);
        play.Tap("Pause");
        play.Wait(20);
        // The baskets are made invisible during the pause, so that it can't be used to learn them
        // by heart.
        Assert.Equal(0, Level.Grid.Object.Alpha);
        play.Tap("Resume");
        play.Wait(0.5f);
        // After twenty seconds of pause the first basket is still open, so the time for looking
        // stood still too.
        Assert.Equal((2, 1f, false), (Game.indice, Level.Grid.Object.Alpha, Level.Grid.Cards.First().hideNumber));
    }

    /// <summary>Shut baskets can be looked at as long as one likes, before the clock is there.</summary>
    [Fact]
    public void Play_begins_when_the_child_leaves_the_question_and_each_find_is_counted()
    {
        using Play play = Play.Game("fish-bread-memory");
        play.Tap("Play");
        // Reading on stops as soon as the question is there; otherwise it might be tapped away
        // before the test can wait beside it.
        play.Until(() => play.Sees(Texts.Get("fish.where")), seconds: 30, meanwhile: () => { if (!play.Sees(Texts.Get("fish.where"))) play.ReadOn(); });
        play.Wait(10);
        Assert.False(Game.isPlaying);
        play.Tap("Next");
        Assert.True(play.Sees("0/2"));
        Open(play, Kind.Fish);
        play.Wait(1.2f);
        Assert.True(play.Sees("1/2"));
    }

    [Fact]
    public void What_is_tapped_after_the_last_fish_costs_nothing()
    {
        using Play play = Begin(level: 0);
        // Two fish are all there are in the first level. The five baskets of bread after them
        // would cost all five lives if they still counted.
        Open(play, Kind.Fish, count: 2);
        Open(play, Kind.Bread, count: 5);
        play.Wait(4);
        Assert.Equal(5, Game.lives);
        Assert.False(play.Sees(Texts.Get("lives")));
    }

    [Fact]
    public void The_clock_waits_for_the_first_tap_and_ends_the_level_at_zero()
    {
        using Play play = Begin(level: 0);
        play.Wait(30);
        Assert.True(play.Sees("0:39"));
        Open(play, Kind.Fish);
        play.Wait(10);
        // Without a further move, ten seconds take only one from the clock.
        Assert.True(play.Sees("0:38"));                               // in the first level it waits for who hesitates, too
        // The held key counts as activity, so the clock runs on; 38 seconds are left and 41 are
        // allowed.
        play.Keep(Key.Tab);
        play.Until(() => play.Sees("0:00"), seconds: 41);
        play.Keep();
        Assert.False(Game.isPlaying);
        // Play stops at zero, but the panel comes a moment later, within 1.2 seconds.
        Assert.False(play.Sees(Texts.Get("time")));
        play.Until(() => play.Sees(Texts.Get("time")), seconds: 1.2f);
        play.Wait(1);
        play.Tap("Leave");
        play.Until(() => play.Scene == "Menu", seconds: 3);
        Assert.Equal((0, 5), (Game.indice, Game.lives));
    }

    [Fact]
    public void Who_has_lost_is_shown_a_right_basket()
    {
        using Play play = Begin(level: 0);
        Led.Loses();
        play.Until(() => Scenes.Find<Art.PointingHand>() is { IsDown: true }, seconds: 6);
        // Taps the very spot the hand points at; the counter going to 1/2 proves that a fish was
        // under it.
        play.Tap(Camera.ToScreen(Scenes.Find<Art.PointingHand>()!.Object.WorldPosition));
        play.Wait(1.2f);
        Assert.True(play.Sees("1/2"));
    }

    static (int Fishes, int Breads, int Wolves, int Empty) Count() => (Number(Kind.Fish), Number(Kind.Bread), Number(Kind.Wolf), Number(Kind.Nothing));

    static int Number(Kind kind) => Level.Grid.Cards.Count(card => card.id == kind);

    static void Open(Play play, Kind kind, int count = 1)
    {
        // The baskets are picked before the first tap, since each tap can turn a lid and so change
        // what the filter sees. If fewer match than asked for, only those are tapped.
        foreach (PMP_Cards card in Level.Grid.Cards.Where(card => card.id == kind && card.hideNumber).Take(count).ToArray()) play.Tap(card.Object);
    }

    /// <summary>To where the fish are sought.</summary>
    static Play Begin(int level)
    {
        // The level has to be set between loading the menu and tapping Play, because the game
        // scene reads indice while it is being built.
        Play play = Play.Game("fish-bread-memory");
        Game.indice = level;
        play.Tap("Play");
        ToPlay(play);
        return play;
    }

    static void ToPlay(Play play) => play.Until(() => PMP_Gameplay.Instance is not null && Game.isPlaying, seconds: 40, meanwhile: play.ReadOn);
}
