/// <summary>
/// What the shell tells a game: theme, age group, user. The lower half is stored and outlives the program.
/// </summary>
public static partial class AppController
{
    static readonly PerRun<AppConstants.Theme> week = new(AppConstants.Theme.criancao);
    static readonly PerRun<int> userAge = new();
    static readonly PerRun<AppConstants.Age> currentAge = new();
    static readonly PerRun<bool> hasInternet = new(), manageContent = new();
    static readonly PerRun<int> currentGame = new();

    /// <summary>The theme that is being played.</summary>
    public static ref AppConstants.Theme SELECTED_WEEK => ref week.Value;

    /// <summary>The age group as a number from 1 to 4; 0 until one is chosen.</summary>
    public static ref int USER_AGE => ref userAge.Value;

    /// <summary>A child of 2 or 3 plays: no clock runs, and what is to be done is less.</summary>
    public static bool IsOneOfTheSmallest => USER_AGE == (int)AppConstants.Age.two_three;

    public static ref AppConstants.Age CURRENT_AGE => ref currentAge.Value;

    /// <summary>What the last finished look at the connection found.</summary>
    public static ref bool HasInternet => ref hasInternet.Value;

    /// <summary>Downloaded games are being tidied up; the story film can't be opened meanwhile.</summary>
    public static ref bool MANAGE_CONTENT => ref manageContent.Value;

    public static int CurrentGameID { get => currentGame.Value; set => currentGame.Value = value; }

    public static bool FirstTime { get => Is("FirstTime", otherwise: true); set => Set("FirstTime", value); }

    public static bool IsLogged { get => Is("isLogged", otherwise: false); set => Set("isLogged", value); }

    public static string UserId { get => Preferences.GetString("user_id", "-1"); set => Preferences.SetString("user_id", value); }

    public static string UserToken { get => Preferences.GetString("token", "-1"); set => Preferences.SetString("token", value); }

    public static string Country { get => Preferences.GetString("country", "none"); set => Preferences.SetString("country", value); }

    public static string ParentId { get => Preferences.GetString("parent_id", "none"); set => Preferences.SetString("parent_id", value); }

    public static string AppleId { get => Preferences.GetString("appleId", "none"); set => Preferences.SetString("appleId", value); }

    static bool Is(string key, bool otherwise) => Preferences.GetInt(key, otherwise ? 1 : 0) == 1;

    static void Set(string key, bool value) => Preferences.SetInt(key, value ? 1 : 0);
}
