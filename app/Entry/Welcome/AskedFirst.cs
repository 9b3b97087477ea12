namespace Kelmo.App;

/// <summary>
/// Answers are deaf until the question has been asked. Whoever taps on and on where the last screen's button was hasn't seen them yet:
/// there nothing can be tapped until the hand goes elsewhere, or rests.
/// </summary>
/// <param name="voice">Asks the question.</param>
sealed class AskedFirst(SpokenText voice, IReadOnlyList<SceneObject> answers) : Component
{
    /// <summary>Seconds: also where nobody speaks; without a tap, for a hand that stays where it was; and the most for it.</summary>
    const float Least = 1.5f, Rest = 3, Most = 10;

    /// <summary>Taps of small hands wander less.</summary>
    const float Elsewhere = 90;

    readonly SceneObject shield = new("Last tap", active: false) { new TapArea(2 * Elsewhere, 2 * Elsewhere) };

    bool isAsked;
    float time, lastEcho;

    /// <summary>The child may choose now.</summary>
    public bool IsOver => !Enabled;

    protected override void OnCreated()
    {
        Object.Add(shield);
        shield.Position = Input.Pointer.PressedAt;
        shield.Active = shield.Position != default;                   // else there was no tap at all
        Listen(false);
    }

    protected override void OnFrame()
    {
        time += Time.RealDelta;
        if (!isAsked && time >= Least && !voice.IsSpeaking) Listen(isAsked = true);
        bool isStillThere = shield.Active && Vector2.Distance(Input.Pointer.ScreenPosition, shield.Position) < Elsewhere;
        if (isStillThere && Input.Pointer.WentDown) lastEcho = time;
        if (!isAsked || (isStillThere && time - lastEcho < Rest && time < Most)) return;
        shield.Active = Enabled = false;
    }

    void Listen(bool isHeard)
    {
        foreach (SceneObject answer in answers) answer.Get<Button>().Touchable = isHeard;
    }
}
