namespace Brotevo;

/// <summary>Asks nothing: he prays with Kiro, and then the day's way is at its end.</summary>
public sealed class WeekNineteenFinalNpc : GenericFinalNPCBehaviour
{
    protected override void OnFinishIntroduction() => BaseGameManager.Instance!.HandleFinishGame();
}
