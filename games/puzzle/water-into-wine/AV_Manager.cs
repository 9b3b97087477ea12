namespace TransformaAguaEmVinho;

/// <summary>How far the child has come: the number of jars that are full.</summary>
public static class AV_Manager
{
    public const int ALL_LEVELS = 6;

    static readonly PerRun<int> levelPlaying = new();
    static readonly PerRun<Action<int>?> levelChange = new();

    /// <summary>Told before the new number holds.</summary>
    public static ref Action<int>? OnLevelChange => ref levelChange.Value;

    /// <summary>The level that is played, counted from 0.</summary>
    public static int LevelToPlay
    {
        get => levelPlaying.Value;
        set
        {
            if (value != levelPlaying.Value) OnLevelChange?.Invoke(value);
            levelPlaying.Value = value;
        }
    }
}

/// <summary>A jar whose water is seen from a certain level on.</summary>
public sealed class AV_PotBehaviour(int levelToEnable, SceneObject water) : Component
{
    const float Rim = 118;

    readonly Template stars = Bursts.Stars();

    public int LevelToEnable => levelToEnable;

    public void ActiveWater(bool isFull)
    {
        if (isFull && !water.Active)
        {
            Object.PunchScale(Object.Scale * 0.1f, 0.5f, vibrato: 4);
            stars.Copy(at: Object.WorldPosition + new Vector2(0, Rim * Object.WorldScale));
        }
        water.Active = isFull;
    }

    protected override void OnCreated()
    {
        AV_Manager.OnLevelChange += Follow;
        Follow(AV_Manager.LevelToPlay);
    }

    protected override void OnDestroyed() => AV_Manager.OnLevelChange -= Follow;

    void Follow(int level) => ActiveWater(level >= levelToEnable);
}
