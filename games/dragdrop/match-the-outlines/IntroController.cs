namespace Kelmo.Games.AcerteAsCores;

/// <summary>Leads on to the first level when the intro has been seen and all is white.</summary>
public sealed class IntroController : Component
{
    public required SceneObject whiteOut;

    /// <summary>Seconds.</summary>
    public required float introAnimTime;

    protected override void OnFirstFrame() => Run(Tell());

    IEnumerator<Wait> Tell()
    {
        yield return Wait.Seconds(introAnimTime);
        whiteOut.Active = true;
        yield return Wait.Until(() => whiteOut.Get<FadeToWhite>().timeHasEnded);
        Scenes.Load("03_Level_01");
    }
}
