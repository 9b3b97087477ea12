/*
 * Plays the search game through a simulated player, once by winning the three levels in a row and
 * once by losing the first level twice. Begin starts the game from its menu and reads the first
 * preview. ReadPreview returns only when the scene, the playable flag and a clock still at zero
 * agree, so the checks that follow meet an untouched picture.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

public sealed class FindTheItemsTests
{
    static SearchGame Game => SearchGame.instance;

    [Fact]
    public void Three_pictures_lead_to_the_table_of_Lazarus()
    {
        using Play play = Begin();
        for (int level = 1; level <= 3; level++)
        {
            // The array is read with level - 1: four things to find in the first level, six in the
            // second, eight in the third.
            Assert.Equal((level, new[] { 4, 6, 8 }[level - 1]), (Game.m_level, Game.m_collect.Count));
            play.Until(() => play.Sees(Texts.Get(level < 3 ? "won.text" : "won.last")), seconds: 40, meanwhile: play.Fairly);
            play.Wait(1);
            play.Tap("Next");
            if (level < 3) ReadPreview(play, level + 1);
        }
        play.Until(() => play.Scene == "Victory", seconds: 5);
        play.Celebrate(seconds: 20);
    }

    /// <summary>The clock waits for the first move; who lets it run out sees the same preview and picture again, each time, and its things are back.</summary>
    [Fact]
    public void A_lost_level_comes_again()
    {
        using Play play = Begin();
        for (int loss = 0; loss < 2; loss++)
        {
            // Longer than the sixty seconds of the level, so a clock that ran before the first tap
            // would show here.
            play.Wait(70);
            Assert.True(play.Sees("60"));
            play.Tap(Camera.ToScreen(Game.m_picture.Sought[2].Middle));
            play.Keep(Key.Tab);                                       // in the first level it waits for who hesitates, too
            // Two seconds short of the sixty, so the level must still be playable; the loss has to
            // follow within the next five.
            play.Wait(58);
            Assert.True(Game.m_playable);
            play.Until(() => play.Sees(Texts.Get("lost.text")), seconds: 5);
            play.Keep();
            Assert.True(play.Sees("00"));
            Assert.False(Game.m_playerWon);
            play.Wait(1);
            play.Tap("Again");
            play.Wait(4);
            Assert.True(play.Sees(Texts.Get("preview.kitchen")));
            ReadPreview(play, 1);
            Assert.Equal(0, Game.m_itemsFound);
            Assert.DoesNotContain(Game.m_picture.Sought, it => it.IsFound);
        }
    }

    static Play Begin()
    {
        Play play = Play.Game("find-the-items");
        play.Tap("Play");
        ReadPreview(play, 1);
        return play;
    }

    static void ReadPreview(Play play, int level) =>
        play.Until(() => play.Scene == $"Level{level}" && Game is { m_playable: true, m_time: 0 }, seconds: 15, meanwhile: play.ReadOn);
}
