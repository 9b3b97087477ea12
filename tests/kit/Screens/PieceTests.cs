using SkiaSharp;
using TransformaAguaEmVinho;

namespace Kelmo.Tests.Kit;

public sealed class PieceTests
{
    static readonly Picture dot = new(canvas => canvas.DrawCircle(0, 0, 50, new SKPaint()));

    [Fact]
    public void Something_changes_behind_the_cover_and_meanwhile_nothing_can_be_tapped()
    {
        using Play play = Play.Game("kit-demo");
        AV_TransitionController cover = AV_TransitionController.Instance;
        bool changed = false;
        cover.DoIn(() => changed = true);
        play.Wait(0.4f);
        Assert.False(changed);
        play.Wait(0.2f);
        Assert.True(changed && !play.CanTap("gate"));
        Scenes.Load("Upright");
        play.Frame();
        Assert.False(play.CanTap("gate"));                            // it covers the next scene too
        int opened = 0;
        cover.DoOut(() => opened++);
        play.Wait(0.2f);
        cover.DoOut(() => opened++);                                  // another one is in a hurry
        play.Wait(0.6f);
        Assert.Equal(2, opened);
        Assert.True(play.CanTap("gate"));
    }

    /// <summary>Two children finish their cards on one computer, in two copies of the program.</summary>
    [Fact]
    public void Pictures_that_are_kept_in_one_instant_get_a_file_each()
    {
        const int Programs = 8;
        string folder = Directory.CreateTempSubdirectory("kelmo-pictures").FullName;
        using var start = new System.Threading.Barrier(Programs);
        System.Threading.Thread[] programs = [.. Enumerable.Range(0, Programs).Select(number => new System.Threading.Thread(() =>
        {
            using var world = new World();
            UserFiles.KeepIn(folder);
            start.SignalAndWait();
            for (int i = 0; i < 5; i++) ShareSheet.Keep([(byte)number], "My card");
        }))];
        foreach (var program in programs) program.Start();
        foreach (var program in programs) program.Join();
        byte[] kept = [.. Directory.GetFiles(Path.Combine(folder, "pictures"), "*.png").SelectMany(File.ReadAllBytes).Order()];
        Directory.Delete(folder, recursive: true);
        Assert.Equal([.. Enumerable.Range(0, Programs * 5).Select(i => (byte)(i / 5))], kept);
    }

    [Fact]
    public void The_cache_hands_out_only_what_is_still_there_and_ends_with_the_menu()
    {
        var coin = new SceneObject("Coin (2)");
        using var bench = new Engine.Bench(coin);
        foreach (string scene in new[] { "Game", "MenuAndroid", "Menu" }) bench.World.Scenes.Shell.Add(scene, _ => { });
        CacheSystem cache = CacheSystem.Instance;
        cache.SetObjectToCache(coin);
        Assert.True(!coin.Active && cache.GetObject("Coin") == coin && cache.GetObject() == coin && coin.Active);
        Assert.Null(cache.GetObject());
        cache.SetObjectToCache(coin);
        Scenes.Load("Game");                                          // the round begins anew: the coin went with the old one
        bench.Frames(1);
        Assert.Null(cache.GetObject());
        foreach (var (scene, lives) in new[] { ("MenuAndroid", true), ("Menu", false) })
        {
            Scenes.Load(scene);
            bench.Frames(2);
            Assert.Equal(lives, cache.Alive());
        }
    }

    [Theory]
    [InlineData(FadeToWhite.WhichFade.FadeIn, 0.25f)]
    [InlineData(FadeToWhite.WhichFade.FadeOut, 0.75f)]
    public void A_picture_fades_once_after_its_wait(FadeToWhite.WhichFade way, float afterAQuarter)
    {
        var fade = new FadeToWhite { theFade = way, shouldIWait = true, forHowLong = 0.5f, timeToFade = 1 };
        var picture = new SceneObject("Picture") { new Image(dot), fade };
        using var bench = new Engine.Bench(picture);
        bench.Seconds(0.45f);
        Assert.Equal(way == FadeToWhite.WhichFade.FadeIn ? 0 : 1, picture.Alpha);
        bench.Seconds(0.3f);
        Assert.Equal(afterAQuarter, picture.Alpha, 0.05f);
        Assert.False(fade.timeHasEnded);
        bench.Seconds(0.8f);
        Assert.True(fade.timeHasEnded);
    }

    /// <summary>The last finger of a pinch must not push the picture away.</summary>
    [Fact]
    public void Two_fingers_make_a_picture_larger_around_them()
    {
        var map = new SceneObject("Map") { new Image(new Picture(canvas => canvas.DrawRect(-600, -400, 1200, 800, new SKPaint()))) };
        var view = new PinchableZoomScrollRect(400, 300, map);
        using var bench = new Engine.Bench(new SceneObject("View") { view, map });
        InputState fingers = bench.World.Input;
        fingers.PointerDown(new(-50, 0));
        fingers.PointerDown(new(50, 0), finger: 1);
        bench.Frames(2);
        Vector2 under = map.ToOwn(default);
        fingers.PointerMove(new(-100, 0));
        fingers.PointerMove(new(100, 0), finger: 1);
        bench.Seconds(1);
        Assert.Equal(2, map.Scale.X, 0.01f);
        Assert.Equal(0, Vector2.Distance(under, map.ToOwn(default)), 0.5f);
        fingers.PointerUp(new(100, 0), finger: 1);
        Vector2 before = map.Position;
        fingers.PointerMove(new(0, 90));
        bench.Frames(5);
        Assert.Equal(before, map.Position);
        fingers.PointerUp(new(0, 90));
        bench.Frames(60);
        ((IWheelable)view).OnWheel(Input.Pointer, 20);
        Assert.Equal(3, view._currentZoom);
    }
}
