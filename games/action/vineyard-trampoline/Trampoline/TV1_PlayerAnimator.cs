namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Arms up on the way up, flying on the way down, knees bent on the trampoline.</summary>
public sealed class TV1_PlayerAnimator : Component
{
    public static readonly Gesture[] Moves = [Gesture.Jump, Gesture.Fall];

    public required TV1_PlayerController m_controller;
    public required FigureView View { get; init; }

    protected override void OnAfterFrame()
    {
        View.FacesLeft = m_controller.Direction < 0;
        View.Do(m_controller.Rising ? Gesture.Jump : Gesture.Fall);
        float squash = m_controller.Bouncing ? 0.86f : 1;
        Object.Scale = new Vector2(2 - squash, squash) * Pergola.WorkerSize;
    }
}
