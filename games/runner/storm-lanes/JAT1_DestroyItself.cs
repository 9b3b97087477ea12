namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The white flash of a hit. When it has faded after the last heart, the game is over.</summary>
public sealed class JAT1_DestroyItself(Flash light) : Component
{
    const float Seconds = 0.5f;

    readonly FirstOnly end = new();

    public void Play()
    {
        light.Now(seconds: Seconds);
        Object.Later(Seconds, Replay);
    }

    public void Disable() => light.Active = false;

    public void Replay()
    {
        if (JAT1_HudController.instance.GetLife() <= 0 && end.Take()) Scenes.Load("GameOverModal");
    }
}
