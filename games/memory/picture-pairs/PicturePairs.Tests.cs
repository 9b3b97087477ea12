/*
 * Plays picture-pairs through Play, which taps, drags and lets time pass, and checks the board and
 * the manager afterwards. Each test starts with Begin, which leads from the menu into the first
 * level; WinLevel has the fair player finish a level. The waits rest on the times in
 * PSP1_LevelController: 1.5 seconds before the first pair, 1.7 between pairs, 0.3 for lifting and
 * 0.5 for judging. Whoever changes those must go over the waits here too.
 */
namespace Kelmo.Games.MesaPosta;

public sealed class PicturePairsTests
{
    /// <summary>A first move that changes nothing.</summary>
    static readonly Vector2 aside = new(0, -340);

    /// <summary>
    /// Looked up at each use, so it is the board of the scene that runs now. It can be used only
    /// after Begin.
    /// </summary>
    static PSP1_LevelController Board => Scenes.Find<PSP1_LevelController>()!;

    static PSP1_GameManager Manager => PSP1_GameManager.instance;

    static IEnumerable<SceneObject> OnShelf => Board.Shelf.Cells.Where(cell => cell.Active);

    [Fact]
    public void Each_full_shelf_costs_a_heart_and_after_the_third_all_begins_anew()
    {
        using Play play = Begin();
        WinLevel(play);
        play.Tap("Next");
        play.Wait(2);
        Assert.Equal((1, 3), (Manager.indexLevel, Manager.lives));
        foreach (var (lives, level) in new[] { (2, 1), (1, 1), (0, 1) })
        {
            play.Wait(4);
            TakeTwoDifferent(play);                                   // who has lost, and then takes only what is right, is waited for
            play.Until(() => Board.Shelf.IsFull, seconds: 32);
            play.Wait(1);
            Assert.False(play.CanTap("Again"));                       // there is still a moment to make room
            play.Until(() => play.CanTap("Again"), seconds: 3);
            // After the third loss the level is still 1 and no heart is left. Both are set back
            // only once Again is tapped, which is checked after the loop.
            Assert.Equal((level, lives), (Manager.indexLevel, Manager.lives));
            play.Wait(1);
            play.Tap("Again");
            play.Wait(0.5f);
            // Half a second is too short for anything new, as the first pair takes 1.5.
            Assert.Empty(OnShelf);
        }
        Assert.Equal((0, 3), (Manager.indexLevel, Manager.lives));
        play.Wait(4);
        TakeTwoDifferent(play);
        play.Wait(50);                                                // nobody loses the first level, whatever he has lost before
        Assert.Equal(3, Manager.lives);
        WinLevel(play);
    }

    [Fact]
    public void A_right_pair_in_the_last_moment_makes_room_on_the_full_shelf()
    {
        using Play play = Begin();
        WinLevel(play);
        play.Tap("Next");
        play.Wait(2);
        // Once five pairs have come, Fill waits for a first move. Without this tap the shelf would
        // not get full.
        play.Tap(aside);
        play.Until(() => Board.Shelf.IsFull, seconds: 32);
        // The next thing is due 1.7 seconds after the last. A pair tapped at 1.4 leaves the shelf
        // only at about 2.2, after 0.3 + 0.5 seconds, so the heart is kept because Fill waits
        // while isServing is set.
        play.Wait(1.4f);
        var (one, other) = Board.Pairs.First();
        play.Tap(one);
        play.Tap(other);
        play.Wait(1.2f);
        Assert.Equal(3, Manager.lives);
        Assert.False(play.CanTap("Again"));
    }

    [Fact]
    public void Different_things_stay_where_they_are_and_a_third_tap_comes_next()
    {
        using Play play = Begin();
        play.Wait(4);
        SceneObject one = OnShelf.First(), other = Different(one), equal = OnShelf.First(cell => cell != one && Shelf.OrderOf(cell) == Shelf.OrderOf(one));
        play.Tap(one);
        play.Tap(one);                                                // nothing is its own partner
        Assert.Equal(one, Board.First);
        play.Tap(other);
        // It equals the first thing, but that one is already bound up in the wrong pair, so this
        // tap has to begin a new pair. PutBack takes 0.3 + 0.5 seconds and is over within the next
        // second.
        play.Tap(equal);
        play.Wait(1);
        Assert.True(Board is { IsFree: true, HasErred: true } && Board.First == equal && one.Active && other.Active && equal.Active);
        Assert.Equal((0, Vector2.One), (Board.Table.Laid, one.Scale));
    }

    /// <summary>Many children pull the bread to the guest. It is taken up all the same, and one equal thing may be pulled to the other.</summary>
    [Fact]
    public void Who_drags_picks_too()
    {
        using Play play = Begin();
        play.Wait(4);
        SceneObject one = OnShelf.First(), equal = OnShelf.First(cell => cell != one && Shelf.OrderOf(cell) == Shelf.OrderOf(one));
        play.Drag(one.WorldPosition, new Vector2(-410, -250));
        Assert.Equal(one, Board.First);
        play.Drag(one.WorldPosition, equal.WorldPosition);
        play.Wait(2);
        Assert.Equal(1, Board.Table.Laid);
    }

    /// <summary>What is on the table already makes room on the shelf, and brings nothing new.</summary>
    [Fact]
    public void A_second_helping_counts_as_a_pair_and_leaves_the_table_as_it_is()
    {
        using Play play = Begin();
        play.Wait(1);
        play.Press(Key.Space);                                        // things come only to who has begun
        for (int left = 29; left >= 28; left--)
        {
            play.Until(() => Same().Count() > 1, seconds: 60, meanwhile: Nothing);
            // Same is worked out anew whenever it is read, so the two are fixed in an array before
            // the first tap changes anything.
            foreach (SceneObject cell in Same().Take(2).ToArray()) play.Tap(cell);
            play.Wait(1.5f);
            Assert.True(play.Sees($"{left}"));
            // Serving a place again leaves its pieceOrder at 1, so Laid stays the same while the
            // number of pairs left falls from 29 to 28.
            Assert.Equal(1, Board.Table.Laid);
        }

        static IEnumerable<SceneObject> Same() => OnShelf.Where(cell => Shelf.OrderOf(cell) == 1 && cell.Alpha > 0.9f);

        static void Nothing() { }
    }

    static void TakeTwoDifferent(Play play)
    {
        SceneObject one = OnShelf.First();
        play.Tap(one);
        play.Tap(Different(one));
    }

    /// <summary>
    /// Throws if the shelf holds only one kind, so enough pairs must have come before.
    /// </summary>
    static SceneObject Different(SceneObject one) => OnShelf.First(cell => Shelf.OrderOf(cell) != Shelf.OrderOf(one));

    static void WinLevel(Play play)
    {
        // The fair player taps what the table still misses first. Next is left untapped, for the
        // caller to go on or stay.
        play.Until(() => play.CanTap("Next"), seconds: 60, meanwhile: play.Fairly);
        play.Wait(1);
    }

    /// <summary>
    /// The caller owns the Play that is returned and has to dispose of it.
    /// </summary>
    static Play Begin()
    {
        Play play = Play.Game("picture-pairs");
        play.Tap("Play");
        play.Until(() => play.CanTap("Next"), seconds: 12);
        play.Wait(0.5f);
        play.Tap("Next");
        return play;
    }
}
