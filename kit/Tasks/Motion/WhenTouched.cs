using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// Something happens as soon as the hero comes here:
/// <code>
/// new SceneObject("Coin", at)
/// {
///     new CircleCollider(0.4f) { IsSolid = false }, new Prop(Pictures.Coin),
///     new WhenTouched(() => coins.Count++) { Goes = true, Sound = ring, Burst = stars },
/// }
/// </code>
/// </summary>
public class WhenTouched(Action? act = null) : Component, IContactListener
{
    bool isGone;

    /// <summary>Who counts as the hero, by the tag.</summary>
    public string Tag { get; init; } = "Player";

    /// <summary>Whoever is on one of these layers, in place of a tag.</summary>
    public LayerMask? Layers { get; init; }

    /// <summary>The hero takes it along.</summary>
    public bool Goes { get; init; }

    /// <summary>It stays, but acts a single time: a cave, a goal.</summary>
    public bool Once { get; init; }

    public AudioClip? Sound { get; init; }

    /// <summary>Flies up where it is: <see cref="Bursts"/>.</summary>
    public Template? Burst { get; init; }

    /// <summary>He has left again, for places to hide.</summary>
    public Action? Left { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (isGone || !IsHero(other)) return;
        isGone = Goes || Once;                                        // somebody with two colliders takes it once
        Sound.Play();
        Burst?.Copy(at: Object.WorldPosition);
        if (Goes) Object.Destroy();
        act?.Invoke();
    }

    public void OnContactEnd(Collider other)
    {
        if (!Goes && IsHero(other)) Left?.Invoke();
    }

    bool IsHero(Collider other) => Layers is LayerMask layers ? layers.Has(other.Object.Layer) : other.Object.Tag == Tag;
}
