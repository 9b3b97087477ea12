namespace Kelmo.Games.Generics;

/// <summary>
/// One level: the child finds what the bar shows, before its seconds run out. They run from its first move on. Whoever comes after a
/// level, its result and the next preview, finds here how it ended.
/// </summary>
public class SearchGame : FoundSingleton<SearchGame>
{
    /// <summary>Half of the height that is seen: at its nearest the picture is 2.75 screens wide.</summary>
    public const float m_zoomMin = 131, m_zoomMax = 360;

    /// <summary>Until the result lies over the picture: the last thing still shines.</summary>
    const float Pause = 1.2f;

    readonly AudioClip zoomSound = Sounds.Effect("whoosh"), won = Sounds.Effect("party"), lost = Sounds.Effect("time-up");
    readonly FirstOnly end = new();
    readonly FirstMove move;
    bool m_shouldPlaySound;

    public SearchGame() => move = new FirstMove(() => m_playable) { WaitsAgain = true };

    /// <summary>From 1 on.</summary>
    public required int m_level;

    public int m_clockTime = 60;
    public required Label m_clockText;
    public required SearchPicture m_picture;

    /// <summary>The signs of what is still sought.</summary>
    public required SearchBar m_collect;

    public bool m_playable { get; private set; }

    public bool m_playerWon { get; private set; }

    /// <summary>The time was up first.</summary>
    public bool IsLost { get; private set; }

    public int m_itemsFound { get; protected set; }

    /// <summary>Seconds since the first move.</summary>
    public float m_time { get; protected set; }

    public void AddItemsFound(int index)
    {
        if (m_itemsFound >= m_collect.Count) return;
        m_collect.Take(index, m_picture.Sought[index].Middle);
        m_itemsFound++;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
        Object.Add(new PinchCamera(Area.Of(SearchPicture.Whole), m_zoomMin, m_zoomMax) { OnZoom = PlayZoom });
        m_picture.OnFound = AddItemsFound;
    }

    protected override void OnFirstFrame()
    {
        m_playable = true;
        WriteClock();
    }

    protected override void OnFrame()
    {
        m_shouldPlaySound |= Input.Touches.Count < 2;
        m_playable |= TestKeys.Pressed(Key.Space);
        if (!m_playable) return;
        if (TestKeys.Pressed(Key.W)) m_itemsFound = m_collect.Count;
        if (move.IsMade) m_time += Time.Delta;
        WriteClock();
        if (m_itemsFound >= m_collect.Count) End(isWon: true);
        else if (SecondsLeft <= 0) End(isWon: false);
    }

    int SecondsLeft => (int)MathF.Max(0, m_clockTime - m_time);

    void WriteClock() => m_clockText.Text = $"{SecondsLeft:00}";

    void End(bool isWon)
    {
        (m_playable, m_playerWon, IsLost) = (false, isWon, !isWon);
        if (!end.Take()) return;                                      // a tester let it run once more
        (isWon ? won : lost).Play();
        Object.Later(Pause, () => Scenes.Add("GameResult"));
    }

    /// <summary>Once for two fingers, however long they move, and not at the ends.</summary>
    void PlayZoom()
    {
        if (!m_shouldPlaySound || AudioController.Instance.IsSoundPlaying(zoomSound) || Camera.HalfHeight is m_zoomMin or m_zoomMax) return;
        m_shouldPlaySound = false;
        AudioController.Instance.Play(zoomSound, AudioController.SoundType.SoundEffect2D, 0.4f);
    }
}
