/*
 * Fixes, for each of these weeks, what happens when a talk ends. The classes have no bodies, so
 * the base class named after the colon decides everything, and giving a week another base changes
 * its play. The bases build on each other: TalkingWeekManager only lets Kiro run on, and each
 * later one calls the FinishTalk before it and then adds its own step.
 */
namespace Brotevo;

// The weeks whose levels have nothing but people who talk and ask. What they look like stands in their folders.

public sealed class WeekTwoGameManager : TalkingWeekManager;

/// <summary>
/// The person stays visible but loses his collider, so Kiro can pass him without starting the talk
/// again.
/// </summary>
public sealed class WeekSixteenGameManager : DeafeningWeekManager;

/// <summary>
/// Remembers whom Kiro met last, so the green arrow does nothing before the first meeting.
/// </summary>
public sealed class WeekEighteenGameManager : StandardWeekManager;

public sealed class WeekTwentyGameManager : StandardWeekManager;

public sealed class WeekTwentyOneGameManager : StandardWeekManager;

public sealed class WeekTwentyTwoGameManager : StandardWeekManager;

public sealed class WeekTwentyThreeGameManager : StandardWeekManager;

public sealed class WeekTwentyFourGameManager : StandardWeekManager;

public sealed class WeekTwentyFiveGameManager : StandardWeekManager;

public sealed class WeekTwentySixGameManager : StandardWeekManager;

public sealed class WeekTwentySevenGameManager : StandardWeekManager;

public sealed class WeekTwentyEightGameManager : StandardWeekManager;

public sealed class WeekThirtyGameManager : StandardWeekManager;

/// <summary>
/// People fade here too, but the arrow's key goes to the first person found whose State isn't None,
/// not to a remembered one.
/// </summary>
public sealed class WeekThirtyOneGameManager : FadingWeekManager;

public sealed class WeekThirtyThreeGameManager : StandardWeekManager;

public sealed class WeekThirtyFourGameManager : StandardWeekManager;

public sealed class WeekThirtyFiveGameManager : StandardWeekManager;

public sealed class WeekThirtySixGameManager : StandardWeekManager;

public sealed class WeekThirtySevenGameManager : StandardWeekManager;

public sealed class WeekThirtyNineGameManager : StandardWeekManager;

public sealed class WeekFortyGameManager : StandardWeekManager;

public sealed class WeekFortyOneGameManager : StandardWeekManager;

public sealed class WeekFortyTwoGameManager : StandardWeekManager;

public sealed class WeekFortyThreeGameManager : StandardWeekManager;

public sealed class WeekFortyFourGameManager : StandardWeekManager;

public sealed class WeekFortyFiveGameManager : StandardWeekManager;

public sealed class WeekFortySixGameManager : StandardWeekManager;

public sealed class WeekFortySevenGameManager : StandardWeekManager;

public sealed class WeekFortyNineGameManager : StandardWeekManager;

public sealed class WeekFifityGameManager : StandardWeekManager;

public sealed class WeekFifityOneGameManager : StandardWeekManager;

public sealed class WeekFifityTwoGameManager : StandardWeekManager;
