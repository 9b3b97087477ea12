using Kelmo.Utils.Localization;

namespace Kelmo.Games.Generics;

/// <summary>Says a text when its object is shown, and again for whoever asks: most children here can't read yet.</summary>
public sealed class SpokenText(string text) : Component
{
    readonly AudioClip speech = Sounds.Speech(text, (Tongue)LocalizationManager.Instance.CurrentLanguage);
    Voice? voice;

    /// <summary>How long the voice takes.</summary>
    public float Seconds => speech.Seconds;

    public void Say()
    {
        voice?.Stop();
        voice = World.Current.Mixer.Play(speech);
    }

    /// <summary>A button that says it again.</summary>
    public RoundButton Button(float radius = 40) => new(Icon.Sound, Plum, Say, radius) { Sound = null };

    protected override void OnEnabled() => Say();

    protected override void OnDisabled() => voice?.Stop();
}
