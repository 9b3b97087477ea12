namespace Kelmo.Games.Generics;

/// <summary>Covers the screen, changes something behind the cover, and opens again.</summary>
public static class ScreenFade
{
    public static void Through(Action change, float seconds = 0.5f, SKColor? colour = null)
    {
        var cover = new SceneObject("Cover") { new Curtain(colour ?? Milk) { Touchable = true } };
        var canvas = new Canvas("Fade", order: 5000) { cover };
        World.Current.Scenes.Keep(canvas);                            // the change may be another scene
        cover.Alpha = 0;
        cover.FadeTo(1, seconds).InRealTime().Then(() =>
        {
            change();
            cover.FadeTo(0, seconds).After(0.05f).InRealTime().Then(canvas.Destroy);
        });
    }
}
