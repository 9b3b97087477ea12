namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>Around the flame, when no other light is left: it runs out like a clock.</summary>
sealed class LastGlow : SceneObject
{
    const float Seconds = 15;

    public LastGlow(Vector2 flame) : base("Last glow", at: flame, active: false, order: -40)
    {
        var rest = new Image(Pictures.Rest) { From = FillFrom.Clockwise };
        Timer = new JEO1_FinalTimer { m_image = rest, m_amount = Seconds };
        Add(Timer);
        Add(new PopIn());
        Add(new SoundWhile(Sounds.Effect("clock"), () => true));
        Add([new Prop(Pictures.RunOut), new SceneObject("Rest") { rest }]);
    }

    public JEO1_FinalTimer Timer { get; }
}
