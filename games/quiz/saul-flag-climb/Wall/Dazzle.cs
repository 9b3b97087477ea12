namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Golden rays burst from the flag that Kiro takes. For a moment everything but him is pale with light; then the colours come back.</summary>
sealed class Dazzle : SceneObject
{
    const float Rises = 0.12f, Stays = 0.6f, Sinks = 0.8f, Strength = 0.6f;

    static readonly ColourShift pale = new(Light: 0.3f);

    readonly SceneObject
        behind = new Prop(Pictures.Rays, at: (0, Wall.Low), scale: Wall.Pixel) { Order = -10 },
        before = new("Before", order: 20) { new Curtain(Mix(Sun, Milk, 0.6f)) { Touchable = false } };
    readonly SceneObject[] lit;

    /// <param name="lit">Whoever stands before the land.</param>
    public Dazzle(params SceneObject[] lit) : base("Dazzle", active: false)
    {
        this.lit = lit;
        Add(behind);
        Add(before);
    }

    public void Now()
    {
        Active = true;
        this.Change(0, 1, Rises, Shine).Then(() =>
        {
            Bleach(pale);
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
        foreach (Visual visual in lit.Where(it => it.Alive()).SelectMany(it => it.Tree()).SelectMany(it => it.Components.OfType<Visual>())) visual.Shift = shift;
    }
}
