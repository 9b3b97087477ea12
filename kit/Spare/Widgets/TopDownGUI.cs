namespace Dravon.UI;

public enum MovementControls { Joystick, Arrows }

/// <summary>Whether the hero listens to keys and to the controls on the screen.</summary>
public sealed class TopDownInputManager : Component
{
    public bool InputDetectionActive { get; set; } = true;
}

/// <summary>The controls on the screen of games seen from above. They go while somebody talks.</summary>
public sealed class TopDownGUI : Component
{
    public SceneObject? Joystick, Buttons, Arrows;

    /// <summary>Everything that moves the hero.</summary>
    public SceneObject? _navigationGroup;

    public Button? _jumpButton, _interactButton, _inventoryItemButton;
    public SceneObject? _runButton, _switchButton;

    float _initialArrowAlpha;
    bool isReady;

    public void SetDialogUIResponse(bool value)
    {
        if (_navigationGroup is not null) _navigationGroup.Active = !value;
    }

    public void SetMobileControlsActive(bool state, MovementControls mode = MovementControls.Joystick)
    {
        Initialization();
        if (Joystick is not null) Joystick.Active = state && mode == MovementControls.Joystick;
        if (Buttons is not null) Buttons.Active = state;
        if (Arrows is null) return;
        Arrows.Active = state && mode == MovementControls.Arrows;
        Arrows.Alpha = Arrows.Active ? _initialArrowAlpha : 0;
    }

    protected override void OnCreated() => Initialization();

    protected override void OnAfterFrame()
    {
        if (_navigationGroup is not null && Scenes.Find<TopDownInputManager>() is TopDownInputManager input) _navigationGroup.Active = input.InputDetectionActive;
    }

    void Initialization()
    {
        if (isReady) return;
        isReady = true;
        _initialArrowAlpha = Arrows?.Alpha ?? 1;
    }
}
