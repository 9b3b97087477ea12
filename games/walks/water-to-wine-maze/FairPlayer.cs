namespace Labirinto;

/// <summary>Watches the wolf, walks when nobody looks, and knows the story.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<GameManager>()?.HasErred ?? false;

    public void Play(IHand hand)
    {
        if (Scenes.Find<QuizController>() is QuizController quiz) quiz.AnswerWith(hand);
        else if (hand.CanTap("Again")) hand.Tap("Again");
        else if (Scenes.Find<GameManager>() is { IsPlaying: true } game) Walk(hand, game);
    }

    static void Walk(IHand hand, GameManager game)
    {
        Lookout lookout = Scenes.Find<Lookout>()!;
        (int X, int Y) at = Ways.PlaceOf(game.m_player.WorldPosition);
        IReadOnlyList<(int X, int Y)> way = lookout.Plan();
        if (!lookout.HasBegun) way = [.. way.SkipWhile(place => place == at)];
        if (way.Count == 0 || way[0] == at)
        {
            hand.Wait(0.1f);
            return;
        }
        (int X, int Y) side = (way[0].X - at.X, way[0].Y - at.Y), to = at;
        foreach (var place in way.TakeWhile(place => (place.X - to.X, place.Y - to.Y) == side)) to = place;
        Vector2 left = Field.Middle(to.X, to.Y) - game.m_player.WorldPosition;
        Key key = side.X > 0 ? Key.Right : side.X < 0 ? Key.Left : side.Y > 0 ? Key.Up : Key.Down;
        hand.Press(key, MathF.Abs(side.X != 0 ? left.X : left.Y) / game.m_player.Find<Stroll>()!.Speed);
    }
}
