using Kelmo.Games.Generics;

namespace Kelmo.Games.GiraGira;

public sealed class SpinTheWheelShowTests
{
    const string Game = "spin-the-wheel-show";

    /// <summary>All seven kinds: no week has them all.</summary>
    [Theory, InlineData(24, 3), InlineData(27, 4), InlineData(32, 3)]
    public void Each_turn_can_be_won_without_a_mistake(int week, int age)
    {
        for (int field = 0; field < 6; field++)
        {
            using Play play = Begin(week, age);
            MiniGameSlot slot = Choose(play, field);
            play.Until(() => !GameManager.Instance.IsAnyGameRunning, seconds: 90, meanwhile: play.Fairly);
            Assert.False(GameManager.Instance.HasErred, $"{week}: {slot.MiniGame}");
        }
    }

    static MiniGameSlot Choose(Play play, int field)
    {
        MiniGameSlot slot = play.Find<GiraGiraArrow>().m_gameSlots[field];
        GameManager.Instance.SetSelectedGame(slot);
        play.Until(() => play.CanTap("Next"), seconds: 4);
        play.Tap("Next");
        return slot;
    }

    static Play Begin(int week = 24, int age = 3)
    {
        Play play = Play.Game(Game);
        (AppController.SELECTED_WEEK, AppController.USER_AGE) = ((AppConstants.Theme)week, age);
        Scenes.Reload();
        play.Frame();
        play.Tap("Play");
        play.Until(() => play.CanTap("Spin"), seconds: 6);
        return play;
    }
}
