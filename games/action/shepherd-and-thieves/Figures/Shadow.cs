namespace Kelmo.Games.OBomPastor2;

/// <summary>
/// What the low sun draws of a shepherd on the wall behind him, while the child learns what he looks like. It hops and shakes itself as he does.
/// </summary>
public sealed class Shadow : Component
{
    const float Fading = 0.8f, Reminding = 1.2f;

    static readonly SKColor colour = Mix(Mix(Plum, Clay, 0.3f), Linen, 0.55f);
    static readonly IReadOnlyDictionary<OBP2_BodyPart, Picture> outlines =
        Costumes.Heads.Concat(Costumes.Torsos).Concat(Costumes.Legs)
        .ToDictionary(part => part, part => Ui.Silhouette(part.Sprites[0], colour));

    readonly Image legs = new(), torso = new(), head = new();

    public required SceneObject Owner { get; init; }

    /// <summary>For panels and pictures, behind somebody from <see cref="Costumes.Whole"/>.</summary>
    public static SceneObject Of((int Head, int Torso, int Legs) clothes, Vector2 at, float size) => new("Shadow", at, size)
    {
        new Prop(outlines[Costumes.Legs[clothes.Legs]]), new Prop(outlines[Costumes.Torsos[clothes.Torso]]), new Prop(outlines[Costumes.Heads[clothes.Head]]),
    };

    public void Fall(OBP2_Shepherd.Body body, Vector2 at, float size)
    {
        (legs.Picture, torso.Picture, head.Picture) = (outlines[body.Legs], outlines[body.Torso], outlines[body.Head]);
        (Object.Position, Object.Scale, Object.Alpha, Object.Active) = (at, new Vector2(size), 1, true);
    }

    public void Vanish() => Object.Alpha = 0;

    /// <summary>For a moment, for who took him for a thief: he was here before.</summary>
    public void Remind()
    {
        Object.Alpha = 1;
        Object.FadeTo(0, Fading).After(Reminding);
    }

    protected override void OnCreated() => Object.Add([new SceneObject("Legs") { legs }, new SceneObject("Torso") { torso }, new SceneObject("Head") { head }]);

    protected override void OnFrame() => (Object.Nudge, Object.Angle) = (Owner.Nudge, Owner.Angle);
}
