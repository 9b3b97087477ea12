namespace Kelmo.Games.Videira2;

/// <summary>
/// A bunch that is pale as long as no water runs past it. Beside a tube it makes room, so that one sees which way the tube bends. When
/// it was forgotten on the way, it shakes.
/// </summary>
sealed class Thirst : Component
{
    const float Small = 0.94f, Far = 54, Shakes = 1.5f;

    readonly Func<V2_Tube?> tube;
    readonly Func<bool> isForgotten;
    readonly Image look = new(Pictures.DryGrapes);
    readonly SceneObject bunch;

    bool hasDrunk;
    float rest;

    Thirst(Func<V2_Tube?> tube, Func<bool> isForgotten)
    {
        (this.tube, this.isForgotten) = (tube, isForgotten);
        bunch = new SceneObject("Bunch") { look };
    }

    public static SceneObject Grapes(Func<V2_Tube?> tube, Func<bool> isForgotten)
    {
        var thirst = new Thirst(tube, isForgotten);
        return new SceneObject("Grapes", order: 2) { thirst, thirst.bunch };
    }

    protected override void OnFrame()
    {
        V2_Tube? beside = tube();
        (Object.Position, Object.Scale) = beside is null ? (Vector2.Zero, Vector2.One) : (Free(beside.Pipe.Open) * Far, new Vector2(Small));
        bool isWet = beside?.Pipe.Water >= 1;
        if (isWet != hasDrunk)
        {
            hasDrunk = isWet;
            look.Picture = isWet ? Pictures.Grapes : Pictures.DryGrapes;
            if (isWet) bunch.PunchScale(new Vector2(0.3f), 0.4f);
        }
        if (isWet || !isForgotten()) rest = 0;
        else if ((rest -= Time.Delta) <= 0)
        {
            rest = Shakes;
            bunch.ShakePosition(12, 0.7f);
        }
    }

    /// <summary>The side or corner past which a tube doesn't lead.</summary>
    static Vector2 Free(Sides open) => open switch
    {
        Sides.Left | Sides.Right => new(0, -1),
        Sides.Up | Sides.Down => new(1, 0),
        _ => new((open & Sides.Left) != 0 ? 1 : -1, (open & Sides.Up) != 0 ? -1 : 1),
    };
}
