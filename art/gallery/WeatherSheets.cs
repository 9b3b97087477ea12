namespace Art.Gallery;

static class WeatherSheets
{
    static readonly Screen rain = In("weather-rain", Scenery.Hills.In(Daylight.Storm), Weather.Lightning(() => 1), Weather.Rain(() => 1)),
        fog = In("weather-fog", Scenery.RockyValley.In(Daylight.Dawn), Weather.Fog(() => 0.5f)),
        steam = In("weather-steam", Scenery.Courtyard, Weather.Steam(() => 0.5f)),
        leaves = In("weather-wind", Scenery.Vineyard.In(Daylight.Evening), Weather.Wind(() => 1, Carried.Leaves));

    static readonly Sheet clouds = new("storm-clouds", 420, 240, columns: 2) { typeof(StormClouds) };

    static readonly Sheet carried = new("weather-carried", 80, 80, columns: 8);

    static WeatherSheets()
    {
        foreach (var (name, pictures) in new[] { ("Leaves", Carried.Leaves), ("Petals", Carried.Petals), ("Dust", Carried.Dust) })
            for (int i = 0; i < 8; i++) carried.Add(i == 0 ? name : "", pictures[i]);
    }

    static Screen In(string name, Picture land, params SceneObject[] weather) => new(name, scene =>
    {
        scene.Add(new Prop(land));
        scene.Add(weather);
    }, seconds: 2.2f);
}
