namespace Kelmo.Games.GraoMostarda2;

/// <summary>Nine birds, nine notes: each that wakes adds its own to the song of those before it.</summary>
static class Song
{
    public const float Beat = 0.3f;

    static readonly AudioClip[] notes = [.. "do mi sol sol la si la sol do".Split(' ').Select(note => Sounds.Effect("note-" + note))];

    /// <param name="birds">So many are awake.</param>
    /// <param name="sung">Told of each bird as it sings.</param>
    public static IEnumerator<Wait> Sing(int birds, Action<int>? sung = null)
    {
        for (int i = 0; i < birds; i++)
        {
            notes[i].Play(0.7f);
            sung?.Invoke(i);
            yield return Wait.Seconds(Beat);
        }
    }
}
