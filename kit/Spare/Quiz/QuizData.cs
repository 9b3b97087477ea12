using Dravon.Collections;

namespace Dravon.Mekto.Quiz;

/// <summary>A part of a quiz, with the parts that follow it.</summary>
public sealed class QuizData
{
    public string name = "";
    public List<QuizQuestion> questions = [];
    public List<QuizData?> thenSections = [];

    /// <summary>"background": the content key of its background; "default-options": its answers, as a JSON list of texts.</summary>
    public List<SerializedKeyStringPair> customData = [];

    /// <summary>The term of what is said before it; empty for nothing.</summary>
    public string VoiceOverKey = "";

    internal string? Custom(string key) => customData.Find(pair => pair.Key == key)?.Value is { Length: > 0 } value ? value : null;

    /// <summary>This part and all that follow it, in the order of play.</summary>
    internal IEnumerable<QuizData> Tree() => thenSections.OfType<QuizData>().SelectMany(next => next.Tree()).Prepend(this);
}

/// <param name="key">Its picture has the content key "img-" and this.</param>
/// <param name="correctOpt">The value of the right answer.</param>
/// <param name="voiceOverKey">The term of the spoken question; empty for none.</param>
public sealed record QuizQuestion(string key, string correctOpt, string voiceOverKey = "")
{
    /// <summary>For whoever reads the data; the answers are those of the part.</summary>
    public List<string> options { get; init; } = [];
}
