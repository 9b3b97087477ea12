namespace Kelmo.Games.Generics;

/// <summary>Leads on to the first level when a short intro has been seen and all is white.</summary>
/// <param name="next">The scene of that level.</param>
public sealed class IntroController(string next) : Component
{
    /// <summary>Holds a <see cref="FadeToWhite"/>, and is shown when its time has come.</summary>
    public required SceneObject whiteOut;

    /// <summary>Seconds.</summary>
    public required float introAnimTime;

    protected override void OnFirstFrame() => Run(Tell());

    IEnumerator<Wait> Tell()
    {
        yield return Wait.Seconds(introAnimTime);
        whiteOut.Active = true;
        yield return Wait.Until(() => whiteOut.Get<FadeToWhite>().timeHasEnded);
        Scenes.Load(next);
    }
}
