namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The letters of the name JESUS: one after the other they come on a box, and fly up into the word.</summary>
public sealed class PSP2_JesusLettersManager : Component
{
    const float First = 5, AfterFound = 13, AfterMissed = 5;

    /// <summary>In the child's language, as long as the name.</summary>
    public required IReadOnlyList<Picture> fillJesusLettersActual;

    public required FoundRow hudJesusImagesActual;

    /// <summary>Told how many there are now.</summary>
    public Action<int> Found { get; init; } = _ => { };

    public int letterID;
    public bool canSpawnNextLetter, canRunTimer = true;
    public float timer = First;

    public Picture nextLetter => fillJesusLettersActual[Math.Min(letterID, fillJesusLettersActual.Count - 1)];

    bool IsWhole => letterID == fillJesusLettersActual.Count;

    /// <param name="from">Where it lay.</param>
    public void PlayerGrabLetter(Vector2 from)
    {
        hudJesusImagesActual.Find(letterID, from);
        letterID++;
        WaitFor(AfterFound);
        Found(letterID);
    }

    public void PlayerDidntGrabLetter() => WaitFor(AfterMissed);

    protected override void OnFrame()
    {
        if (IsWhole) canRunTimer = canSpawnNextLetter = false;
        if (!canRunTimer) return;
        timer -= Time.Delta;
        if (timer <= 0) (canRunTimer, canSpawnNextLetter) = (false, true);
    }

    void WaitFor(float seconds) => (timer, canRunTimer) = (seconds, true);
}
