/*
 * Plays the game through simulated fingers and checks what a child would see or lose. Some tests
 * start at the menu, others call Open, which loads an objective directly and taps its first panel
 * away. Frames pass only when a test asks for them, so a press is followed by Frame or Wait before
 * its effect is checked. Where the way to a moment doesn't matter, the fair player walks it
 * through play.Fairly.
 */
namespace Kelmo.Games.PreciosoPresente;

public sealed class PreciousGiftTests
{
    const string Game = "precious-gift";

    [Fact]
    public void Who_brings_everything_to_its_place_finds_the_gift()
    {
        using Play play = Play.Game(Game);
        // Only the first step is done by hand; from here on the fair player goes through both
        // objectives, each within 60 seconds.
        play.Tap("Play");
        play.Until(() => play.Scene == "GameObjectiveTwo", seconds: 60, meanwhile: play.Fairly);
        play.Until(() => play.Sees("gift to me"), seconds: 60, meanwhile: play.Fairly);
        // Looks again after a while, so that words which only flash up don't pass.
        play.Wait(3.5f);
        Assert.True(play.Sees("gift to me"));
        play.Celebrate(seconds: 2);
    }

    /// <summary>Also let go beside the stable, and with a second finger in play.</summary>
    [Fact]
    public void Who_is_not_wanted_goes_back_to_the_shelf()
    {
        using Play play = Open("GameObjectiveOne");
        PuzzlePiecePlace stable = play.Find<PuzzlePiecePlace>();
        int wanted = stable.PieceID;
        PuzzlePiece other = Scenes.FindAll<PuzzlePiece>().First(piece => piece.PieceID != wanted),
            right = Scenes.FindAll<PuzzlePiece>().First(piece => piece.PieceID == wanted);
        // Noted before anything moves, as both pieces must be back at exactly these positions
        // later.
        Vector2 shelf = other.Object.Position, its = right.Object.Position;
        play.Drag(other.Object, stable.Object);
        // The right guest, but let go only 40 above its place on the shelf, so not over the
        // stable.
        play.Drag(right.Object.Position, right.Object.Position + new Vector2(0, 40));
        play.Wait(1);
        // Neither attempt may count: both guests lie where they were, the same one is still
        // wanted, and the total is still 7.
        Assert.Equal((shelf, its, wanted, 7), (other.Object.Position, right.Object.Position, stable.PieceID, play.Find<ObjectiveOneGameManager>().totalPieces));

        // Now the first finger holds the wanted guest while a second one tries to drag another.
        // The second must move nothing, and the first must keep its piece.
        play.Down(its);
        play.Frame();
        play.Down(shelf, finger: 1);
        play.Frame();
        play.Move(new Vector2(0, 60), finger: 1);
        play.Frame();
        Assert.Equal((shelf, right), (other.Object.Position, play.Find<PuzzlePiecesController>().currentPiece));
    }

    [Fact]
    public void Who_only_taps_is_shown_at_once_how_to_drag()
    {
        using Play play = Open("GameObjectiveOne");
        // Time enough for the first hand to appear, so that the tap has something to send away.
        play.Wait(3);
        play.Tap("Guest");                                            // which sends the first hand away
        Assert.Null(Scenes.Find("Hand"));
        play.Wait(1);
        Assert.NotNull(Scenes.Find("Hand"));
    }

    /// <summary>A child of two does what it sees.</summary>
    [Fact]
    public void The_waiting_hand_takes_nobody_but_who_is_wanted()
    {
        using Play play = Open("GameObjectiveOne");
        // A set, because the hand shows its gesture many times and only the different guests
        // matter.
        var taken = new HashSet<int>();
        bool wasDown = false;
        // 2400 frames, which are 40 seconds at 60 frames a second, so that the hand comes more
        // than once.
        for (int i = 0; i < 60 * 40; i++)
        {
            play.Frame();
            Art.PointingHand? hand = Scenes.Find<Art.PointingHand>();
            // Counts only the frame in which the hand goes down: then it is still at the piece it
            // takes, while later it is on its way to the shadow. The nearest piece is taken to be
            // the one it means.
            if (hand is { IsDown: true } && !wasDown)
                taken.Add(Scenes.FindAll<PuzzlePiece>().MinBy(piece => Vector2.Distance(piece.Object.WorldPosition, hand.Object.WorldPosition))!.PieceID);
            wasDown = hand is { IsDown: true };
        }
        Assert.Equal([play.Find<PuzzlePiecePlace>().PieceID], taken);
    }

    /// <summary>The finger that closed the panel before may still rest there when the next one comes.</summary>
    [Fact]
    public void A_held_finger_closes_no_panel_unread()
    {
        using Play play = Play.Game(Game);
        // Pressed before the scene is loaded and held through the wait, so for the panel this is
        // no new touch. Only after Up and a fresh tap may it close.
        play.Down(default);
        play.Frame();
        Scenes.Load("GameObjectiveTwo");
        play.Wait(2);
        Assert.NotNull(Scenes.Find<ObjectiveModalManager>());
        play.Up();
        play.Frame();
        play.Tap(default(Vector2));
        play.Until(() => Scenes.Find<ObjectiveModalManager>() is null, seconds: 1);
    }

