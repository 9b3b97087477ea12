/*
 * Tests the sticker game partly by playing it through Play, partly by asking Levels, LastPicture
 * and Sheet directly. The drag tests load a level's scene, wait for its Drawing and let the
 * opening pass before they touch a sticker. The party tests select a week first, because the
 * dancers are worked out from the selected week.
 */
namespace Kelmo.Games.Biblia;

public sealed class BibleStickersTests
{
    const string Game = "bible-stickers";

    /// <summary>Whoever writes a film or changes one is told here that a drawing has lost its stickers.</summary>
    [Fact]
    public void Every_week_has_three_drawings_in_the_order_of_its_story()
    {
        using Play play = Play.Game(Game);
        foreach (AppConstants.Theme week in GameShelf.Get(Game).OfferedIn)
        {
            ThemeBook book = ThemeBook.Of(week);
            int[] scenes = Levels.Scenes(book);
            // Select counts from 0, Missing from 1, hence the added one.
            int[] missing = [.. scenes.Select((scene, level) => Levels.Missing(book.Apart(scene), level + 1).Count)];
            // The pattern demands exactly three scenes in rising order. Missing takes at most 3, 4
            // and 5 stickers, so 6 is half of the possible 12.
            Assert.True(scenes is [var first, var second, var third] && first < second && second < third && missing.Sum() >= 6,
                $"{week}: scenes {string.Join(", ", scenes)} with {string.Join(", ", missing)} stickers");
        }
    }

    [Fact]
    public void When_nobody_is_missing_the_story_is_told_and_the_next_drawing_comes()
    {
        using Play play = Play.Game(Game);
        for (int level = 1; level <= 3; level++)
        {
            play.Until(() => play.Scene == Levels.SceneOf(level), seconds: 30, meanwhile: play.Fairly);
            play.Until(() => Scenes.Find("Page") is not null, seconds: 90, meanwhile: play.Fairly);
        }
        play.Celebrate(seconds: 60);
    }

    /// <summary>Into the middle of nowhere: the first level lets it glide home, the others say that it is wrong.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_sticker_beside_every_outline_is_a_mistake_from_the_second_level_on(int level, bool isWrong)
    {
        using Play play = Play.Game(Game);
        Scenes.Load(Levels.SceneOf(level));
        play.Until(() => Scenes.Find<Drawing>() is not null, seconds: 3);
        // The white over the drawing needs one second to fade.
        play.Wait(1.5f);
        SceneObject sticker = Scenes.FindAll<DragPiece>().First().Object;
        play.Drag(sticker.WorldPosition, new Vector2(0, 330));
        bool shakes = false;
        for (int i = 0; i < 20; i++)
        {
            play.Frame();
            // Gathered over twenty frames, since a shaking sticker may pass through angle 0 in any
            // single one.
            shakes |= sticker.Angle != 0;
        }
        Assert.Equal(isWrong, shakes);
    }

    /// <summary>Neither a wrong place nor none costs anything; what is right stays for good.</summary>
    [Fact]
    public void A_sticker_stays_only_where_it_belongs()
    {
        using Play play = Play.Game(Game);
        Scenes.Load(Levels.SceneOf(1));
        play.Until(() => Scenes.Find<Drawing>() is not null, seconds: 3);
        play.Wait(1.5f);
        Drawing game = play.Find<Drawing>();
        DragPiece sticker = Scenes.FindAll<DragPiece>().First();
        // Places are asked whether they want the sticker, because two equal stickers suit each
        // other's outlines.
        DropPlace right = sticker.Goal!, wrong = Scenes.FindAll<DropPlace>().First(place => !place.Wants(sticker.Object));
        Vector2 home = sticker.Object.Position;

        play.Drag(sticker.Object.WorldPosition, new Vector2(0, 330));
        // Longer than the one second of the glide home.
        play.Wait(2);
        Assert.Equal((home, false), (sticker.Object.Position, game.HasErred));
        play.Drag(sticker.Object, wrong.Object);
        // Covers the shake of 0.5 seconds and the roll of 1. The roll ends at 360 % 360, so the
        // angle is exactly 0 again.
        play.Wait(2);
        Assert.Equal((home, 0f, true, 0), (sticker.Object.Position, sticker.Object.Angle, game.HasErred, game.finalCountdown));
        play.Drag(sticker.Object, right.Object);
        play.Wait(1);
        Assert.Equal((1, true, false), (game.finalCountdown, right.IsFull, sticker.Object.IsActive));
    }

    [Fact]
    public void Who_was_stuck_in_asleep_dances_at_the_party_wide_awake()
    {
        using Play play = Play.Game(Game);
        AppController.SELECTED_WEEK = AppConstants.Theme.sansaodalila;
        Assert.Single(LastPicture.Dancers, piece => piece.Names[0].StartsWith("samson", StringComparison.Ordinal));
        // Dancers leaves out a figure whose picture is wider than tall, so another picture of him
        // has to stand in.
        Assert.DoesNotContain(LastPicture.Dancers, piece => piece.Names[0] == "samsonshorn");
    }

    /// <summary>His sheep is lost in the scene of one sticker; in another one he has all of them.</summary>
    [Fact]
    public void Who_was_stuck_in_sad_does_not_dance_at_the_party()
    {
        using Play play = Play.Game(Game);
        AppController.SELECTED_WEEK = AppConstants.Theme.ovelhaperdida;
        Piece shepherd = Assert.Single(LastPicture.Dancers, piece => piece.Names[0] == "shepherd");
        // Dancers goes from the last level back to the first, so a shepherd from sheet 1 shows
        // that the one on sheet 2 was passed over.
        Assert.Contains(shepherd, Sheet.Of(1).Missing);
        Assert.Contains(Sheet.Of(2).Missing, piece => piece.Names[0] == "shepherd");
    }
}
