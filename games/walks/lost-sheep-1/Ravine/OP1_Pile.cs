namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Thorns that lie across the way until the box is in its hole.</summary>
public sealed class OP1_Pile : SceneObject
{
    readonly AudioClip OpenSound = Sounds.Effect("door-open");
    readonly SceneObject bar = new("Bar", layer: Field.Layer) { new BoxCollider(Vector2.One), new Body(Moved.ByHand) { Friction = 0 } };
    readonly SceneObject look = new("Look", scale: Field.Pixel);

    public OP1_Pile(Vector2 at) : base("Pile", at, order: Field.OrderAt(at.Y))
    {
        look.Add(new SceneObject("Thorns", scale: 1.2f) { new Image(Pictures.Bramble) });
        Add(bar);
        Add(look);
    }

    public bool IsOpen => !bar.Active;

    public void OnPuzzleCompleted()
    {
        OpenSound.Play();
        bar.Active = false;
        look.ScaleTo(0, 0.6f, Ease.InBack);
    }
}
