namespace Kelmo.Games.TransfiguracaoJesus1;

public sealed class TransfigurationPictureTests
{
    /// <summary>Whoever cuts the window anew is told here which pane is too small for a small hand; in the friends' hands it is still smaller.</summary>
    [Fact]
    public void There_are_47_panes_and_none_is_too_small_to_take()
    {
        GlassPanel.Pane[] panes = [.. GlassPanel.All.SelectMany(panel => panel.Panes)];
        Assert.Equal(TJ1_GameController.Pieces, panes.Length);
        Assert.All(panes, pane => Assert.True(MathF.Min(pane.Edge.Bounds.Width, pane.Edge.Bounds.Height) * TJ1_PieceScript.m_oldScale > 60));
    }

    /// <summary>Five seconds for each piece are enough, and a whole window isn't lost while it lights up.</summary>
    [Fact]
    public void A_slow_child_mends_the_window_in_time()
    {
        using Play play = Begin();
        play.Until(() => play.Scene == ClosingStory.Name, seconds: 310, meanwhile: () =>
        {
            play.Fairly();
            play.Wait(4.5f);
        });
        play.Celebrate(seconds: 60);
    }

    [Fact]
    public void One_missing_piece_loses_when_the_clock_shows_nothing_more()
    {
        using Play play = Begin();
        play.Until(() => TJ1_GameController.instance.m_dockedPieces == TJ1_GameController.Pieces - 1, seconds: 200, meanwhile: play.Fairly);
        play.Keep(Key.Tab);                                           // the clock waits for who hesitates
        play.Until(() => play.CanTap("Again"), seconds: 301);
        play.Keep();
        Assert.True(play.Sees("00:00"));
        play.Wait(1);                                                 // the panel still grows
        play.Tap("Again");
        play.Until(() => TJ1_GameController.Found is { IsPlaying: true, m_dockedPieces: 0 }, seconds: 5);
    }

    [Fact]
    public void A_pane_in_a_foreign_place_goes_back_and_a_tap_is_no_mistake()
    {
        using Play play = Begin();
        SceneObject face = Scenes.Find($"Loose {GlassPanel.Face}")!;
        Vector2 home = face.Position;
        play.Tap(face);
        play.Wait(1);
        Assert.Equal(0, TJ1_GameController.instance.Mistakes);
        play.Drag(face, Scenes.Find("Slot 12")!);
        play.Wait(1);
        Assert.Equal((home, 1, 0), (face.Position, TJ1_GameController.instance.Mistakes, TJ1_GameController.instance.m_dockedPieces));
        play.Drag(face, Scenes.Find($"Slot {GlassPanel.Face}")!);
        play.Wait(1);
        Assert.True(Scenes.Find($"Piece {GlassPanel.Face}") is not null && TJ1_GameController.instance.m_dockedPieces == 1);
    }

    static Play Begin()
    {
        Play play = Play.Game("transfiguration-picture");
        play.Tap("Play");
        play.Until(() => TJ1_GameController.Found is { IsPlaying: true }, seconds: 6);
        return play;
    }
}
