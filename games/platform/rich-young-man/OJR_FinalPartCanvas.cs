namespace Kelmo.Games.JovemRico;

/// <summary>The next screen comes by itself, but never before all has been said.</summary>
sealed class OJR_FinalPartCanvas(SpokenSign sign, float seconds, string next) : Component
{
    protected override void OnFirstFrame() => Run(Lead());

    IEnumerator<Wait> Lead()
    {
        yield return Wait.Seconds(seconds);
        yield return Wait.Until(() => !sign.IsSpeaking);
        Scenes.Load(next);
    }
}
