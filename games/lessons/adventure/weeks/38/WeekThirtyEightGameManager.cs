using Kelmo.Games.Generics;

namespace Brotevo;

/// <summary>Jonah flees over the sea, on a ship with a deck and sails.</summary>
public sealed class WeekThirtyEightGameManager : StandardWeekManager
{
    /// <summary>The letter of the level where masts stand.</summary>
    const char Mast = 'm';

    /// <summary>High waves; the sails hold.</summary>
    const float Storm = 0.7f;

    internal override void Dress(Scene scene, LevelMap map) => scene.Add(LongShip.On(map, Mast, () => Storm));
}
