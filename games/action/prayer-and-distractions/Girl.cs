namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>She kneels and prays. While somebody disturbs her, she opens her eyes.</summary>
sealed class Girl : SceneObject
{
    readonly Person praying = new(Cast.PrayingChild, gesture: Gesture.Kneel), disturbed = new(Cast.PrayingChild with { Mood = Mood.Surprised }, gesture: Gesture.Kneel);

    public Girl(float x, float y, float scale, Func<bool>? isDisturbed = null) : base("Girl", at: (x, y), scale)
    {
        Add([praying, disturbed]);
        Add(new EachFrame(() => praying.Active = !(disturbed.Active = isDisturbed?.Invoke() == true)));
    }
}
