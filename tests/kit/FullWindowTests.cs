/*
 * Checks how a scene with a FullWindow gets its screen size from the window, and when it is built
 * anew after the window changes. The constructor registers "Sheet", whose builder raises made, so
 * made counts the loads. The size depends on the orientation asked for, on the window and on
 * isBusy, which holds a rebuild back.
 */
namespace Kelmo.Tests.Kit;

/// <summary>The shell's own screens are asked for upright, and fill a window that can't be turned.</summary>
public sealed class FullWindowTests : IDisposable
{
    readonly Play play = Play.Game("kit-demo");
    bool isBusy;
    int made;

    public FullWindowTests() => World.Current.Scenes.Shell.Add("Sheet", scene =>
    {
        made++;
        scene.Add(new SceneObject("Window") { new FullWindow { IsBusy = () => isBusy } });
        scene.Add(new Canvas { new SceneObject("Corner", at: Place.TopRight(10, 10)) });
    });

    [Theory]
    [InlineData(1280, 720, 1280, 720)]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(1024, 768, 1280, 960)]
    [InlineData(2100, 900, 1680, 720)]
    [InlineData(720, 1280, 720, 1280)]
    [InlineData(800, 1000, 720, 1280)]
    public void A_sheet_has_the_windows_shape_and_leaves_it_to_nobody(int width, int height, float across, float high)
    {
        // A wide window gets at least 1280 by 720 and grows on one side only: 1024 by 768 gives
        // 1280 * 768 / 1024 = 960 in height, and 2100 by 900 gives 720 * 2100 / 900 = 1680 in
        // width. Upright windows get 720 by 1280, even at 800 by 1000.
        World.Current.Camera.Window = new(width, height);
        Open("Sheet", ScreenOrientation.Portrait);
        Assert.Equal((across, high, ScreenOrientation.Portrait), (Camera.ScreenSize.X, Camera.ScreenSize.Y, ScreenShape.Orientation));
        Assert.Equal(new Vector2(across / 2 - 10, high / 2 - 10), Scenes.Find("Corner")!.WorldPosition);
        Scenes.Load("Upright");                                       // who asks for nothing gets what was asked for last
        play.Frame();
        Assert.Equal(new Vector2(720, 1280), Camera.ScreenSize);
        Open("Sheet", ScreenOrientation.LandscapeLeft);
        // Asked for sideways, the sheet keeps the plain size whatever the window's shape.
        Assert.Equal(new Vector2(1280, 720), Camera.ScreenSize);
    }

    [Fact]
    public void A_window_that_gets_another_shape_gets_its_screen_anew_once_nothing_is_lost_by_it()
    {
        Open("Sheet", ScreenOrientation.Portrait);
        play.Resize(1920, 1080);
        Assert.Equal(1, made);                                        // larger only
        isBusy = true;
        play.Resize(1024, 768);
        // The new shape is noticed but must wait, as a rebuild would lose what is being done.
        Assert.Equal((1, new Vector2(1280, 720)), (made, Camera.ScreenSize));
        isBusy = false;
        // No further resize is needed: the sheet catches up by itself once it is no longer busy.
        play.Wait(0.1f);
        Assert.Equal((2, new Vector2(1280, 960)), (made, Camera.ScreenSize));
        play.Resize(720, 1280);
        Assert.Equal((3, new Vector2(720, 1280)), (made, Camera.ScreenSize));
    }

    public void Dispose() => play.Dispose();

    void Open(string scene, ScreenOrientation orientation)
    {
        Dravon.Loading.LoadingManager.Scene.Load(scene, orientation: orientation);
        play.Frame();
    }
}