    [Fact]
    public void A_counter_gets_back_what_did_not_fit()
    {
        using Play play = Open("GameObjectiveTwo");
        PieceHudBehaviour star = play.Find<PieceHudController>().m_pieces[0];
        PuzzlePiecePlace[] places = [.. Scenes.FindAll<PuzzlePiecePlace>()];
        // The places are found by PieceID, which is also the index of the counter: 0 belongs to
        // m_pieces[0], and 1 stands for any wrong place.
        PuzzlePiecePlace its = places.First(place => place.PieceID == 0), foreign = places.First(place => place.PieceID == 1);
        play.Down(star.Object.WorldPosition);
        play.Frame();
        // The counter goes down at the press, not at the drop; letting go where nothing fits must
        // bring it up again.
        Assert.Equal("1/2", star.m_howManyText.Text);
        play.Up();
        play.Frame();
        Assert.Equal("2/2", star.m_howManyText.Text);
        play.Drag(star.Object, foreign.Object);
        Assert.Equal("2/2", star.m_howManyText.Text);
        play.Drag(star.Object, its.Object);
        Assert.Equal("1/2", star.m_howManyText.Text);
        // A filled place shows its picture at full alpha, 255; the one that refused the piece
        // stays at 0.
        Assert.Equal((255, 0), (its.CurrentImage!.Tint.Alpha, foreign.CurrentImage!.Tint.Alpha));
        play.Drag(star.Object, its.Object);                           // its place is taken
        Assert.Equal("1/2", star.m_howManyText.Text);
    }

    /// <summary>A double tap on the panel before is enough. Nobody would ever get that piece back.</summary>
    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void A_press_in_the_first_frames_takes_no_piece_away(int frame)
    {
        using Play play = Play.Game(Game);
        // Open is of no use here, as it would wait half a second and the first frames would be
        // over.
        Scenes.Load("GameObjectiveTwo");
        play.Until(() => play.Scene == "GameObjectiveTwo", seconds: 3);
        for (int i = 0; i < frame; i++) play.Frame();
        PieceHudBehaviour star = play.Find<PieceHudController>().m_pieces[0];
        // Before its first frame the bar has no one to pass a piece to, and the counter must take
        // it back. If it didn't, the text would stay at "1/2".
        play.Hold(star.Object.WorldPosition, 0);
        play.Wait(0.5f);
        Assert.Equal("2/2", star.m_howManyText.Text);
    }

    /// <summary>Else the first piece would be gone for good, and the present never ready.</summary>
    [Fact]
    public void A_second_hand_that_takes_another_piece_sends_the_first_one_back()
    {
        using Play play = Open("GameObjectiveTwo");
        PieceHudBehaviour[] counters = [.. play.Find<PieceHudController>().m_pieces];
        play.Down(counters[0].Object.WorldPosition);
        play.Frame();
        play.Down(counters[1].Object.WorldPosition, finger: 1);
        play.Frame();
        // The second press has already returned the first piece, before any finger is lifted. Only
        // the second counter is still one short.
        Assert.Equal(["2/2", "1/2"], counters[..2].Select(counter => counter.m_howManyText.Text));
        play.Up();
        play.Up(finger: 1);
        play.Wait(0.1f);
        Assert.Equal(["2/2", "2/2"], counters[..2].Select(counter => counter.m_howManyText.Text));
    }

    [Fact]
    public void Who_leaves_in_the_middle_begins_anew()
    {
        using Play play = Open("GameObjectiveTwo");
        // Some progress in the second objective, so that there is something to forget.
        play.Drag(play.Find<PieceHudController>().m_pieces[0].Object, Scenes.FindAll<PuzzlePiecePlace>().First().Object);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Leave");
        play.Until(() => play.Scene == "Menu", seconds: 5);
        play.Tap("Play");
        // The word belongs to the first objective, so playing again doesn't resume where the child
        // left.
        play.Until(() => play.Sees("shadow"), seconds: 3);
    }

    /// <summary>A hand points at it while the panel still asks to pull the ribbons.</summary>
    [Fact]
    public void The_first_tap_on_the_bow_pulls_it()
    {
        using Play play = Open("GameObjectiveTwo");
        // The first panel is gone since Open, so the one awaited here comes after the fair player
        // has filled the places. Until stops as soon as it is there, before the player can tap it
        // away.
        play.Until(() => Scenes.Find<ObjectiveModalManager>() is not null, seconds: 60, meanwhile: play.Fairly);
        play.Wait(0.5f);
        play.Tap(ObjectiveTwoScene.Bow);
        // One tap has to do two things: close the panel and pull the bow, which is the last of the
        // three ribbons. The other two must stay untouched.
        Assert.Equal([false, false, true], play.Find<ObjectiveTwoEndAnimationBehaviour>().m_fitas.Select(ribbon => ribbon.IsAlreadyAnimated));
    }

    /// <summary>To the moment when the panel over an objective has been tapped away.</summary>
    static Play Open(string objective)
    {
        // Not disposed here: the caller gets it and ends it with using.
        Play play = Play.Game(Game);
        Scenes.Load(objective);
        play.Until(() => Scenes.Find<ObjectiveModalManager>() is not null, seconds: 3);
        play.Tap(default(Vector2));
        play.Wait(0.5f);
        return play;
    }
}
