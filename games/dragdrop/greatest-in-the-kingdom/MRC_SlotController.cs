namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>A place on the turntable for a head, a body or legs.</summary>
sealed class MRC_SlotController(MRC_Item.BodyPart part) : Component
{
    public MRC_Item.BodyPart SlotPart => part;

    /// <summary>The wanted person's own part is in it. Until then other people's may lie there.</summary>
    public bool HasItem { get; set; }

    public bool Takes(SceneObject card) => !HasItem && card.Get<MRC_Item>().Part == part;
}
