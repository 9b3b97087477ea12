using Kelmo.Games.Generics;

namespace Brotevo;

/// <summary>Jonah flees over the sea, on a ship with a deck and sails.</summary>
public sealed class WeekThirtyEightGameManager : StandardWeekManager
{
    /// <summary>The letter of the level where masts stand.</summary>
    const char Mast = 'm';

    internal override void Dress(Scene scene, LevelMap map)
    {
        Stretch ship = map.Stretches.First(it => it.Light == Daylight.Storm);
        float bow = ship.From + ship.Width;
        scene.Add(LongShip.On(map, Mast, () => Waves(bow - m_kiroPlayer.Object.X)));
    }

    /// <summary>They lie down at the bow, where he dives into the sea: else it would begin with a step.</summary>
    static float Waves(float toBow)
    {
        const float From = 12, To = 25, High = 0.8f;
        return High * Math.Clamp((toBow - From) / (To - From), 0, 1);
    }
}
