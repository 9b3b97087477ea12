/*
 * Builds a tile with a hole and keeps its state in which of its props are active: lid for open,
 * rubble for breaking, plank for mended. Kiro's controller asks IsOpen before a fall and then
 * calls BreakAway; the ground spawner calls Mend, or builds the tile mended.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Cracked ground over a hole. Stepped on, it breaks away; with a plank over it one can walk there.</summary>
public sealed class FalseTile : Component
{
    const float BreakSeconds = 0.5f;

    readonly SceneObject lid = new Prop(Pictures.CrackedLid, name: "Lid"),
        rubble = new Prop(Pictures.Rubble, name: "Rubble", active: false),
        plank = new Prop(Pictures.Plank, name: "Plank", active: false);

    /// <summary>Kiro would fall.</summary>
    public bool IsOpen => !plank.Active && lid.Active;

    public static SceneObject Build(bool isMended)
    {
        var tile = new FalseTile();
        // MPP_BreadSpawner looks for this tag to place breads, so mended tiles can bring one too.
        SceneObject it = new("False tile", tag: "TERRA")
        {
            new Prop(Pictures.Hole), tile.rubble, tile.lid, tile.plank, tile,
            new BoxCollider(new Vector2(Track.TrapWidth, 20), new Vector2(0, -6)) { IsSolid = false },
        };
        if (isMended) tile.Mend();
        return it;
    }

    public void BreakAway()
    {
        // Without the lid IsOpen is false, so the same hole can't make him fall twice.
        lid.Active = false;
        rubble.Active = true;
        rubble.SlideTo(new Vector2(rubble.X, rubble.Y - 150), BreakSeconds, Ease.InQuad).Then(() => rubble.Active = false);
    }

    public void Mend()
    {
        // Calling this again changes nothing.
        plank.Active = true;
        lid.Active = false;
    }
}
