/*
 * Plays through the end, pause, loading, message and parental screens of a demo game and checks
 * that hasty or doubled input does no harm. The static Show methods open a screen; play then lets
 * time pass, taps by label or object name and reports the scene and what can be seen. xUnit builds
 * a new instance for every test case, so each one starts with its own game. The waits are part of
 * the checks, since many screens take input or vanish only after a while.
 */
using Dravon.UI;

namespace Kelmo.Tests.Kit;

/// <summary>The shared screens in the hands of somebody who taps too early, too often, or leaves in the middle.</summary>
public sealed class CommonScreenTests
{
    readonly Play play = Play.Game("kit-demo");

    [Theory]
    [InlineData(3.9f, false)]
    [InlineData(4.1f, true)]
    [InlineData(9.9f, false, false)]
    [InlineData(10.1f, true, false)]
    public void The_end_screen_is_seen_before_a_tap_ends_it_and_leaves_by_itself(float seconds, bool leaves, bool taps = true)
    {
        // A tap counts only from the fourth second on: at 3.9 it is ignored, at 4.1 it leads to
        // the menu. Without a tap the screen stays at 9.9 and has left by 10.1.
        CongratulationsController.Show("Menu");
        play.Frame();
        play.Wait(seconds);
        if (taps) play.Tap(new Vector2(10, 10));
        Assert.Equal(leaves ? "Menu" : CongratulationsController.SceneKey, play.Scene);
    }

