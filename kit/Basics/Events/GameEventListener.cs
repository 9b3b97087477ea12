namespace Events;

/// <summary>Reacts to a <see cref="GameEvents"/> while its object is shown.</summary>
public sealed class GameEventListener : Component
{
    public delegate void SpriteChangerArgument(Picture sprite);

    public delegate void IntegerArgumentEvent(int number);

    /// <summary>Only for whoever reads the scene.</summary>
    public string eventName = "";

    public required GameEvents Event;
    public Action? Response;
    public SpriteChangerArgument? SpriteChangeArg;
    public IntegerArgumentEvent? ResponseArgument;

    public void OnEventRaised() => Response?.Invoke();

    public void OnEventRaised(Picture Value) => SpriteChangeArg?.Invoke(Value);

    public void OnEventRaised(int Value) => ResponseArgument?.Invoke(Value);

    protected override void OnEnabled() => Event.RegisterListener(this);

    protected override void OnDisabled() => Event.UnRegisterListener(this);
}
