namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Falls over the screen between two tasks, and opens again.</summary>
public sealed class TentFlap : SceneObject
{
    const float Away = 1500, Seconds = 0.5f, Closed = 1.5f;

    /// <param name="opens">It was closed in the scene before.</param>
    public TentFlap(bool opens) : base("Tent flap", at: (opens ? 0 : Away, 0), order: 800)
    {
        Add([new Prop(Pictures.Flap), new SceneObject("Cover") { new TapArea(1500, 800) }]);
        if (opens) Open();
    }

    /// <summary>What changes behind it isn't seen.</summary>
    public void Pass(Action change)
    {
        Close(() =>
        {
            change();
            Open();
        });
    }

    public void Close(Action then)
    {
        this.SlideTo(Vector2.Zero, Seconds);
        this.Later(Closed, then);
    }

    void Open() => this.SlideTo(new Vector2(-Away, 0), Seconds).Then(() => X = Away);
}
