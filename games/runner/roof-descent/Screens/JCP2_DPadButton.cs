namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Pushes in its direction in every frame, as long as a finger or its key holds it.</summary>
public sealed class JCP2_DPadButton(Button button, Vector2 value, Action<Vector2> onHold) : Kelmo.Generics.HoldDownButton(button, () => Push(value, onHold))
{
    public bool m_clicking => Object.Find<Button>() is { IsHeld: true };

    /// <summary>Not while the game stands still.</summary>
    static void Push(Vector2 way, Action<Vector2> onHold)
    {
        if (Time.Delta > 0) onHold(way);
    }
}
