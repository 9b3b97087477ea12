using System.Globalization;

namespace Kelmo.Games.Generics;

/// <summary>Tells engineers how long a frame takes.</summary>
public sealed class FPSDisplay : Component
{
    /// <summary>Of the screen's height.</summary>
    const float LetterPart = 1 / 50f;

    public Label? fpsText;

    float deltaTime = Clock.FrameSeconds;

    public string GetFPS() => string.Format(CultureInfo.InvariantCulture, "{0:0.0} ms ({1:0.} fps)", deltaTime * 1000, 1 / deltaTime);

    /// <summary>Without a label of the scene it writes into the upper left corner.</summary>
    protected override void OnFirstFrame()
    {
        if (fpsText is not null) return;
        fpsText = new Label("", new TextStyle(Camera.ScreenSize.Y * LetterPart, Night));
        Scene scene = Object.Scene!;
        scene.Add(new Canvas("Frames") { new SceneObject("Text", at: Place.TopLeft(110, 16)) { fpsText } });
    }

    protected override void OnFrame()
    {
        deltaTime += (Time.RealDelta - deltaTime) * 0.1f;
        fpsText!.Text = GetFPS();
    }
}
