namespace Kelmo.Games.DaviEGolias;

/// <summary>Lets jars look over the walls, one or two at a time, and takes them back.</summary>
public sealed class DG1_TargetController : Component
{
    const int Pair = 4, Water = 2;

    public required List<SceneObject> targets;
    public required Picture normalTarget, blueTarget;
    public AudioClip? targetSound;

    /// <summary>Seconds that a jar can be seen, and from one appearance to the next.</summary>
    public required float timeActiveTarget, timeEachSpawn;

    /// <summary>In use until their time is over, even when they were hit before.</summary>
    readonly List<int> canNotSpawn = [];
    int lastTarget;

    public static DG1_TargetController instance => Scenes.Find<DG1_TargetController>()!;

    static DG1_GameManager Game => DG1_GameManager.instance;

    public void StartTargets() => activateTarget();

    void activateTarget()
    {
        if (!Game.GetGameState()) return;
        if (Enumerable.Range(0, targets.Count).Any(IsFree)) Draw();   // else none this time
        Object.Later(timeEachSpawn, activateTarget);
    }

    /// <summary>Draws until the lot falls on jars that are free.</summary>
    void Draw()
    {
        while (true)
        {
            bool isPair = Chance.Whole(0, 5) == Pair, isBlue = Game.levelIndex == Water && Chance.Whole(0, 3) == 0;
            int first = Chance.Whole(0, targets.Count), second = isPair ? Chance.Whole(0, targets.Count) : first;
            if (!IsFree(first) || !IsFree(second)) continue;
            if (!isBlue) Paint(second, isBlue: false);                // beside a blue one the second stays as it was
            Paint(first, isBlue);
            Show(first);
            if (second != first) Show(second);
            lastTarget = first;
            targetSound.Play(0.5f);
            return;
        }
    }

    bool IsFree(int target) => target != lastTarget && !targets[target].Active && !canNotSpawn.Contains(target);

    void Paint(int target, bool isBlue)
    {
        targets[target].Find<DG1_TargetInfos>()!.isBlue = isBlue;
        targets[target].Find<Image>()!.Picture = isBlue ? blueTarget : normalTarget;
    }

    void Show(int target)
    {
        targets[target].Active = true;
        canNotSpawn.Add(target);
        Object.Later(timeActiveTarget, () =>
        {
            targets[target].Active = false;
            canNotSpawn.Remove(target);
        });
    }
}

/// <summary>Where a jar can be hit.</summary>
public sealed class DG1_TargetInfos : Component
{
    /// <summary>Full of water: it must stay whole.</summary>
    public bool isBlue;
}
