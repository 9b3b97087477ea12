namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>A plank. It shakes when a shark touches it.</summary>
sealed class NP2_TabuaBehaviour : Component
{
    public const float ShakeSeconds = 0.6f;

    const float Aside = 1.5f * Wreck.Unit;

    /// <summary>So far over the edge one still finds a foothold.</summary>
    const float Foothold = 0.2f * Wreck.Unit;

    static readonly Template foam = Bursts.Of(14, 330, 1, Pictures.FoamFleck);

    public required string myLetter;

    public required bool imHorizontal;

    /// <summary>Who falls slides down or to the left, since on the other side there is something else.</summary>
    public required bool invertValues;

    public required Vector2 Size { get; init; }

    /// <summary>The main shark has just passed under it: who walks onto it now falls too.</summary>
    public bool shaking;

    /// <summary>The child has left it: no shark bites it any more.</summary>
    public bool isGone;

    public Vector2 Middle => Object.WorldPosition;

    public Area Board => Area.Of(Size, Middle);

    /// <summary>Points along its edges where a shark can bite.</summary>
    Vector2[] allSidesToBite => [.. new Vector2[] { new(0, 1), new(0, -1), new(1, 0), new(-1, 0) }.Select(side => Middle + side * Size / 2)];

    public bool Holds(Vector2 feet) => Area.Of(Size + new Vector2(2 * Foothold), Middle).Contains(feet);

    public Vector2 CheckWhichSideIsCloserToShark(Vector2 shark) => allSidesToBite.MinBy(side => Vector2.Distance(side, shark));

    /// <summary>Where somebody comes to lie in the water who slides off there.</summary>
    public Vector2 Beside(Vector2 who)
    {
        float aside = invertValues ? -Aside : Aside;
        return imHorizontal ? new Vector2(who.X, Middle.Y + aside) : new Vector2(Middle.X + aside, who.Y);
    }

    public void Shake()
    {
        Object.ShakeAngle(5, ShakeSeconds);
        foreach (Vector2 side in allSidesToBite) foam.Copy(at: side);
    }
}
