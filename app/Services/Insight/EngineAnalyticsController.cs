/// <summary>Writes down which scenes are shown.</summary>
public sealed class EngineAnalyticsController : Kelmo.Utils.Singleton<EngineAnalyticsController>
{
    /// <summary>
    /// Seconds before listening begins; a scene that loads earlier leaves no entry here.
    /// </summary>
    const float Settling = 1;

    public void SendCustomEvent(string eventName, IReadOnlyDictionary<string, object> parameter)
    {
        try { Dravon.Services.Insight.AnalyticsService.CustomData(eventName, parameter); }
        catch (Exception) { }                                         // who plays must never feel that somebody counts
    }

    protected override void OnFirstFrame() => Run(Begin());

    /// <summary>
    /// Taking away a handler that was never added does nothing, so this also holds when the
    /// component goes before Begin has subscribed.
    /// </summary>
    protected override void OnDestroyed() => World.Current.Scenes.SceneLoaded -= OnSceneLoaded;

    IEnumerator<Wait> Begin()
    {
        yield return Wait.Seconds(Settling);
        World.Current.Scenes.SceneLoaded += OnSceneLoaded;
    }

    /// <summary>
    /// The name goes to the log outside SendCustomEvent's catch; only the counting may fail unseen.
    /// </summary>
    void OnSceneLoaded(Scene scene, bool added)
    {
        World.Current.Log.Write("Scene loaded: " + scene.Name);
        SendCustomEvent("Cena Ativa", new Dictionary<string, object> { ["Cena"] = scene.Name });
    }
}
