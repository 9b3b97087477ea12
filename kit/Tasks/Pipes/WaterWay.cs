namespace Kelmo.Games.Generics;

/// <summary>
/// Lets water creep through pipes, one after the other, each with its sound. Where the way was broken, the water runs off.
/// <code>
/// var water = new WaterWay();
/// water.Way = [(first, Sides.Down), (second, Sides.Left)];
/// </code>
/// </summary>
public sealed class WaterWay : Component
{
    readonly AudioClip runs = Sounds.Effect("bubbles"), comes = Sounds.Effect("drip");
    readonly HashSet<Pipe> wet = [];

    /// <summary>For one pipe.</summary>
    public float Seconds { get; set; } = 0.22f;

    public float Volume { get; init; } = 0.5f;

    /// <summary>The pipes that are joined now, from the source on, and where the water comes into each.</summary>
    public IReadOnlyList<(Pipe Pipe, Sides From)> Way { get; set; } = [];

    /// <summary>It has come as far as it can.</summary>
    public bool IsAtRest => Way.All(it => it.Pipe.Water >= 1);

    protected override void OnFrame()
    {
        float step = Time.Delta / Seconds;
        bool isDry = false;
        foreach (var (pipe, from) in Way)
        {
            if (pipe.From != from && pipe.Water > 0) pipe.Water = 0;  // it comes from the other side now
            if (isDry) Drain(pipe, step);
            else if (pipe.Water < 1)
            {
                isDry = true;
                Fill(pipe, from, step);
            }
        }
        foreach (Pipe pipe in wet.ToArray())
            if (!pipe.Alive()) wet.Remove(pipe);
            else if (!Way.Any(it => it.Pipe == pipe)) Drain(pipe, step);
    }

    void Fill(Pipe pipe, Sides from, float step)
    {
        if (pipe.Water == 0) (wet.Count == 0 ? runs : comes).Play(Volume);
        wet.Add(pipe);
        pipe.From = from;
        pipe.Water = MathF.Min(1, pipe.Water + step);
    }

    void Drain(Pipe pipe, float step)
    {
        pipe.Water = MathF.Max(0, pipe.Water - 2 * step);
        if (pipe.Water == 0) wet.Remove(pipe);
    }
}
