namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Jesus comes to meet him: with each good stop he is nearer, and larger.</summary>
sealed class JesusComesNearer(JAA2_GameController game, Water sea) : Component
{
    /// <summary>He is drawn for this size, and then stands far away.</summary>
    public const float Largest = 1.9f;

    const float X = 265, Smallest = 0.75f, PerSecond = 0.25f;

    const int Farthest = 1, Nearest = 3, Levels = 4;

    float near;
    int layer = -1;

    protected override void OnCreated() => Stand();

    protected override void OnFrame() => Stand();

    void Stand()
    {
        near = MathF.Min((game.m_level - 1f) / Levels, near + PerSecond * Time.Delta);
        float depth = float.Lerp(Farthest, Nearest, near);
        int now = (int)MathF.Ceiling(depth);
        if (now != layer) sea.Put(Object, layer = now, width: 120);
        float behind = sea.HeightAt(X, Math.Max(Farthest, now - 1)), here = sea.HeightAt(X, now);
        Object.Position = new Vector2(X, float.Lerp(behind, here, depth - now + 1) - 4);
        Object.Scale = new Vector2(float.Lerp(Smallest, Largest, near));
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

/// <summary>Who has gone a step knows how.</summary>
sealed class UntilFirstStep(JAA2_GameController game) : Component
{
    protected override void OnFrame() => Object.Active = game.m_level == 1;
}

/// <summary>The hand is seen only while a press would be right: before a fright it would say the wrong thing.</summary>
sealed class OnlyOnJesus(JAA2_GameController game) : Component
{
    protected override void OnFrame() => Object.Alpha = game.IsOnJesus ? 1 : 0;
}
