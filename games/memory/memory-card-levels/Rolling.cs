namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>A heavy stone: it follows slowly, and turns as it rolls.</summary>
/// <param name="goal">How far it shall have rolled to the right.</param>
sealed class Rolling(Func<float> goal, float radius) : Component
{
    public const float Speed = 60;

    bool rolls;

    protected override void OnCreated()
    {
        Object.Angle = AngleAt(Object.X);
        Object.Add(new SoundWhile(Sounds.Effect("stone-slide"), () => rolls) { Volume = 0.35f });
    }

    protected override void OnFrame()
    {
        float x = Smooth.Towards(Object.X, goal(), Speed * Time.Delta);
        rolls = x != Object.X;
        Object.X = x;
        Object.Angle = AngleAt(x);
    }

    float AngleAt(float x) => -x / radius * 180 / MathF.PI;
}
