/*
 * Makes a button that speaks a text and shows a line with a moving bead below it. PlayAudioText
 * starts voice and bead, and ShowAudioRunning fades the line in and out. A flag in
 * DCL1_UIController is shared by the buttons, so one tapped while another speaks does nothing.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>A button that reads a text aloud. A bead runs along a line for as long as the voice speaks.</summary>
public sealed class DCL1_AudioTexts : Component
{
    /// <summary>
    /// Length and Below are distances; Fading and Least are seconds.
    /// </summary>
    const float Length = 120, Below = -66, Fading = 0.5f, Least = 6;

    static readonly Picture bar = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-Length / 2 - 16, -13, Length + 32, 26, 13), Linen, 4);
        pen.Stroke(Shape.Curve(-Length / 2, 0, Length / 2, 0), Clear(Plum, 0.4f), 6);
    }), bead = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 10, 10), Plum, 4));

    readonly SpokenText voice = new();
    readonly string text;
    readonly SceneObject stick = new Prop(bead, name: "Stick"), background;
    /// <summary>
    /// True from the start of the fade in to the end of the fade out.
    /// </summary>
    bool isShowing;

    DCL1_AudioTexts(string text)
    {
        this.text = text;
        background = new SceneObject("Line", at: (0, Below)) { new Prop(bar), stick };
        background.Alpha = 0;
    }

    public static SceneObject Button(string text, Place at, float radius = 38)
    {
        var it = new DCL1_AudioTexts(text);
        return new SceneObject("Read aloud", at)
        {
            it, it.voice, it.background,
            new SceneObject("Say") { new RoundButton(Icon.Sound, Plum, it.PlayAudioText, radius) { Sound = null } },
        };
    }

    public void PlayAudioText()
    {
        DCL1_UIController ui = DCL1_UIController.instance;
        if (ui.GetAudioPlaying()) return;
        voice.Text = text;
        ui.SetAudioPlaying(true);
        // Waits on the controller's object, where the flag is kept, not on this button's.
        ui.Object.Later(voice.Seconds, () => ui.SetAudioPlaying(false));
        // Back to the left end, or a second reading would start where the last one stopped.
        stick.X = -Length / 2;
        stick.SlideTo(new Vector2(Length / 2, 0), voice.Seconds, Ease.Linear);
        ShowAudioRunning();
    }

    public void ShowAudioRunning()
    {
        if (isShowing) return;
        isShowing = true;
        background.FadeTo(1, Fading);
        // A voice of 2 seconds still shows the line for 6 before it fades; one of 9 shows it for
        // 9.
        Object.Later(MathF.Max(Least, voice.Seconds), () => background.FadeTo(0, Fading).Then(() => isShowing = false));
    }
}
