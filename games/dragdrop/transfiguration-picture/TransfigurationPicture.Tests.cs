using Art;

namespace Kelmo.Games.TransfiguracaoJesus1;

public sealed class TransfigurationPictureTests
{
    /// <summary>Whoever changes the window is told here that two of its pieces look the same: one of them would be refused.</summary>
    [Fact]
    public void All_pieces_of_the_window_can_be_told_apart() =>
        Assert.Equal(48, PictureParts.Numbers(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows).Distinct().Count());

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
        play.Until(() => play.CanTap("Again"), seconds: 301);
        Assert.True(play.Sees("00:00"));
        play.Wait(1);                                                 // the panel still grows
        play.Tap("Again");
        play.Until(() => TJ1_GameController.Found is { IsPlaying: true, m_dockedPieces: 0 }, seconds: 5);
    }

    [Fact]
    public void A_piece_in_a_foreign_place_goes_back_to_its_shelf_and_a_tap_is_no_mistake()
    {
        using Play play = Begin();
        SceneObject piece = Scenes.Find("Loose 0")!;
        Vector2 home = piece.Position;
        play.Tap(piece);
        play.Wait(1);
        Assert.Equal(0, TJ1_GameController.instance.Mistakes);
        play.Drag(piece, Scenes.Find("Slot 47")!);
        play.Wait(1);
        Assert.Equal((home, 1, 0), (piece.Position, TJ1_GameController.instance.Mistakes, TJ1_GameController.instance.m_dockedPieces));
        play.Drag(piece, Scenes.Find("Slot 0")!);
        play.Wait(1);
        Assert.True(Scenes.Find("Piece 0") is not null && TJ1_GameController.instance.m_dockedPieces == 1);
    }

    static Play Begin()
    {
        Play play = Play.Game("transfiguration-picture");
        play.Tap("Play");
        play.Until(() => TJ1_GameController.Found is { IsPlaying: true }, seconds: 6);
        return play;
    }
}
