namespace Kelmo.Games.OBomPastor2;

/// <summary>Lets taps on figures count only between the second card and the end of a round.</summary>
public sealed class OBP2_Raycaster : Component
{
    bool m_canRaycast;

    public bool CanRaycast => m_canRaycast;

    static EventDispatcher Events => OBP2_GameManager.Instance.Dispatcher;

    public void Hit(SceneObject figure)
    {
        if (m_canRaycast) Events.Emit(new OnRaycastHit(figure));
    }

    protected override void OnCreated()
    {
        Events.Subscribe<OnRoundBeginPopupClicked>(_ => m_canRaycast = true);
        Events.Subscribe<OnRoundEnd>(_ => m_canRaycast = false);
        Events.Subscribe<OnGameOverChances>(_ => m_canRaycast = false);
        Events.Subscribe<OnGameOverTime>(_ => m_canRaycast = false);
    }
}
