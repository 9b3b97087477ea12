namespace Kelmo.Games.Biblia;

/// <summary>A sticker. At a wrong place it shakes and rolls home.</summary>
public sealed class BI_Item : Component
{
    const float ShakeSeconds = 0.5f, HomeSeconds = 1, Strength = 20;

    public required int StickerIndex;

    public void OnWrongDrop() =>
        Object.ShakeAngle(Strength, ShakeSeconds).Then(() => Object.Change(0, 360, HomeSeconds, angle => Object.Angle = angle % 360, Ease.OutCubic));
}
