namespace Kelmo.Games.Generics;

/// <summary>
/// A last picture to look at, then the party: after so many seconds, or when the child leads on. It comes once. The house leads
/// out of the picture, as on every last screen.
/// <code>scene.Add(..., new Canvas { new PartyAfter(seconds: 10) });</code>
/// </summary>
public sealed class PartyAfter : SceneObject
{
    readonly FirstOnly party = new();

    /// <param name="arrow">Seconds until the green arrow comes.</param>
    /// <param name="byItself">Off where only the child leads on.</param>
    /// <param name="words">Stand above the picture and are said.</param>
    public PartyAfter(float seconds, float arrow = 3, bool byItself = true, string? words = null) : base("Party after")
    {
        if (words is not null)
        {
            var sign = new SpokenSign();
            Add(sign);
            Add(new WhenShown(() => sign.Show(words)));
        }
        Add(TopRow.Home());
        Add(new WhenShown(() =>
        {
            this.Later(byItself ? arrow : seconds, () => Add(new SceneObject("On", WayOn.Corner) { new PopIn(), new WayOn(Begin, at: default) }));
            if (byItself) this.Later(seconds, Begin);
        }));
    }

    /// <summary>Where the party leads in the end: a game may return to its own menu.</summary>
    public string Returns { get; init; } = "GameSelection";

    void Begin()
    {
        if (party.Take()) CongratulationsController.Show(Returns);
    }
}
