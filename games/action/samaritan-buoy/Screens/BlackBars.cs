namespace Kelmo.Games.OBomSamaritano;

/// <summary>Above and below while a story is told and nobody can play.</summary>
public sealed class BlackBars : Component
{
    const float Step = 0.1f;

    public void Toggle()
    {
        StopRoutines();
        Run(Fade(Object.Alpha < 0.5f ? 1 : 0));
    }

    protected override void OnCreated() => Object.Alpha = 0;

    IEnumerator<Wait> Fade(float goal)
    {
        for (; Object.Alpha != goal; Object.Alpha = Smooth.Towards(Object.Alpha, goal, Steps.Of(Step))) yield return Wait.Frame;
    }
}
