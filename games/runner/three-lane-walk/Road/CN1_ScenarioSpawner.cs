namespace Kelmo.Games.CuraDeNaama1;

/// <summary>One side of the road: something new comes there again and again.</summary>
/// <param name="lane">How far aside it stands, counted as the lanes are.</param>
public sealed class CN1_ScenarioSpawner(float lane) : Component
{
    public required List<Template> objects1, objects2, objects3;

    /// <summary>Seconds between two things.</summary>
    public float[] time_ = [0.65f, 0.5f, 0.36f];

    static CN1_GameManager Game => CN1_GameManager.instance;

    List<Template> Objects => Game.indexLevel switch { 0 => objects1, 1 => objects2, _ => objects3 };

    float Seconds => CN1_LevelController.Crossing(Game.indexLevel);

    /// <summary>When a level begins, the road isn't bare.</summary>
    public void Fill()
    {
        for (float time = time_[Game.indexLevel]; time < Seconds; time += time_[Game.indexLevel]) Put(time / Seconds);
    }

    public void StartSpawns()
    {
        StopRoutines();
        Run(Spawn());
    }

    IEnumerator<Wait> Spawn()
    {
        while (true)
        {
            yield return Wait.Seconds(time_[Game.indexLevel]);
            if (!Game.IsWalking) yield break;
            Put(0);
        }
    }

    void Put(float way) => Objects.GetRandomItem().Copy(Object).Get<CN1_ScenarioMovement>().Come(lane, Seconds, way);
}
