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
        scene.Add(DarkWater(map, (int)bow));
    }

    /// <summary>The storm's water clears up on the way down into the sea: else two blues would meet at the bow.</summary>
    static Prop DarkWater(LevelMap map, int bow)
    {
        const float Wide = 11, Before = 0.6f, Below = 0.35f;
        const int BehindAll = -8;
        int top = 1;
        while (map[bow + 1, top] == Sign.Water) top++;
        float wide = Wide * LevelScene.PerPlace, high = top * LevelScene.PerPlace;
        SKColor dark = Mix(Lake, Denim, 0.35f);
        SKColor[] colours = [dark, Clear(dark, 0.8f), Clear(dark, 0.35f), Clear(dark, 0)];
        Picture water = Pen.Draw(pen => pen.At(0, 0, 1, () => pen.Gradient(Shape.Box(-high, 0, high, wide, 0), 0, wide, colours), degrees: -90));
        return new Prop(water.In(Daylight.Storm), at: (bow - Before, top - Below), scale: LevelScene.Pixel, order: BehindAll, name: "Dark water");
    }

    /// <summary>They lie down at the bow, where he dives into the sea: else it would begin with a step.</summary>
    static float Waves(float toBow)
    {
        const float From = 12, To = 25, High = 0.8f;
        return High * Math.Clamp((toBow - From) / (To - From), 0, 1);
    }
}
