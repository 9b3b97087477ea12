using Managers;

namespace Standalone;

/// <summary>Types a text letter by letter. It is complete when the label shows all of it.</summary>
public static class TypeWriter
{
    public const float LetterSeconds = 0.05f;

    /// <param name="Delay">Seconds until the first letter.</param>
    public static IEnumerator<Wait> Type(string Sentence, Label Target, bool playSfx, float Delay = 0)
    {
        Target.Text = "";
        if (Delay > 0) yield return Wait.Seconds(Delay);
        for (int letters = 1; letters <= Sentence.Length; letters++)
        {
            if (playSfx) BT_AudioHandler.Play(BT_AudioHandler.Type, SecondaryAudioSource: true);   // what rings out meanwhile isn't cut off
            Target.Text = Sentence[..letters];
            yield return Wait.Seconds(LetterSeconds);
        }
    }
}
