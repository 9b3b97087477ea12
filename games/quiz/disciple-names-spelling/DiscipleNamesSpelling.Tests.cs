/*
 * Plays the real game through a simulated hand and checks what the manager, the boxes and the
 * letters then say. Each test starts with Begin(), which returns once letters can be dragged. The
 * tests count on PETER being the first name: five boxes, two of them for an E.
 */
namespace Kelmo.Games.DiscipulosDeJesus;

public sealed class DiscipleNamesSpellingTests
{
    /// <summary>
    /// Looked up anew at each use, so it is null while no manager is in the scene.
    /// </summary>
    static GameManager Game => Scenes.Find<GameManager>()!;

    [Fact]
    public void Fourteen_letters_swim_in_the_net_and_a_box_takes_one()
    {
        using Play play = Begin();
        Assert.Equal((14, 5), (Game.Letters.Count, Game.Word!.Boxes.Count));
        // Both E's of PETER are among these. Box 1 wants an E, so the second one is refused only
        // because the box is full, and still counts as a mistake.
        SceneObject[] same = [.. Game.Letters.Where(letter => letter.Name == "E")];
        DropPlace box = Game.Word.Boxes[1];
        play.Drag(same[0], box.Object);
        Assert.True(box.IsFull);
        play.Wait(0.5f);
        play.Drag(same[1].WorldPosition, box.Object.WorldPosition);
        play.Wait(0.5f);
        Assert.Equal((same[0], 1), (box.Held.Single().Object, Game.Mistakes));
    }

    /// <summary>Neither a mistake nor a pause tells more of a name than is seen from the start. Later names are told no more than before.</summary>
    [Fact]
    public void Only_who_got_stuck_sees_all_letters_and_only_of_that_name()
    {
        using Play play = Begin();
        // A box shows its letter through a child named "Wanted"; boxes without one tell nothing.
        int Seen() => Game.Word!.Boxes.Count(box => box.Object.Child("Wanted") is not null);
        int atFirst = Seen();
        LetterRow first = Game.Word!;
        play.Drag(Game.Letters.First(letter => !"PETER".Contains(letter.Name)), first.Boxes[0].Object);
        play.Wait(15);
        Assert.Equal(atFirst, Seen());
        // Nobody plays here: the wait itself must lead to being stuck. Then each box of this name
        // has exactly one letter hint, fully visible.
        play.Until(() => Led.HasLost, seconds: 60);
        play.Wait(1);
        Assert.All(first.Boxes, box => Assert.Single(box.Object.Children, it => it is { Name: "Wanted", Alpha: 1 }));
        // The row kept in first tells when a new name has come. That one must again have boxes
        // without a hint.
        play.Until(() => Game.Word != first && Game.IsPlaying && Seen() < Game.Word!.Boxes.Count, seconds: 60, meanwhile: play.Fairly);
    }

    /// <summary>For a second nobody can be taken. It lies again exactly where it was.</summary>
    [Fact]
    public void A_wrong_letter_swims_home_and_only_then_the_next_one_can_be_taken()
    {
        using Play play = Begin();
        SceneObject wrong = Game.Letters.First(letter => !"PETER".Contains(letter.Name)), right = Game.Letters.First(letter => letter.Name == "P");
        Vector2 home = wrong.Position;
        for (int time = 1; time <= 3; time++)
        {
            play.Drag(wrong, Game.Word!.Boxes[0].Object);
            // Comes while the wrong letter is still on its way, so the right one isn't taken: the
            // box stays empty, and the count rises by the wrong letter alone.
            play.Drag(right, Game.Word.Boxes[0].Object);
            Assert.Equal((time, false), (Game.Mistakes, Game.Word.Boxes[0].IsFull));
            play.Wait(1.2f);
            Assert.Equal(home, wrong.Position);
        }
        play.Drag(right, Game.Word!.Boxes[0].Object);
        Assert.True(Game.Word.Boxes[0].IsFull);
    }

    /// <summary>The help comes up while a wrong letter still shakes.</summary>
    [Fact]
    public void Whenever_the_help_is_opened_the_game_goes_on_behind_it()
    {
        using Play play = Begin();
        SceneObject wrong = Game.Letters.First(letter => !"PETER".Contains(letter.Name));
        play.Drag(wrong, Game.Word!.Boxes[0].Object);
        play.Tap("Explain");
        play.Wait(2);
        Assert.False(Game.IsPlaying);
        play.Press(Key.Space);                                        // any key
        play.Wait(0.2f);
        Assert.True(Game.IsPlaying);
    }

    [Fact]
    public void Two_hands_take_one_letter()
    {
        using Play play = Begin();
        // The frames between let each press be handled by itself. While the first finger holds its
        // letter, the second finger's press takes none.
        play.Down(Game.Letters[0].WorldPosition);
        play.Frame();
        play.Down(Game.Letters[1].WorldPosition, finger: 1);
        play.Frame();
        Assert.Equal([true, false], Game.Letters.Take(2).Select(letter => letter.Get<DragPiece>().IsHeld));
    }

    static Play Begin()
    {
        Play play = Play.Game("disciple-names-spelling");
        play.Until(() => Scenes.Find<GameManager>() is { IsPlaying: true }, seconds: 20, meanwhile: play.Fairly);
        return play;
    }
}
