namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Comes down, lies there for a moment, and fades away unless somebody takes it.</summary>
public sealed class RJ_Box : Component
{
    const float LieSeconds = 1, FadeSeconds = 1, Pale = 0.3f;

    /// <summary>So long it is in the air, and after so long nobody can take it any more.</summary>
    public const float FallSeconds = 2, Gone = FallSeconds + LieSeconds + FadeSeconds;

    readonly AudioClip thud = Sounds.Effect("drop");

    /// <summary>None on a red one.</summary>
    public string? letter { get; init; }

    /// <summary>Not free to be taken: somebody has it, or it is still in the air.</summary>
    public bool picked { get; private set; } = true;

    /// <summary>The height on which it lands.</summary>
    public required float Ground { get; init; }

    public void PickUp(SceneObject by)
    {
        picked = true;
        Object.Alpha = 1;
        Object.MoveUnder(by);
        Object.SlideTo(Vector2.Zero, 0.15f);
    }

    protected override void OnFirstFrame() => Run(Live());

    IEnumerator<Wait> Live()
    {
        yield return Object.MoveTo(Object.Position with { Y = Ground }, FallSeconds, Ease.Linear);
        picked = false;
        Object.Child("Parachute")?.Destroy();
        thud.Play(0.35f);
        Object.PunchScale(new Vector2(0.12f, -0.12f), 0.25f);
        yield return Wait.Seconds(LieSeconds);
        for (float t = 0; t < 1 && !picked; t += Time.Delta / FadeSeconds)
        {
            Object.Alpha = float.Lerp(1, Pale, t);
            yield return Wait.Frame;
        }
        if (!picked) Object.Destroy();
    }
}
