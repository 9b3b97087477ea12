namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>
/// Clouds and gloom over the left side of the screen. The more has been built, from 0 to 1, the further they have gone: with every
/// letter the sunshine comes nearer. They stay on their side of the river when the view looks ahead.
/// </summary>
sealed class GreyWeather : SceneObject
{
    const float AtFirst = 120, Way = 1450, Pace = 0.8f;

    static readonly Picture gloom = Pen.Draw(pen =>
    {
        SKColor grey = Mix(Denim, Lilac, 0.3f);
        SKColor full = Clear(grey, 0.4f);
        pen.At(0, 0, 1, () => pen.Gradient(Shape.Box(-370, -420, 740, 1380, 0), -420, 960, Clear(grey, 0), Clear(grey, 0.3f), full, full, full, full), degrees: 90);
    });

    float shown;

    public GreyWeather(Func<float> built, Func<float>? ahead = null) : base("Grey weather")
    {
        var veil = new SceneObject("Veil")
        {
            new Prop(gloom),
            new Prop(StormClouds.Near, at: (-640, 330), scale: 1.1f) { new Sway(0.6f, 5) },
            new Prop(StormClouds.Dark, at: (-180, 350), scale: 0.9f) { new Sway(0.6f, 4) },
            new Prop(StormClouds.Near, at: (90, 322), scale: 0.6f) { new Sway(0.8f, 3) },
        };
        Add(veil);
        Add(new EachFrame(() =>
        {
            shown = Smooth.Approach(shown, built(), Pace);
            veil.X = AtFirst - Way * shown - (ahead?.Invoke() ?? 0);
        }));
    }
}
