namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>White crests far behind the lanes, where nobody takes them for a danger.</summary>
static class Crests
{
    /// <summary>Between the friends' boat and the farthest lane.</summary>
    const int Layer = 2;

    /// <summary>How large a unit of the circling crests is here: like the sky, they count ten from the lower to the upper edge.</summary>
    const float Unit = StormSky.Unit / GameScene.Pixel;

    public static void FarOut(Water sea)
    {
        var all = new SceneObject("Crests", scale: Unit) { Circling(-6.2f, -1.15f), Circling(-0.6f, -1.3f), Circling(7.4f, -1.2f) };
        Float(all, sea);
    }

    /// <summary>Jesus pushes these aside when he comes.</summary>
    public static List<SceneObject> InHisWay(Water sea)
    {
        List<SceneObject> all = [Swaying(90, -80), Swaying(420, -74)];
        foreach (SceneObject wave in all) Float(wave, sea);
        return all;
    }

    /// <summary>Still water has no crests.</summary>
    static void Float(SceneObject crest, Water sea)
    {
        crest.Add(new EachFrame(() => crest.Alpha = sea.Heave));
        sea.Put(crest, Layer, width: 0);
    }

    static Prop Circling(float x, float y) => new(Pictures.Crest, at: (x, y), scale: 1 / Unit) { new JAT1_WaveMovement() };

    static Prop Swaying(float x, float y) => new(Pictures.Crest, at: (x, y)) { new JAT1_ObstacleScript { m_isWave = true } };
}
