namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>Tells in which of the four directions a panel was pushed, however slowly. Meanwhile it comes along with the finger.</summary>
/// <param name="free">Where the panel can go now: one of the four directions, or nothing.</param>
/// <param name="pushed">Told the direction when the finger is lifted; none if the panel was only tapped, or pushed aslant.</param>
public sealed class CVV1_Swipe(float side, Func<Vector2> free, Action<Vector2> pushed) : Component, IPressable
{
    const float mMinVelocity = 1, mMinSwipeDist = 1, mAngleRange = 30;

    static readonly Vector2[] ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    Pointer? finger;
    Vector2 mStartPosition;
    double mSwipeStartTime;

    void IPressable.OnPress(Pointer pointer) => (finger, mStartPosition, mSwipeStartTime) = (pointer, pointer.ScreenPosition, Time.RealNow);

    void IPressable.OnRelease(Pointer pointer)
    {
        finger = null;
        Vector2 way = pointer.ScreenPosition - mStartPosition;
        float length = way.Length(), seconds = (float)(Time.RealNow - mSwipeStartTime);
        pushed(length > mMinSwipeDist && length > mMinVelocity * seconds ? Array.Find(ways, it => Degrees(way, it) < mAngleRange) : default);
        Object.Nudge = default;
    }

    protected override void OnFrame()
    {
        if (finger is null) return;
        Vector2 way = free();
        Object.Nudge = way * Math.Clamp(Vector2.Dot(finger.ScreenPosition - mStartPosition, way), 0, side);
    }

    static float Degrees(Vector2 one, Vector2 other) => MathF.Acos(Math.Clamp(Vector2.Dot(Vector2.Normalize(one), other), -1, 1)) * 180 / MathF.PI;
}
