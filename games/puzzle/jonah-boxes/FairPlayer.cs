namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Walks behind the next box that must move, and pushes it; at last through the gate.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Scenes.Find<Lookout>() is not Lookout lookout || lookout.Ahead is null || !hand.CanTap("Cross") || Lookout.Boxes.Any(box => box.IsMoving)) return;
        SceneObject jonah = Scenes.Find<HJ2_PlayerBehaviour>()!.Object;
        Push? next = lookout.Ahead is [Push first, ..] ? first : null;
        Vector2 goal = next is Push push ? Field.Middle(push.From.X, push.From.Y) : Scenes.Find("Way out")!.WorldPosition;
        if (!lookout.Ways.Walk(hand, jonah, goal) && next is Push now) hand.Press(KeyTo(now.AsideX, now.Up), 0.2f);
    }

    static Key KeyTo(int aside, int up) => aside > 0 ? Key.Right : aside < 0 ? Key.Left : up > 0 ? Key.Up : Key.Down;
}
