namespace Kelmo.Utils;

/// <summary>Under which keys a game stores its results: for each theme and each user.</summary>
public static class AppGradeManager
{
    /// <summary>The beginning of the keys for results of the theme that is being played.</summary>
    public static string GRADE_KEY => GetInteractionKey() + "_GRADE_";

    public static string GetInteractionKey() => InteractionKey((int)AppController.SELECTED_WEEK);

    /// <summary>The beginning of the keys for results of any theme.</summary>
    public static string GetBaseKeyForInteractionGrade(int classID) => InteractionKey(classID) + "_GRADE_";

    /// <summary>A game has ended: whatever it stored is written down now.</summary>
    public static void SaveInteraction() => Preferences.Save();

    static string InteractionKey(int theme) => $"CLASS{theme}_USER{AppController.UserId}";
}
