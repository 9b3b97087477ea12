namespace Kelmo.Games.SonhosDeJose2;

/// <summary>Spells the answer: from each letter straight to the next.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<SJ2_UIController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<SJ2_UIController>() is not { Waits: true } ui) return;
        if (ui.spawner.Children is not [SJ2_LevelController figure] || !hand.CanTap(figure)) return;
        int from = Math.Max(0, figure.index - 1);
        hand.Drag(Camera.ToScreen(figure.Rings[from].WorldPosition), Camera.ToScreen(figure.Rings[from + 1].WorldPosition));
    }
}
