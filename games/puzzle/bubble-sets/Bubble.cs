namespace Kelmo.Games.SauloJesus1;

/// <summary>A bubble of one colour. On the board it jumps from cell to cell; what one sees glides after it.</summary>
sealed class Bubble(SignedColour colour) : Component
{
    const float Haste = 16;

    readonly SceneObject look = new Prop(Pictures.Bubbles[colour], name: "Look");
    Vector2 seen;

    public SignedColour Colour => colour;

    /// <summary>There is no room beside it: the button was heard, but it stays.</summary>
    public void Bump() => look.PunchScale(new Vector2(-0.18f, 0.12f), 0.3f);

    protected override void OnCreated()
    {
        Object.Add(look);
        seen = Object.WorldPosition;
    }

    protected override void OnAfterFrame()
    {
        seen = Smooth.Approach(seen, Object.WorldPosition, Haste);
        look.WorldPosition = seen;
    }
}
