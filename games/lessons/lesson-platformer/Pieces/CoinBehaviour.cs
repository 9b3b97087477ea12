using Kelmo.Games.LessonPlatformer;
using PlayerScripts;

/// <summary>A single coin beside the way rings, sparkles and is gone. Letters of a word are counted; it isn't.</summary>
public sealed class CoinBehaviour : Component, IContactListener
{
    const float Sparkling = 1;

    static readonly Template spark = Bursts.Stars(Looks.Pixel);
    static readonly AudioClip coinSound = Sounds.Effect("coin");

    bool isTaken;

    public required SceneObject Look { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (isTaken || other.Object.Find<PlayerCollider>() is null) return;
        isTaken = true;
        AudioController.Instance.Play(coinSound, AudioController.SoundType.SoundEffect2D);
        Look.Active = false;
        spark.Copy(Object, at: Object.WorldPosition);
        Run(End());
    }

    IEnumerator<Wait> End()
    {
        yield return Wait.Seconds(Sparkling);
        Object.Destroy();
    }
}
