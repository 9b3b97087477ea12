namespace Kelmo.Games.Videira1.Game2;

/// <summary>A branch on Kiro's way: dry, or with grapes. It shines while he can reach it.</summary>
/// <param name="grapeFinalPosition">The counter to which bunches fly.</param>
sealed class VR1_Item(EventDispatcher events, bool isGrape, Func<Vector2> grapeFinalPosition) : Component
{
    /// <summary>Seen from the middle of the screen: what sinks below it has been left.</summary>
    const float CatchLine = -3.4f;

    static readonly Template SparkleEffect = Bursts.Stars();

    readonly SceneObject glow = new Prop(Pictures.Glow, name: "Glow", active: false),
        look = new Prop(isGrape ? Pictures.GrapeBranch : Pictures.DryBranch, name: "Look"),
        picked = new Prop(Pictures.PickedBranch, name: "Picked", active: false),
        bunch = new Prop(Pictures.Grapes, at: (34, -112), scale: 0.86f, name: "Bunch", active: false),
        cross = new Prop(Ui.Wrong, at: (0, -20), scale: 1.8f, name: "Wrong", active: false, order: 3) { new PopIn(seconds: 0.25f) };

    public bool IsGrape => isGrape;

    /// <summary>Neither handled nor missed yet.</summary>
    public bool IsThere { get; private set; } = true;

    public bool IsNear { set => glow.Active = value; }

    public SceneObject At(Vector2 place) => new(isGrape ? "Grapes" : "Dry branch", place) { this, glow, look, picked, bunch, cross };

    public void Fall()
    {
        Spoil();
        Object.TurnTo(Chance.Between(15, 45), 0.5f);
        Object.MoveTo(Object.Position - new Vector2(0, 20), 2, Ease.InQuad).Then(() => Object.Active = false);
    }

    /// <summary>Only the bunch flies; the branch stays on the vine.</summary>
    public void FlyToCounter()
    {
        Spoil();
        look.Active = false;
        picked.Active = bunch.Active = true;
        Object.Order = 1;                                              // past Kiro, not behind him
        Vector2 from = bunch.WorldPosition;
        SparkleEffect.Copy(Object, at: from);
        bunch.Animate(0.5f, part => bunch.WorldPosition = Vector2.Lerp(from, grapeFinalPosition(), part)).Then(() => bunch.Active = false);
    }

    /// <summary>It was touched with the wrong tool, and stays on the vine.</summary>
    public void Refuse()
    {
        Spoil();
        cross.Active = true;
        Object.ShakePosition(0.1f, 0.4f);
        Object.Later(1.2f, () => cross.Active = false);
    }

    protected override void OnFrame()
    {
        if (!IsThere || Object.Y > Camera.Position.Y + CatchLine) return;
        Spoil();
        events.Emit(new OnGroundCollision());
    }

    /// <summary>It can't be handled or missed any more.</summary>
    void Spoil()
    {
        IsThere = false;
        glow.Active = false;
    }
}
