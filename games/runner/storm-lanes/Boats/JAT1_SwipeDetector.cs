namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>A finger that strokes up or down anywhere on the sea sends the boat a lane further. A long stroke can do it several times.</summary>
public sealed class JAT1_SwipeDetector : Component
{
    const float SWIPE_THRESHOLD = 20;

    /// <summary>Fingers that came down on a button: if they slip there, it is no stroke.</summary>
    readonly HashSet<Pointer> onButtons = [];

    /// <summary>Where the finger is, and where its stroke began.</summary>
    public Vector2 fingerDown, fingerUp;

    public bool detectSwipeOnlyAfterRelease;

    protected override void OnFrame()
    {
        foreach (Pointer touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began)
            {
                fingerUp = fingerDown = touch.ScreenPosition;
                if (touch.IsOverInterface) onButtons.Add(touch);
                else onButtons.Remove(touch);
            }
            if (onButtons.Contains(touch) || Time.Delta == 0) continue;
            if (touch.Phase == TouchPhase.Ended || (touch.Phase == TouchPhase.Moved && !detectSwipeOnlyAfterRelease)) Check(touch.ScreenPosition);
        }
    }

    void Check(Vector2 finger)
    {
        fingerDown = finger;
        Vector2 way = fingerDown - fingerUp;
        if (MathF.Abs(way.Y) <= SWIPE_THRESHOLD || MathF.Abs(way.Y) <= MathF.Abs(way.X)) return;
        JAT1_PlayerController.instance.MovePlayer(MathF.Sign(way.Y));
        fingerUp = fingerDown;
    }
}
