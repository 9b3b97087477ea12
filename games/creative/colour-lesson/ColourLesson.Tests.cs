/*
 * Plays the colour lesson with drags, taps and keys, and checks its vats, mazes, hints and
 * verdicts. Open sets the manager's level and part and then loads the game scene, so a test can
 * begin anywhere; Bring and Enter do the mixing and the walking. Leaving a verdict loads the scene
 * anew, so what belongs to it must be looked up again afterwards. The sums are checked without
 * walking or mixing, straight from the questions.
 */
using Art;

namespace Kelmo.Games.CaminhoVerdadeVida2;

public sealed class ColourLessonTests
{
    static CVV2_LevelController Vat => Scenes.Find<CVV2_LevelController>()!;

    /// <summary>Also the wrong doors can be reached, and also where carpets cross.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Three_doors_lead_out_of_each_maze_and_one_of_them_on(int level)
    {
        using Play play = Open(level, part1: false);
        CVV2_Questions question = CVV2_Questions.Read()[level];
        // False sorts before true, so the right door comes last: the wrong ones lead back into the
        // same maze, but the right one ends the level.
        foreach (int door in new[] { 0, 1, 2 }.OrderBy(door => question.options2[door] == question.answer2))
        {
            bool isRight = question.options2[door] == question.answer2;
            Enter(play, door);
            Assert.Equal(!isRight, ((EndPanel)Scenes.Find("End panel")!).IsLost);
            play.Tap(isRight ? "Next" : "Again");
            play.Wait(0.5f);
        }
        // Two wrong doors and a right one must add exactly one to the level.
        Assert.Equal(level + 1, CVV2_GameManager.instance.indexLevel);
    }

