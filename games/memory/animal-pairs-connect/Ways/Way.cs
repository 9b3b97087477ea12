namespace Kelmo.Games.ParesNaArca;

/// <summary>
/// The way between two stalls: one to three straight pieces. A is the one tapped first; all counts in places, y upwards.
/// </summary>
/// <param name="Low">The place of the free lanes on the left and below the stalls.</param>
/// <param name="High">The same on the right and above.</param>
readonly record struct Ends(Vector2 A, Vector2 B, Vector2 Low, Vector2 High)
{
    /// <summary>The one further to the right; of two in one column it is the second.</summary>
    public Vector2 R => A.X > B.X ? A : B;

    public Vector2 L => A.X > B.X ? B : A;
}

delegate Vector2[] Way(Ends ends);

/// <summary>All shapes that a way can have.</summary>
static class Shapes
{
    public static Vector2[] Direct(Ends e) => [e.A, e.B];

    public static Vector2[] CornerAtR(Ends e) => [e.R, new(e.R.X, e.L.Y), e.L];

    public static Vector2[] CornerOnRowOfR(Ends e) => [e.R, new(e.L.X, e.R.Y), e.L];

    public static Vector2[] TopLane(Ends e) => Over(e, e.High.Y);

    public static Vector2[] BottomLane(Ends e) => Over(e, e.Low.Y);

    public static Vector2[] MiddleRow(Ends e) => Over(e, (e.A.Y + e.B.Y) / 2);

    public static Vector2[] RightLane(Ends e) => Beside(e, e.High.X);

    public static Vector2[] LeftLane(Ends e) => Beside(e, e.Low.X);

    public static Vector2[] BumpAboveR(Ends e) => Over(e, e.R.Y + 1);

    public static Vector2[] DipBelowR(Ends e) => Over(e, e.R.Y - 1);

    public static Vector2[] RightOfR(Ends e) => Beside(e, e.R.X + 1);

    public static Vector2[] LeftOfR(Ends e) => Beside(e, e.R.X - 1);

    public static Vector2[] LeftOfL(Ends e) => Beside(e, e.L.X - 1);

    public static Vector2[] RightOfBoth(Ends e) => [e.A, e.A + Vector2.UnitX, e.B + Vector2.UnitX, e.B];

    public static Vector2[] LeftOfBoth(Ends e) => [e.A, e.A - Vector2.UnitX, e.B - Vector2.UnitX, e.B];

    /// <summary>Up or down to a height, along it, and back.</summary>
    public static Vector2[] Over(Ends e, float y) => [e.A, new(e.A.X, y), new(e.B.X, y), e.B];

    /// <summary>Aside to a column, along it, and back.</summary>
    public static Vector2[] Beside(Ends e, float x) => [e.A, new(x, e.A.Y), new(x, e.B.Y), e.B];
}
