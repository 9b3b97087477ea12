namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Brings what is wanted to the funnel, and now and then something spoiled to the bin.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<TV2_GrapeManager>() is { Lifes: > 0 and < TV2_GrapeManager.Lives };

    public void Play(IHand hand)
    {
        if (Scenes.Find<TV2_GrapeManager>() is not { IsPlaying: true }) return;
        DragPiece[] near = [.. Scenes.FindAll<DragPiece>().Where(piece => piece.canClick && MathF.Abs(piece.Object.X) < 560 && piece.Goal is not null)];
        DragPiece? best = near.OrderBy(piece => piece.Object.Get<TV2_Item>().IsCorrect ? 0 : 1).FirstOrDefault();
        if (best is not null && hand.CanTap(best.Object)) hand.Drag(best.Object, best.Goal!.Object);
    }
}