    /// <summary>Who can't read has only the sum to find out.</summary>
    [Fact]
    public void Each_sum_is_solved_by_its_answer_and_by_nothing_else_on_offer()
    {
        using Play play = Play.Game("colour-lesson");
        foreach (CVV2_Questions question in CVV2_Questions.Read())
        {
            Assert.Equal([question.answer2], question.options2.Where(dye => Solves(question.sum2, dye)));
            // The order is compared too, so the answers must stand in the order of the options.
            if (question.sum1 is string sum) Assert.Equal(question.answers1, question.options1.Where(dye => Solves(sum, dye)));
        }

        static bool Solves(string sum, int dye)
        {
            // In a sum such as "Yellow + ? = Green" the words at even places are colours and the
            // others signs: with blue put in, Yellow, Blue and Green remain, and the first two
            // must mix to the third.
            SignedColour[] parts = [.. sum.Replace("?", Dye.All[dye].Name).Split(' ').Where((_, i) => i % 2 == 0).Select(Named)];
            return Dye.Mixed([.. parts.Take(2).Select(part => Array.IndexOf(Dye.All, part))]) == parts[2].Colour;
        }

        // A name that is no colour throws here, so a misspelt sum fails the test.
        static SignedColour Named(string name) => SignedColour.All.First(it => it.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
    }

    [Fact]
    public void On_a_carpet_nobody_turns_where_another_one_crosses()
    {
        using Play play = Open(level: 5, part1: false);
        SceneObject kiro = Scenes.Find("Kiro")!;
        float row = kiro.Y;
        play.Press(Key.Right, 1.3f);                                  // on the crossing
        play.Press(Key.Up, 1);
        play.Press(Key.Down, 1);
        Assert.Equal(row, kiro.Y, 0.3f);
        play.Press(Key.Right, 0.5f);
        Assert.True(kiro.X > 10);
    }

    /// <summary>Two are asked for: a third one stays outside, and each is taken once.</summary>
    [Fact]
    public void Only_as_many_colours_go_in_as_are_missing()
    {
        using Play play = Open(level: 0, part1: true);
        Bring(play, Dye.Yellow);
        Bring(play, Dye.Blue);
        Bring(play, Dye.Red);
        // Red came when two were in already. The dyes are listed in the order in which they were
        // brought.
        Assert.Equal([Dye.Yellow, Dye.Blue], Vat.Picked);
        play.Tap("Mix");
        play.Until(() => play.Sees("Green!"), seconds: 5);
    }

    [Fact]
    public void A_drop_that_has_touched_the_vat_counts_wherever_it_is_let_go()
    {
        using Play play = Open(level: 0, part1: true);
        play.Down(play.PlaceOf("Drop 0"));
        play.Frame();
        play.Move(new Vector2(0, 0));
        // This frame lets the game see the drop over the vat; without it the next move would
        // replace that place unseen.
        play.Frame();
        play.Move(new Vector2(-560, 100));
        play.Frame();
        play.Up();
        play.Wait(0.5f);
        Assert.Equal([Dye.Red], Vat.Picked);
        play.Drag(play.PlaceOf("Drop 1") + new Vector2(0, 40), new Vector2(520, -260));
        play.Wait(0.5f);
        Assert.Equal([Dye.Red], Vat.Picked);
    }

    /// <summary>
    /// Level 0 asks for two colours, so no single one is judged and the general words come. Where
    /// one colour is asked for, Fault names the kind of the picked one; white is neither primary
    /// nor secondary and so gets the general words as well.
    /// </summary>
    [Theory]
    [InlineData(0, new[] { Dye.Yellow }, "THESE ARE NOT THE CORRECT COLORS, TRY AGAIN!")]
    [InlineData(0, new int[0], "THESE ARE NOT THE CORRECT COLORS, TRY AGAIN!")]
    [InlineData(2, new[] { Dye.Purple }, "THIS IS NOT THE CORRECT COLOR. THIS IS A SECONDARY COLOR.")]
    [InlineData(2, new[] { Dye.White }, "THESE ARE NOT THE CORRECT COLORS, TRY AGAIN!")]
    [InlineData(4, new[] { Dye.Blue }, "THIS IS NOT A NEUTRAL COLOR. THIS IS A PRIMARY COLOR.")]
    [InlineData(4, new[] { Dye.Green }, "THIS IS NOT A NEUTRAL COLOR. THIS IS A SECONDARY COLOR.")]
    public void A_wrong_mix_is_explained_and_the_vat_begins_anew(int level, int[] dyes, string words)
    {
        using Play play = Open(level, part1: true);
        foreach (int dye in dyes) Bring(play, dye);
        play.Tap("Mix");
        play.Until(() => play.Sees(words), seconds: 3);
        play.Wait(1);
        play.Tap("Again");
        // While no controller is found the pattern is simply not met, and the waiting goes on.
        play.Until(() => Scenes.Find<CVV2_LevelController>() is { Waits: true, Picked.Count: 0 }, seconds: 3);
    }

    /// <summary>It never leads into a mistake.</summary>
    [Theory]
    [InlineData(Dye.Blue, true)]
    [InlineData(Dye.Red, false)]
    public void A_hand_stirs_only_what_is_right(int second, bool comes)
    {
        using Play play = Open(level: 0, part1: true);
        Bring(play, Dye.Yellow);
        Bring(play, second);
        // A missing hand proves something only after the time in which it would have come, and the
        // case with blue shows that this is enough.
        play.Wait(3);
        Assert.Equal(comes, Scenes.Find<PressHere>()!.Shown is not null);
    }

    static void Bring(Play play, int dye)
    {
        play.Drag(play.PlaceOf($"Drop {dye}"), default);
        play.Wait(0.6f);
    }

    /// <summary>The hand begins anew, and the sign says again what it does.</summary>
    [Fact]
    public void The_lesson_tells_to_drag_and_to_mix_each_time()
    {
        using Play play = Play.Game("colour-lesson");
        play.Tap("Play");
        for (int i = 0; i < 2; i++)
        {
            play.Until(() => play.Sees(Texts.Get("drag")), seconds: 8);
            play.Until(() => play.Sees(Texts.Get("mix")), seconds: 8);
        }
    }

    /// <summary>One tap leads on from it, and after a wrong door it doesn't come again.</summary>
    [Fact]
    public void Kiro_shows_the_way_once_before_the_first_maze()
    {
        using Play play = Open(level: 0, part1: false, isNew: true);
        play.Tap("Next");
        play.Frame();
        Assert.True(Scenes.Find<CVV2_UIController>()!.IsPlaying);
        // Door 0 is wrong in this level, so the maze is loaded a second time, now with
        // tutorialDone set.
        Enter(play, door: 0);
        play.Tap("Again");
        play.Wait(0.5f);
        Assert.True(Scenes.Find<CVV2_UIController>()!.IsPlaying);
    }

    /// <summary>Neither before it, nor in the next part.</summary>
    [Fact]
    public void What_would_do_is_shown_only_after_a_mistake_in_the_same_part()
    {
        using Play play = Open(level: 2, part1: true);
        Assert.Null(Scenes.Find("Wanted"));
        Bring(play, Dye.Purple);
        play.Tap("Mix");
        play.Wait(1);
        play.Tap("Again");
        play.Wait(1);
        Assert.NotNull(Scenes.Find("Wanted"));
        // Red is right here, and that verdict takes back HasErredHere, which the wrong one had
        // set.
        Bring(play, Dye.Red);
        play.Tap("Mix");
        play.Wait(5);
        play.Tap("Next");
        play.Wait(0.5f);
        Assert.False(CVV2_GameManager.instance.HasErredHere);
    }

    static void Enter(Play play, int door)
    {
        // WalkTo is called again while the time runs, for up to 40 seconds, until a verdict brings
        // the panel.
        play.Until(() => Scenes.Find("End panel") is not null, seconds: 40, meanwhile: () => ((Maze)Scenes.Find("Maze")!).WalkTo(door, play));
        play.Wait(1);
    }

    static Play Open(int level, bool part1, bool isNew = false)
    {
        Play play = Play.Game("colour-lesson");
        CVV2_GameManager manager = CVV2_GameManager.instance;
        (manager.indexLevel, manager.part1, manager.tutorialDone) = (level, part1, !isNew);
        // Comes after the values are set, because the game scene reads them as it opens.
        manager.GoToGame();
        play.Wait(1);
        return play;
    }
}
