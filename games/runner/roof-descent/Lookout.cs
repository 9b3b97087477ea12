namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>What comes up from below, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    /// <summary>A step aside.</summary>
    const float Step = 0.6f;

    /// <summary>Left, right or up, whatever helps now; nothing while the way is free, or while one is still passing something.</summary>
    public static Vector2 Way()
    {
        if (!JCP2_GameManager.IsRunning || JCP2_GameManager.Found is not JCP2_GameManager game || Scenes.Find("Mat") is not SceneObject mat) return default;
        if (!game.Move.IsMade) return Vector2.UnitX;
        Vector2 aside = default;
        foreach (IDanger danger in game.Dangers)
        {
            Vector2 way = danger.WayAround(mat.Position);
            if (way.Y > 0) return way;                                // who waits has time for the rest
            if (aside == default) aside = way;
        }
        return aside != default && game.Dangers.Any(it => it.WayAround(mat.Position + aside * Step) == -aside) ? default : aside;
    }

    /// <summary>Who will fly across in a moment.</summary>
    public static Flyer? NextFlyer() => Scenes.Find("Mat") is not SceneObject mat ? null
        : JCP2_GameManager.Instance.Dangers.OfType<Flyer>().Where(it => !it.m_fired && it.Object.Y < mat.Y && it.IsNear(mat.Position)).MaxBy(it => it.Object.Y);
}
