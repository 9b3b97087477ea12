namespace Kelmo.Games.LoavesAndFishes;

/// <summary>A cloud over the boy's head with what he wants now. It jumps when that changes.</summary>
public sealed class Thought : SceneObject
{
    const float Large = 1.25f;

    readonly Image thing = new();

    public Thought(Vector2 at) : base("Thought", at, scale: 0.88f, active: false)
    {
        Add(new Prop(Pictures.Thought));
        Add(new SceneObject("Thing", scale: Large) { thing });
    }

    public void Of(Kind kind)
    {
        thing.Picture = Pictures.Of(kind);
        Active = true;
        this.PunchScale(new Vector2(0.4f), 0.8f, vibrato: 4);
    }
}
