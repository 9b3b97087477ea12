namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>A bunch at its place: grows, is ripe for a while, then rots. Who touches it while it is ripe has caught it.</summary>
public sealed class TV1_Grape : Component, IContactListener
{
    /// <summary>Round the middle of a bunch: there the worker's head catches it, and a low one that is wanted his hands too.</summary>
    public const float ForHead = 32, ForHands = 64;

    readonly AudioClip pop = Sounds.Effect("pop");

    public required LayerMask m_triggerMask;
    public required GrapeSpriteMap m_sprites;
    public required Image m_renderer;

    /// <summary>Hangs there all the time, and swells before the bunch comes.</summary>
    public required SceneObject Bud { get; init; }

    /// <summary>Gleams as long as it can be caught.</summary>
    public required SceneObject Gleam { get; init; }

    /// <summary>Only a strong jump reaches it.</summary>
    public bool IsHigh { get; init; }

    bool m_readyToCollect;
    GrapeColor m_currentColor;

    public GrapeColor CurrentColor => m_currentColor;

    public Picture CurrentSprite => m_sprites.Map[m_currentColor];

    public bool IsRipe => Object.Active && m_readyToCollect;

    /// <summary>Seconds until it rots.</summary>
    public float Left { get; private set; }

    /// <summary>It will come in so many seconds.</summary>
    public void Announce(float seconds) => Bud.ScaleTo(1.9f, seconds + 0.1f, Ease.InQuad);

    public void Show(GrapeColor color, float growthTime, float decayTime, SKColor decayColor)
    {
        Object.Active = true;
        (m_currentColor, m_readyToCollect, Gleam.Active) = (color, false, false);
        (m_renderer.Picture, m_renderer.Tint) = (CurrentSprite, SkiaSharp.SKColors.White);
        Object.Scale = Vector2.Zero;
        pop.Play(0.25f);
        Object.ScaleTo(1, growthTime, Ease.OutBack).Then(() =>
        {
            m_readyToCollect = Gleam.Active = true;
            Run(Decay(decayTime, decayColor));
        });
    }

    public void OnContactBegin(Collider other)
    {
        if (!m_readyToCollect || !m_triggerMask.Has(other.Object.Layer) || !IsCaughtBy(other)) return;
        TV1_GameManager.Instance.Dispatcher.Emit(new OnGrapeCollected(this));
        Hide();
    }

    /// <summary>Hands reach only for where the child has just steered him: else who stands between the bunches fills the basket without looking.</summary>
    bool IsCaughtBy(Collider worker)
    {
        var reach = Get<CircleCollider>();
        float head = ForHead * Object.WorldScale + worker.Bounds.Size.X / 2;
        return reach.Radius == ForHead || MathF.Abs(worker.Object.WorldPosition.X - Object.WorldPosition.X) < head
            || worker.Object.Find<TV1_PlayerController>() is { HasJustSteered: true };
    }

    IEnumerator<Wait> Decay(float time, SKColor colour)
    {
        m_renderer.TintTo(colour, time / 4).After(time * 3 / 4);
        Object.Later(time * 3 / 4, () => Gleam.Active = false);
        for (Left = time; Left > 0; Left -= Time.Delta) yield return Wait.Frame;
        TV1_GameManager.Instance.Dispatcher.Emit(new OnGrapeDecayed(this));
        Hide();
    }

    void Hide()
    {
        m_readyToCollect = false;
        Object.StopTweens();
        m_renderer.Object.StopTweens();                                // else the next bunch here would turn dark in its place
        StopRoutines();
        Object.Active = false;
        Bud.StopTweens();
        Bud.Scale = Vector2.One;
    }
}
