namespace Kelmo.Games.Tavurin;

static class VN_Effects
{
    const float Smallest = 10, Largest = 90, PerSecond = 2 / 0.008f;

    /// <summary>A new question grows beyond its size, and then springs back to it.</summary>
    public static void QuestionEffect(SceneObject question, float fontSize)
    {
        question.StopTweens();
        question.Change(Smallest / fontSize, Largest / fontSize, (Largest - Smallest) / PerSecond, size => question.Scale = new Vector2(size))
            .Then(() => question.Scale = Vector2.One);
    }
}
