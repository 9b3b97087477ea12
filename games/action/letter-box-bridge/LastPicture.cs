namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Kiro dances over the bridge of words, and the grey bank behind him begins to bloom. Or the sun shines where he can't go yet.</summary>
static class LastPicture
{
    /// <summary>The party's stars are above the bridge.</summary>
    const float Low = Valley.Ground - 80;

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Jerusalem),
        new GreyWeather(() => 0.68f),
        Across(Quote.All[1]),
        new SceneObject("Flowers") { Enumerable.Range(0, 5).Select(i => Gorge.Flower(i, new(i * 52 - 620, Low), after: i * 0.5f + 0.5f)) },
        new Person(Cast.Kiro, at: (-300, Low), scale: 1.6f, Gesture.Cheer),
        new Person(Cast.Nuva, at: (310, Low), scale: 1.6f, Gesture.Cheer));

    /// <summary>The sun shines on the other side, where he can't go any more.</summary>
    public static Why TooLate() => new(Why.Time,
        new Prop(Scenery.Jerusalem, scale: 0.5f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (90, Why.Ground), scale: 1.1f, Gesture.Sit));

    /// <summary>His hair stands on end.</summary>
    public static Why Shocked() => new(Why.Hearts,
        new Prop(Scenery.Jerusalem.In(Daylight.Storm), scale: 0.5f),
        new Prop(Pictures.Shocked[0], at: (105, Why.Ground), scale: 0.85f) { new Sway(3, 0.4f) },
        new Prop(Pictures.RedBox, at: (240, Why.Ground + 40)));

    static SceneObject Across(Quote quote)
    {
        float width = quote.Letters.Count * Valley.Plank + quote.Gaps[^1] * Valley.Space, left = -width / 2;
        SceneObject bridge = Gorge.Gap(left, -left, at: new(0, Low - Valley.Ground));
        for (int i = 0; i < quote.Letters.Count; i++)
        {
            float x = left + (i + 0.5f) * Valley.Plank + quote.Gaps[i] * Valley.Space;
            bridge.Add(new Prop(Pictures.Box(quote.Letters[i]), at: (x, Valley.Ground - Valley.Plank / 2), scale: Valley.Plank / Pictures.BoxWidth));
        }
        return bridge;
    }
}
