using GamesCommon.Generics;

namespace Kelmo.Games.Casamento1;

/// <summary>Goes along with Kiro, and tells what was tapped in the street.</summary>
public sealed class PBC1_CameraController : Component
{
    public required SceneObject m_target;
    public float m_offsetX = -Street.KiroX;

    readonly CameraRaycaster m_raycaster = new() { TriggerMask = LayerMask.Of(Street.Windows) };

    protected override void OnCreated()
    {
        Object.Add(m_raycaster);
        Follow();
    }

    protected override void OnFrame()
    {
        if (!Input.AnythingPressed || PBC1_GameManager.Instance.IsOver) return;
        foreach (Pointer finger in Input.Touches)                     // one thumb may lie on the button for jumps
            if (finger.WentDown && !finger.IsOverInterface && m_raycaster.Raycast(finger.ScreenPosition) is Hit hit)
                PBC1_GameManager.Instance.Dispatcher.Emit(new OnRaycastHit(hit.Collider.Object));
    }

    protected override void OnAfterFrame() => Follow();

    void Follow() => Camera.Position = new Vector2(m_target.DrawnPosition.X + m_offsetX, Camera.Position.Y);
}
