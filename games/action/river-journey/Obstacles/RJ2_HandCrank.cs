namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>
/// Turned clockwise it lets both halves of a drawbridge down. Now and then a whale comes up between them: who goes on turning
/// then frightens it, and the bridge flies open again.
/// </summary>
public sealed class RJ2_HandCrank : Component
{
    /// <summary>Who turns well lets the bridge down in ten seconds: the first whale comes sooner than that.</summary>
    const float UntilWhale = 6, UntilNextWhale = 15;

    const float Warning = 2.5f, Passing = 3, Diving = 0.5f, Steepest = 45;

    /// <summary>Units in a frame that a resting finger may move.</summary>
    const float Trembles = 1;

    /// <summary>Seconds that a turn goes on: a slow finger doesn't move in every frame.</summary>
    const float Swing = 0.12f;

    readonly AudioClip bubbles = Sounds.Effect("bubbles"), blow = Sounds.Effect("splash"), fright = Sounds.Effect("boing");

    bool isFrightened;
    float turning, swing;
    Vector2 pull, push;

    public required SceneObject wheel, leftBridge, rigthBridge, whale, foam, red, sign;

    /// <summary>Stops Mary until the bridge is down.</summary>
    public required RJ2_ObjectsID validator;

    /// <summary>Where the whale comes up, and where it goes down.</summary>
    public Vector2 point1, point2;

    /// <summary>Of the bridge, in degrees a second. The wheel turns twenty times as far.</summary>
    public float speed = 6;

    public AudioClip? rigth;

    /// <summary>The cranking is heard.</summary>
    public bool IsTurning => turning > 0;

    static RJ2_ObstacleController Journey => RJ2_ObstacleController.instance;

    protected override void OnFirstFrame() => Run(Whale());

    protected override void OnFrame()
    {
        turning -= Time.Delta;
        swing -= Time.Delta;
        if (!RJ2_GameManager.Instance.GetGameState() || validator.solved || !Finger.IsOn(Object)) return;
        Vector2 finger = Input.Pointer.Position;
        if (Input.Pointer.WentDown) Journey.setOldPosition(finger);
        Vector2 way = finger - Journey.getOldPosition();
        Journey.setOldPosition(finger);
        if (sign.Alive() && sign.Alpha == 1) sign.FadeTo(0, 0.5f).Then(sign.Destroy);
        if (Journey.getWhaleShowingState() || Input.Pointer.WentDown) (pull, swing) = (default, 0);
        if (Journey.getWhaleShowingState())
        {
            if (way.Length() > Trembles) Frighten();                  // who only stops turning may keep the finger there
            return;
        }
        pull += way;
        if (pull.X != 0 && pull.Y != 0) (push, pull, swing) = (pull, default, Swing);
        if (swing > 0) Turn(push, isRight: finger.X > Object.WorldPosition.X);
    }

    void Turn(Vector2 way, bool isRight)
    {
        bool isClockwise = isRight == way.Y < 0, isOutwards = isRight == way.X > 0;
        float step = speed * Time.Delta;
        wheel.Angle += (isClockwise ? isOutwards ? -2 : -1 : 1) * 20 * step;
        if (!isClockwise && leftBridge.Angle >= Steepest) return;
        if (isClockwise && leftBridge.Angle <= 0)
        {
            Solve();
            return;
        }
        turning = 0.15f;
        SetBridge(Math.Clamp(leftBridge.Angle + (isClockwise ? -step : step), 0, Steepest));
    }

    void SetBridge(float angle) => (leftBridge.Angle, rigthBridge.Angle) = (angle, -angle);

    void Solve()
    {
        rigth.Play();
        validator.solved = true;
        Journey.setWhaleState(false);
        Journey.setMoving(true);
    }

    void Frighten()
    {
        if (isFrightened) return;
        isFrightened = true;
        fright.Play();
        red.Active = true;
        red.Alpha = 0;
        red.FadeTo(1, 0.5f).Then(() =>
        {
            SetBridge(Steepest);
            red.FadeTo(0, 0.5f).Then(() => red.Active = isFrightened = false);
        });
    }

    IEnumerator<Wait> Whale()
    {
        yield return Wait.Until(() => Journey.Waits);
        for (float pause = UntilWhale; ; pause = UntilNextWhale)
        {
            yield return Wait.Seconds(pause - Warning);
            if (!Journey.getWhaleState()) yield break;
            bubbles.Play();
            foam.Active = true;                                       // who turns sees it coming
            yield return Wait.Seconds(Warning);
            foam.Active = false;
            if (!Journey.getWhaleState()) yield break;
            Journey.setWhaleShowingState(true);
            blow.Play();
            whale.Active = true;
            whale.Position = point1 with { Y = point2.Y };
            whale.SlideTo(point1, Diving, Ease.OutBack);
            whale.Change(point1.X, point2.X, Passing, x => whale.X = x, Ease.Linear);
            yield return Wait.Seconds(Passing - Diving);
            whale.Change(whale.Y, point2.Y, Diving, y => whale.Y = y, Ease.InQuad);
            yield return Wait.Seconds(Diving);
            Journey.setWhaleShowingState(false);
            whale.Active = false;
        }
    }
}
