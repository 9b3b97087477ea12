namespace Brotevo;

/// <summary>Rain that falls wherever a level's light is that of a storm: <c>scene.Add(Downpour.Over(map))</c> in a manager's Dress.</summary>
static class Downpour
{
    static float Unit => CameraFollow.Wider * Camera.HalfHeight / 360;

    public static SceneObject Over(LevelMap map)
    {
        float Strength() => map.StretchAt((int)Camera.Position.X).Light == Daylight.Storm ? 1 : 0;
        return new SceneObject("Downpour") { Weather.Rain(Strength, Unit), new WeatherSound(Strength) };
    }
}
