namespace Kelmo.Games.Generics;

/// <summary>Covers the screen, changes something behind the <see cref="Cover"/>, and opens again.</summary>
public static class ScreenFade
{
    /// <param name="seconds">Until all is covered, and again until all is seen.</param>
    /// <returns>A routine can wait for the end.</returns>
    public static Wait Through(Action change, float seconds = 0.5f, SKColor? colour = null)
    {
        bool isOver = false;
        var cover = new Cover(colour: colour);
        var canvas = new Canvas("Fade", order: 5000) { cover };
        World.Current.Scenes.Keep(canvas);                            // the change may be another scene
        cover.FadeTo(1, seconds).InRealTime().Then(() =>
        {
            change();
            cover.FadeTo(0, seconds).After(0.05f).InRealTime().Then(() =>
            {
                canvas.Destroy();
                isOver = true;
            });
        });
        return Wait.Until(() => isOver);
    }
}
