namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>She kneels and prays. While somebody disturbs her, she opens her eyes.</summary>
sealed class Girl : SceneObject
{
    readonly Person praying = new(Cast.PrayingChild, gesture: Gesture.Kneel),
        disturbed = new(Cast.PrayingChild with { Mood = Mood.Surprised }, gesture: Gesture.Kneel);

    public Girl(float x, float y, float scale, Func<bool>? isDisturbed = null, Func<bool>? talks = null) : base("Girl", at: (x, y), scale)
    {
        praying.View.TalksWhile = talks;
        Add([praying, disturbed]);
        Add(new EachFrame(() => praying.Active = !(disturbed.Active = isDisturbed?.Invoke() == true)));
    }
}

/// <summary>Beside her. Its flame bends when somebody comes near.</summary>
sealed class Candle : SceneObject
{
    const float Large = 1.3f;

    public Candle(float x, float y, Func<float>? draught = null) : base("Candle", at: (x, y), scale: Large)
    {
        Add(new Prop(Pictures.Candle));
        Add(new SceneObject("Flame", at: (0, 86)) { new Flame(draught) });
    }

    /// <summary>The middle of the flame of a candle that stands there.</summary>
    public static Vector2 FlameIn(Vector2 candle) => candle + new Vector2(0, 118 * Large);
}
