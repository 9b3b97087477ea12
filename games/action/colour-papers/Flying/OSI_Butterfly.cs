namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Wants to fly, in whatever colour. Who taps it loses a chance.</summary>
public sealed class OSI_Butterfly : Component
{
    const float Softly = 0.25f;

    public required Template sparkle;
    public required AudioClip wings, touch;

    public void clicked()
    {
        if (!OSI_GameManager.Instance.isPlaying) return;
        touch.Play();
        OSI_UIController.Instance.wrongClick();
        sparkle.Copy(Object.Parent, Object.WorldPosition);
        Object.Destroy();
    }

    /// <summary>In the first level the sign tells what it costs: it is pretty, and everybody would tap it.</summary>
    protected override void OnCreated()
    {
        wings.Play(Softly);
        if (OSI_GameManager.Instance.index_ == 0) Object.Add(DangerSign.Over(height: 96));
    }
}
