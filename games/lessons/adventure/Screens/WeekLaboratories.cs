namespace Brotevo;

// Most weeks have the same laboratory; the talks stand in their folders. Weeks 3 to 9 stand in PictureLaboratories.cs.

public sealed class WeekOneLaboratory : WeekLaboratory;

public sealed class WeekTwoLaboratory : WeekLaboratory;

public sealed class WeekTeenLaboratory : WeekLaboratory;

public sealed class WeekElevenLaboratory : WeekLaboratory;

public sealed class WeekTwelveLaboratory : WeekLaboratory;

public sealed class WeekThriteenLaboratory : WeekLaboratory;

public sealed class WeekFourteenLaboratory : WeekLaboratory;

public sealed class WeekFifithteenLaboratory : WeekLaboratory;

public sealed class WeekSixteenLaboratory : WeekLaboratory;

public sealed class WeekSeventeenLaboratory : WeekLaboratory;

public sealed class WeekEighteenLaboratory : WeekLaboratory;

public sealed class WeekNineteenLaboratory : WeekLaboratory;

public sealed class WeekTwentyLaboratory : WeekLaboratory;

public sealed class WeekTwentyOneLaboratory : WeekLaboratory;

public sealed class WeekTwentyTwoLaboratory : WeekLaboratory;

public sealed class WeekTwentyThreeLaboratory : WeekLaboratory;

public sealed class WeekTwentyFourLaboratory : WeekLaboratory;

public sealed class WeekTwentyFiveLaboratory : WeekLaboratory;

public sealed class WeekTwentySixLaboratory : WeekLaboratory;

public sealed class WeekTwentySevenLaboratory : WeekLaboratory;

public sealed class WeekTwentyEightLaboratory : WeekLaboratory;

public sealed class WeekTwentyNineLaboratory : WeekLaboratory;

public sealed class WeekThirtyLaboratory : WeekLaboratory;

public sealed class WeekThirtyOneLaboratory : WeekLaboratory;

public sealed class WeekThrityTwoLaboratory : WeekLaboratory;

public sealed class WeekThrityThreeLaboratory : WeekLaboratory;

public sealed class WeekThirtyFourLaboratory : WeekLaboratory;

public sealed class WeekThirtyFiveLaboratory : WeekLaboratory;

public sealed class WeekThirtySixLaboratory : WeekLaboratory;

public sealed class WeekThirtySevenLaboratory : WeekLaboratory;

public sealed class WeekThrityEightLaboratory : WeekLaboratory;

public sealed class WeekThrityNineLaboratory : WeekLaboratory;

public sealed class WeekFortyLaboratory : WeekLaboratory;

public sealed class WeekFortyOneLaboratory : WeekLaboratory;

public sealed class WeekFortyTwoLaboratory : WeekLaboratory;

public sealed class WeekFortyThreeLaboratory : WeekLaboratory;

public sealed class WeekFortyFourLaboratory : WeekLaboratory;

public sealed class WeekFortyFiveLaboratory : WeekLaboratory;

public sealed class WeekFortySixLaboratory : WeekLaboratory;

public sealed class WeekFortySevenLaboratory : WeekLaboratory;

public sealed class WeekFortyEightLaboratory : WeekLaboratory;

public sealed class WeekFortyNineLaboratory : WeekLaboratory;

public sealed class WeekFiftyLaboratory : WeekLaboratory;

public sealed class WeekFiftyOneLaboratory : WeekLaboratory;

public sealed class WeekFiftyTwoLaboratory : WeekLaboratory;
