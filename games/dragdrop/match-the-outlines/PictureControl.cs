namespace Kelmo.Games.AcerteAsCores;

/// <summary>A picture on the sill. Brought to its outline it counts and comes back; it can be dragged again.</summary>
public sealed class PictureControl(Thing thing, SceneObject look) : Component, IHoverable
{
    readonly AudioClip moveOver = Sounds.Effect("tap");

    public Thing Thing => thing;

    public void OnEnter(Pointer pointer)
    {
        if (Input.AnythingHeld) return;
        moveOver.Play(0.8f);
        look.ScaleTo(new Vector2(1.1f), 0.1f);
    }

    public void OnLeave(Pointer pointer) => look.ScaleTo(Vector2.One, 0.1f);
}
