using Kelmo.Games.OvelhaPerdida1.Events;

namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>A bear that is startled by whoever comes too near, and strikes. In the dark one sees its eyes.</summary>
public sealed class OP1_BearBehavior : SceneObject
{
    /// <summary>So near it notices him, and so far its eyes are seen.</summary>
    public const float Notices = 1.5f, Seen = 8;

    const int InFrontOfTheDark = 900;

    /// <summary>Of the middle between its eyes, when it looks to the right.</summary>
    static readonly Vector2 face = new(0.85f, 1.16f);

    readonly OP1_GameManager game;
    readonly Watches watches;

    public OP1_BearBehavior(OP1_GameManager game, Vector2 at, SceneObject shepherd) : base("Bear", at, tag: "Obstacle")
    {
        this.game = game;
        var bear = new Striker(Animals.Bear with { Temper = Temper.Surprised }, new Vector2(0, -0.45f)) { OnHit = Hit };
        Image open = new(Pictures.Eyes), shut = new(Pictures.ShutEyes);
        Add(new Prop(Pictures.BearsGround, at: (0, -0.1f), scale: Field.Pixel, name: "Ground", order: Field.Flat + 1));
        Add(new CircleCollider(0.55f));
        Add(new Body(Moved.ByHand) { Friction = 0 });
        Add(new OP1_OnContact(game));
        Add(bear);
        Add(new SceneObject("Eyes", at: (face.X, face.Y), scale: 1.2f * Field.Pixel, order: InFrontOfTheDark) { open, shut });
        Add(watches = new Watches(game, shepherd, bear, open, shut));
    }

    void Hit()
    {
        if (!watches.WasRunInto) game.EventDispatcher.Emit(new EventCollision { SceneItem = this });
    }

    sealed class Watches(OP1_GameManager game, SceneObject shepherd, Striker bear, Image open, Image shut) : Component, IContactListener
    {
        const float Lit = 2.6f, Blinks = 3.1f, ABlink = 0.14f;

        float time;

        /// <summary>While its paw was up. That cost a heart already, and the paw doesn't take another.</summary>
        public bool WasRunInto { get; private set; }

        public void OnContactBegin(Collider other) => WasRunInto |= bear.IsStriking && other.Object.Tag == "Player";

        protected override void OnFrame()
        {
            WasRunInto &= bear.IsStriking;
            if (!shepherd.Alive()) return;
            float far = Vector2.Distance(shepherd.Position, Object.Position);
            time += Time.Delta;
            bool isShut = time % Blinks < ABlink;
            open.Object.X = bear.FacesLeft ? -face.X : face.X;
            open.Object.Alpha = bear.IsStriking ? 0 : Math.Clamp(far - Lit, 0, 1) * Math.Clamp(Seen - far, 0, 1);
            (open.Enabled, shut.Enabled) = (!isShut, isShut);
            if (far < Notices && game.GameRunning) bear.Strike(shepherd.Position);
        }
    }
}
