namespace Engine;

/// <summary>
/// The pictures of texts. Labels that read and look the same share one, so copies of a thing with a word on it aren't
/// painted anew; a picture that nobody shows any more is kept for a while, for clocks and counters that come back to it.
/// </summary>
internal sealed class SharedWords(Gallery gallery)
{
    const int KeptUnused = 40;

    readonly Dictionary<(string, TextStyle), Words> all = [];
    readonly Queue<Words> unused = [];
    int scene;

    /// <summary>The words as a picture; give them back when they are no longer shown.</summary>
    public Words Take(string text, TextStyle style)
    {
        if (!all.TryGetValue((text, style), out Words? words)) words = all[(text, style)] = new Words(text, style);
        words.Users++;
        words.LastScene = scene;
        return words;
    }

    /// <summary>The picture of words that a screen will show which opens later.</summary>
    public Picture Expect((string Text, TextStyle Style) key)
    {
        if (!all.TryGetValue(key, out Words? words)) words = all[key] = new Words(key.Text, key.Style);
        words.LastScene = scene;
        return words.Picture;
    }

    /// <summary>What is written on each picture, for another world that has pictures of its own.</summary>
    public Dictionary<Picture, (string Text, TextStyle Style)> Keys => all.Values.ToDictionary(words => words.Picture, words => words.Key);

    public void GiveBack(Words words)
    {
        if (--words.Users > 0) return;
        unused.Enqueue(words);
        while (unused.Count > KeptUnused) Forget(unused.Dequeue());
    }

    /// <summary>Forgets what was not asked for in the last scenes; labels of templates that were only looked at never give theirs back.</summary>
    public void NextScene(int scene, int kept)
    {
        this.scene = scene;
        foreach (Words words in all.Values.Where(words => words.LastScene <= scene - kept).ToArray()) all.Remove(words.Key);
    }

    void Forget(Words words)
    {
        if (words.Users > 0 || !all.TryGetValue(words.Key, out Words? known) || known != words) return;
        all.Remove(words.Key);
        gallery.Forget(words.Picture);
    }

    public sealed class Words(string text, TextStyle style)
    {
        public (string, TextStyle) Key => (text, style);

        public Picture Picture { get; } = new(canvas => new TextBlock(text, style).Draw(canvas, 0, 0));

        public int Users { get; set; }

        public int LastScene { get; set; }
    }
}
