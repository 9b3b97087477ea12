namespace Kelmo.Games.Generics;

/// <summary>
/// The first minute can't be lost: something harmless comes whenever another hit could be the last.
/// <code>ahead.Things = FirstMinute.MayHurt(played, lives, onTheWay) ? dangers : harmless;</code>
/// </summary>
public static class FirstMinute
{
    const float Seconds = 60;

    /// <param name="onTheWay">So many dangers have come already and could still hit.</param>
    public static bool MayHurt(float played, int lives, int onTheWay) => played > Seconds || lives - onTheWay > 1;
}
