namespace Kelmo.App;

/// <summary>
/// Answers are deaf until the question has been asked. Whoever taps on and on where the last screen's button was hasn't seen them yet:
/// for such a child they wait a little longer.
/// </summary>
/// <param name="voice">Asks the question.</param>
sealed class AskedFirst(SpokenText voice, IReadOnlyList<SceneObject> answers) : Component
{
    /// <summary>Seconds: also where nobody speaks; without a tap; and for the wildest child.</summary>
    const float Least = 1.5f, Calm = 1.25f, Most = 4.5f;

    float time, lastTap;

    /// <summary>The child may choose now.</summary>
    public bool IsOver => !Enabled;

    protected override void OnCreated() => Listen(false);

    protected override void OnFrame()
    {
        time += Time.RealDelta;
        if (Input.AnythingPressed) lastTap = time;
        bool isAsked = time >= Least && !voice.IsSpeaking && time - lastTap >= Calm;
        if (!isAsked && time < Most) return;
        Listen(true);
        Enabled = false;
    }

    void Listen(bool isHeard)
    {
        foreach (SceneObject answer in answers) answer.Get<Button>().Touchable = isHeard;
    }
}
