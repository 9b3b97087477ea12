using Dravon.Mechanics;
using Engine.Physics;

/// <summary>Lets the picture of a wallpaper run on: sky, water, a road.</summary>
public sealed class SpriteTilePanner : Component
{
    const float PicturesPerSpeed = 0.1f;

    public Wallpaper? _renderer;

    /// <summary>10 is one whole picture a second.</summary>
    public Vector2 panSpeed;

    public Vector2 panMultiplier = Vector2.One;

    /// <summary>In pictures.</summary>
    public Vector2 currentOffset;

    public void SetPanX(float xPanSpeed) => panSpeed.X = panMultiplier.X * xPanSpeed;

    public void SetPanY(float yPanSpeed) => panSpeed.Y = panMultiplier.Y * yPanSpeed;

    protected override void OnFrame()
    {
        if (_renderer is null) return;
        currentOffset += panSpeed * Time.Delta * PicturesPerSpeed;
        _renderer.Offset = -currentOffset * _renderer.Pictures.First().Size;           // we look further on, so it comes towards us
    }
}

/// <summary>Gives back to their pool what comes here: the rim of the road, the ground under the rain.</summary>
public sealed class DespawnZone : Component, IContactListener
{
    public LayerMask SpawnLayers = LayerMask.All;

    /// <summary>Blank for all.</summary>
    public string SpawnTag = "";

    public void OnContactBegin(Collider other) => TryDespawn(other.Object);

    void TryDespawn(SceneObject thing)
    {
        if (!SpawnLayers.Has(thing.Layer) || (!string.IsNullOrWhiteSpace(SpawnTag) && thing.Tag != SpawnTag)) return;
        thing.Components.OfType<ISpawnable>().FirstOrDefault()?.Despawn();
    }
}

/// <param name="target">What has to be somewhere.</param>
/// <param name="positions">Where it may be.</param>
public sealed record PositionValidator(SceneObject target, List<SceneObject> positions)
{
    /// <summary>For games that remember where it was put.</summary>
    public int lockedPosition = -1;

    public bool InsideValidPosition(float range) =>
        positions.Exists(place => Vector2.Distance(place.WorldPosition, target.WorldPosition) < range);
}

/// <summary>Looks whether everything is where it belongs.</summary>
public sealed class PositionVerification : Component
{
    public List<PositionValidator> Verifications = [];

    /// <summary>So near is near enough.</summary>
    public float VerificationRange;

    public Action? OnVerificationSuccess, OnVerificationFail;

    public void VerifyAll() =>
        (Verifications.TrueForAll(it => it.InsideValidPosition(VerificationRange)) ? OnVerificationSuccess : OnVerificationFail)?.Invoke();
}
