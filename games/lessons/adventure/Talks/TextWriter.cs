namespace Brotevo;

/// <summary>Types a text letter by letter. Only one is typed at a time, and anybody may ask for the rest at once.</summary>
public static class TextWriter
{
    const float LetterSeconds = 0.06f;

    /// <summary>Heard with each letter.</summary>
    public static readonly AudioClip Ticks = Sounds.Effect("type");

    /// <summary>Below the voice, on machines that have one.</summary>
    static readonly float loudness = Narrator.Find() is null ? 1 : 0.3f;

    static readonly PerRun<bool> complete = new(), typing = new();

    /// <summary>Set it to see the whole text at once. True again when a text has ended.</summary>
    public static ref bool Complete => ref complete.Value;

    public static bool Typing => typing.Value;

    /// <param name="owner">Carries the routine, and ends it when it goes.</param>
    public static Routine WriteText(Component owner, Label text, string finalText, AudioClip? typingSound = null, Action? onFinish = null) =>
        owner.Run(Write(text, finalText, typingSound, onFinish));

    static IEnumerator<Wait> Write(Label text, string finalText, AudioClip? typingSound, Action? onFinish)
    {
        Complete = false;
        typing.Value = true;
        text.Text = "";
        for (int letter = 0; text.Text != finalText;)
        {
            if (Complete)
            {
                text.Text = finalText;
                break;
            }
            int end = finalText[letter] == '<' ? Math.Max(letter, finalText.IndexOf('>', letter)) : letter;             // a tag is written at one go
            letter = end + 1;
            text.Text = finalText[..letter];
            typingSound.Play(loudness);
            yield return Wait.Seconds(LetterSeconds);
        }
        typing.Value = false;
        Complete = true;
        onFinish?.Invoke();
    }
}
