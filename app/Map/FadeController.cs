/// <summary>Covers the map while the camera finds its place, and when the child leaves for a game.</summary>
public sealed class FadeController : Component
{
    static readonly PerRun<FadeController?> instance = new();

    static ref FadeController? _instance => ref instance.Value;

    /// <summary>How far the screen is covered, from 0 to 1.</summary>
    public static float Alpha
    {
        get => _instance.Alive() ? _instance.Object.Alpha : 0;
        set
        {
            if (_instance.Alive()) _instance.Object.Alpha = value;
        }
    }

    public static SceneObject Cover() => new Canvas("Fade", order: 3000)
    {
        new SceneObject("Cover") { new FadeController(), new Curtain(Mix(Sky, Milk, 0.5f)) { Touchable = false } },      // the way back is open at once
    };

    /// <summary>For whoever starts it as a routine of their own.</summary>
    public static IEnumerator<Wait> FadeTo(float alpha, float duration, Action? onFadeCompleted = null)
    {
        World.Current.Log.Write("[Fade] Start");
        float from = Alpha;
        for (float part = 0; part < 1;)
        {
            part = MathF.Min(1, part + Time.RealDelta / duration);
            Alpha = float.Lerp(from, alpha, part);
            yield return Wait.Frame;
        }
        World.Current.Log.Write("[Fade] End");
        onFadeCompleted?.Invoke();
    }

    protected override void OnCreated()
    {
        if (_instance.Alive() && _instance != this) Object.Destroy();
        else _instance = this;
    }
}
