namespace Kelmo.Games.GenteTaBiblia;

public sealed class PicturePiecesTests
{
    const string Game = "picture-pieces";

    /// <summary>The story's pictures come one by one in their order, then in pairs; then there is the party.</summary>
    [Theory]
    [InlineData(3, 1), InlineData(15, 2), InlineData(41, 3)]
    public void Every_age_gets_through_to_the_party(int week, int age)
    {
        using Play play = Begin(week, age);
        GameController game = play.Find<GameController>();
        var told = new List<int>();
        play.Until(() => game.m_stage == GameStages.DoubleStage, seconds: 200, meanwhile: () =>
        {
            if (told.LastOrDefault(-1) != game.m_piecePlaceSingle.PieceID) told.Add(game.m_piecePlaceSingle.PieceID);
            play.Fairly();
        });
        Assert.Equal(game.m_gameSettings.Pieces.Pieces.Select(piece => piece.Id).Order(), told);
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 120, meanwhile: play.Fairly);
        Assert.False(game.HasErred);
    }

    /// <summary>A wrong sticker costs a moment, and comes home.</summary>
    [Fact]
    public void A_wrong_sticker_goes_back_to_the_tray()
    {
        using Play play = Begin(41, 2);
        GameController game = play.Find<GameController>();
        PuzzlePiecePlace place = game.m_piecePlaceSingle;
        PuzzlePiece wrong = game.Tray.First(piece => piece.PieceID != place.PieceID);
        Vector2 home = wrong.Object.Position;
        play.Until(() => game.GameState == GameStates.Running, seconds: 15);
        play.Frame();
        play.Drag(wrong.Object, place.Object);
        Assert.Equal((true, GameStates.Wait), (game.HasErred, game.GameState));
        play.Until(() => game.GameState == GameStates.Running, seconds: 3);
        play.Wait(0.5f);
        Assert.Equal((home, false), (wrong.Object.Position, place.AlreadyHadAPieceDropped));
    }

    /// <summary>The child knows the answer while the sentence is still being said.</summary>
    [Fact]
    public void Who_holds_a_sticker_when_its_shadow_is_ready_has_it_in_the_hand()
    {
        using Play play = Begin(41, 2);
        GameController game = play.Find<GameController>();
        PuzzlePiecePlace place = game.m_piecePlaceSingle;
        Assert.NotEqual(GameStates.Running, game.GameState);
        play.Down(game.Tray.First(piece => piece.PieceID == place.PieceID).Object.WorldPosition);
        play.Wait(0.7f);
        play.Move(place.Object.WorldPosition);
        play.Frame();
        play.Up();
        play.Frame();
        Assert.True(place.AlreadyHadAPieceDropped);
    }

    /// <summary>The smallest tap first, also the right sticker: a hand shows them how to carry it.</summary>
    [Fact]
    public void A_tap_on_a_sticker_is_no_mistake()
    {
        using Play play = Begin(41, 1);
        GameController game = play.Find<GameController>();
        play.Until(() => game.GameState == GameStates.Running, seconds: 15);
        play.Frame();
        SceneObject right = game.Tray.First(piece => piece.PieceID == game.m_piecePlaceSingle.PieceID).Object;
        Vector2 home = right.Position;
        play.Tap(right.WorldPosition + new Vector2(50, 50));
        play.Wait(0.7f);
        Assert.Equal((false, GameStates.Running, home), (game.HasErred, game.GameState, right.Position));
        Assert.NotNull(Scenes.Find("Hand"));
    }

    /// <summary>One finger lets a wrong sticker go in the very frame in which another takes the next one.</summary>
    [Fact]
    public void Two_fingers_leave_each_sticker_at_its_own_place()
    {
        using Play play = Begin(41, 2);
        GameController game = play.Find<GameController>();
        play.Until(() => game.GameState == GameStates.Running, seconds: 15);
        play.Frame();
        SceneObject[] wrong = [.. game.Tray.Where(piece => piece.PieceID != game.m_piecePlaceSingle.PieceID).Select(piece => piece.Object)];
        Vector2[] homes = [.. wrong.Select(it => it.Position)];
        play.Down(wrong[0].WorldPosition, finger: 1);
        play.Frame();
        play.Move(game.m_piecePlaceSingle.Object.WorldPosition, finger: 1);
        play.Frame();
        play.Up(1);
        play.Down(wrong[1].WorldPosition, finger: 2);
        play.Frame();
        play.Up(2);
        play.Wait(4);
        Assert.Equal(homes, wrong.Select(it => it.Position));
    }

    /// <summary>Also after those have been left out whose shadows look alike.</summary>
    [Fact]
    public void Every_week_has_enough_shadows_for_every_age()
    {
        using Play play = Play.Game(Game);
        foreach (ThemeRow week in Themes.All.Where(week => GameShelf.For(week.Theme).Any(game => game.Key == Game)))
        {
            (AppController.SELECTED_WEEK, AppController.USER_AGE) = (week.Theme, 3);
            AllGameSettings settings = Week.Settings();
            Assert.True(settings is { Pieces.Pieces.Count: 6, DoublePieces.Count: >= 2 },
                $"{week.Title.En}: {settings.Pieces.Pieces.Count} and {settings.DoublePieces.Count} pairs");
        }
    }

    static Play Begin(int week, int age)
    {
        Play play = Play.Game(Game);
        (AppController.SELECTED_WEEK, AppController.USER_AGE) = ((AppConstants.Theme)week, age);
        Scenes.Load($"Aula_{week}");
        play.Until(() => Scenes.Find<GameController>() is { Tray.Count: > 0 }, seconds: 3);
        play.Wait(0.6f);                                              // the white has gone
        return play;
    }
}
