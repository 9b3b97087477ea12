/*
 * Plays the seven-picture game from the menu to the victory scene, and checks separately that the
 * last picture follows the chosen week. The first test goes through previews and levels in their
 * order, waiting for a text or scene before it acts. The second loads Level7 directly and looks
 * for people by their object names.
 */
namespace Kelmo.Games.DodeViziVidudade1;

public sealed class FindTheItemsSevenTests
{
    const string Name = "find-the-items-seven";

    /// <summary>
    /// Read anew at each use, because every level makes its own game object.
    /// </summary>
    static SearchGame Game => SearchGame.instance;

    /// <summary>Each preview has its group's words and its own number, and the dog is lost everywhere.</summary>
    [Fact]
    public void Seven_numbered_pictures_make_a_day()
    {
        using Play play = Play.Game(Name);
        play.Tap("Play");
        play.Until(() => play.CanTap("Next"), seconds: 5);
        play.Tap("Next");
        play.Wait(1);
        // The index gives the level: the seventh entry becomes (7, "evening"), the one level of
        // the last group.
        foreach (var (level, group) in new[] { "morning", "morning", "morning", "afternoon", "afternoon", "afternoon", "evening" }.Select((group, i) => (i + 1, group)))
        {
            play.Until(() => play.Sees(Texts.Get($"preview.{group}")), seconds: 20);
            play.Until(() => play.Scene == $"Level{level}" && Game.m_playable, seconds: 10, meanwhile: play.ReadOn);
            Assert.Contains(Game.m_picture.Sought, it => it.Name == "Dog");
            play.Until(() => play.Sees(Texts.Get(level < 7 ? "won.text" : "won.last")), seconds: 40, meanwhile: play.Fairly);
            play.Wait(1);
            play.Tap("Next");
        }
        play.Until(() => play.Scene == "Victory", seconds: 5);
        play.Celebrate(seconds: 20);
    }

    /// <summary>In the week of the four friends another crowd is on the same road.</summary>
    [Theory]
    [InlineData(16, "Bartimaeus", "Paralytic")]
    [InlineData(20, "Paralytic", "Bartimaeus")]
    public void The_last_picture_tells_the_story_of_its_week(int week, string there, string elsewhere)
    {
        using Play play = Play.Game(Name);
        // Must come before the load, since the picture reads the week while it is being built.
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        Scenes.Load("Level7");
        play.Until(() => SearchGame.Found is { m_playable: true }, seconds: 5);
        Assert.NotNull(Scenes.Find(there));
        Assert.Null(Scenes.Find(elsewhere));
    }
}
