using SkiaSharp;

namespace Kelmo.Tests.Kit;

/// <summary>What holds in every picture in which something is sought, and what a finger does there.</summary>
public sealed class SearchingTests
{
    const float LeastSeen = 0.3f;

    public static TheoryData<string, int, int> Levels()
    {
        var all = new TheoryData<string, int, int> { { "find-the-items-seven", 7, 20 } };
        foreach (var (game, levels, week) in new[] { ("find-the-items", 3, 13), ("find-the-items-seven", 7, 16) })
            for (int level = 1; level <= levels; level++) all.Add(game, level, week);
        return all;
    }

    static SearchGame Game => SearchGame.instance;

    static SearchPicture Picture => Game.m_picture;

    /// <summary>Half covered is fun, hidden is not; and no two lie so near that a finger can't tell them apart.</summary>
    [Theory, MemberData(nameof(Levels))]
    public void What_is_sought_can_be_seen(string game, int level, int week)
    {
        using Play play = Open(game, level, week);
        World.Current.Gallery.FitTo((int)Camera.ScreenSize.X, (int)Camera.ScreenSize.Y);      // else each photo would paint the whole crowd anew
        List<string> hidden = [];
        var shown = Picture.Sought.ToDictionary(it => it, it => Difference(it));
        foreach (SceneObject other in Picture.Children) other.Active = false;
        foreach (Inhabitant it in Picture.Sought)
        {
            it.Active = true;
            float part = shown[it] / (float)Difference(it);
            it.Active = false;
            if (part < LeastSeen) hidden.Add($"{it.Name} {part:P0}");
        }
        Assert.Empty(hidden);
        Assert.All(Picture.Sought, it =>
            Assert.All(Picture.Sought.Where(other => other != it), other =>
                Assert.True(Vector2.Distance(it.Middle, other.Middle) > 88, $"{it.Name} lies at {other.Name}")));
    }

    [Fact]
    public void A_thing_is_found_once_and_only_where_a_finger_comes_down()
    {
        using Play play = Open("find-the-items", 1);
        Vector2 thing = Picture.Sought[0].Middle, beside = thing - new Vector2(70, 0);
        play.Drag(beside, thing + new Vector2(70, 0));
        Assert.Equal(0, Game.m_itemsFound);
        play.Down(new Vector2(300, -200));
        play.Frame();
        play.Down(thing, finger: 1);
        play.Frame();
        play.Up(1);
        play.Up();
        Assert.Equal(0, Game.m_itemsFound);
        play.Tap(thing);
        play.Tap(thing);
        Assert.Equal(1, Game.m_itemsFound);
        Assert.True(Picture.Sought[0].IsFound);
    }

    [Fact]
    public void Two_fingers_come_as_near_as_the_picture_is_sharp_and_the_view_never_leaves_it()
    {
        using Play play = Open("find-the-items", 1);
        for (int times = 0; times < 4; times++)
        {
            play.Down(new Vector2(-40, 0));
            play.Down(new Vector2(40, 0), finger: 1);
            play.Frame();
            play.Move(new Vector2(-400, 0));
            play.Move(new Vector2(400, 0), finger: 1);
            play.Frame();
            play.Up(1);
            play.Up();
            play.Frame();
        }
        Assert.Equal(SearchGame.m_zoomMin, Camera.HalfHeight);
        play.Drag(new Vector2(500, 0), new Vector2(-500, 0));
        play.Drag(new Vector2(500, 0), new Vector2(-500, 0));
        play.Drag(new Vector2(500, 0), new Vector2(-500, 0));
        Assert.Equal(640, Camera.Area.Most.X, 0.5f);
    }

    static Play Open(string game, int level, int week = 13)
    {
        Play play = Play.Game(game);
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        Scenes.Load($"Level{level}");
        play.Until(() => SearchGame.Found is { m_playable: true }, seconds: 5);
        return play;
    }

    /// <summary>So many pixels change when it goes.</summary>
    static int Difference(Inhabitant it)
    {
        Area room = Area.Of(new Vector2(200), it.Middle);
        using SKBitmap with = SKBitmap.Decode(Photo.Take(room));
        it.Active = false;
        using SKBitmap without = SKBitmap.Decode(Photo.Take(room));
        it.Active = true;
        return with.Pixels.Zip(without.Pixels).Count(pixel => pixel.First != pixel.Second);
    }
}
