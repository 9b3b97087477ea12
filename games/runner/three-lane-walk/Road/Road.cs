namespace Kelmo.Games.CuraDeNaama1;

/// <summary>
/// The road as it is seen from behind Kiro: it runs to a point on the horizon. How near something is also says how large it
/// looks: 1 is in front of the screen, 0 on the horizon, and what is twice as far away looks half as large.
/// </summary>
static class Road
{
    public const int Lanes = 3, Middle = 1;

    /// <summary>Its height on the screen.</summary>
    public const float Horizon = 180;

    /// <summary>Where things appear, where Kiro walks, and where he has passed them.</summary>
    public const float Far = 0.15f, Kiro = 0.58f, Passed = 0.7f;

    /// <summary>On the screen, of what is quite near: the width of a lane, that of half the road, and the way down from the horizon.</summary>
    public const float LaneWidth = 380, HalfWidth = 610, Drop = 762;

    /// <param name="lane">0 is the left one, 2 the right one; beyond them the land begins.</param>
    public static Vector2 At(float lane, float near) => new((lane - Middle) * LaneWidth * near, Horizon - Drop * near);

    /// <summary>The lane below a place on the screen, or beside which it lies.</summary>
    public static int LaneAt(Vector2 place)
    {
        float near = MathF.Max((Horizon - place.Y) / Drop, Far);
        return Math.Clamp((int)MathF.Round(place.X / (LaneWidth * near)) + Middle, 0, Lanes - 1);
    }

    /// <summary>Who walks evenly from one place to another sees things grow slowly at first, and then faster and faster.</summary>
    /// <param name="way">The part of the way that is done.</param>
    public static float Between(float from, float to, float way) => 1 / float.Lerp(1 / from, 1 / to, way);

    /// <summary>Steps in a second, in the measure of 1 / near, of who needs so many seconds from where things appear to where they are passed.</summary>
    public static float Pace(float timeToCross) => (1 / Far - 1 / Passed) / timeToCross;
}
