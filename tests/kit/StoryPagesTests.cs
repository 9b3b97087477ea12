/*
 * Plays a three-page story in a simulated game and checks how its pages turn, by hand and by
 * themselves, and how its pictures and ending follow. Tell builds the StoryPages, puts it on a
 * canvas and lets ends count the finished stories; the tests then tap, press keys and let time
 * pass through play. Two further tests put a WayOn button and a film scene on a canvas of their
 * own.
 */
using SkiaSharp;

namespace Kelmo.Tests.Kit;

public sealed class StoryPagesTests
{
    readonly Play play = Play.Game("kit-demo");
    readonly SceneObject[] pictures = [new("Ark"), new("Rain")];
    int ends;

    [Fact]
    public void A_double_tap_turns_one_page_and_the_last_one_acts_once()
    {
        Tell();
        play.Wait(2);
        Assert.True(pictures[0].Active && !pictures[1].Active && !play.CanTap("Back"));
        play.Tap("Next");
        // The key comes in the same moment as the tap and has to be swallowed: had both counted,
        // the third page would be open.
        play.Press(Key.Right);
        Assert.True(play.Sees("It rained") && pictures[1].Active);
        play.Wait(1.5f);
        play.Tap("Next");
        play.Wait(1.5f);
        play.Tap("Back");
        Assert.True(play.Sees("It rained"));
        play.Wait(1.5f);
        play.Tap("Next");
        play.Wait(1.5f);
        Assert.True(play.Sees("A rainbow") && pictures[1].Active);    // there are only two pictures
        play.Tap("Next");
        play.Press(Key.Right);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_story_that_goes_on_by_itself_lets_the_voice_finish_and_can_still_be_hurried()
    {
        StoryPages story = Tell(seconds: 8, isTyped: true);
        play.Wait(0.5f);
        Assert.False(play.Sees("Noah built an ark for all the animals"));
        play.Wait(6.5f);
        Assert.True(play.Sees("Noah built an ark for all the animals"));
        play.Wait(1.5f);
        Assert.True(play.Sees("It"));
        play.Wait(1);
        play.Tap("Next");
        // The third page began with the tap, so its own 8 seconds run out within these 9 and the
        // story ends without another tap.
        play.Wait(9);
        Assert.Equal(1, ends);
        story.Active = false;
        story.Active = true;
        play.Wait(7);
        Assert.True(play.Sees("Noah built an ark for all the animals"));       // told from the beginning
    }

    [Fact]
    public void Who_waits_is_shown_the_way_on_also_while_the_game_stands_still()
    {
        Time.Scale = 0;
        var on = new WayOn(() => { }, WayOn.Corner);
        Scenes.Active.Add(new Canvas { on });
        PressHere hand = on.Find<PressHere>()!;
        play.Wait(5);
        Assert.Null(hand.Shown);                                      // time to listen to the page
        play.Wait(6);
        Assert.Equal(on, hand.Shown);
    }

    [Fact]
    public void A_scene_of_a_film_fills_its_page_with_sky_up_to_the_upper_edge()
    {
        // The lime curtain lies behind the shot, so a gap at the upper edge would show as lime in
        // the samples.
        Scenes.Active.Add(new Canvas { new SceneObject("Behind") { new Curtain(SKColors.Lime) }, StoryPages.Shot(ThemeBook.Of(AppConstants.Theme.paulo).Still(scene: 4)) });
        play.Wait(0.1f);
        using SKBitmap edge = SKBitmap.Decode(Photo.Take(Area.Of(new Vector2(1000, 20), new Vector2(0, 345))));
        Assert.All([100, 500, 900], x => Assert.NotEqual(SKColors.Lime, edge.GetPixel(x, 10)));
    }

    StoryPages Tell(float seconds = 0, bool isTyped = false)
    {
        // The same text is given three times, so what is seen doesn't depend on which of the three
        // is told.
        Term[] words = [.. new[] { "Noah built an ark for all the animals", "It rained", "A rainbow" }.Select(text => new Term(text, text, text))];
        var story = new StoryPages(words, pictures, () => ends++, seconds: seconds, isTyped: isTyped);
        Scenes.Active.Add(new Canvas { story });
        return story;
    }
}
