namespace Kelmo.App;

/// <summary>
/// Answers are deaf until the question has been asked. Whoever taps on and on where the last screen's button was hasn't seen them yet:
/// they wait until the hand moves to one of them, or rests.
/// </summary>
/// <param name="voice">Asks the question.</param>
sealed class AskedFirst(SpokenText voice, IReadOnlyList<SceneObject> answers) : Component
{
    /// <summary>Seconds: also where nobody speaks; without a tap, for a hand that moves and for one that doesn't; and for the wildest child.</summary>
    const float Least = 1.5f, Calm = 1.25f, Rest = 3, Most = 4.5f;

    /// <summary>Taps of small hands wander less.</summary>
    const float Moves = 90;

    Vector2 from;
    float time, lastTap;
    bool hasMoved;

    /// <summary>The child may choose now.</summary>
    public bool IsOver => !Enabled;

    protected override void OnCreated()
    {
        from = Input.Pointer.ScreenPosition;
        Listen(false);
    }

    protected override void OnFrame()
    {
        time += Time.RealDelta;
        if (Input.AnythingPressed) lastTap = time;
        hasMoved |= Vector2.Distance(Input.Pointer.ScreenPosition, from) > Moves || Input.Horizontal != 0;
        bool isAsked = time >= Least && !voice.IsSpeaking && time - lastTap >= (hasMoved ? Calm : Rest);
        if (!isAsked && !(hasMoved && time >= Most)) return;
        Listen(true);
        Enabled = false;
    }

    void Listen(bool isHeard)
    {
        foreach (SceneObject answer in answers) answer.Get<Button>().Touchable = isHeard;
    }
}
