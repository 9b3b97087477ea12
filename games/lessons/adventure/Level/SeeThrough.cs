namespace Brotevo;

/// <summary>Hides a secret, or the inside of a big fish, until Kiro goes behind it.</summary>
sealed class SeeThrough(SceneObject cover) : Component, IContactListener
{
    /// <summary>Of the water too.</summary>
    public const int InFront = 11;

    const float Seconds = 0.35f, Middle = 0.55f;

    /// <summary>Draws something in front of Kiro.</summary>
    public static SceneObject Cover(SceneObject it)
    {
        Visual look = it.Find<Visual>()!;
        SkiaSharp.SKRect room = look.Bounds;
        float scale = look.Object == it ? 1 : look.Object.Scale.X;
        it.Order = InFront;
        it.Add(new SceneObject("Behind", at: (room.MidX * scale, -room.MidY * scale), layer: Layers.Still)
        {
            new BoxCollider(new Vector2(room.Width, room.Height) * scale * Middle), new SeeThrough(it),
        });
        return it;
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == Tags.PLAYER_TAG) cover.FadeTo(0, Seconds).Then(cover.Destroy);
    }
}
