/*
 * Plays the game through Play as a child would, with taps and drags, and then looks at the board,
 * the crates, the pages and the jars. Asked brings a test to the point where the question crate
 * can be tapped; Answered goes on from there until pipes may be laid, and sees to it that there
 * are pipes of all kinds. Crate, Place, PieceAt and OnScreen find things by kind or by column and
 * row, and Lay drags a pipe from its crate to a place. Each test owns its Play and disposes of it
 * at the end.
 */
using Art;

namespace TransformaAguaEmVinho;

public sealed class WaterIntoWineTests
{
    /// <summary>
    /// The same text as WaterIntoWine.Key.
    /// </summary>
    const string Game = "water-into-wine";

    /// <summary>
    /// Looked up at each use, because loading AV_Game again builds another manager. Before that
    /// scene is loaded there is none, and a test that uses it fails.
    /// </summary>
    static AV_GameManager Manager => Scenes.Find<AV_GameManager>()!;

    /// <summary>Who changes boards.txt is told here what went wrong.</summary>
    [Fact]
    public void Each_board_takes_more_pipes_than_the_one_before()
    {
        using Play play = Play.Game(Game);
        // The lengths of the ways in the order of the file. Whoever adds a board or makes a way
        // longer has to change this list, too, and keep it rising.
        Assert.Equal([4, 5, 6, 8, 9, 11], PipePlan.Read("boards.txt", Sides.Left, Sides.Right).Select(board => board.Way.Length));
    }

    /// <summary>Before the first question, and again with the help button, which tells first what it is all about.</summary>
    [Fact]
    public void Pages_show_how_to_turn_and_lay_a_pipe()
    {
        using Play play = Play.Game(Game);
        Scenes.Load("AV_Game");
        // Nothing is tapped before this: the pages come up by themselves when the game begins,
        // without the mission.
        Assert.Equal([Texts.Get("rotate"), Texts.Get("move")], Read());
        play.Tap("Doubt");
        Assert.Equal([Texts.Get("mission"), Texts.Get("rotate"), Texts.Get("move")], Read());

        // Reads the open pages to the last one and returns their texts in order. It ends when the
        // tap on Next has closed the pages, and checks that the game is then waiting at its
        // question.
        List<string> Read()
        {
            var read = new List<string>();
            play.Until(() => Scenes.Find<PagesOverGame>() is not null, seconds: 3);
            while (Scenes.Find<PagesOverGame>() is not null)
            {
                play.Wait(4);                                         // it is being typed
                // Single also makes sure that only one page is being shown at a time.
                read.Add(Assert.Single(Scenes.FindAll<AutoType>()).Object.Get<Label>().Text);
                play.Tap("Next");
                play.Wait(0.5f);
            }
            Assert.Equal(AV_GameManager.GameState.Quiz, Manager.m_gameState);
            return read;
        }
    }

    /// <summary>Pipes side by side aren't joined by that alone: who never turns one doesn't win.</summary>
    [Fact]
    public void Water_goes_only_through_openings_that_face_each_other()
    {
        using Play play = Answered();
        AV_PuzzlePiecePlaces board = Manager.m_currentPiecePlaces!;
        Lay(play, PieceType.LR, 0, 0);
        Lay(play, PieceType.LTR, 1, 0);                               // open to the left, above and to the right
        Lay(play, PieceType.LR, 1, 1);
        // The names give the row first, then the column: N0-1 is the place at (1, 0). Rows count
        // downwards, so the pipe at (1, 1) lies below one that has no opening there, and N1-1
        // isn't reached.
        Assert.Equal(["N0-0", "N0-1"], board.BreadthFirstSearch().Select(it => it.Place.Name));
        // True for these two although no water goes from one to the other, so this answer alone
        // doesn't say that they are joined where they lie.
        Assert.True(AV_PuzzlePiecePlaces.ValidatePieces(PieceAt(1, 0).Pipe, PieceAt(1, 1).Pipe));
        Lay(play, PieceType.LTRB, 2, 1);
        Assert.False(board.Win());
        Assert.True(Manager.IsRunning);
    }

