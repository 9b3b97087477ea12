namespace Kelmo.Games.Generics;

/// <summary>
/// Lets a person run, jump and fall as the hero above does: <code>var kiro = new FigureView(Cast.Kiro) { Also = RunnerLook.All }</code>, and
/// beside it <c>new RunnerLook(movement, kiro)</c>.
/// </summary>
public sealed class RunnerLook(PlatformerMovement hero, FigureView view) : Component
{
    const float Stands = 1, InAir = 0.06f;                            // whoever rides on something loses the ground for a moment

    float air;

    /// <summary>What the view must be able to show.</summary>
    public static Gesture[] All => [Gesture.Run, Gesture.Jump, Gesture.Fall, Gesture.Cheer];

    /// <summary>What he does when he stands: at the end he may cheer.</summary>
    public Gesture Rests { get; set; } = Gesture.Idle;

    protected override void OnFrame()
    {
        if (hero is not { Enabled: true, m_controller: { } feet }) return;
        air = feet.m_collisions.m_below ? 0 : air + Time.Delta;
        if (MathF.Abs(hero.m_velocity.X) > Stands / 2) view.FacesLeft = hero.m_velocity.X < 0;
        view.Do(air > InAir ? hero.m_velocity.Y > 0 ? Gesture.Jump : Gesture.Fall : MathF.Abs(hero.m_velocity.X) > Stands ? Gesture.Run : Rests);
    }
}
