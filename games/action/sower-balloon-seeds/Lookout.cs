namespace Kelmo.Games.Semeador1;

/// <summary>Which bird comes towards Nuva: for the sign at the edge, the hand that helps and the fair player.</summary>
static class Lookout
{
    /// <summary>Between the two heights at which birds fly.</summary>
    const float Between = 2.4f;

    /// <summary>So far away a bird matters, and so far behind it doesn't any more.</summary>
    const float Ahead = 13, Behind = 1.9f;

    /// <summary>The next one that will reach her, at whatever height.</summary>
    public static SceneObject? Bird()
    {
        if (OS1_GameController.Found is not { IsPlaying: true } game) return null;
        SceneObject nuva = game.Nuva.Object;
        return game.Loose.Children
            .Where(it => it.Find<OS1_BirbMovement>() is OS1_BirbMovement bird && Comes(bird, nuva.X, game.Nuva))
            .MinBy(it => MathF.Abs(it.X - nuva.X));
    }

    /// <summary>1 when Nuva is safe above the next bird and not where she is, -1 when she is safe below it.</summary>
    public static int WayAround()
    {
        if (Bird() is not SceneObject bird) return 0;
        int safe = bird.Y > Between ? -1 : 1;
        return OS1_GameController.instance.Nuva.IsHigh == safe > 0 ? 0 : safe;
    }

    static bool Comes(OS1_BirbMovement bird, float x, OS1_NuvaMovement nuva)
    {
        float way = bird.Object.X - x, closing = nuva.m_hSpeed * nuva.m_direction - (bird.m_left ? -bird.m_speed : bird.m_speed);
        return MathF.Abs(way) < Behind || (MathF.Abs(way) < Ahead && way * closing > 0);
    }
}