    /// <summary>Water splashes out where the next pipe belongs. If that one is still turned wrongly, a hand taps the button that turns it.</summary>
    [Fact]
    public void In_the_first_level_the_child_is_shown_how_to_turn_the_pipe_that_comes_next()
    {
        using Play play = Answered();
        AV_PuzzlePiecePlaces board = Manager.m_currentPiecePlaces!;
        // With nothing laid yet, the water runs out of the initial piece itself.
        Assert.Equal((board.InitialPiece, Sides.Right), Assert.Single(board.OpenEnds()));
        Lay(play, PieceType.LR, 0, 0);
        Assert.Equal((PieceAt(0, 0).Pipe, Sides.Right), Assert.Single(board.OpenEnds()));
        SceneObject button = Crate(PieceType.TR).TurnButton;
        // Being near isn't enough: the hand has to be down, within 5 of the middle of the button.
        play.Until(() => Scenes.Find<PointingHand>() is { IsDown: true } hand && Vector2.Distance(hand.Object.WorldPosition, button.WorldPosition) < 5, seconds: 5);
        // Two quarter turns take the bend from up and right to down and left. The wait between
        // them is needed, because a tap during a turn isn't counted.
        play.Tap(button);
        play.Wait(0.5f);
        play.Tap(button);
        play.Wait(0.5f);
        Lay(play, PieceType.TR, 1, 0);
        Lay(play, PieceType.TR, 1, 1);                                // turned as the last one was: the water runs out above it
        // The first bend opens downwards, but the one below it opens left and down, not up. So the
        // end stays at the upper pipe.
        Assert.Equal((PieceAt(1, 0).Pipe, Sides.Down), Assert.Single(board.OpenEnds()));
    }

    [Fact]
    public void A_pipe_can_be_taken_up_again_and_a_full_place_takes_no_second_one()
    {
        using Play play = Answered();
        // Both crates are kept, so that their counts can be compared after the pipes have moved.
        AV_PieceHudBehaviour straight = Crate(PieceType.LR), cross = Crate(PieceType.LTRB);
        int before = straight.Left;
        Lay(play, PieceType.LR, 0, 0);
        Lay(play, PieceType.LTRB, 0, 0);
        play.Wait(1);
        Assert.Equal((before - 1, 1, PieceType.LR), (straight.Left, cross.Left, PieceAt(0, 0).ID));
        // Let go away from the wall, the pipe goes back: its crate has as many as at the start,
        // and the place is empty.
        play.Drag(OnScreen(0, 0), new Vector2(-60, -250));
        play.Wait(1);
        Assert.Equal((before, null), (straight.Left, Place(0, 0).CurrentPiece));
    }

    /// <summary>Turned in its crate it comes out so; one that lies on the wall stays as it is when it is tapped.</summary>
    [Fact]
    public void Pipes_are_turned_in_their_crate_only()
    {
        using Play play = Answered();
        AV_PieceHudBehaviour straight = Crate(PieceType.LR);
        play.Tap(straight.TurnButton);
        // Were this tap counted, the pipe would lie flat again after two quarter turns, and the
        // check for up and down would fail.
        play.Tap(straight.TurnButton);                                // it is still turning
        play.Wait(0.5f);
        Lay(play, PieceType.LR, 0, 0);
        Assert.Equal(Sides.Up | Sides.Down, PieceAt(0, 0).Pipe.Open);
        play.Wait(0.5f);
        play.Tap(OnScreen(0, 0));
        play.Wait(0.5f);
        Assert.Equal(Sides.Up | Sides.Down, PieceAt(0, 0).Pipe.Open);
    }

    [Fact]
    public void Help_and_question_never_open_together_and_a_wrong_answer_brings_another_question()
    {
        using Play play = Asked();
        play.Tap("Doubt");
        play.Wait(0.5f);
        Assert.NotNull(Scenes.Find<PagesOverGame>());
        Assert.Null(Scenes.Find<AV_QuizController>());
        // The question crate can't be used until the pages are closed.
        ReadOn(play);
        play.Tap("Question crate");
        play.Until(() => Scenes.Find<AV_QuizController>() is { Answers.IsOpen: true }, seconds: 30);
        AV_QuizController first = play.Find<AV_QuizController>();
        play.Tap(first.Answers.Cards.First(card => card != first.Answers.Right));
        // The next question is known by its being another controller; the old one may still be
        // there for a while.
        play.Until(() => Scenes.Find<AV_QuizController>() is { } next && next != first, seconds: 6, meanwhile: play.ReadOn);
        Assert.Equal((1, false), (Manager.WrongAnswers, Manager.IsRunning));
    }