    [Fact]
    public void The_end_of_one_game_does_not_lead_into_the_menu_of_another()
    {
        play.Tap("end");
        // Nobody taps here, so the limit of 11 seconds just covers the ten after which the end
        // screen leaves by itself.
        play.Until(() => play.Scene == "Menu", 11);
        play.Tap("score");
        play.Until(() => play.Scene == "GameSelection", 11);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void The_party_is_held_in_the_last_picture_of_the_game_that_has_ended()
    {
        bool IsInPicture() => Scenes.Find("Banquet") is not null;
        // The callback gets the scene of the end screen and can furnish it. It belongs to this one
        // call: the next Show without it must not bring the banquet back.
        CongratulationsController.Show("Menu", last: scene => scene.Add(new SceneObject("Banquet")));
        play.Frame();
        Assert.True(IsInPicture() && play.Sees("Congratulations"));
        CongratulationsController.Show(12);                           // another game, without one
        play.Frame();
        Assert.False(IsInPicture());
        Shell.Open(GameShelf.Get("river-basket"));
        play.Frame();
        CongratulationsController.Show("GameSelection");
        play.Frame();
        Assert.True(Scenes.FindAll<Art.FigureView>().Count == 3 && Scenes.Find("Friends") is null);
        List<Visual> shown = [.. Visual.InDrawingOrder()];
        // Later in the list means drawn on top, so the last piece of paper must come before the
        // first figure. The lower bound of 1 also turns away the -1 that FindLastIndex gives when
        // there is no paper.
        Assert.InRange(shown.FindLastIndex(it => it.Object.Parent?.Name == "Paper"), 1, shown.FindIndex(it => it is Art.FigureView));          // it rains behind their faces
    }

    [Fact]
    public void A_pause_stops_the_game_and_only_its_first_button_counts()
    {
        int resumed = 0;
        PauseModalController.Show("Menu", "GameSelection", () => resumed++);
        // This second call has no callback, so a later count of 1 also shows that the panel of the
        // first call is the one that stayed.
        PauseModalController.Show("Menu", "GameSelection");
        play.Wait(1);
        Assert.Single(Scenes.FindAll<PauseModalController>());
        Assert.Equal(0, Time.Scale);
        var pause = play.Find<PauseModalController>();
        play.Tap("Resume");
        // Called on the controller directly, before any further wait, so that a second way out
        // arrives right after Resume. The scene must stay the menu and the callback must run just
        // once.
        pause.QuitToMenu();
        play.Wait(0.5f);
        Assert.Equal(("Menu", 1, 1f), (play.Scene, resumed, Time.Scale));
        PauseModalController.Show("Menu", "GameSelection", () => resumed++);
        play.Wait(1);
        play.Tap("Leave");
        play.Wait(0.5f);
        Assert.Equal(("GameSelection", 1), (play.Scene, resumed));    // the game that was left is not called any more
    }

    [Fact]
    public void What_was_hushed_is_heard_again_when_the_game_is_left()
    {
        play.Tap("pause");
        play.Wait(1);
        play.Tap("Mute");
        Assert.Equal(0, World.Current.Mixer.Volume);
        play.Tap("Resume");
        play.Wait(0.5f);
        LoadingController.Show("Main");
        // Leaving twice in a row must come to the same as leaving once. The sound is on again
        // after a single frame, though nobody has tapped Mute a second time.
        LoadingController.Show("Main");
        play.Frame();
        Assert.Equal(("GameSelection", 1f), (play.Scene, World.Current.Mixer.Volume));
    }

    [Fact]
    public void A_cover_stays_although_there_was_nothing_to_hide_before()
    {
        // Hiding when nothing is shown must leave no trace; a hide kept for later would take away
        // the cover that is asked for next.
        LoadingController.Hide();
        LoadingController.Show("Main");                               // out of the game
        play.Wait(0.5f);
        LoadingController.Show(ScreenOrientation.LandscapeLeft);
        play.Wait(1);
        Assert.True(play.Sees("One moment"));
        LoadingController.Hide();
        play.Wait(0.5f);
        Assert.False(play.Sees("One moment"));
    }

    [Fact]
    public void After_a_lost_round_the_child_begins_again_or_leaves()
    {
        play.Tap("lost");
        play.Wait(1);
        Assert.Equal(0, Time.Scale);
        Assert.True(play.Find<SpokenText>().IsSpeaking);              // although the game stands still
        play.Tap("Again");
        // No wait comes between the tap and this check: the new scene and the running clock must
        // both be there when the tap returns.
        Assert.Equal(("Menu", 1f), (play.Scene, Time.Scale));
        Assert.DoesNotContain(Scenes.Objects(), it => it.Name == "Again");
    }

    /// <summary>A panel that opens by itself doesn't cut off the last word; who asks for its text hears it at once.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_text_that_comes_by_itself_waits_until_nobody_speaks(bool isAsked)
    {
        SpokenText first = new("A long sentence about the shepherd who looked for his lost sheep all night."), second = new("Found!") { Delay = 0.6f };
        Scenes.Active.Add(new SceneObject("First") { first });
        Scenes.Active.Add(new SceneObject("Second") { second });
        play.Wait(first.Seconds - 0.5f);
        Assert.True(first.IsSpeaking);
        if (isAsked) second.Say();
        else play.Until(() => !first.IsSpeaking, 1);
        play.Frame();
        play.Frame();
        // The delay of 0.6 has run out while the first text was speaking, so two frames of silence
        // are enough for the second to begin. Single fails if both clips are in the mixer, which
        // rules out two voices at once.
        Assert.Equal((false, "Found!"), (first.IsSpeaking, World.Current.Mixer.Playing.Single(it => it.Clip.TakesTurns).Clip.Name));
    }

    /// <summary>One tap leads past one line, also where the next one begins at once.</summary>
    [Fact]
    public void Who_reads_faster_than_the_voice_taps_and_goes_on()
    {
        int heard = 0;
        var voice = new SpokenText();
        Scenes.Active.Add(new SceneObject("Voice") { voice });
        voice.Run(Tell());
        play.Wait(0.5f);
        for (int taps = 1; taps <= 2; taps++)
        {
            play.Press(Key.Shift);
            // After the first tap heard is 1 and the second line already speaks; after the second
            // tap heard is 2 and all is quiet. A tap that ended both lines would give 2 in the
            // first round.
            Assert.Equal((taps, taps < 2), (heard, voice.IsSpeaking));
        }

        IEnumerator<Wait> Tell()
        {
            // The loop counts in the captured variable itself, so the test sees heard rise when a
            // line is over and not when it begins.
            for (; heard < 2; heard++)
            {
                voice.Text = "A long sentence about the shepherd who looked for his lost sheep all night.";
                yield return voice.Heard();
            }
        }
    }

    /// <summary>Small fingers tap "again" and "home" together: the panel is gone when the second one comes.</summary>
    [Fact]
    public void Of_the_ways_out_of_an_end_only_the_first_one_pressed_counts_until_the_panel_comes_again()
    {
        var ways = new List<string>();
        var end = new EndPanel("Almost!", "Again?", again: () => ways.Add("again"), leave: () => ways.Add("leave"), why: Art.Why.Time);
        Scenes.Active.Add(new Canvas { end });
        for (int time = 0; time < 2; time++)
        {
            end.Active = true;
            play.Wait(1);
            play.Tap("Again");
            play.Tap("Leave");
            play.Tap("Again");
            end.Active = false;
        }
        // Three taps in each of two rounds leave one word per round. Without the lock there would
        // be six entries, and without its release on reactivation only one.
        Assert.Equal(["again", "again"], ways);
    }

    [Fact]
    public void A_message_closes_before_its_choice_takes_effect_and_others_are_dropped_meanwhile()
    {
        var told = new List<string>();
        // The first choice opens another message from inside its own action. That works only if
        // the first message has fully closed by then, because a Show during an open one is
        // dropped.
        PopupModal.Show("First?", null, new("Yes", () => { told.Add("yes"); PopupModal.Show("Second"); }), new("No", () => told.Add("no")));
        PopupModal.Show("Dropped");
        play.Wait(1);
        Assert.False(play.Sees("Dropped"));
        play.Tap("Yes");
        // The tap only starts the closing, so the choice has not been carried out yet; it follows
        // within the next 1.2 seconds.
        Assert.Empty(told);
        play.Wait(1.2f);
        Assert.Equal(["yes"], told);
        Assert.True(play.Sees("Second") && !play.Sees("First?"));
        play.Press(Key.Escape);
        play.Wait(1);
        play.Tap("gate");                                             // nothing lies over the screen any more
    }

    [Fact]
    public void A_message_that_comes_with_a_new_screen_keeps_its_words_and_tells_all_who_close_it()
    {
        int closed = 0;
        Scenes.Load("Upright");
        PopupModal.Show("Welcome!", null, new ModalButton("Thanks", () => closed++));
        play.Wait(1);
        Assert.True(play.Sees("Welcome!"));
        play.Tap("Thanks");
        // The message is already closing because of the tap. The second callback must join the
        // first instead of being lost, which makes two calls in all.
        PopupModal.Hide(() => closed++);
        play.Wait(1);
        Assert.Equal((2, false), (closed, PopupModal._isOpen));
    }

    [Fact]
    public void A_message_that_a_new_screen_overtakes_holds_up_no_other()
    {
        PopupModal.Show("Gone at once");
        // The new scene takes the first message away before it was ever closed. If that left the
        // mark of an open message behind, the next Show would be dropped.
        Scenes.Load("Upright");
        play.Wait(1);
        PopupModal.Show("Heard");
        play.Wait(1);
        Assert.True(play.Sees("Heard"));
    }

    [Fact]
    public void A_cancelled_message_stays_open_until_an_answer_is_given()
    {
        int cancelled = 0;
        PopupModal.Show("Again?", () => cancelled++);
        play.Wait(1);
        // Cancel runs its callback but doesn't close the message; only OK does.
        play.Tap("Cancel");
        play.Wait(1);
        Assert.True(cancelled == 1 && play.Sees("Again?"));
        play.Tap("OK");
        play.Wait(1);
        Assert.False(play.Sees("Again?"));
    }

    /// <summary>A login that succeeds, or the back key, can take a screen away under its message.</summary>
    [Fact]
    public void Screens_over_a_scene_that_went_can_be_opened_again()
    {
        // The second round is the real check: it opens the same four screens again, which fails if
        // one of them still counts as open after the reload. The pause must also give the clock
        // back its speed of 1.
        for (int time = 0; time < 2; time++)
        {
            PopupModal.Show("Message");
            PopUpController.Show("Older message", ScreenOrientation.Portrait);
            ParentalController.Show(null);
            PauseModalController.Show("Menu", "GameSelection");
            play.Wait(0.5f);
            Assert.True(play.Sees("Message") && play.Sees("Older message") && play.Sees("For parents") && play.Sees("Pause"));
            Scenes.Reload();
            play.Wait(0.5f);
            Assert.Equal(("Menu", 1f), (play.Scene, Time.Scale));
        }
    }

    [Fact]
    public void A_reminder_is_not_shown_again_once_its_box_is_ticked()
    {
        int closed = 0;
        for (int time = 0; time < 2; time++)
        {
            // The verbatim string holds a backslash and an n, which the screen must turn into a
            // real line break. The key "seen" is where the tick is remembered.
            PopUpController.Show(@"Two\nlines", "seen", ScreenOrientation.Portrait, () => closed++);
            play.Wait(0.7f);
            Assert.Equal(time == 0, play.Sees("Two\nlines"));
            // In the second round no box appears, so there is nothing to tap, yet the callback
            // still runs; that makes the second of the two calls counted below.
            if (time > 0) break;
            play.Tap("Square");
            play.Tap("OK");
            play.Wait(0.5f);
        }
        Assert.Equal(2, closed);
    }

    [Fact]
    public void The_gate_opens_for_who_reads_the_colours_and_begins_anew_after_a_mistake()
    {
        var answers = new List<bool>();
        ParentalController.Show(answers.Add);
        // Dropped because the gate is already open; had it been taken up, its callback would put a
        // false into the answers.
        ParentalController.Show(_ => answers.Add(false));
        play.Wait(0.5f);                                              // the board still fills
        string[] colours = Question();
        // Takes a colour other than the first one asked for, so the very first tap is certainly a
        // mistake.
        play.Tap(Sheep(ParentalController.colors.Take(4).First(colour => colour != colours[0])));
        play.Wait(1.5f);
        Assert.Equal(9, Scenes.FindAll<ParentalItem>().Count);
        // A mistake isn't reported as a refusal: the board comes back with nine items and nobody
        // has been answered. The question is read again below, since it may have changed.
        Assert.Empty(answers);
        foreach (string colour in Question()) play.Tap(Sheep(colour));
        play.Wait(0.5f);
        Assert.Equal([true], answers);
        Assert.Empty(Scenes.FindAll<ParentalItem>());
        ParentalController.Show(answers.Add);
        play.Wait(1);
        play.Press(Key.Escape);
        play.Wait(0.5f);
        Assert.Equal([true, false], answers);
    }

    /// <summary>
    /// The label lists the colours in the order in which they have to be tapped: "red, blue"
    /// becomes "red" and then "blue".
    /// </summary>
    static string[] Question() => Scenes.Find("Question")!.Get<Label>().Text.Split(", ");

    static SceneObject Sheep(string colour) => Scenes.FindAll<ParentalItem>().Last(item => item.ItemKey == colour).Object;
}
