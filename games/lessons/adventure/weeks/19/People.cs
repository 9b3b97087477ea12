namespace Brotevo;

/// <summary>Asks nothing: he prays with Kiro, and then the day's way is at its end.</summary>
public sealed class WeekNineteenFinalNpc : GenericFinalNPCBehaviour
{
    public required SceneObject kiro;

    /// <summary>Seconds until Kiro prays, too: Jesus has called him by then.</summary>
    const float PraysAfter = 2;

    protected override void Begin()
    {
        base.Begin();
        Object.Later(PraysAfter, () => kiro.Get<KiroController>().Holds(Gesture.Pray));
    }

    protected override void OnFinishIntroduction() => BaseGameManager.Instance!.HandleFinishGame();
}
