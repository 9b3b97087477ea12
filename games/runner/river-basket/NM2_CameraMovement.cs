namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Carries the camera, the basket and all that goes with them up the river, faster toward the end.</summary>
public sealed class NM2_CameraMovement : Component
{
    /// <summary>Units a second.</summary>
    public float speed = 1;

    /// <summary>Who lives at the banks stays behind.</summary>
    public SceneObject? Shores { get; init; }

    protected override void OnCreated() => Object.Add(new Ride(Drift) { Direction = Vector2.UnitY, Along = Shores });

    float Drift()
    {
        if (!NM2_GameManager.instance.isPlaying || !NM2_MoisesManager.instance.canMove) return 0;
        NM2_UIController clock = NM2_UIController.instance;
        if (clock.GetMinutes() == 1 && clock.GetSeconds() == 30) speed = 1.4f;
        if (clock.GetMinutes() == 0 && clock.GetSeconds() == 30) speed = 2;
        return speed;
    }
}
