namespace Kelmo.Games.Generics;

/// <summary>
/// Lets its object hop on the spot while the land runs past. In the air there is no second jump.
/// <code>var leap = new Leap { Height = 3 }; new HeldButton("Jump", at, Icon.Jump, leap.Jump, Key.Space, Key.Up)</code>
/// </summary>
public sealed class Leap : Component
{
    float phase, from;

    public float Height { get; set; } = 2;

    /// <summary>Seconds from the ground to the top.</summary>
    public float Rise { get; set; } = 0.4f;

    /// <summary>Seconds from the top to the ground.</summary>
    public float Fall { get; set; } = 0.4f;

    /// <summary>The height of a ground that heaves, such as a wave; it is followed between the jumps too. Left out, one lands where one stood.</summary>
    public Func<float>? Floor { get; init; }

    public Action? Landed { get; set; }

    public bool IsUp { get; private set; }

    public void Jump()
    {
        if (!IsUp) (IsUp, phase, from) = (true, 0, Object.Y);
    }

    /// <summary>Thrown up with this speed, as gravity wants it.</summary>
    public void Jump(float speed, float gravity)
    {
        if (IsUp) return;
        Rise = Fall = speed / gravity;
        Height = speed * speed / (2 * gravity);
        Jump();
    }

    /// <summary>Whoever falls into a hole jumps no further; he stays where he is.</summary>
    public void Break() => IsUp = false;

    protected override void OnFrame()
    {
        if (!IsUp)
        {
            if (Floor is not null) Object.Y = Floor();
            return;
        }
        phase += Time.Delta / (phase < 1 ? Rise : Fall);
        float above = 1 - phase;                                      // 1 at first, 0 at the top, -1 at the end
        Object.Y = (Floor?.Invoke() ?? from) + (phase < 2 ? Height * (1 - above * above) : 0);
        if (phase < 2) return;
        IsUp = false;
        Landed?.Invoke();
    }
}
