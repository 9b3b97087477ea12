namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Looks behind the gates, then moves the one that helps.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Looks = 1;

    public bool? HasErred => HN2_GameManager.HasErred;

    public void Play(IHand hand)
    {
        if (Scenes.Find<HN2_GameManager>() is not { Current.IsOn: true } game || Solver.Next(game.Current) is not Gate gate || !hand.CanTap(gate.Object)) return;
        Move(hand, gate);
        hand.Wait(Looks);
    }

    /// <summary>Taps it, or slides it as far as it goes.</summary>
    public static void Move(IHand hand, Gate gate)
    {
        Vector2 middle = Camera.ToScreen(gate.Object.Find<Image>()!.Middle);
        if (gate is HN2_GateClickBehaviour) hand.Tap(gate.Object);
        else hand.Drag(middle, middle + new Vector2(gate is HN2_GateDragBehaviour ? gate.Way.X - 20 : -150, 0), seconds: 1.2f);
    }
}
