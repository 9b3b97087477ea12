namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Jesus comes to meet him: with each good stop he is nearer, and larger.</summary>
sealed class JesusComesNearer(JAA2_GameController game, SceneObject look) : Component
{
    /// <summary>He is drawn for this size, and then stands far away.</summary>
    public const float Largest = 1.9f;

    const float Smallest = 1.35f, PerSecond = 0.25f, Levels = 4;

    float near;

    protected override void OnFrame()
    {
        near = MathF.Min((game.m_level - 1) / Levels, near + PerSecond * Time.Delta);
        look.Scale = new Vector2(float.Lerp(Smallest, Largest, near));
    }
}

/// <summary>Rides on the waves; where the moon shines, one stands out.</summary>
sealed class InMoonlight(JAA2_GameController game, Water sea, int layer) : Component
{
    /// <summary>Waves rise out of the water; Jesus walks on it.</summary>
    const float Lit = 1.1f, Draught = 6, OnTop = -14;

    protected override void OnFrame()
    {
        Object.Y = sea.HeightAt(Object.WorldPosition.X, layer) - (Object.Name == JAA2_GameController.JesusImage ? OnTop : Draught);
        if (!game.m_highlight.Active)
            Object.Scale = new Vector2(Smooth.Approach(Object.Scale.X, game.m_blueBar.Active && game.Stopped == Object ? Lit : 1, perSecond: 8));
    }
}

/// <summary>Who looks at the frights sinks a little, in the end up to the chin.</summary>
sealed class SinksWithEachFright(JAA2_GameController game) : Component
{
    const float Deeper = 30, PerSecond = 90;

    static readonly Template splash = Bursts.Water();
    static readonly AudioClip splashes = Sounds.Effect("splash");

    int known;

    protected override void OnFrame()
    {
        int frights = 3 - game.m_hearts.Left;
        if (frights > known)
        {
            known = frights;
            splash.Copy(at: Object.WorldPosition);
            splashes.Play(0.6f);
        }
        Object.Y = MathF.Max(-Deeper * frights, Object.Y - PerSecond * Time.Delta);
    }
}

/// <summary>The hand is seen only while a press would be right: before a fright it would say the wrong thing.</summary>
sealed class OnlyOnJesus(JAA2_GameController game) : Component
{
    protected override void OnFrame() => Object.Alpha = game.IsOnJesus ? 1 : 0;
}
