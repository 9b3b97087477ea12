using Kelmo;

namespace Dravon.UI;

/// <summary>
/// Keeps small children from what only parents should reach: three colours are named in words, and the sheep of these
/// colours must be tapped in that order. A wrong one begins a new question.
/// </summary>
public abstract class ColourGate<T> : SingletonBehaviour<T> where T : ColourGate<T>
{
    public const string COLOR = "{0}, {1}, {2}", SceneKey = "ParentalController";

    const int Asked = 3;

    /// <summary>Every tenth father sees some of these as one colour. They are never asked for together.</summary>
    static readonly (string, string)[] alike =
    [
        ("Red", "Green"), ("Red", "Brown"), ("Green", "Brown"), ("Green", "Orange"), ("Orange", "Yellow"), ("Orange", "Pink"),
        ("Yellow", "Pink"), ("White", "Pink"), ("Blue", "Green"), ("Black", "Brown"),
    ];

    /// <summary>Of these he can't tell which one was meant, and either will do.</summary>
    static readonly (string, string)[] same = [("Red", "Green"), ("Red", "Brown"), ("Green", "Orange")];

    const float ItemEvery = 0.1f, StaysFor = 0.25f;

    static readonly PerRun<Action<bool>?> callback = new();
    static readonly PerRun<OpenMark> opened = new(() => new OpenMark());

    readonly List<SceneObject> m_spawned = [];
    readonly List<string> m_sorted = [];
    string[] m_generated = [];
    bool m_solved;

    /// <summary>The items stand on its children, one on each.</summary>
    public required SceneObject root;
    public required Template m_itemModel;
    public required IReadOnlyDictionary<string, Picture> _parentalItemAtlas;
    public required Label m_txtSortedColor;

    /// <summary>For a wrong tap.</summary>
    public AudioClip? m_errorAudio;

    /// <summary>Open, or about to.</summary>
    public static bool m_open => opened.Value.IsSet;

    protected static ref Action<bool>? m_OnParentalReturn => ref callback.Value;

    /// <summary>Shuts the gate, and nobody has passed.</summary>
    public void Close()
    {
        if (m_solved) return;
        m_solved = true;
        Tell(false);
        UnloadScene();
    }

    protected static void MarkOpen() => opened.Value.Set();

    /// <summary>The colours in the order in which they stand on the board.</summary>
    protected abstract string[] NextBoard();

    protected abstract string WordFor(string colour);

    protected override void OnCreated()
    {
        MarkOpen();
        Run(SpawnItems());
    }

    protected override void OnDestroyed() => opened.Value.Clear();

    IEnumerator<Wait> SpawnItems()
    {
        m_generated = NextBoard();
        SortColors();
        yield return Wait.Frame;
        for (int i = 0; i < m_generated.Length; i++)
        {
            string colour = m_generated[i];
            SceneObject item = m_itemModel.Copy(root.Children[i]);
            item.Get<ParentalItem>().Setup(colour, _parentalItemAtlas[colour], () => SelectedColor(colour));
            m_spawned.Add(item);
            yield return Wait.RealSeconds(ItemEvery);
        }
    }

    void SortColors()
    {
        m_sorted.Clear();
        while (m_sorted.Count < Asked)
        {
            string colour = m_generated[Chance.Whole(0, m_generated.Length)];
            if (!m_sorted.Any(other => other == colour || Are(alike, other, colour))) m_sorted.Add(colour);
        }
        m_txtSortedColor.Text = string.Format(COLOR, [.. m_sorted.Select(WordFor)]);
    }

    static bool Are((string, string)[] pairs, string one, string other) => pairs.Contains((one, other)) || pairs.Contains((other, one));

    void SelectedColor(string colour)
    {
        if (m_solved) return;
        if (colour == m_sorted[0] || Are(same, colour, m_sorted[0])) m_sorted.RemoveAt(0);
        else ResetStructs();
        if (m_sorted.Count > 0) return;
        m_solved = true;
        Tell(true);
        Object.Later(StaysFor, UnloadScene).InRealTime();             // also over a game that stands still
    }

    void ResetStructs()
    {
        m_errorAudio.Play();
        StopRoutines();
        foreach (SceneObject item in m_spawned) item.Destroy();
        m_spawned.Clear();
        Run(SpawnItems());
    }

    static void Tell(bool passed)
    {
        Action<bool>? tell = m_OnParentalReturn;
        m_OnParentalReturn = null;                                    // who asked may be gone by the next time
        tell?.Invoke(passed);
    }

    void UnloadScene()
    {
        opened.Value.Clear();
        Dravon.Loading.LoadingManager.Scene.Remove(Object.Scene);
    }
}
