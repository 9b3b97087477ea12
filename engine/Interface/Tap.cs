namespace Engine;

/// <summary>
/// Makes anything that is <see cref="Visual.Touchable"/> answer a finger:
/// <code>new SceneObject("Door") { new Image(Pictures.Door) { Touchable = true }, new Tap(Open) }</code>
/// </summary>
public sealed class Tap(Action onTap) : Component, IClickable
{
    public Action OnTap { get; set; } = onTap;

    /// <summary>It counts as a button for who has no mouse: see <see cref="KeyFocus"/>.</summary>
    public bool ByKeys { get; init; }

    void IClickable.OnClick(Pointer pointer) => OnTap();
}

/// <summary>Like <see cref="Tap"/>, but answers at once when the finger comes down: for what moves fast.</summary>
public sealed class Press(Action onPress) : Component, IPressable
{
    TapGuard presses;
    bool isDown;

    public Action OnPress { get; set; } = onPress;

    public Action? OnRelease { get; set; }

    void IPressable.OnPress(Pointer pointer)
    {
        isDown = true;
        if (presses.Take()) OnPress();
    }

    void IPressable.OnRelease(Pointer pointer) => LetGo();

    /// <summary>Hidden under the finger, it is let go.</summary>
    protected override void OnDisabled() => LetGo();

    void LetGo()
    {
        if (!isDown) return;
        isDown = false;
        OnRelease?.Invoke();
    }
}
