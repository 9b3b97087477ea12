namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Small fingers take hold of the plank itself. While one lies on the deck, the plank goes there, as fast as with an arrow.</summary>
sealed class OnDeck(NP1_Bar bar) : Component, IPressable
{
    /// <summary>So close it rests, else it would tremble under the finger.</summary>
    const float Near = 12;

    Pointer? finger;

    /// <summary>Seconds since one lay there.</summary>
    public float Idle { get; private set; } = float.MaxValue;

    public void OnPress(Pointer pointer) => finger = pointer;

    public void OnRelease(Pointer pointer) => finger = null;

    protected override void OnDisabled() => finger = null;

    protected override void OnFrame()
    {
        Idle = finger is null ? Idle + Time.Delta : 0;
        if (finger is null || Time.Delta == 0) return;
        float way = finger.Position.X - bar.Object.X;
        if (way > Near) bar.MoveRight();
        else if (way < -Near) bar.MoveLeft();
    }
}
