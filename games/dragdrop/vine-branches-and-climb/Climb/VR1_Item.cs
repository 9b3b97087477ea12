namespace Kelmo.Games.Videira1.Game2;

/// <summary>Something that grows on Kiro's way. It shines while he can reach it.</summary>
abstract class VR1_Item(EventDispatcher events, string name, Picture look) : Component
{
    /// <summary>Seen from the middle of the screen: what sinks below it has been left.</summary>
    const float CatchLine = -3.4f;

    readonly SceneObject glow = new Prop(Pictures.Glow, name: "Glow", active: false),
        cross = new Prop(Ui.Wrong, at: (0, -20), scale: 1.8f, name: "Wrong", active: false, order: 3) { new PopIn(seconds: 0.25f) };

    public bool IsGrape => this is VR1_Grape;

    /// <summary>Neither handled nor missed yet.</summary>
    public bool IsThere { get; private set; } = true;

    public bool IsNear { set => glow.Active = value; }

    protected SceneObject Look { get; } = new Prop(look, name: "Look");

    /// <summary>What it becomes, hidden until then.</summary>
    protected virtual SceneObject[] Later => [];

    public SceneObject At(Vector2 place) => new(name, place) { this, glow, Look, Later, cross };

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
    protected void Spoil()
    {
        IsThere = false;
        glow.Active = false;
    }
}
