namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>A light so bright that for a moment only outlines are left: the land is white, and all colours fade.</summary>
sealed class Dazzle : SceneObject
{
    const float Rises = 0.12f, Stays = 0.55f, Sinks = 0.9f, Fading = 0.6f;
    const int Steps = 12;

    readonly SceneObject[] outlined;
    int shown;

    /// <param name="outlined">Whoever stands before the land.</param>
    public Dazzle(params SceneObject[] outlined) : base("Dazzle", active: false, order: -10)
    {
        this.outlined = outlined;
        Add(new Curtain(Milk) { Touchable = false });
    }

    public void Now()
    {
        Active = true;
        this.StopTweens();
        this.Change(0, 1, Rises, Shine).Then(() => this.Later(Stays, () => this.Change(1, 0, Sinks, Shine).Then(() => Active = false)));
    }

    void Shine(float light)
    {
        Alpha = light;
        int step = (int)MathF.Round(light * Steps);
        if (step == shown) return;
        shown = step;
        var bright = new ColourShift(Light: Fading * step / Steps);
        foreach (Visual visual in outlined.Where(it => it.Alive()).SelectMany(it => it.Tree()).SelectMany(it => it.Components.OfType<Visual>())) visual.Shift = bright;
    }
}
