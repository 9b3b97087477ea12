namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>A light so bright that for a moment only outlines are left; then the colours come back.</summary>
sealed class Dazzle : SceneObject
{
    const float Rises = 0.12f, Stays = 0.6f, Sinks = 0.8f, Strength = 0.8f;

    static readonly ColourShift outlines = new(Saturation: -1, Light: 0.42f);

    readonly SceneObject behind = new("Behind", order: -10), before = new("Before", order: 20);
    readonly SceneObject[] outlined;

    /// <param name="outlined">Whoever stands before the land.</param>
    public Dazzle(params SceneObject[] outlined) : base("Dazzle", active: false)
    {
        this.outlined = outlined;
        foreach (SceneObject veil in new[] { behind, before }) veil.Add(new Curtain(Milk) { Touchable = false });
        Add(behind);
        Add(before);
    }

    public void Now()
    {
        Active = true;
        this.Change(0, 1, Rises, Shine).Then(() =>
        {
            Bleach(outlines);
            before.Alpha = 0;
            this.Later(Stays, Sink);
        });
    }

    void Sink()
    {
        Bleach(default);
        this.Change(1, 0, Sinks, Shine).Then(() => Active = false);
    }

    void Shine(float light) => (behind.Alpha, before.Alpha) = (light, light * Strength);

    /// <summary>Only while the light stands still: to colour so much anew in each frame takes too long.</summary>
    void Bleach(ColourShift shift)
    {
        foreach (Visual visual in outlined.Where(it => it.Alive()).SelectMany(it => it.Tree()).SelectMany(it => it.Components.OfType<Visual>())) visual.Shift = shift;
    }
}
