using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>A theme's games by age, as older catalogues list them.</summary>
public sealed class ClassProperties
{
    public AppConstants.Theme theme;
    public Picture? icon;
    public string className = "";

    /// <summary>In Portuguese, English and Spanish.</summary>
    public string[] classNames = ["", "", ""];

    public List<Age> ageGames = [];

    public string ClassName => className = classNames[(int)LocalizationManager.Instance.CurrentLanguage];

    public Age? GetGamesForAge(AppConstants.Age age) => ageGames.Find(games => games.age == age);

    public sealed class Age
    {
        public AppConstants.Age age;
        public List<GameProperties> games = [];
    }
}
