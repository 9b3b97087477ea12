/*
 * Checks the slide from one panel to the next and the choice of a stored variant. Both tests run
 * on a bare bench, to which they add their own scenes or templates. Order matters in both: a panel
 * is refused while another slides, and the choice is made only when its object becomes active.
 */
using Dravon.Loading;

namespace Kelmo.Tests.Kit;

public sealed class PanelTests
{
    sealed class Screen : BaseScreenBehaviour;

    static Action<Scene> Panel(string name) => scene =>
    {
        var panel = new SceneObject(name);
        // The screen object points to the panel that the manager is to move.
        scene.Add(panel, new SceneObject("Screen") { new Screen { m_screen = panel } });
    };

    [Fact]
    public void A_panel_slides_in_while_the_one_before_leaves_and_its_scene_goes()
    {
        using var bench = new Engine.Bench();
        foreach (string name in new[] { "First", "Second", "Third" }) bench.World.Scenes.Shell.Add(name, Panel(name));
        ScreenManager.Load("First", ScreenOrientation.LandscapeLeft);
        bench.Frames(1);
        Assert.Equal(0, Scenes.Find("First")!.X);                     // nothing was there before
        Assert.NotNull(ScreenManager.Load("Second", ScreenOrientation.LandscapeLeft));
        // Null is the refusal: Second is still sliding in. The same call succeeds once it has
        // arrived.
        Assert.Null(ScreenManager.Load("Third", ScreenOrientation.LandscapeLeft));
        bench.Frames(8);
        Assert.True(Scenes.Find("First")!.X < -300 && Scenes.Find("Second")!.X is > 100 and < 900);
        bench.Seconds(0.3f);
        Assert.Null(Scenes.Find("First"));
        Assert.Equal(0, Scenes.Find("Second")!.X);
        Assert.NotNull(ScreenManager.Load("Third", ScreenOrientation.LandscapeLeft));
    }

    [Theory]
    [InlineData("blue", "Blue door")]
    [InlineData(null, "Red door")]
    [InlineData("green", "Plain door")]                               // there is none: the first one stands in
    public void A_stored_wish_chooses_the_variant(string? wish, string expected)
    {
        var door = new SelectiveLoadTemplate { contentKey = "door", prefix = "doors/", DefaultKey = "red" };
        var place = new SceneObject("Place", active: false) { door, new SceneObject("Old door") };
        using var bench = new Engine.Bench(place);
        foreach (var (key, name) in new[] { ("blue", "Blue door"), ("red", "Red door"), ("1", "Plain door") })
            LoadingManager.Library.Add("doors/" + key, new Template(() => new SceneObject(name)));
        if (wish is not null) Preferences.SetString("door", wish);
        // Activated only now, since the templates and the wish must be in place when the choice is
        // made.
        place.Active = true;
        bench.Frames(5);
        // Exactly one child may be left: the old door has gone and a clone stands in its place.
        // For "green" there is no template, so "doors/1" is used.
        Assert.Equal([expected + "(Clone)"], place.Children.Select(child => child.Name));
    }
}
