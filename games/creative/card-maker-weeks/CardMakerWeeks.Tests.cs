using Kelmo.Games.GreetingCards;
using Painting;

namespace Kelmo.Games.DarevodOviz;

public sealed class CardMakerWeeksTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-week-card").FullName;
    readonly Play play = Play.Game("card-maker-weeks");

    public CardMakerWeeksTests()
    {
        play.Wait(0.5f);
        play.Tap("Play");
        play.Until(() => play.Scene.StartsWith("FK_"), seconds: 2);
        play.Wait(0.2f);
    }

    static SceneObject[] OnCard => [.. GameManager.instance!.paper.Children.Skip(1).Where(it => it.Active)];

    /// <summary>Where no drawing covers the paper.</summary>
    static Vector2 Sky => new(-200, 120);

    public void Dispose()
    {
        play.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_second_drawing_takes_the_place_of_the_first_which_comes_back_in_its_colours()
    {
        Take("Page", 0);
        SceneObject first = Assert.Single(OnCard);
        PaintedArea area = Area(first);
        play.Tap(area.Object);
        Open("Messages", 1);
        Open("Stickers", 2);
        Take("Page", 2);
        Assert.Equal(["Message(Clone)", "Sticker(Clone)", "Drawing(Clone)"], OnCard.Select(it => it.Name));
        for (int i = 0; i < 2; i++)                                    // the second tap changes nothing
        {
            Take("Page", 0);
            Assert.Same(first, OnCard[^1]);
            Assert.Equal((3, CardPalette.Colours[0]), (OnCard.Length, area.Colour));
        }
        play.Tap("Eraser");
        play.Tap(area.Object);
        Assert.DoesNotContain(first, OnCard);
        Take("Page", 2);
        play.Tap("Undo");
        Assert.Equal((first, 3), (OnCard.Single(it => it.Name == "Drawing(Clone)"), OnCard.Length));       // in place of the other
        Assert.Equal(CardPalette.Colours[0], area.Colour);
    }

    [Fact]
    public void A_drawing_to_colour_lies_there_at_once_and_scribbling_colours_it_too()
    {
        play.Wait(0.6f);                                               // it has come in
        SceneObject drawing = Assert.Single(OnCard);
        PaintedArea area = Area(drawing);
        Vector2 place = drawing.Position;
        play.Drag(area.Middle, area.Middle + new Vector2(40, 10));
        Assert.Equal((CardPalette.Colours[0], place), (area.Colour, drawing.Position));
    }

    [Fact]
    public void Whoever_has_only_painted_the_paper_is_asked_before_it_is_gone()
    {
        play.Tap(Scenes.Objects().First(it => it.Name == "Colour"));
        play.Tap(Sky);
        play.Tap("Leave");
        play.Until(() => play.CanTap("Stay"), seconds: 1);
        play.Tap("Stay");
        play.Wait(0.2f);
        Assert.Equal(CardPalette.Colours[0], play.Find<Background>().img.Colour);
    }

    [Fact]
    public void Colours_and_the_eraser_are_heard()
    {
        play.Tap(Scenes.Objects().First(it => it.Name == "Colour"));
        play.Tap(Sky);
        Assert.True(SoundManager.IsPlaying("colorir"));
        play.Tap("Eraser");
        play.Tap(Sky);
        Assert.True(SoundManager.IsPlaying("apagar"));
    }

    [Fact]
    public void Only_a_parent_who_passes_the_gate_keeps_a_card_for_good()
    {
        UserFiles.KeepIn(folder);
        Take("Page", 1);
        play.Tap("For parents");
        play.Until(() => play.CanTap("Close"), seconds: 3);
        Assert.True(File.Exists(Path.Combine(folder, "screenshot.png")));
        play.Tap("Close");
        play.Until(() => play.CanTap("Done"), seconds: 3);
        Assert.False(Directory.Exists(Path.Combine(folder, "pictures")));
        play.Tap("For parents");
        play.PassGate();
        play.Until(() => play.Sees("My card 1.png"), seconds: 2);
        Assert.Equal(File.ReadAllBytes(Path.Combine(folder, "screenshot.png")), File.ReadAllBytes(Path.Combine(folder, "pictures", "My card 1.png")));
    }

    [Fact]
    public void A_finished_card_is_kept_for_the_family()
    {
        UserFiles.KeepIn(folder);
        Finish();
        Assert.False(Directory.Exists(Path.Combine(folder, "pictures")));
        play.Tap("Party");
        play.Wait(1);
        Assert.True(File.Exists(Path.Combine(folder, "pictures", "My card 1.png")));
    }

    [Theory]
    [InlineData(false, "My card 1.png")]
    [InlineData(true, "could not be saved")]
    public void The_family_reads_where_a_finished_card_is_or_that_there_was_no_room(bool isFull, string expected)
    {
        UserFiles.KeepIn(folder);
        if (isFull) File.WriteAllText(Path.Combine(folder, "pictures"), "a file where the folder should be");
        Finish();
        play.Tap("Party");
        play.Until(() => play.Sees(Texts.Get("congratulations")) && play.Sees(expected), seconds: 4);
    }

    [Fact]
    public void Who_closes_the_window_while_everybody_cheers_keeps_the_card()
    {
        UserFiles.KeepIn(folder);
        Finish();
        Assert.True(World.Current.MayClose());
        Assert.True(File.Exists(Path.Combine(folder, "pictures", "My card 1.png")));
    }

    /// <summary>The finger has slipped onto the green arrow.</summary>
    [Fact]
    public void Who_sent_the_dove_too_early_finds_the_card_as_it_was()
    {
        Take("Page", 1);
        PaintedArea area = Area(OnCard[0]);
        play.Tap(area.Object);
        World.Current.Input.TurnWheel(2);
        play.Wait(0.5f);
        Vector2 size = OnCard[0].Scale;
        play.Tap("Done");
        play.Until(() => play.CanTap("Go on painting"), seconds: 6);
        play.Tap("Go on painting");
        play.Wait(1);
        Assert.Equal(size, OnCard[0].Scale);
        Assert.True(size.X > 1);
        Assert.Equal(CardPalette.Colours[0], area.Colour);
        Assert.True(play.CanTap(area.Object));
    }

    [Fact]
    public void The_theme_goes_on_from_the_menu_and_ends_with_the_game()
    {
        AudioSource theme = SoundManager.instance!.themeSource;
        Assert.True(theme.IsPlaying);
        play.Tap("Leave");
        play.Until(() => play.Scene == "GameSelection", seconds: 5);
        play.Wait(0.2f);
        Assert.False(theme.IsPlaying);
        Assert.Null(SoundManager.instance);
    }

    /// <summary>Until everybody cheers.</summary>
    void Finish()
    {
        play.Wait(0.6f);                                              // the drawing has come in
        play.Tap(Area(OnCard[0]).Object);
        play.Tap("Done");
        play.Until(() => play.CanTap("Party"), seconds: 8);
    }

    /// <summary>The foremost one that can be tapped.</summary>
    PaintedArea Area(SceneObject drawing) => drawing.Tree().Select(it => it.Find<PaintedArea>()).OfType<PaintedArea>().Last(it => play.CanTap(it.Object));

    void Take(string name, int number)
    {
        play.Tap(Scenes.Objects().Where(it => it.Name == name).ElementAt(number));
        play.Wait(0.5f);
    }

    void Open(string shelf, int number)
    {
        play.Tap(shelf);
        play.Wait(0.5f);
        Take("Entry", number);
    }
}
