/*
 * Makes at most one move per call and looks up the vases anew each time, because they ride.
 * Watering comes before planting; without jars there is nothing to plant.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>Waters what is thirsty, and plants each seed in a free vase of its colour.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// Vases further than this from the middle are left alone.
    /// </summary>
    const float Seen = 500;

    public bool? HasErred => Scenes.Find<PDT1_GameController>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (!PDT1_GameController.IsPlaying) return;
        PDT1_GameController game = PDT1_GameController.instance;
        PDT1_VaseScript[] vases = [.. Scenes.FindAll<PDT1_VaseScript>().Where(vase => MathF.Abs(vase.Object.WorldPosition.X) < Seen)];
        if (game.GetLevel() > 0 && vases.FirstOrDefault(vase => vase.IsThirsty) is PDT1_VaseScript thirsty)
        {
            // A thirsty vase that can't be tapped yet still ends the turn: no seed is planted
            // meanwhile.
            if (hand.CanTap(thirsty.Object)) hand.Tap(thirsty.Object);
        }
        else if (vases.FirstOrDefault(vase => vase.CheckIfAvailable()
            && game.m_seeds.Count > 0 && !game.m_seeds[vase.Getindex()].IsEmpty) is PDT1_VaseScript free && hand.CanTap(game.m_seeds[free.Getindex()].Object))
            hand.Drag(game.m_seeds[free.Getindex()].Object, free.Object);
    }
}
