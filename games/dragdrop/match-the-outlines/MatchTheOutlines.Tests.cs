/*
 * Plays the game from outside through Play, which taps, drags and lets time run, and reads the
 * outcome from the components of the loaded scene. Begin jumps straight to the first level and
 * waits for a wanted picture, which Right finds by its goal; the two tests without Begin start
 * where the game itself opens. Each test disposes its Play at the end.
 */
namespace Kelmo.Games.AcerteAsCores;

public sealed class MatchTheOutlinesTests
{
    const string Game = "match-the-outlines";

    [Fact]
    public void Three_levels_lead_to_the_party_and_back_to_the_window()
    {
        using Play play = Play.Game(Game);
        foreach (int outlines in new[] { 3, 4, 5 })
        {
            // The goal of 3, 4 or 5 tells which level is loaded, so this waits for the level
            // itself; the question mark covers moments without a controller.
            play.Until(() => Scenes.Find<VictoryController>()?.seedsOfVictory == outlines, seconds: 60, meanwhile: play.Fairly);
            play.Until(() => play.Find<VictoryController>().totalSeeds == outlines, seconds: 120, meanwhile: play.Fairly);
        }
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 10);
        play.Until(() => play.Scene == "AcerteAsCoresMain", seconds: 11);
    }

    [Fact]
    public void The_intro_waits_until_its_question_is_asked()
    {
        using Play play = Play.Game(Game);
        play.Tap("Play");
        play.Until(() => play.Scene == "Intro", seconds: 3);
        SpokenText voice = play.Find<SpokenText>();
        play.Until(() => voice.IsSpeaking, seconds: 2);
        // Once the voice has ended the scene must still be the same: the end of speech alone
        // doesn't lead on.
        play.Until(() => !voice.IsSpeaking, seconds: 8);
        Assert.Equal("Intro", play.Scene);
    }

    /// <summary>Neither a wrong picture, nor the right one that is only carried over the pane, moves the game on. Nothing can be lost.</summary>
    [Fact]
    public void Only_the_right_picture_dropped_on_its_outline_counts()
    {
        using Play play = Begin();
        VictoryController game = play.Find<VictoryController>();
        DragPiece right = Right(), wrong = Scenes.FindAll<DragPiece>().First(piece => piece != right);
        SceneObject outline = right.Goal!.Object;
        Vector2 home = right.Object.Position, itsHome = wrong.Object.Position;

        play.Drag(wrong.Object, outline);
        Assert.True(game.HasErred);
        // Held over the outline for a second, but released far from it at (-600, -330): the place
        // of release decides.
        play.Down(right.Object.WorldPosition);
        play.Frame();
        play.Move(outline.WorldPosition);
        play.Wait(1);
        play.Move(new Vector2(-600, -330));
        play.Frame();
        play.Up();
        play.Wait(1.5f);
        Assert.Equal((0, true, home, itsHome), (game.totalSeeds, outline.IsActive, right.Object.Position, wrong.Object.Position));

        play.Drag(right.Object, outline);
        play.Wait(0.2f);
        play.Drag(right.Object, outline);                             // once more, while it still fades
        // The second drop must not count, hence 1 and not 2 below. Right may be null between two
        // outlines, which the pattern lets pass.
        play.Until(() => Right() is DragPiece next && next != right, seconds: 12);
        Assert.Equal((1, home), (game.totalSeeds, right.Object.Position));
    }

    /// <summary>A child of two does what it sees.</summary>
    [Fact]
    public void The_waiting_hand_lifts_no_picture_but_the_one_that_is_wanted()
    {
        using Play play = Begin();
        var lifted = new HashSet<DragPiece>();
        // 2400 frames, forty seconds at sixty a second. The set keeps whatever was nudged even
        // once, so a single wrong nudge fails the comparison.
        for (int i = 0; i < 60 * 40; i++)
        {
            play.Frame();
            lifted.UnionWith(Scenes.FindAll<DragPiece>().Where(piece => piece.Object.Nudge != Vector2.Zero));
        }
        Assert.Equal([Right()], lifted);
    }

    static Play Begin()
    {
        Play play = Play.Game(Game);
        Scenes.Load("03_Level_01");
        play.Until(() => Right() is not null, seconds: 10);
        play.Wait(0.2f);
        return play;
    }

    /// <summary>The picture that is wanted now.</summary>
    static DragPiece Right() => Scenes.FindAll<DragPiece>().FirstOrDefault(piece => piece.Goal is not null)!;
}
