namespace Kelmo.Games.Generics;

/// <summary>A game that was hushed in its pause is silent at the next visit too, until somebody wants to hear it again.</summary>
public sealed class RemembersMute : Component
{
    public const string Key = "MUTE";

    protected override void OnFirstFrame()
    {
        if (Preferences.GetInt(Key) == 1) World.Current.Mixer.Volume = 0;
    }

    /// <summary>Only in the pause: who leaves the game hears the others.</summary>
    protected override void OnFrame()
    {
        int now = World.Current.Mixer.Volume == 0 ? 1 : 0;
        if (Time.Scale == 0 && now != Preferences.GetInt(Key)) Preferences.SetInt(Key, now);
    }
}
