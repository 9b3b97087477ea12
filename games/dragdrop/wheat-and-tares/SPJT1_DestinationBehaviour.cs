namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>The basket or the oven. After a wrong sheaf it is broken for a while and takes nothing.</summary>
public sealed class SPJT1_DestinationBehaviour : Component
{
    const float RepairSeconds = 5;

    readonly AudioClip right = Sounds.Effect("right"), wrong = Sounds.Effect("crash"), mended = Sounds.Effect("hammer");

    /// <summary>Whole, with the place that takes sheaves; and broken.</summary>
    public required SceneObject m_good, m_bad;

    /// <summary>Runs empty until it is repaired.</summary>
    public required Image m_timer;

    /// <summary>What is seen when it got the right thing.</summary>
    public required Action Thank { get; init; }

    public required Action Count { get; init; }

    float repair;

    public void Take(DragPiece sheaf)
    {
        sheaf.Object.MoveTo(Object.WorldPosition + new Vector2(0, 50), 0.25f);
        sheaf.Object.ScaleTo(Vector2.Zero, 0.25f).Then(sheaf.Object.Destroy);
        right.Play(0.7f);
        Object.PunchScale(new Vector2(0.08f, -0.08f), 0.35f);
        Thank();
        Count();
        SPJT1_KiroSays.Found?.ChangeKiroSpeech();
    }

    public void Refuse(DragPiece sheaf)
    {
        sheaf.Object.Destroy();
        wrong.Play(0.6f);
        repair = RepairSeconds;
        Show(isBroken: true);
        SPJT1_KiroSays.Found?.ChangeKiroSpeech();
        SPJT1_HudController.instance.AddError();
    }

    protected override void OnFrame()
    {
        if (repair <= 0) return;
        repair -= Time.Delta;
        m_timer.Fill = repair / RepairSeconds;
        if (repair > 0) return;
        mended.Play(0.6f);
        Show(isBroken: false);
    }

    void Show(bool isBroken) => (m_good.Active, m_bad.Active) = (!isBroken, isBroken);
}
