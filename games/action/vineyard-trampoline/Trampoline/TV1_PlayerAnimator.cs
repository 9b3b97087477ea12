namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Arms up on the way up, flying on the way down, knees bent on the trampoline.</summary>
public sealed class TV1_PlayerAnimator : Component
{
    public static readonly Gesture[] Moves = [Gesture.Jump, Gesture.Fall];

    public required TV1_PlayerController m_controller;

    /// <summary>One for each colour that may be wanted: his shirt has it.</summary>
    public required FigureView[] Views { get; init; }

    protected override void OnCreated()
    {
        Wear(GrapeColor.Blue);
        TV1_GameManager.Instance.Dispatcher.Subscribe<OnGrapeColorChanged>(call => Wear(call.Color));
    }

    protected override void OnAfterFrame()
    {
        foreach (FigureView view in Views)
        {
            view.FacesLeft = m_controller.Direction < 0;
            view.Do(m_controller.Rising ? Gesture.Jump : Gesture.Fall);
        }
        float squash = m_controller.Bouncing ? 0.86f : 1;
        Object.Scale = new Vector2(2 - squash, squash) * Pergola.WorkerSize;
    }

    void Wear(GrapeColor colour)
    {
        for (int i = 0; i < Views.Length; i++) Views[i].Object.Active = i == (int)colour;
    }
}
