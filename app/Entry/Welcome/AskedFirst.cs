namespace Kelmo.App;

/// <summary>
/// Answers are deaf until the question has been asked. Whoever taps on and on where the last screen's button was hasn't seen them yet:
/// they wait until the hand moves to one of them, or rests.
/// </summary>
/// <param name="voice">Asks the question.</param>
sealed class AskedFirst(SpokenText voice, IReadOnlyList<SceneObject> answers) : Component
{
    /// <summary>Seconds: also where nobody speaks; without a tap, for a hand that moves and for one that doesn't; and the most for either.</summary>
    const float Least = 1.5f, Calm = 1.25f, Rest = 3, Most = 4.5f, MostAtRest = 10;

    /// <summary>Taps of small hands wander less.</summary>
    const float Moves = 90;

    /// <summary>Nowhere: with a key.</summary>
    Vector2? tapped;

    float time, lastTap;

    /// <summary>The child may choose now.</summary>
    public bool IsOver => !Enabled;

    protected override void OnCreated()
    {
        tapped = Input.Pointer.ScreenPosition;
        Listen(false);
    }

    protected override void OnFrame()
    {
        time += Time.RealDelta;
        if (Input.AnythingPressed) (lastTap, tapped) = (time, Input.Pointer.IsDown ? Input.Pointer.ScreenPosition : null);
        bool hasMoved = tapped is not Vector2 last || Vector2.Distance(Input.Pointer.ScreenPosition, last) > Moves;
        bool isAsked = time >= Least && !voice.IsSpeaking && time - lastTap >= (hasMoved ? Calm : Rest);
        if (!isAsked && time < (hasMoved ? Most : MostAtRest)) return;
        Listen(true);
        Enabled = false;
    }

    void Listen(bool isHeard)
    {
        foreach (SceneObject answer in answers) answer.Get<Button>().Touchable = isHeard;
    }
}
