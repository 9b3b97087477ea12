namespace Kelmo.Games.HistoriaNaama2;

/// <summary>The measures of the hill that is cut open. Places in a phase count from where Naaman stands when it begins.</summary>
static class Hill
{
    /// <summary>What the gates' bounds and the camera are measured in.</summary>
    public const float Unit = 72;

    /// <summary>Where he walks, and where the grass grows.</summary>
    public const float Ground = -230, Grass = 216;

    /// <summary>From one phase to the next, and what is seen on the left of him.</summary>
    public const float Phase = 16 * Unit, Behind = 136;

    public const int Phases = 6;

    public static Vector2 StartOf(int phase) => new((phase - 1) * Phase, Ground);

    /// <summary>In an arc to a place within the phase.</summary>
    public static Tween HopTo(this SceneObject it, Vector2 place, float height, float seconds) => it.JumpTo(it.Parent!.ToWorld(place), height, seconds);
}
