namespace EnemyScripts;

/// <summary>A small Grumo with a little thundercloud over his head.</summary>
sealed class EnemyLook(EnemyBase enemy, AnimalView body, SceneObject cloud) : Component
{
    const float ShakeSeconds = 0.3f;

    float high;

    protected override void OnCreated() => high = cloud.Y;

    protected override void OnFrame()
    {
        body.FacesLeft = !enemy.isFlipped;
        float since = (float)(Time.Now - enemy.LastHit);
        cloud.Position = new Vector2(since < ShakeSeconds ? 12 * MathF.Sin(since * 60) : 0, high + 5 * MathF.Sin((float)Time.Now * 3));
        cloud.Alpha = since < ShakeSeconds ? 0.6f : 1;
    }
}
