namespace Kelmo.Games.Generics;

/// <summary>Lets things hop once, one after the other as one reads them, or all together. Their places stay as they are: only what is seen hops.</summary>
public sealed class Hops : Component
{
    const float Height = 26, Seconds = 0.5f, Rest = 2.2f;

    readonly SceneObject[] things;
    readonly float every;
    float time;

    public Hops(IEnumerable<SceneObject> things, bool together = false)
    {
        this.things = [.. things.OrderBy(it => -MathF.Round(Camera.ToScreen(Room.MiddleOf(it)).Y / 100)).ThenBy(it => Room.MiddleOf(it).X)];
        every = together ? 0 : MathF.Min(Seconds, 3f / Math.Max(1, this.things.Length));
    }

    /// <summary>All that hop, in their order.</summary>
    public IReadOnlyList<SceneObject> Things => things;

    /// <summary>All have hopped, and stood still for a while.</summary>
    public bool IsOver => time > things.Length * every + Seconds + Rest;

    /// <summary>Whose turn it is; nobody's when all hop together.</summary>
    public SceneObject? Now => every > 0 && (int)(time / every) is int number && number < things.Length ? things[number] : null;

    protected override void OnFrame()
    {
        time += Time.Delta;
        for (int i = 0; i < things.Length; i++) Raise(things[i], (time - i * every) / Seconds is > 0 and < 1 and float part ? MathF.Sin(part * MathF.PI) : 0);
    }

    protected override void OnDisabled()
    {
        foreach (SceneObject it in things) Raise(it, 0);
    }

    static void Raise(SceneObject it, float part)
    {
        if (it.Alive()) it.Nudge = new Vector2(0, part * Height / Camera.Zoom / (it.Parent?.WorldScale ?? 1));
    }
}
