using Engine.Physics;

namespace Kelmo.Games.OFilhoProdigo;

/// <summary>A bear beside a narrow place. When the son comes near it stands up, and where its paw will come down the ground darkens.</summary>
/// <param name="target">The place that it strikes.</param>
/// <param name="poses">On all fours, standing up, striking.</param>
public sealed class FP2_AttackingEnemyBehavior(SceneObject target, SceneObject shadow, SceneObject[] poses) : Component, IDanger
{
    /// <summary>From standing up to the strike.</summary>
    public const float m_waitTime = 1.2f;

    const float Down = 0.7f, Rests = 0.4f;

    static readonly Vector2 struck = new(1, 1.25f);

    readonly AudioClip m_attackClip = Sounds.Effect("lion"), thud = Sounds.Effect("stone-drop");
    float left;

    /// <summary>It has struck, and the son is still near: now he can pass.</summary>
    public bool IsSpent { get; private set; }

    public void Hit()
    {
        if (left <= 0) Run(HitCo());
    }

    /// <summary>Whoever it has not struck at yet waits for that.</summary>
    public bool Hurts(Vector2 place, float later) => !IsSpent && MathF.Abs(place.X - target.WorldPosition.X) < 1 && MathF.Abs(place.Y - target.WorldPosition.Y) < 1;

    /// <summary>He has gone away from it.</summary>
    public void Forget() => IsSpent = false;

    protected override void OnFirstFrame() => Show(0);

    protected override void OnFrame()
    {
        if (left <= 0) return;
        left -= Time.Delta;
        float near = 1 - MathF.Max(0, left) / m_waitTime;
        (shadow.Alpha, shadow.Scale) = (0.25f + 0.75f * near, new Vector2(Field.Pixel * (0.5f + 0.5f * near)));
    }

    IEnumerator<Wait> HitCo()
    {
        left = m_waitTime;
        Show(1);
        m_attackClip.Play(0.6f);
        yield return Wait.Seconds(m_waitTime);
        Show(2);
        thud.Play();
        if (Colliders.InBox(target.WorldPosition, struck).Any(it => it.Object.Tag == "Player")) FP2_GameController.instance.PlayerDeath();
        IsSpent = true;
        yield return Wait.Seconds(Down);
        shadow.Alpha = 0;
        Show(0);
        yield return Wait.Seconds(Rests);
    }

    void Show(int pose)
    {
        for (int i = 0; i < poses.Length; i++) poses[i].Alpha = i == pose ? 1 : 0;
    }
}
