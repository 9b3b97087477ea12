namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>The puffs bob one after the other: they are no scenery, each can be tapped.</summary>
sealed class Bobbing(IReadOnlyList<SceneObject> puffs) : Component
{
    const float Seconds = 0.7f, Height = 16;

    float time;

    protected override void OnFrame()
    {
        time = (time + Time.Delta / Seconds) % puffs.Count;
        for (int i = 0; i < puffs.Count; i++) puffs[i].Nudge = new(0, (int)time == i ? Height * MathF.Sin(time % 1 * MathF.PI) : 0);
    }
}
