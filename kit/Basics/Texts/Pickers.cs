/*
 * Chooses among texts, lists and clips given in Portuguese, English and Spanish order. Each call
 * asks LocalizationManager for the current language anew, so a result already handed out doesn't
 * follow a later change. A missing value is returned as it is, without falling back to another
 * language.
 */
using Kelmo.Utils.Localization;

/// <summary>Takes one of three values, for the language that is spoken now.</summary>
public static class Picker
{
    /// <returns>Nothing in a language that is none of the three.</returns>
    public static T Pick<T>(T portuguese, T english, T spanish) => LocalizationManager.Instance.CurrentLanguage switch
    {
        LocalizationLanguage.Portuguese => portuguese,
        LocalizationLanguage.English => english,
        LocalizationLanguage.Spanish => spanish,
        _ => default!,
    };
}

public static class LocalizationText2021
{
    public static string GetCorrectTextLocalized(string portugueseTxt, string englishTxt, string spanishTxt) =>
        Picker.Pick(portugueseTxt, englishTxt, spanishTxt);

    /// <summary>The list itself, no copy.</summary>
    public static List<string> GetCorrectListTextLocalized(List<string> portugueseTxt, List<string> englishTxt, List<string> spanishTxt) =>
        Picker.Pick(portugueseTxt, englishTxt, spanishTxt);
}

public static class LocalizationAudio2021
{
    public static AudioClip? GetCorrectAudioClipLocalized(AudioClip? portugueseAudio, AudioClip? englishAudio, AudioClip? spanishAudio)
    {
        // In a language that is none of the three, Pick gives null, the pattern doesn't match and
        // nothing is logged.
        if (Picker.Pick("portugues", "ingles", "spanish") is string name) World.Current.Log.Write(name);
        return Picker.Pick(portugueseAudio, englishAudio, spanishAudio);
    }

    /// <summary>"door" becomes "door_Spanish".</summary>
    public static string GetCorrectAudioNameLocalized(string baseAudioName)
    {
        // The ending is the enum member's own name, so renaming a member of LocalizationLanguage
        // changes which audio name is asked for.
        string name = $"{baseAudioName}_{LocalizationManager.Instance.CurrentLanguage}";
        World.Current.Log.Write(name);
        return name;
    }

    /// <summary>Nothing from an empty list.</summary>
    public static AudioClip? GetRandomAudioLocalizedFromList(List<AudioClip> portugueseList, List<AudioClip> englishList, List<AudioClip> spanish) =>
        Picker.Pick(portugueseList, englishList, spanish) is { Count: > 0 } clips ? clips[Chance.Whole(0, clips.Count)] : null;
}
