using Brotevo;

/// <summary>Is heard once, when Kiro comes near: a sheep says hello.</summary>
public sealed class Triggersound : Component, IContactListener
{
    public AudioClip? m_birdsSong;

    public static void Near(SceneObject animal, AudioClip call) =>
        animal.Add(new SceneObject("Ear", layer: Layers.Still) { new BoxCollider(new Vector2(2, 2)), new Triggersound { m_birdsSong = call } });

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != Tags.PLAYER_TAG) return;
        Object.Remove(Get<BoxCollider>());
        m_birdsSong.Play();
    }
}
