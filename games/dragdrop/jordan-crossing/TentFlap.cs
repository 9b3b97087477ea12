namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Falls over the screen between two tasks, and opens again.</summary>
public sealed class TentFlap : SceneObject
{
    const float Away = 1500, Seconds = 0.5f, Closed = 1.5f;

    public TentFlap() : base("Tent flap", at: (Away, 0), order: 800) =>
        Add([new Prop(Pictures.Flap), new SceneObject("Cover") { new TapArea(1500, 800) }]);

    /// <summary>What changes behind it isn't seen.</summary>
    public void Pass(Action change)
    {
        Close(() =>
        {
            change();
            this.SlideTo(new Vector2(-Away, 0), Seconds).Then(() => X = Away);
        });
    }

    public void Close(Action then)
    {
        this.SlideTo(Vector2.Zero, Seconds);
        this.Later(Closed, then);
    }
}
