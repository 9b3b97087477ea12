/// <summary>Lets the picture on its object come or go, once, after a wait if wanted. Others look whether <see cref="timeHasEnded"/>.</summary>
public sealed class FadeToWhite : Component
{
    public enum WhichFade { FadeIn = 0, FadeOut = 1 }

    public WhichFade theFade;
    public float timeToFade = 1;
    public bool shouldIWait;

    /// <summary>Seconds before the fade begins.</summary>
    public float forHowLong;

    public bool timeHasEnded;

    float theTime;

    protected override void OnFirstFrame()
    {
        timeHasEnded = false;
        Object.Alpha = theFade == WhichFade.FadeIn ? 0 : 1;
    }

    protected override void OnPhysicsStep()
    {
        if (shouldIWait)
        {
            theTime += Time.Delta;
            if (theTime < forHowLong) return;
            theTime = 0;
            shouldIWait = false;
        }
        if (timeHasEnded) return;
        theTime += Time.Delta;
        timeHasEnded = theTime >= timeToFade;
        float part = timeHasEnded ? 1 : theTime / timeToFade;
        Object.Alpha = theFade == WhichFade.FadeIn ? part : 1 - part;
    }
}
