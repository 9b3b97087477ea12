namespace Kelmo.Games.Biblia;

/// <summary>An outline in the drawing. When its sticker is there, it grows away, and the sticker rocks gently.</summary>
public sealed class BI_Slot : Component
{
    const float Grown = 1.5f, Seconds = 0.5f;

    public BI_Slot(Picture outline)
    {
        Ghost = new Prop(outline, scale: Grown, active: false);       // painted in the size that it will have
        Ghost.IsFarOff = true;
    }

    /// <summary>Grows away from the slot, on which it lies.</summary>
    public SceneObject Ghost { get; }

    /// <summary>Which sticker belongs here. Two angels are equal.</summary>
    public required int SlotIndex;

    public bool Suits(SceneObject sticker) => sticker.Get<BI_Item>().StickerIndex == SlotIndex;

    public void Fill()
    {
        (Ghost.Active, Ghost.Scale) = (true, Vector2.One);
        Ghost.ScaleTo(Grown, Seconds).Then(() => Ghost.FadeTo(0, Seconds));
        Object.Child("Thing")!.Add(new Sway(1.6f, 2.4f));
    }
}
