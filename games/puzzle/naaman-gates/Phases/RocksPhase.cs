/*
 * Builds the sixth phase: five rocks, two under the care of the near gate and three of the far
 * one. A gate that has moved calls HN2_Fase6Manager, which lets only the first call through to
 * Roll; the near gate's call also loses the phase.
 */
namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Rocks lean on two sliding gates. On the far side they fill the hole in the way; on Naaman's side they fall on his head.</summary>
static class RocksPhase
{
    const float Near = 150, Far = 700, Ledge = 16;

    /// <summary>
    /// All three arrays share the index of the rock: 0 and 1 lie near, 2 to 4 far. The two zeros in
    /// fillHole only keep its places in step and are not used. Heights in lie count from above the
    /// ledge, the others from the phase's own 0.
    /// </summary>
    static readonly Vector2[] lie = [new(90, 0), new(176, 6), new(640, 0), new(728, 4), new(686, 72)],
        fillHole = [new(0, 0), new(0, 0), new(Far - 42, -278), new(Far + 44, -278), new(Far, -284)], fallOnHim = [new(-50, -186), new(66, -186)];

    public static SceneObject Build()
    {
        SceneObject[] rocks = [.. lie.Select(place => new SceneObject("Rock", at: (place.X, Ledge + 70 + place.Y), order: 5) { new Image(Pictures.Boulder) })];
        var fall = new HN2_Fase6Manager { Roll = toFarSide => Roll(rocks, toFarSide) };
        return new SceneObject("Phase 6")
        {
            new HN2_FaseManager(6) { pathToVictory = [576, Hill.Phase + 40] }, fall,
            new Prop(Pictures.Gap, at: (Far, Hill.Ground), order: 1),
            new Prop(Pictures.Ledge, at: (420, Ledge), order: 2),
            fillHole[2..4].Select(place => new Prop(Pictures.MissingRock, at: (place.X, place.Y), order: 2)),
            rocks,
            Gates.Of("Near gate", Pictures.Support, at: (Near - 67, Ledge), new HN2_GateDragBehaviour(Pictures.Support.Width) { OnMoved = fall.DropRockInPlayer }),
            Gates.Of("Far gate", Pictures.Support, at: (Far - 67, Ledge), new HN2_GateDragBehaviour(Pictures.Support.Width) { imRightMove = true, OnMoved = fall.DropRocksRight }),
        };
    }

    static void Roll(SceneObject[] rocks, bool toFarSide)
    {
        AudioClip thud = Sounds.Effect("stone-drop");
        // The far side takes rocks 2 to 4, the near side 0 and 1, so the length of fallOnHim is
        // the border between them.
        for (int i = toFarSide ? fallOnHim.Length : 0; i < (toFarSide ? rocks.Length : fallOnHim.Length); i++)
        {
            SceneObject rock = rocks[i];
            rock.Order = toFarSide ? 3 : 30;
            rock.TurnTo(toFarSide ? -200 : 200, 0.8f);
            rock.HopTo(toFarSide ? fillHole[i] : fallOnHim[i], 30, 0.7f + i * 0.08f).Then(() => thud.Play());
        }
    }
}
