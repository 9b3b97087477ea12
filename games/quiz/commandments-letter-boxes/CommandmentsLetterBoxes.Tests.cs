namespace Kelmo.Games.DoisFundamentos2;

public sealed class CommandmentsLetterBoxesTests
{
    static DF2_GameManager Game => Scenes.Find<DF2_GameManager>()!;

    static IReadOnlyList<DropPlace> Boxes => Game.Word.Boxes;

    /// <summary>All letters stay to be changed, and only what the child changes loses its red.</summary>
    [Fact]
    public void What_was_wrong_is_red_until_another_letter_takes_its_place()
    {
        using Play play = Begin();
        Assert.False(play.CanTap("Press"));
        Put(play, 'O', 1);
        Judge(play);
        Assert.Equal([true, false, true], IsRed());                   // empty is wrong too
        Put(play, 'O', 0);
        Put(play, 'O', 2);
        Assert.Equal([false, false, false], IsRed());
        for (int time = 0; time < 2; time++)
        {
            Judge(play);
            Assert.Equal([true, false, true], IsRed());
        }
        SceneObject old = Boxes[0].Held.Single().Object, right = Boxes[1].Held.Single().Object;
        Assert.True(Room.Of(old).Most.Y < Room.Of(Boxes[0].Object).Least.Y + 8);             // fallen out, so that the G behind it is seen
        Assert.Equal(Boxes[1].Object.WorldPosition, right.WorldPosition);
        Put(play, 'G', 0);
        Put(play, 'D', 2);
        play.Wait(0.5f);
        Assert.False(old.Alive());
        Assert.Equal([false, false, false], IsRed());
        play.Tap("Press");
        play.Until(() => Game.YouWinPanel.IsActive, seconds: 8);
    }

    /// <summary>Later words have to be heard: only where a mistake was made stands the letter to copy.</summary>
    [Fact]
    public void The_third_word_shows_a_letter_only_in_a_box_that_was_wrong()
    {
        using Play play = Begin(number: 3);
        play.Wait(6);
        Assert.All(Boxes, box => Assert.Null(box.Object.Child("Wanted")));
        Put(play, 'F', 0);
        Put(play, 'F', 1);
        Judge(play);
        Assert.Equal("RIEND", string.Concat(Boxes.Where(box => box.Object.Child("Wanted") is { Alpha: 1 }).Select(box => box.Object.Name[^1])));
    }

    [Fact]
    public void Who_does_not_hear_the_third_word_reads_its_sentence_and_sees_its_letters_after_a_while()
    {
        using Play play = Begin(number: 3);
        Assert.True(play.Sees("I help my ____."));
        play.Wait(38);
        Assert.All(Boxes, box => Assert.True(box.Object.Child("Wanted") is { Alpha: 1 }));
    }

    [Fact]
    public void Only_a_wrong_letter_gets_a_cross_and_can_still_be_read()
    {
        using Play play = Begin();
        Put(play, 'G', 0);
        Put(play, 'D', 1);
        Put(play, 'D', 2);
        play.Tap("Press");
        play.Wait(0.8f);
        SceneObject cross = Boxes.SelectMany(box => box.Object.Tree()).Single(it => it.Components.OfType<Image>().Any(image => image.Picture == Art.Ui.Wrong));
        Assert.Equal(Boxes[1].Object, cross.Parent);
        Assert.True(Room.Of(cross).Most.Y < Boxes[1].Object.WorldPosition.Y - 20);
    }

    /// <summary>It flies for one and a half seconds. Its likeness in the cart can be taken meanwhile, and stays in its box.</summary>
    [Fact]
    public void A_letter_on_its_way_home_takes_no_other_one_along()
    {
        using Play play = Begin();
        play.Drag(Stock('G').WorldPosition, Boxes[2].Object.WorldPosition + new Vector2(0, 190));
        play.Wait(0.5f);
        Assert.Single(Loose());
        Put(play, 'G', 0);
        play.Wait(2);
        Assert.Equal([Boxes[0].Held.Single().Object], Loose());
        Assert.True(play.CanTap(Stock('G')));
    }

    [Fact]
    public void A_letter_that_is_let_go_in_the_air_is_gone()
    {
        using Play play = Begin();
        play.Drag(Stock('G').WorldPosition, new Vector2(480, 310));
        play.Wait(0.1f);
        Assert.Empty(Loose());
    }

    [Theory]
    [InlineData(36)]
    [InlineData(49)]
    public void Every_word_can_be_spelled_from_the_cart(int week)
    {
        foreach (LocalizationLanguage language in Enum.GetValues<LocalizationLanguage>())
        {
            using Play play = Play.Game("commandments-letter-boxes", language);
            AppController.SELECTED_WEEK = (AppConstants.Theme)week;
            for (int number = 1; number <= Words.Now.All.Length; number++)
            {
                Scenes.Load(CommandmentsLetterBoxes.Gameplay(number));
                play.Wait(0.2f);
                Assert.All(Boxes, box => Assert.NotNull(Scenes.Find($"Stock {box.Object.Name[^1]}")));
            }
        }
    }

    static bool[] IsRed() => [.. Boxes.Select(box => box.Object.Get<Image>().Picture == Pictures.RedBox)];

    static SceneObject Stock(char letter) => Scenes.Find($"Stock {letter}")!;

    static IEnumerable<SceneObject> Loose() => Scenes.FindAll<DragPiece>().Select(piece => piece.Object);

    static void Put(Play play, char letter, int box)
    {
        play.Drag(Stock(letter), Boxes[box].Object);
        play.Wait(0.2f);
    }

    static void Judge(Play play)
    {
        play.Tap("Press");
        play.Until(() => Game.YouLosePanel.IsActive, seconds: 4);
        play.Wait(1);
        play.Tap("Again");
        play.Wait(1);
    }

    static Play Begin(int number = 1)
    {
        Play play = Play.Game("commandments-letter-boxes");
        Scenes.Load(CommandmentsLetterBoxes.Gameplay(number));
        play.Until(() => Game is { IsPlaying: true }, seconds: 20, meanwhile: play.ReadOn);
        play.Wait(1);
        return play;
    }
}
