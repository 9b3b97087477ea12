namespace Kelmo.Games.Biblia;

/// <summary>An outline in the drawing. When its sticker is there, it grows away, and the sticker rocks gently.</summary>
public sealed class BI_Slot(Picture outline) : Component
{
    const float Grown = 1.5f, Seconds = 0.5f;

    /// <summary>Which sticker belongs here. Two angels are equal.</summary>
    public required int SlotIndex;

    public void Fill()
    {
        var ghost = new Prop(outline);
        Object.Add(ghost);
        ghost.ScaleTo(Grown, Seconds).Then(() => ghost.FadeTo(0, Seconds).Then(ghost.Destroy));
        Object.Child("Thing")!.Add(new Sway(1.6f, 2.4f));
    }
}
