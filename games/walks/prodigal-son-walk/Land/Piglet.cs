namespace Kelmo.Games.OFilhoProdigo;

/// <summary>From the sty it trots after the son all the way home, exactly where he went. It fears nobody.</summary>
public sealed class Piglet : SceneObject
{
    public static readonly Animal Look = Animals.Pig with { Size = 0.62f, HeadSize = 1.15f, Length = 0.9f };

    public Piglet(SceneObject son) : base("Piglet", son.Position - new Vector2(0.9f, 0))
    {
        Add(new Trots(son));
        Add(new ByHeight());
        Add(new SceneObject("Look", at: (0, -0.25f), scale: 0.75f * Field.Pixel) { new AnimalView(Look) });
    }

    sealed class Trots(SceneObject son) : Component
    {
        /// <summary>So far behind him, and from one remembered place to the next.</summary>
        const float Behind = 0.95f, Step = 0.15f;

        readonly Queue<Vector2> way = [];
        Vector2 last;

        protected override void OnFirstFrame() => last = son.Position;

        protected override void OnFrame()
        {
            if (!son.Alive()) return;
            if (Vector2.Distance(son.Position, last) > 2) way.Clear();                       // he has begun again elsewhere
            if (Vector2.Distance(son.Position, last) >= Step) way.Enqueue(last = son.Position);
            float speed = FP2_PlayerBehavior.m_moveSpeed * Time.Delta;
            if (way.Count == 0 && Vector2.Distance(son.Position, Object.Position) > 2) Object.Position = son.Position - new Vector2(Behind, 0);
            while (speed > 0 && way.Count * Step > Behind && way.TryPeek(out Vector2 next))
            {
                Vector2 left = next - Object.Position;
                float far = left.Length();
                Object.Position += far <= speed ? left : left / far * speed;
                if (far <= speed) way.Dequeue();
                speed -= far;
            }
        }
    }
}
