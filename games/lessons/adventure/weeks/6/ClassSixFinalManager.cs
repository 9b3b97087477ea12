using TransformaAguaEmVinho;

namespace Brotevo;

/// <summary>The last scene: Kiro stands among the twelve friends, and the doctor takes him home.</summary>
public sealed class ClassSixFinalManager : Component
{
    public required SceneObject m_player;

    public required Vector2 m_spawn;

    public required DrRavevodClassSixBehaviour m_drRavevod;

    protected override void OnCreated()
    {
        m_player.WorldPosition = m_spawn;
        m_player.Get<KiroController>().OnNPCStartTalk();
        AV_TransitionController.Instance.DoOut(() => m_drRavevod.Run(() => BaseGameManager.Instance!.HandleFinishGame(), _ => { }));
    }
}
