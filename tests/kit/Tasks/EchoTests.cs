/*
 * Listens to an Echo that calls numbers, gives the turn to the player and judges the answers as
 * one row. Begin builds it with five choices and one call a second, and lets the calls, the turn
 * and the verdict write into told, whose order the tests compare.
 */
namespace Kelmo.Tests.Kit;

/// <summary>An order that is called and then repeated.</summary>
public sealed class EchoTests : WorldTests
{
    [Fact]
    public void The_answer_is_judged_when_it_is_as_long_as_the_order()
    {
        var told = new List<string>();
        Echo echo = Begin(told, repeats: true, length: 2);
        Assert.False(echo.Answer(0));                                 // still calling
        // The calls come after 0.25 and 1.25 seconds, so the turn has come before these 2.5 are
        // over.
        Frames(150);
        Assert.Equal([.. echo.Called.Select(it => $"{it}"), "turn"], told);
        int wrong = (echo.Called[0] + 1) % 5;
        Assert.False(echo.Answer(wrong));
        // True for this one number; the verdict on the whole row is still False because of the
        // first.
        Assert.True(echo.Answer(echo.Called[1]));
        Assert.False(echo.Answer(echo.Called[1]));                    // too late
        Assert.Equal(["turn", "False"], told[2..]);
    }

    [Fact]
    public void Without_repeats_everything_is_called_once_and_no_more()
    {
        var told = new List<string>();
        Echo echo = Begin(told, repeats: false, length: 9);
        Frames(400);
        Assert.Equal([0, 1, 2, 3, 4], echo.Called.Order());
        Assert.True(echo.IsListening);
    }

    [Fact]
    public void A_new_order_ends_the_old_one()
    {
        var told = new List<string>();
        Echo echo = Begin(told, repeats: true, length: 3);
        // After 0.75 seconds one number of the old order has been called.
        Frames(45);
        echo.Begin(length: 3, wait: 0.5f);
        Frames(240);
        Assert.Equal(3, echo.Called.Count);
        Assert.Single(told, "turn");
    }

    Echo Begin(List<string> told, bool repeats, int length)
    {
        var echo = new Echo(choices: 5) { Repeats = repeats, Every = 1, Call = it => told.Add($"{it}"), OnTurn = () => told.Add("turn"), OnJudged = isRight => told.Add($"{isRight}") };
        Open(new SceneObject("Echo") { echo });
        echo.Begin(length, wait: 0.25f);
        return echo;
    }
}
