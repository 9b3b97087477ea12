namespace Kelmo.App;

/// <summary>
/// Answers are deaf until the question has been asked. Whoever taps on and on where the last screen's button was hasn't seen them yet:
/// they wait until the hand goes elsewhere, or rests.
/// </summary>
/// <param name="voice">Asks the question.</param>
sealed class AskedFirst(SpokenText voice, IReadOnlyList<SceneObject> answers) : Component
{
    /// <summary>Seconds: also where nobody speaks; without a tap, for a hand that stays where it was; and the most for it.</summary>
    const float Least = 1.5f, Rest = 3, Most = 10;

    /// <summary>Taps of small hands wander less.</summary>
    const float Elsewhere = 90;

    /// <summary>On the last screen, if there was a tap at all.</summary>
    Vector2? tapped;

    float time, lastEcho;

    /// <summary>The child may choose now.</summary>
    public bool IsOver => !Enabled;

    protected override void OnCreated()
    {
        tapped = Input.Pointer.PressedAt is var place && place != default ? place : null;
        Listen(false);
    }

    protected override void OnFrame()
    {
        time += Time.RealDelta;
        bool isStillThere = tapped is Vector2 last && Vector2.Distance(Input.Pointer.ScreenPosition, last) < Elsewhere;
        if (isStillThere && Input.Pointer.WentDown) lastEcho = time;
        bool isAsked = time >= Least && !voice.IsSpeaking;
        if (!isAsked || (isStillThere && time - lastEcho < Rest && time < Most)) return;
        Listen(true);
        Enabled = false;
    }

    void Listen(bool isHeard)
    {
        foreach (SceneObject answer in answers) answer.Get<Button>().Touchable = isHeard;
    }
}
