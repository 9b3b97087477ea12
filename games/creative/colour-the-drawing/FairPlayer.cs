namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Brings each picture the drop of its colour.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<ACERTEASCORES_LevelController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<ACERTEASCORES_LevelController>() is { canPickColor: true } level) hand.Drag(level.Right, level.picture);
    }
}
