/*
 * Plays the minigame of "kit-demo" from the menu to the way out and reads the outcome from the
 * screen, the scene name and the time scale. Taps and keys stand for the child, while calls to
 * MinigameManager move the steps directly. The waits are part of the sequence: a change of step or
 * a pause takes time, and the next tap counts on its being over.
 */
using Dravon.Mekto;
using Dravon.Mekto.UI;

namespace Kelmo.Tests.Kit;

public sealed class MinigameTests
{
    readonly Play play = Play.Game("kit-demo");

    [Fact]
    public void Steps_follow_each_other_and_hand_on_the_result()
    {
        play.Tap("minigame");
        play.Wait(1);
        MinigameManager.instance!.PlayNext();
        MinigameManager.GoToStep(2);                                  // in vain: the level is on its way
        play.Wait(0.5f);
        for (int sheep = 0; sheep < 3; sheep++)
        {
            play.Tap("Sheep");
            play.Wait(0.2f);
        }
        play.Wait(1);
        Assert.True(play.Sees("Sheep: 3") && !play.Sees("Find the three sheep"));
        MinigameManager.instance.PlayNext();                          // after the last step comes the first
        play.Wait(1);
        play.Tap("Leave");
        play.Wait(0.5f);
        Assert.Equal("Menu", play.Scene);
        Assert.True(MinigameManager.instance is null && MinigameManager.CurrentScene is null);
    }

    [Fact]
    public void A_pause_begins_the_step_anew_goes_on_or_leads_out()
    {
        play.Tap("minigame");
        play.Wait(1);
        play.Tap("Play");
        play.Wait(0.5f);
        play.Tap("Sheep");
        // One of the three sheep is already taken, so Resume must leave 2, while Restart builds
        // the step anew with 3.
        foreach (var (button, left) in new[] { ("Resume", 2), ("Restart", 3) })
        {
            play.Tap("Pause");
            // Asked for while the first pause is up; its action would fail the test if a button
            // ran it.
            PauseModal.Show(() => Assert.Fail("the second one counts for nothing"));
            play.Wait(1);
            Assert.Equal(0, Time.Scale);
            play.Tap(button);
            play.Wait(1.2f);
            Assert.Equal((left, 1f), (Scenes.Objects().Count(it => it.Name == "Sheep"), Time.Scale));
        }
        play.Press(Key.Escape);
        play.Wait(1);
        play.Press(Key.Escape);                                       // pressed twice it brings the game back, as everybody expects
        play.Wait(1.5f);
        Assert.Equal(("Minigame", 1f), (play.Scene, Time.Scale));
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Leave");
        play.Wait(1.5f);
        Assert.Equal(("Menu", 1f), (play.Scene, Time.Scale));
    }
}
