namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>The hands of Bartimaeus, below the tablets that lie on the mat. The nearer one goes along with the tablet that is touched.</summary>
sealed class Hands : SceneObject
{
    /// <summary>So far below the middle of the lowest tablets they end, so that no dots are hidden.</summary>
    const float Below = 170;

    const float Aside = 300, Reach = 190, Lift = 12;

    public Hands(Func<IReadOnlyList<SceneObject>> tablets) : base("Hands", order: 30)
    {
        SceneObject[] hands = [.. new[] { -1, 1 }.Select(side => new Prop(Pictures.Hand, at: (side * Aside, -400), flip: side > 0, name: "Hand"))];
        Add(hands);
        Add(new EachFrame(() =>
        {
            if (tablets().Count == 0) return;
            SceneObject? touched = tablets().FirstOrDefault(tablet => tablet.Get<DragPiece>().IsHeld);
            float lowest = tablets().Except([touched]).Min(tablet => tablet!.WorldPosition.Y);
            foreach (SceneObject hand in hands)
            {
                float side = hand == hands[0] ? -1 : 1;
                Vector2 goal = new(side * Aside, lowest - Below);
                if (touched is not null && touched.WorldPosition.X * side > 0) goal += new Vector2(Math.Clamp(touched.WorldPosition.X - goal.X, -Reach, Reach), Lift);
                hand.Position = Vector2.Lerp(hand.Position, goal, MathF.Min(1, Time.Delta * 7));
            }
        }));
    }
}
