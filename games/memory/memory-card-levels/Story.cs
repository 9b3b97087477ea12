namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Whose tomb it is: that of Lazarus, or in the week of Easter that of Jesus.</summary>
static class Story
{
    const int WeekOfEaster = 31;

    public static bool IsEaster => (int)AppController.SELECTED_WEEK == WeekOfEaster;

    /// <summary>Who wait there.</summary>
    public static Figure[] Friends => IsEaster ? [Cast.MaryMagdalene, Cast.John] : [Cast.Martha, Cast.MaryOfBethany];

    /// <summary>Who pushes the stone: for the women it was too heavy, and at Easter an angel came.</summary>
    public static Figure Roller => IsEaster ? Cast.Angel : Cast.Martha;
}
