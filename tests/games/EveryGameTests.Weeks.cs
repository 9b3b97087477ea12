namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>Where a game says something else than in its other weeks.</summary>
    sealed class WeeksWithOwnWords : TheoryData<string, int, LocalizationLanguage>
    {
        public WeeksWithOwnWords()
        {
            using var world = new World();
            foreach (GameCard card in GameShelf.All)
                foreach (int week in Themes.All.Select(theme => theme.Number).Where(number => new GameFiles(card.Key).Has($"texts.{number}.json")))
                    foreach (LocalizationLanguage language in Enum.GetValues<LocalizationLanguage>()) Add(card.Key, week, language);
        }
    }

    public sealed class OwnWords
    {
        [Theory, ClassData(typeof(WeeksWithOwnWords))]
        public void What_is_said_in_one_week_only_is_not_cut_off_either(string game, int week, LocalizationLanguage language)
        {
            Assert.Contains((AppConstants.Theme)week, GameShelf.Get(game).OfferedIn);
            using Play play = Play.Game(game, language);
            AppController.SELECTED_WEEK = (AppConstants.Theme)week;
            Scenes.Reload();
            for (int look = 0; look < 300 && !play.Sees(Texts.Get("congratulations")); look++)
            {
                PlayOn(play, seconds: 2, () => play.Sees(Texts.Get("congratulations")));
                Assert.Empty(Layout.LastingFaults(play));
            }
            Assert.True(play.Sees(Texts.Get("congratulations")));
        }
    }
}
