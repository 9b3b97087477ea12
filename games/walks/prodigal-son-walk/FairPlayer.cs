namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Waits where nothing ever comes, and runs to the next such place when the way there is free.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>So far ahead it looks: by then everything has come round once.</summary>
    const float Longest = 10, Look = 0.1f, Spare = 0.2f;

    const float Speed = FP2_PlayerBehavior.m_moveSpeed;

    public void Play(IHand hand)
    {
        if (!hand.CanTap("Cross") || Scenes.Find<LevelClock>() is not LevelClock level) return;
        if (Scenes.Find<FP2_PlayerBehavior>() is not { IsGone: false, Object: SceneObject son }) return;
        Vector2 here = son.Position;
        SceneObject? goal = Scenes.Find("Heart") ?? Scenes.Find("Exit") ?? Scenes.Find("Seen");
        IReadOnlyList<(int X, int Y)> way = level.Ways.Find(here, goal!.WorldPosition);
        if (way.Count == 0) return;
        IDanger[] dangers = [.. Scenes.FindAll<Component>().OfType<IDanger>()];
        (int X, int Y) at = Ways.PlaceOf(here), to = (way[0].X - at.X, way[0].Y - at.Y);
        int straight = way.TakeWhile((place, i) => place == (at.X + to.X * (i + 1), at.Y + to.Y * (i + 1))).Count();
        for (int far = straight; far > 0; far--)
        {
            Vector2 stop = Field.Middle(way[far - 1].X, way[far - 1].Y);
            if ((far < way.Count && !IsCalm(stop)) || !IsFree(stop, 0) || !IsFree(stop, hand.Late / 2) || !IsFree(stop, hand.Late + Spare)) continue;
            Key key = to.X > 0 ? Key.Right : to.X < 0 ? Key.Left : to.Y > 0 ? Key.Up : Key.Down;
            hand.Press(key, seconds: MathF.Abs(Vector2.Dot(stop - here, new Vector2(to.X, to.Y))) / Speed);
            return;
        }

        bool IsCalm(Vector2 place)
        {
            for (float later = 0; later < Longest; later += Look)
                if (Array.Exists(dangers, danger => danger.Hurts(place, later))) return false;
            return true;
        }

        bool IsFree(Vector2 stop, float late)
        {
            float seconds = Vector2.Distance(here, stop) / Speed;
            for (float t = 0; t <= seconds + Look; t += Look / 2)
                if (Array.Exists(dangers, danger => danger.Hurts(Vector2.Lerp(here, stop, MathF.Min(1, t / seconds)), late + t))) return false;
            return true;
        }
    }
}
