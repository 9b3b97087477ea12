namespace Kelmo.Games.Casamento2;

/// <summary>Where somebody was a moment ago. Its last puff takes it away.</summary>
public sealed class PBC2_Smoke : Component
{
    public void Destroy() => Object.Destroy();
}
