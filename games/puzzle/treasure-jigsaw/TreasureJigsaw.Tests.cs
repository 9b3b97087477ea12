using Art;

namespace Kelmo.Games.TesouroCeu;

public sealed class TreasureJigsawTests
{
    const string Game = "treasure-jigsaw";

    /// <summary>Who changes weeks.txt or a film is told here which picture has too much sky.</summary>
    [Fact]
    public void Each_week_has_three_pictures_whose_pieces_can_be_told_apart()
    {
        var wrong = new List<string>();
        Parallel.ForEach(Themes.All, theme =>
        {
            using var world = new World();
            AppController.SELECTED_WEEK = theme.Theme;
            Week week = Week.Now;
            if (week.Guests.Length != 3 || !week.Guests.All(Films.Wardrobe.Knows)) Tell($"three who look on, not {string.Join(", ", week.Guests)}");
            if (week.Pictures.Length != 3) Tell("three pictures");
            foreach (var (number, story) in week.Pictures.Index())
            {
                int alike = 16 - PictureParts.Numbers(story.Whole, 4, 4).Distinct().Count();
                if (alike > 1) Tell($"picture {number + 1}: {alike} pieces look like others");
            }

            void Tell(string what)
            {
                lock (wrong) wrong.Add($"{theme.Number} {theme.Title.En}: {what}");
            }
        });
        Assert.Empty(wrong.Order());
    }

    /// <summary>Only then may they change places.</summary>
    [Fact]
    public void Pieces_that_look_the_same_have_one_number_if_their_knobs_are_the_same_too()
    {
        int[] numbers = KnobbedParts.Numbers(Pen.Draw(pen => pen.Mark(Shape.Box(-200, -150, 400, 300, 0), Pal.Sky)), 4, 4);
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7, 8, 6, 5, 11, 12, 13, 14, 15], numbers);
    }

    [Theory]
    [InlineData(0, "4 pieces", "16 pieces")]
    [InlineData(2, "9 pieces", "16 pieces")]
    [InlineData(3, "16 pieces", "")]
    public void The_size_is_asked_once_and_three_keys_open_the_chest(int age, string size, string tooMany)
    {
        using Play play = Play.Game(Game);
        Preferences.SetInt("age", age);
        play.Tap("Play");
        play.Until(() => play.CanTap("Padlock"), seconds: 3);
        play.Tap("Padlock");
        play.Until(() => play.CanTap(size), seconds: 5);
        Assert.False(play.CanTap(tooMany));
        play.Tap(size);
        int pieces = int.Parse(size.Split(' ')[0]);
        foreach (string words in new[] { "YOU WON A KEY", "YOU WON ANOTHER KEY", "YOU WON ANOTHER KEY" })
        {
            play.Until(() => Scenes.FindAll<PuzzlePiece>().Any(), seconds: 10, meanwhile: play.Fairly);
            Assert.Equal(pieces, Scenes.FindAll<PuzzlePiece>().Count);
            play.Until(() => play.Sees(words), seconds: 120, meanwhile: play.Fairly);
            play.Until(() => play.Scene == "StageSelect", seconds: 10);
        }
        Assert.False(play.CanTap("Padlock"));
        play.Until(() => play.Sees(ThemeBook.Now.Film.TakeHome.En), seconds: 10);
        Assert.Equal((GameStage.First, -1), (TesouroManager.CurrentStage, StageSelectionController.m_currentLevelSelected));
        play.Celebrate(seconds: 12);
    }

    [Fact]
    public void A_piece_on_a_foreign_place_goes_back_and_one_in_its_own_stays()
    {
        using Play play = Play.Game(Game);
        Scenes.Load(JigsawScene.Name);
        play.Until(() => Scenes.FindAll<DragPiece>().Any(piece => piece.canClick), seconds: 6);
        SceneObject piece = Scenes.Find("Piece 0")!, its = Scenes.Find("Place 0")!, foreign = Scenes.Find("Place 3")!;
        Vector2 home = piece.Position;
        play.Drag(piece, foreign);
        play.Wait(1);
        Assert.Equal(home, piece.Position);
        play.Drag(piece, its);
        play.Wait(1);
        play.Drag(piece.WorldPosition, foreign.WorldPosition);
        play.Wait(1);
        Assert.Equal((its.WorldPosition, 1), (piece.WorldPosition, play.Find<TesouroGameManager>().CorrectPieces));
    }

    [Fact]
    public void Who_leaves_with_a_key_begins_anew()
    {
        using Play play = Play.Game(Game);
        TesouroManager.CurrentStage = GameStage.Second;
        Scenes.Load("StageSelect");
        play.Until(() => play.CanTap("Pause"), seconds: 3);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Leave");
        play.Until(() => play.Scene == "TesouroDoCeu", seconds: 5);
        play.Frame();
        Assert.Equal(GameStage.First, TesouroManager.CurrentStage);
    }
}
