namespace Kelmo.Games.TorreDeBabel1;

/// <summary>Goes one step to the side with each stroke of a finger: left, middle, right.</summary>
public sealed class TB_SwipeMove : Component
{
    const float Step = 1.75f;

    float goal, beganAt;

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        if (finger.WentDown) beganAt = finger.ScreenPosition.X;
        if (!finger.WentUp) return;
        float way = finger.ScreenPosition.X - beganAt;
        if (way < 0 && goal > -Step) Go(-Step);
        else if (way > 0 && goal < Step) Go(Step);
    }

    void Go(float step)
    {
        goal += step;
        Object.StopTweens();
        Object.SlideTo(new Vector2(goal, Object.Y), 0.5f);
    }
}
