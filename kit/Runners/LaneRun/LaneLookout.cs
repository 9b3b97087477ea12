/*
 * Looks at the dangers and letters near the rider and names the lane worth tapping, or none. A
 * letter that can be reached before any danger in its lane comes first; otherwise the rider only
 * leaves a lane that is threatened. LaneFairPlayer taps the answer, or else the lane that the
 * tutorial asks for.
 */
namespace Kelmo.Games.Generics;

/// <summary>Which lane to tap now: for the helping hand and for the fair player.</summary>
static class LaneLookout
{
    /// <summary>How far ahead something is seen, and how close beside the rider it still counts.</summary>
    const float Sight = 14, Beside = -1.8f, Reach = 1.5f;

    /// <summary>None while all is well where it rides.</summary>
    public static LaneController? Next()
    {
        if (Scenes.Find<LaneManager>() is not { State: LaneManager.GameState.Running } manager) return null;
        LanePlayer player = Scenes.Find<LanePlayer>()!;
        float here = player.Object.WorldPosition.X;
        int now = player.Lane.Number;
        (int Lane, float Away)[] dangers = [.. Scenes.FindAll<LaneObstacle>()
            .Select(it => (it.Lane, Away: it.Object.WorldPosition.X - here)).Where(it => it.Away > Beside && it.Away < Sight)];
        bool IsFree(int lane) => !dangers.Any(it => it.Lane == lane);
        // Dangers nearer than 4 block every lane passed on the way, the target included. From lane
        // 0 to 2, one in lane 1 is enough to forbid it; one in lane 0 isn't, as the rider is
        // leaving that lane.
        bool CanCross(int lane) => !dangers.Any(it => it.Away < 4 && it.Lane != now && it.Lane >= Math.Min(now, lane) && it.Lane <= Math.Max(now, lane));

        var letter = Scenes.FindAll<LaneCollectable>()
            .Where(it => it.Type != LaneCollectable.Star && !manager.Collected.Contains(it.Type))
            .Select(it => (Away: it.Object.WorldPosition.X - here, Lane: LaneOf(it.Object.WorldPosition.Y)))
            .Where(it => it.Away > Reach && it.Away < Sight)
            .OrderBy(it => it.Away).Cast<(float Away, int Lane)?>().FirstOrDefault();
        // A danger beyond the letter doesn't matter, because the letter is reached first.
        int wish = letter is { } seen && !dangers.Any(it => it.Lane == seen.Lane && it.Away < seen.Away) ? seen.Lane : now;
        // Stays in a threatened lane only if the next letter lies there before the danger.
        // Otherwise the nearest free lane is taken, the lower number if two are equally near, and
        // the present one if none is free.
        if (wish == now && !IsFree(now) && (letter?.Lane != now || dangers.Any(it => it.Lane == now && it.Away < letter.Value.Away)))
            wish = Enumerable.Range(0, LaneRun.Feet.Length).Where(IsFree).OrderBy(lane => Math.Abs(lane - now)).FirstOrDefault(now);
        return wish != now && CanCross(wish) ? Scenes.FindAll<LaneController>().First(lane => lane.Number == wish) : null;
    }

    /// <summary>
    /// Letters carry no lane number, so the ground nearest to their height decides.
    /// </summary>
    static int LaneOf(float y) => Array.IndexOf(LaneRun.Feet, LaneRun.Feet.MinBy(foot => MathF.Abs(foot - y)));
}

/// <summary>Plays any lane runner.</summary>
public sealed class LaneFairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (LaneLookout.Next() is LaneController lane) hand.Tap(lane.Object.Child("Area")!);
        else if (Scenes.Find<LaneTutorial>() is LaneTutorial { Asked: LaneController asked }) hand.Tap(asked.Object.Child("Area")!);
    }
}
