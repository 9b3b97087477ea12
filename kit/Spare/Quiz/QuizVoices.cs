using Dravon.Loading;
using Kelmo;

namespace Dravon.Mekto.Quiz;

/// <summary>What is said after an answer, in several ways, under the content keys that quizzes ask for.</summary>
static class QuizVoices
{
    static readonly (string Key, string[] Terms)[] voices = [("vo-success", ["praise-1", "praise-2", "praise-3"]), ("vo-fail", ["again-1", "again-2"])];

    /// <summary>Recordings that a content server has sent stay as they are.</summary>
    public static void Offer()
    {
        foreach (var (key, terms) in voices)
            for (int i = 0; i < terms.Length; i++)
            {
                Term words = Texts.All(terms[i]);
                Add($"{key}-pt.{i + 1:00}", words.Pt, Tongue.Portuguese);
                Add($"{key}-en.{i + 1:00}", words.En, Tongue.English);
                Add($"{key}-es.{i + 1:00}", words.Es, Tongue.Spanish);
            }
    }

    static void Add(string key, string words, Tongue tongue)
    {
        if (!LoadingManager.Library.Has<AudioClip>(key)) LoadingManager.Library.Add(key, Sounds.Speech(words, tongue));
    }
}
