namespace Kelmo.Games.Generics;

/// <summary>
/// The white flash of a hit. When it has faded and nothing is left to lose, the scene of a lost game comes.
/// <code>var hit = new HitFlash(flash, isOver: () => lives == 0, "GameOver");</code>
/// </summary>
public class HitFlash(Flash light, Func<bool> isOver, string lost) : Component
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
        if (isOver() && end.Take()) Scenes.Load(lost);
    }
}
