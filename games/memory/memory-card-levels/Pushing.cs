namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Stands before the stone and pushes while it rolls.</summary>
/// <param name="rolled">Where the stone shall be.</param>
sealed class Pushing(Figure who, Func<float> rolled) : Component
{
    const float Behind = 62, Speed = 60;

    readonly Person helper = new(who, scale: 0.62f, also: [Gesture.Push], facesLeft: false);

    bool pushes;

    protected override void OnCreated()
    {
        Object.Add(helper);
        helper.X = rolled() - Behind;
    }

    protected override void OnFrame()
    {
        float goal = rolled() - Behind;
        bool isMoving = MathF.Abs(goal - helper.X) > 0.5f;
        helper.X = Smooth.Towards(helper.X, goal, Speed * Time.Delta);
        if (isMoving == pushes) return;
        pushes = isMoving;
        helper.View.Do(pushes ? Gesture.Push : Gesture.Idle);
    }
}
