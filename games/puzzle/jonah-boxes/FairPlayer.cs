namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Walks behind the next box that must move, and pushes it; at last through the gate.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Near = 0.13f;

    public void Play(IHand hand)
    {
        if (Scenes.Find<Lookout>() is not Lookout lookout || lookout.Ahead is null || !hand.CanTap("Cross") || Lookout.Boxes.Any(box => box.IsMoving)) return;
        (int X, int Y) goal = lookout.Ahead is [Push next, ..] ? next.From : Place(Scenes.Find("Way out")!.WorldPosition);
        Vector2 jonah = Scenes.Find<HJ2_PlayerBehaviour>()!.Object.WorldPosition;
        (int X, int Y) here = Lookout.Jonah, step = here == goal ? here : StepTo(lookout, here, goal);
        Vector2 way = Field.Middle(step.X, step.Y) - jonah;
        if (MathF.Abs(way.X) > Near || MathF.Abs(way.Y) > Near) Walk(hand, way);
        else if (lookout.Ahead is [Push push, ..]) hand.Press(KeyTo(push.AsideX, push.Up), 0.2f);
    }

    /// <summary>First into the middle of the row, so that no box is touched at its corner.</summary>
    static void Walk(IHand hand, Vector2 way)
    {
        bool isAside = MathF.Abs(way.X) > Near && (MathF.Abs(way.X) < MathF.Abs(way.Y) || MathF.Abs(way.Y) <= Near);
        float far = isAside ? way.X : way.Y;
        hand.Press(isAside ? KeyTo(MathF.Sign(far), 0) : KeyTo(0, MathF.Sign(far)), MathF.Abs(far) / 5 - Clock.FrameSeconds);
    }

    static (int X, int Y) Place(Vector2 at) => ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));

    static Key KeyTo(int aside, int up) => aside > 0 ? Key.Right : aside < 0 ? Key.Left : up > 0 ? Key.Up : Key.Down;

    /// <summary>The next place on the shortest way, found from its end.</summary>
    static (int X, int Y) StepTo(Lookout lookout, (int X, int Y) from, (int X, int Y) to)
    {
        var seen = new HashSet<(int, int)> { to };
        var waiting = new Queue<(int X, int Y)>([to]);
        while (waiting.TryDequeue(out var at))
            foreach ((int X, int Y) next in new[] { (at.X + 1, at.Y), (at.X - 1, at.Y), (at.X, at.Y + 1), (at.X, at.Y - 1) })
            {
                if (next == from) return at;
                if (lookout.IsFree(next.X, next.Y) && seen.Add(next)) waiting.Enqueue(next);
            }
        return from;
    }
}
