namespace Cinematics;

/// <summary>Water behind the way, on which somebody can walk, and a wave before him that hides how deep he has sunk.</summary>
sealed class Shore : SceneObject
{
    /// <summary>In places, from the ground upwards: who walks on the water stands so high.</summary>
    public const float Surface = 0.75f;

    const float Deep = 1.5f, Bank = 240, Place = 1 / LevelGround.Pixel, WaveHigh = 34, WaveWide = 140;

    /// <param name="wide">In places.</param>
    public Shore(Vector2 from, float wide, Daylight light) : base("Shore", from)
    {
        float length = wide * Place;
        float down = -Deep * Place, slope = Bank / 2, end = length - Bank;
        SKPath sea = Shape.Svg($"M0 8C{slope} 8 {slope} {down} {Bank} {down}H{end}C{end + slope} {down} {end + slope} 8 {length} 8Z");
        Add(Look("Sea", Pen.Draw(pen =>
        {
            pen.Gradient(sea, -Deep * Place, 0, Mix(Sky, Lake, 0.7f), Mix(Lake, Denim, 0.4f));
            for (int i = 0; i < wide; i++)
                pen.Mark(Shape.Box(i * Place + i * 37 % 50, -Deep * Place + 16 + i * 23 % 74, 40 + i * 31 % 40, 5, 3), Clear(Milk, 0.3f), sea);
        }), Stage.AtSea - 1));
        Add(Look("Wave", Pen.Draw(pen => pen.Inside(sea, () =>
        {
            SKPath wave = Shape.Build(path =>
            {
                path.MoveTo(0, 8);
                for (float x = 0; x < length; x += WaveWide)
                    path.CubicTo(x + 30, -Surface * Place, x + 76, -Surface * Place - WaveHigh, x + WaveWide, -Surface * Place + 8);
                path.LineTo(length, 8);
                path.Close();
            });
            pen.Gradient(wave, -Surface * Place - 20, 0, Mix(Lake, Sky, 0.1f), Mix(Lake, Denim, 0.5f));
        })), Stage.AtSea + 1));

        SceneObject Look(string name, Picture picture, int order) => new(name, scale: LevelGround.Pixel, order: order) { new Image(picture.In(light)) };
    }
}
