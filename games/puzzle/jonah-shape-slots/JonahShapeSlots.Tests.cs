/*
 * Plays the game through its real buttons and drops and checks the level rules: the odds of the
 * market, wrong rows, hearts, help and the walk. Tests that need a level go through Begin, which
 * opens the game, moves to the wanted level and waits until arrows can be laid. Fill and Put then
 * lay chosen arrows without hoping for the market, and the tests wait in game seconds for judging
 * and walking before they look at the level.
 */
namespace Kelmo.Games.JonasFormas;

public sealed class JonahShapeSlotsTests
{
    /// <summary>
    /// Looked up anew at each use, so after "Again" it yields the level that runs now and not the
    /// one that was lost.
    /// </summary>
    static HJ2_LevelController Level => HJ2_LevelController.instance;

    static Slot[] Slots => [.. Level.Slots];

    /// <summary>Who changes a level is told here when an arrow is missing, or comes too seldom.</summary>
    [Fact]
    public void Each_level_has_a_way_and_the_market_brings_its_arrows()
    {
        using Play play = Play.Game("jonah-shape-slots");
        HJ2_LevelSettings[] levels = HJ2_LevelSettings.Read();
        Assert.Equal(["5 Red", "5 Blue", "7 Yellow", "7 Green"], levels.Select(level => $"{level.NumberPiecesToComplete} {level.ColorType}"));
        foreach (HJ2_LevelSettings level in levels)
        {
            // A stretch lies between two neighbouring points, so there is one duration fewer than
            // there are points.
            Assert.Equal(level.Points.Length - 1, level.Seconds.Length);
            for (int slot = 0; slot < level.NumberPiecesToComplete; slot++)
            {
                // The cast to float matters: with whole numbers the share would be cut to 0.
                float share = level.Pieces.Count(piece => level.Fits(piece, slot)) / (float)level.Pieces.Count;
                // The chance that no cell fits, if cells are drawn independently. With six cells,
                // a share of one sixth gives (5/6)^6, about 0.335, which just passes.
                Assert.InRange(MathF.Pow(1 - share, HJ2_LevelController.MarketCells), 0, 0.34f);          // missing in a new market
            }
        }
    }

    [Fact]
    public void Other_arrows_can_be_had_at_any_time()
    {
        using Play play = Begin();
        SceneObject[] before = [.. Level.Market];
        Assert.True(Level.MarketHelps);
        play.Tap("Market");
        play.Wait(0.1f);
        // Except drops repeated objects too, so the count is only reached when all cells hold new,
        // distinct ones.
        Assert.Equal(HJ2_LevelController.MarketCells, Level.Market.Except(before).Count());
    }

    [Fact]
    public void A_wrong_row_costs_a_heart_and_only_what_is_right_stays()
    {
        using Play play = Begin();
        // The right row is Right, Down, Right, Up, Right; only slot 3 is wrong here.
        Fill(play, Way.Right, Way.Down, Way.Right, Way.Down, Way.Right);
        play.Tap("Press");
        play.Wait(1);
        Assert.Equal(2, Level.life);
        play.Wait(2);
        Assert.Equal([0, 1, 2, 4], Slots.Where(slot => slot.Piece is not null).Select(slot => slot.Number));
        Assert.False(play.CanTap("Press"));
    }

    [Fact]
    public void Half_a_colour_is_enough_and_a_laid_arrow_can_be_copied_and_taken_back()
    {
        using Play play = Begin(level: 3);
        Piece half = new(Way.Right, Level.currentLevel.OtherColor!, Level.currentLevel.ColorType);
        Put(half, 0);
        play.Wait(0.2f);
        play.Drag(Slots[0].Held!, Slots[2].Object);
        play.Wait(0.6f);
        // Dragging from slot 0 to slot 2 leaves the first arrow in place.
        Assert.Equal([half, null, half, null, null, null, null], Slots.Select(slot => slot.Piece));
        // Empty slots count as wrong, while both half-coloured arrows are accepted.
        Assert.Equal([1, 3, 4, 5, 6], Level.Wrong.Select(slot => slot.Number));
        play.Tap("Take back");
        play.Wait(0.2f);
        // One tap takes back only the arrow laid last.
        Assert.Equal([half, null, null, null, null, null, null], Slots.Select(slot => slot.Piece));
    }

    /// <summary>Which arrows count was told once, before the level, and a wrong guess costs a heart.</summary>
    [Fact]
    public void Help_tells_what_the_level_asks_for_and_leads_back_into_it()
    {
        using Play play = Begin(level: 1);
        play.Tap("Help");
        foreach (var (words, button) in new[] { ("only.Blue", "Next"), ("lay", "Back"), ("only.Blue", "Close") })
        {
            play.Until(() => play.Sees(Texts.Get(words)), seconds: 4);
            if (button != "Close") play.Tap(button);
        }
        play.Tap("Close");
        play.Wait(0.3f);
        Assert.True(Level.CanLay);
        Assert.Equal(1, HJ2_GameManager.instance.GetLevelIndex());
    }

    [Fact]
    public void The_third_wrong_row_loses_and_the_same_level_begins_again_with_all_hearts()
    {
        using Play play = Begin(level: 1);
        for (int i = 0; i < HJ2_LevelController.Hearts; i++)
        {
            Fill(play, Way.Up, Way.Right, Way.Up, Way.Right, Way.Up);
            play.Tap("Press");
            // The first two rounds need time until wrong arrows are cleared; after the last only
            // the panel has to appear.
            play.Wait(i < 2 ? 3 : 1);
        }
        Assert.True(play.Sees("Wrong address!"));
        play.Tap("Again");
        play.Wait(1);
        Assert.Equal((1, HJ2_LevelController.Hearts), (HJ2_GameManager.instance.GetLevelIndex(), Level.life));
    }

    [Fact]
    public void While_he_walks_nothing_changes_and_help_stays_shut()
    {
        using Play play = Begin();
        Fill(play, Way.Right, Way.Down, Way.Right, Way.Up, Way.Right);
        play.Tap("Press");
        play.Wait(3);
        Assert.True(HJ2_CharacterController.instance.isWalking);
        // Called directly, past the buttons, so that the methods' own guards are tested.
        Level.RestartPieces();
        HJ2_UIController.instance.OpenHelp();
        Assert.True(Level.IsFull);
        Assert.False(HJ2_UIController.instance.helpGO.Active);
        play.Until(() => play.Sees("He made it!"), seconds: 10);
        Assert.Equal(Level.currentLevel.Corners[^1], HJ2_CharacterController.instance.Object.Position);
    }

    /// <summary>As if each had been in the market.</summary>
    static void Fill(Play play, params Way[] ways)
    {
        for (int i = 0; i < ways.Length; i++) Put(new(ways[i], Level.currentLevel.ColorType), i);
        play.Wait(0.5f);
    }

    static void Put(Piece piece, int slot)
    {
        // A new object goes the same way as a dropped one, so the market need not hold this piece.
        SceneObject from = HJ2_PiecesBehaviour.Build(piece, [], () => true);
        Level.PieceClicked(from, Slots[slot]);
    }

    static Play Begin(int level = 0)
    {
        Play play = Play.Game("jonah-shape-slots");
        // The scene reads the level index while it is built, so this must come before "Play".
        for (int i = 0; i < level; i++) HJ2_GameManager.instance.AddLevelIndex();
        play.Tap("Play");
        play.Until(() => Scenes.Find<HJ2_LevelController>() is { CanLay: true }, seconds: 30, meanwhile: play.Fairly);
        play.Wait(0.3f);
        return play;
    }
}
