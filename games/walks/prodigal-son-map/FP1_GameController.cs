namespace Kelmo.Games.FilhoProdigo1;

/// <summary>Knows which screen is shown and where the son has been, and which end came first.</summary>
public sealed class FP1_GameController : FoundSingleton<FP1_GameController>
{
    readonly FirstOnly end = new();
    readonly HashSet<int> seen = [];

    /// <summary>The screen that is shown, 0 to 5.</summary>
    public int m_indexMap = 2;

    /// <summary>For the hand that shows where to go, and for fair players.</summary>
    public required Ways ways;

    /// <summary>The tutorial is over, and neither has he met his father nor has the sun set.</summary>
    public bool IsPlaying { get; set; }

    public bool HasSeen(int land) => seen.Contains(land);

    public void SetCameraIndex(int land)
    {
        m_indexMap = land;
        seen.Add(land);
        Camera.Position = Lands.ViewOf(land);
    }

    public int GetCameraIndex() => m_indexMap;

    /// <summary>The nearest wood, and with all of it the meeting beyond the bridge.</summary>
    public Vector2 GoalFrom(Vector2 here) =>
        Scenes.Find("Logs")!.Children.Select(it => (Vector2?)it.WorldPosition).MinBy(it => ways.Find(here, it!.Value).Count)
        ?? Scenes.Find("Meeting")!.WorldPosition + Vector2.UnitX;

    public void StopMusic() => AudioController.Instance.Stop(AudioController.SoundType.Music);

    /// <returns>False for whatever comes second.</returns>
    public bool End()
    {
        if (!end.Take()) return false;
        IsPlaying = false;
        return true;
    }

    protected override void OnFirstFrame()
    {
        SetCameraIndex(m_indexMap);
        Scenes.Add("Tutorial");
    }
}
