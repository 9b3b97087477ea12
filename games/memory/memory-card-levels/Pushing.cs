namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Pushes the stone while it rolls, and then steps back beside the door: whoever looks out of it has to be seen.</summary>
/// <param name="rolled">Where the stone shall be.</param>
sealed class Pushing(Figure who, Func<float> rolled) : Component
{
    const float Behind = 62, Beside = -104, Hurry = 320, Calm = 90;

    readonly Person helper = new(who, scale: 0.62f, also: [Gesture.Push, Gesture.Walk], facesLeft: false);

    Gesture does = Gesture.Idle;
    float stone;

    protected override void OnCreated()
    {
        Object.Add(helper);
        stone = rolled();
        helper.X = Beside;
    }

    protected override void OnFrame()
    {
        bool rolls = MathF.Abs(rolled() - stone) > 0.5f;
        stone = Smooth.Towards(stone, rolled(), Rolling.Speed * Time.Delta);
        float goal = rolls ? stone - Behind : Beside;
        helper.X = Smooth.Towards(helper.X, goal, (rolls ? Hurry : Calm) * Time.Delta);
        Do(helper.X != goal ? Gesture.Walk : rolls ? Gesture.Push : Gesture.Idle);
    }

    void Do(Gesture next)
    {
        if (does == next) return;
        helper.View.Do(does = next);
    }
}
