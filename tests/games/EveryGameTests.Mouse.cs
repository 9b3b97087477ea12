namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>A mouse is one finger. Where somebody runs and jumps, more weeks than the first are played.</summary>
    sealed class GamesWithWeeks : TheoryData<string, int>
    {
        public GamesWithWeeks()
        {
            foreach (GameCard card in GameShelf.All.Where(IsPlayable)) Add(card.Key, 1);
            foreach (int week in new[] { 12, 17, 26, 35 }) Add("adventure", week);
            foreach (int week in new[] { 6, 15, 20, 33 }) Add("lesson-platformer", week);
        }
    }

    public sealed class Mouse
    {
        /// <summary>The longest game takes ten minutes, and who loses tries again.</summary>
        const float Longest = 1800;

        /// <summary>A card is given away, and then one is among the games again.</summary>
        const string HasNoParty = "card-maker";

        [Theory, ClassData(typeof(GamesWithWeeks))]
        public void Who_has_only_a_mouse_comes_to_the_party(string game, int week)
        {
            using Play play = Play.Game(game);
            AppController.SELECTED_WEEK = (AppConstants.Theme)week;
            Scenes.Reload();
            play.Frame();
            var child = new OneFinger(play, GameShelf.Get(game).NewPlayer()!);
            play.Until(() => game == HasNoParty ? play.Scene == "GameSelection" : play.Sees(Texts.Get("congratulations")), Longest, meanwhile: child.Play);
        }
    }
}
