namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>All ribbons have become one. Its border is the child's own: stripes in all the colours that it has painted with.</summary>
sealed class Carpet : SceneObject
{
    static readonly PerRun<List<Dye>> painted = new(() => []);

    readonly Image border = new();

    public Carpet(Place at, float scale) : base("Carpet", at, scale)
    {
        Add(new SceneObject("Border") { border });
        Add(new Prop(Pictures.CarpetField));
        Weave();
    }

    /// <summary>The first board begins.</summary>
    public static void Begin() => painted.Value.Clear();

    public static void Remember(Dye dye)
    {
        if (!painted.Value.Any(it => it.Colour == dye.Colour)) painted.Value.Add(dye);
    }

    /// <summary>With all that has been painted by now; before the first game it has every colour.</summary>
    public void Weave() => border.Picture = Pictures.CarpetBorder(painted.Value is { Count: > 0 } own ? own : Dye.All);
}
