/*
 * Checks the questions and plays the game through its own screen, with taps and drags as a child
 * would make them. One test reads questions.json and measures how the rings lie; the others start
 * with Begin, which returns once the tutorial is over and the rings can be touched. After that
 * they look at the running controller through Ui and Figure, which search anew at each use,
 * because every question builds another figure and a restart begins with fresh counts.
 */
namespace Kelmo.Games.SonhosDeJose2;

public sealed class RingTracingQuizTests
{
    /// <summary>
    /// More than the 46 within which SJ2_LevelController lets a ring be touched, so a finger may
    /// stray up to 34 from the straight line without reaching a third ring.
    /// </summary>
    const float Clear = 80;

    static SJ2_UIController Ui => Scenes.Find<SJ2_UIController>()!;

    /// <summary>
    /// SetQuestion clears the spawner before it adds the new figure, so the first child is the
    /// current one. Don't keep it over a change of question.
    /// </summary>
    static SJ2_LevelController Figure => (SJ2_LevelController)Ui.spawner.Children[0];

    /// <summary>Who changes questions.json is told here what went wrong. Who only goes to the nearest ring doesn't get through.</summary>
    [Fact]
    public void Each_answer_can_be_drawn_in_straight_lines_and_the_nearest_ring_is_not_always_the_next()
    {
        using Play play = Play.Game("ring-tracing-quiz");
        foreach (Asked asked in GameFiles.Here.Json<StarQuestion[]>("questions.json").SelectMany(it => new[] { it.Pt, it.En, it.Es }))
        {
            Vector2[] rings = [.. asked.Places];
            Assert.True(rings.Length == asked.Answer.Length && asked.Answer.Distinct().Count() == rings.Length, $"{asked.Answer}: not a ring for each letter, or a letter twice");
            bool misleads = false;
            for (int i = 0; i + 1 < rings.Length; i++)
            {
                Vector2 from = rings[i], way = rings[i + 1] - from;
                Assert.All(rings.Where((_, other) => other != i && other != i + 1), ring =>
                {
                    // The point of the stroke closest to the ring: the share of the way is held
                    // between 0 and 1, so that the stroke ends at its rings. From (0, 0) to (100,
                    // 0), a ring at (150, 30) gives 1.5, held to 1; it is about 58 from (100, 0),
                    // which is too near.
                    Vector2 nearest = from + way * Math.Clamp(Vector2.Dot(ring - from, way) / way.LengthSquared(), 0, 1);
                    Assert.True(Vector2.Distance(ring, nearest) > Clear, $"{asked.Answer}: a ring lies on the way from letter {i + 1} to the next");
                });
                // Only rings still to come are compared, as those behind are already pressed. One
                // step where the nearest isn't the next is enough for the word.
                misleads |= rings[(i + 1)..].MinBy(ring => Vector2.Distance(ring, from)) != rings[i + 1];
            }
            Assert.True(misleads, $"{asked.Answer}: the nearest ring is always the right one");
        }
    }

    [Fact]
    public void A_wrong_ring_costs_one_heart_even_if_the_finger_goes_on_there()
    {
        using Play play = Begin();
        SJ2_LevelController figure = Figure;
        play.Down(figure.Rings[^1].WorldPosition);
        play.Frame();
        // The finger stays down on the wrong ring, moving a little, until well after the rings
        // were reset. Waits being true below shows that play had resumed, and two hearts that the
        // resting finger cost no second one.
        for (int i = 0; i < 200; i++)
        {
            play.Move(Camera.ToScreen(figure.Rings[^1].WorldPosition) + new Vector2(i % 2 * 4, 0));
            play.Frame();
        }
        Assert.Equal((2, true), (Ui.lifeDisplay.Left, Ui.Waits));
        Assert.DoesNotContain(figure.Rings, ring => ring.pressed);
        play.Up();
        play.Drag(figure.Rings[0], figure.Rings[1]);
        Assert.Equal(2, figure.index);
    }

    [Fact]
    public void The_third_wrong_ring_ends_the_game_and_tells_first_what_was_answered()
    {
        using Play play = Begin();
        play.Until(() => Ui.questionsRigth == 1, seconds: 20, meanwhile: play.Fairly);
        play.Until(() => Ui.Waits, seconds: 10, meanwhile: play.Fairly);
        double asked = 0;
        for (int mistake = 0; mistake < 3; mistake++)
        {
            if (mistake == 2)
            {
                // Just before the last mistake the question is spoken again, so that the result
                // has something to wait for; the panel may not come before the voice's full length
                // has passed.
                asked = Time.Now;
                Ui.voice.Say();
            }
            play.Tap(Camera.ToScreen(Figure.Rings[^1].WorldPosition));
            // Longer than the second after which the rings are reset, as a tap before that would
            // not count.
            play.Wait(1.2f);
        }
        play.Until(() => play.Sees("1 QUESTIONS"), seconds: 10);
        Assert.True(Time.Now - asked >= Ui.voice.Seconds, "The question wasn't heard to its end");
        play.Wait(1.5f);
        play.Tap("Next");
        play.Until(() => play.Sees("So close!"), seconds: 2);
        play.Wait(1.5f);
        play.Tap("Again");
        play.Until(() => Ui is { Waits: true, questionsRigth: 0, HasErred: false }, seconds: 20, meanwhile: play.ReadOn);
    }

    [Fact]
    public void The_clock_stands_still_behind_an_answer_and_no_answer_comes_twice()
    {
        using Play play = Begin();
        var seen = new HashSet<string>();
        while (Ui.questions.Count > 0 && !play.Sees("ALL THE QUESTIONS"))
        {
            play.Until(() => Ui.correctAnswer.Active, seconds: 20, meanwhile: play.Fairly);
            Assert.True(seen.Add(Ui.answer.Text));
            (int, int) before = (Ui.min, Ui.sec);
            play.Wait(5);
            Assert.Equal(before, (Ui.min, Ui.sec));
            play.Tap("Next");
            play.Frame();
        }
        Assert.Equal(6, seen.Count);
    }

    /// <summary>Two answers show what the tiles are for. Then the child finds the order, and only who has lost is told it.</summary>
    [Fact]
    public void From_the_third_question_on_only_the_first_letter_is_told()
    {
        using Play play = Begin();
        for (int answered = 0; answered < 3; answered++)
        {
            play.Wait(3);
            int letters = Figure.Rings.Count;
            Assert.Equal(answered < 2 ? letters : 1, Told());
            if (answered == 2) break;
            play.Until(() => Ui.correctAnswer.Active, seconds: 20, meanwhile: play.Fairly);
            play.Wait(1);
            play.Tap("Next");
            play.Until(() => Ui.Waits, seconds: 5);
        }
        play.Tap(Camera.ToScreen(Figure.Rings[^1].WorldPosition));
        play.Wait(3);
        Assert.Equal(1, Told());
        // Whether the letters are told is settled when a figure is built, so a loss alone changes
        // nothing on the screen. Skipping builds the next figure, which then tells all its
        // letters.
        Led.Loses();
        play.Tap("Skip");
        play.Wait(3);
        Assert.Equal(Figure.Rings.Count, Told());

        static int Told() => Figure.Tree().Count(it => it.Name == "Letter" && it.Alpha > 0.9f);
    }

    static Play Begin()
    {
        Play play = Play.Game("ring-tracing-quiz");
        play.Tap("Play");
        play.Until(() => Scenes.Find<SJ2_UIController>() is { Waits: true }, seconds: 20, meanwhile: play.ReadOn);
        return play;
    }
}
