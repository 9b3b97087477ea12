namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>A card that may be a special one; then it is heard when its face comes up.</summary>
public sealed class JRL1_CardScript : MemoryCard
{
    readonly AudioClip m_kiro = Sounds.Effect("harp-up"), m_grumo = Sounds.Effect("boing"), m_clock = Sounds.Effect("bell");

    protected override IMemoryTable Table => JRL1_GameController.instance;

    public override void ChangeToFrontSide()
    {
        base.ChangeToFrontSide();
        AudioClip? own = GetIndex() switch
        {
            JRL1_GameController.Kiro => m_kiro,
            JRL1_GameController.Grumo => m_grumo,
            JRL1_GameController.Clock => m_clock,
            _ => null,
        };
        own.Play(0.7f);
    }
}
