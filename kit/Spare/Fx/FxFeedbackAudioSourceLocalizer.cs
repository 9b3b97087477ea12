using Dravon.Loading;
using Kelmo;

namespace Dravon.Mekto.Fx;

/// <summary>Gives a sound effect its recordings in the child's language: one, or as many as are numbered.</summary>
public sealed class FxFeedbackAudioSourceLocalizer : Component
{
    public bool localizeOnAwake;
    public required FxFeedbackAudioSource feedback;

    /// <summary>The term whose translation is the recording's content key.</summary>
    public string address = "";

    /// <summary>Look for "key.01", "key.02" and so on.</summary>
    public bool numericVariation;

    public async Task LocalizeFeedback(string? voiceOverKey = null, bool? withVariations = null)
    {
        string key = string.IsNullOrEmpty(voiceOverKey) ? address : voiceOverKey;
        World.Current.Log.Write("Localizing " + key);
        address = Texts.Get(key);
        var clips = new List<AudioClip>();
        if (withVariations ?? numericVariation)
        {
            for (int number = 1; await LoadingManager.TryLoad<AudioClip>($"{address}.{number:00}", clips.Add); number++) { }
        }
        else
        {
            ContentHandle<AudioClip> clip = LoadingManager.LoadReference<AudioClip>(address);
            await clip;
            clips.Add(clip.Result ?? throw new Kelmo.Content.ContentException($"No recording \"{address}\"", clip.Fault));
        }
        feedback.Clips = clips;
    }

    protected override void OnCreated()
    {
        if (localizeOnAwake) LocalizeFeedback().LogFaults(this);
    }
}
