namespace Brotevo;

/// <summary>Leads a level through which Kiro runs and jumps.</summary>
public abstract class UpdatedBaseGameManager : BaseGameManager
{
    public KiroController m_kiroPlayer = null!;

    /// <summary>There are stars to collect, and a bar that counts them.</summary>
    public bool starHud;

    /// <summary>Makes somebody who does more in this week than talk and ask, by what week.json says that he is.</summary>
    internal virtual NpcBehaviour? Special(Cue cue) => null;

    /// <summary>Adds to the finished level what only this week has: rain, a curtain, somebody who comes later.</summary>
    internal virtual void Dress(Scene scene, LevelMap map) { }

    /// <summary>Not while somebody talks with him, or is about to: who goes on holding an arrow would run out of the picture.</summary>
    bool IsSteered => m_kiroPlayer.m_playerState != KiroController.PlayerStates.Talking;

    public override void OnJumpButton()
    {
        if (IsSteered) m_kiroPlayer.JumpMovement();
    }

    public override void OnLeftButtonPressed() => Steer(left: true);

    public override void OnRightButtonPressed() => Steer(left: false);

    void Steer(bool left)
    {
        if (IsSteered) m_kiroPlayer.FlipDirection(left);
    }

    protected override void OnCreated()
    {
        Begin(isNewHud: !starHud, isStarHud: starHud);
        m_kiroPlayer.OnNpcCollisionCallback += npc =>
            ComesDown.To(npc.MeetingPlace ?? m_kiroPlayer.Object.WorldPosition, m_kiroPlayer, () => OnNpcCollision(npc));
        PlayerInfo.CurrentXP.RuntimeValue = 0;
        PlayerInfo.StarPoints.RuntimeValue = 0;
    }
}