    /// <summary>A jar is full for each level; who plays again finds all of them empty.</summary>
    [Fact]
    public void Jars_fill_one_after_the_other_and_are_empty_in_the_next_game()
    {
        using Play play = Answered();
        // A jar's second child is its water, so the order of the children matters here. Jars meant
        // for a level beyond ALL_LEVELS are left out.
        int Full() => Scenes.FindAll<AV_PotBehaviour>().Count(jar => jar.LevelToEnable <= AV_Manager.ALL_LEVELS && jar.Object.Children[1].Active);
        Assert.Equal(0, Full());
        play.Until(() => !Manager.IsRunning, seconds: 30, meanwhile: play.Fairly);
        // The level is won but the next one hasn't begun; a drag in between must leave the crate's
        // count alone.
        int left = Crate(PieceType.LTRB).Left;
        play.Drag(Camera.ToScreen(Crate(PieceType.LTRB).Object.WorldPosition), OnScreen(0, 0));
        Assert.Equal(left, Crate(PieceType.LTRB).Left);               // nothing counts until the next question
        play.Until(() => AV_Manager.LevelToPlay == 1, seconds: 10);
        Assert.Equal(1, Full());
        Scenes.Load("AV_Game");
        play.Wait(0.5f);
        Assert.Equal(0, Full());
    }

    /// <summary>Children tap on after the last pipe.</summary>
    [Fact]
    public void Nobody_taps_the_miracle_away_and_then_each_sentence_takes_one_tap()
    {
        using Play play = Play.Game(Game);
        AV_EndController.Show();
        play.Wait(0.5f);
        // Six taps, 0.4 seconds apart, fall into the miracle. None of them may skip it or use up
        // one of the sentences that follow.
        for (int i = 0; i < 6; i++)
        {
            play.Tap(new Vector2(0, -40));
            play.Wait(0.4f);
        }
        play.Until(() => play.Find<AV_EndController>().m_endState == AV_EndController.EndStates.BringSomeWine, seconds: 4);
        for (int i = 0; i < 3; i++)
        {
            // Checked before each of the three taps, so the party can't come before the third.
            Assert.Null(Scenes.Find<CongratulationsController>());
            play.Tap(new Vector2(0, -40));
            play.Wait(0.3f);
        }
        play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 2);
    }

    static AV_PieceHudBehaviour Crate(PieceType kind) => Scenes.FindAll<AV_PieceHudBehaviour>().First(it => it.ID == kind);

    static AV_PuzzlePiecePlace Place(int x, int y) => Manager.m_currentPiecePlaces!.m_piecesPlaces.First(place => place.At == (x, y));

    static AV_PuzzlePiece PieceAt(int x, int y) => Place(x, y).CurrentPiece!;

    static Vector2 OnScreen(int x, int y) => Camera.ToScreen(Place(x, y).Object.WorldPosition);

    /// <summary>
    /// The crate must be showing and have a pipe left. The pipe is laid the way it was last turned
    /// in its crate.
    /// </summary>
    static void Lay(Play play, PieceType kind, int x, int y) => play.Drag(Camera.ToScreen(Crate(kind).Object.WorldPosition), OnScreen(x, y));

    /// <summary>In the first level, before its question.</summary>
    static Play Asked()
    {
        // Not disposed of here: it belongs to the test that asked for it.
        Play play = Play.Game(Game);
        Scenes.Load("AV_Game");
        ReadOn(play);
        return play;
    }

    /// <summary>
    /// Taps through whatever pages are open until the question crate can be tapped; the pause after
    /// each step gives the next page time to come.
    /// </summary>
    static void ReadOn(Play play) => play.Until(() => play.CanTap("Question crate"), seconds: 10, meanwhile: () =>
    {
        play.ReadOn();
        play.Wait(0.5f);
    });

    static Play Answered()
    {
        Play play = Asked();
        play.Until(() => Manager.IsRunning, seconds: 60, meanwhile: play.Fairly);
        // The first level doesn't show all the crates. The hidden ones are opened with one pipe
        // each, so that tests can lay kinds the level wouldn't give.
        foreach (AV_PieceHudBehaviour crate in Manager.m_hudPiecesController.m_pieces.Where(crate => !crate.Object.Active))
        {
            crate.Object.Active = true;                               // as in the last levels
            crate.Refill(1);
        }
        play.Wait(0.1f);
        return play;
    }
}
