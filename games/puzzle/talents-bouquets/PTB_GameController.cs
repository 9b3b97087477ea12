namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>What is kept from scene to scene: which bus is there, which bouquet is wanted, and which were given already.</summary>
sealed class PTB_GameController : FoundSingleton<PTB_GameController>
{
    public const int Buses = 3;

    /// <summary>The card of each bus.</summary>
    const string Messages = "dcb";

    readonly bool[] m_busEntered = new bool[Buses];
    readonly List<string> given = [];

    int m_busIndex, m_flowerIndex, wishedAt = -1;
    bool m_finishedLevel;
    string m_code = "", m_wrapperCode = "", m_laceCode = "", m_messageCode = "";
    string[] m_flowerCode = [];

    public PTB_GameController() => m_doNotDestroy = true;

    /// <summary>All that were handed over, in their order.</summary>
    public IReadOnlyList<string> Given => given;

    /// <summary>The game that goes on, or a new one that begins with this scene.</summary>
    public static PTB_GameController In(Scene scene)
    {
        if (Found is PTB_GameController known) return known;
        var begun = new PTB_GameController();
        scene.Add(new SceneObject("Game controller") { begun });
        return begun;
    }

    /// <summary>Each passenger keeps to one wish, also when the child tries again.</summary>
    public void Wish()
    {
        if (wishedAt == m_busIndex) return;
        wishedAt = m_busIndex;
        (m_flowerIndex, string code) = PTB_FlowerSorter.Draw();
        SetCode(code);
    }

    /// <param name="p_code">Wrapper, five flowers, lace; the card follows from the bus.</param>
    public void SetCode(string p_code)
    {
        m_wrapperCode = p_code[..1];
        m_flowerCode = [.. p_code.Substring(1, Bouquet.Flowers).Select(it => $"{it}")];
        m_laceCode = p_code.Substring(6, 1);
        m_messageCode = m_busIndex < Buses ? Messages.Substring(m_busIndex, 1) : "";
        m_code = p_code + m_messageCode;
    }

    public string GetWrapperCode() => m_wrapperCode;

    public string GetLaceCode() => m_laceCode;

    public string GetMessageCode() => m_messageCode;

    /// <summary>The whole bouquet.</summary>
    public string GetFlowerCode() => m_code;

    public string GetNumberedFlowerCode(int p_value) => m_flowerCode[p_value];

    public int GetBusIndex() => m_busIndex;

    public int GetFlowerIndex() => m_flowerIndex;

    public bool HasFinishedLevel() => m_finishedLevel;

    public bool CheckBus(int p_index) => m_busEntered[p_index];

    public void AddBus(int p_value) => m_busEntered[p_value] = true;

    public void IncreaseBusIndex() => m_busIndex++;

    public void SetNotFinished() => m_finishedLevel = false;

    /// <summary>The bouquet is ready: off to the one who waits for it.</summary>
    public void WinGame()
    {
        if (m_finishedLevel) return;
        m_finishedLevel = true;
        given.Add(m_code);
        Scenes.Load("BUS");
    }
}
