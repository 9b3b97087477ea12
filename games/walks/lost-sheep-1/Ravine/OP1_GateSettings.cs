namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>The wind moves the gate: now and then it creaks half shut and swings open again, so that one hears it in the dark.</summary>
public sealed class OP1_GateSettings(Image look, Func<float, Picture> gate) : Component
{
    const float TimeToClose = 7, Shut = 0.5f, Volume = 0.3f;

    readonly AudioClip OpenGate = Sounds.Effect("door-open"), CloseGate = Sounds.Effect("door-close");

    protected override void OnFirstFrame() => Object.Every(TimeToClose, () =>
    {
        if (!Camera.Area.Contains(Object.WorldPosition)) return;
        CloseGate.Play(Volume);
        look.Picture = gate(0.5f);
        Object.Later(Shut, () =>
        {
            OpenGate.Play(Volume);
            look.Picture = gate(1);
        });
    });
}
