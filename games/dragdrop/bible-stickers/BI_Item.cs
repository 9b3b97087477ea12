namespace Kelmo.Games.Biblia;

/// <summary>A sticker. At a wrong place it shakes and rolls home.</summary>
public sealed class BI_Item : Component
{
    const float ShakeSeconds = 0.5f, HomeSeconds = 1, Strength = 20;

    public required int StickerIndex;

    /// <summary>Its size on the strip. It is made in its full size, so that nothing need be painted when it is picked up.</summary>
    public required float small;

    public void OnWrongDrop()
    {
        Object.Mark(false);
        Object.ShakeAngle(Strength, ShakeSeconds).Then(() => Object.Change(0, 360, HomeSeconds, angle => Object.Angle = angle % 360, Ease.OutCubic));
    }

    protected override void OnFirstFrame() => Object.Scale = new Vector2(small);
}
