/*
 * Plays the game as a child would, through a Play that taps, presses keys and lets time pass, and
 * then checks hearts, scene and positions. Most tests start from Float, which goes through menu,
 * story and tutorial until the round runs; the first starts at the menu itself. Until waits for a
 * condition up to a number of seconds and does the "meanwhile" step as it waits. The managers are
 * reached through their static instances, so a test reads them only once the Game scene is there.
 */
namespace Kelmo.Games.NascimentoDeMoises2;

public sealed class RiverBasketTests
{
    const string Game = "river-basket";

    [Fact]
    public void A_child_who_steers_well_brings_the_baby_to_the_princess()
    {
        using Play play = Play.Game(Game);
        play.Tap("Play");
        // The clock alone takes 180 seconds, so 230 leaves 50 for the story, the tutorial and the
        // change of scene.
        play.Until(() => play.Scene == "Victory", seconds: 230, meanwhile: play.Fairly);
        // OnTimeUp ends the playing state before it goes to Victory, so it must be off here.
        Assert.True(NM2_GameManager.instance.GetGameState() == false);
        play.Celebrate(seconds: 30);
    }

    [Fact]
    public void Who_steers_only_once_loses_three_hearts_and_tries_again()
    {
        using Play play = Float();
        play.Press(Key.Right);
        // Kept under the 180 seconds of the clock, so that the last heart has to be lost before
        // the time is up and the game won.
        play.Until(() => play.Sees("Oops!"), seconds: 179);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.CanTap("Next"), seconds: 5);
        Assert.Equal(3, NM2_UIController.instance.lives);
    }

    /// <summary>What comes later is explained when it comes, and not again after a lost game.</summary>
    [Fact]
    public void The_first_lotus_says_what_it_is_for()
    {
        using Play play = Float();
        play.Until(() => play.Sees("lotus"), seconds: 10, meanwhile: play.Fairly);
        // Restarts without losing first. Story and tutorial come again, so ReadOn has to turn
        // their pages before the round runs.
        NM2_GameManager.instance.RestartGame();
        play.Wait(0.5f);
        play.Until(() => NM2_GameManager.instance.isPlaying, seconds: 40, meanwhile: play.ReadOn);
        // The river starts with a lotus close to the basket, so five seconds are enough for one to
        // come in sight and for the text to appear if it were shown twice.
        play.Wait(5);
        Assert.False(play.Sees("lotus"));
    }

    [Fact]
    public void A_bump_stops_the_basket_and_then_protects_it()
    {
        using Play play = Float();
        var basket = play.Find<NM2_MoisesManager>();
        play.Press(Key.Right);
        play.Until(() => NM2_UIController.instance.lives == 2, seconds: 60);
        Assert.False(basket.GetMove());
        Assert.True(basket.isImortal);
        // The protection has to last at the moment of the bump and be over 3.2 seconds later.
        play.Wait(3.2f);
        Assert.False(basket.isImortal);
    }

    /// <summary>Small hands press first, and see later what comes.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Only_among_the_first_things_some_hurt_nobody_and_never_three_in_a_row(int luck)
    {
        using Play play = Float(luck);
        // What floats there from the start counts as seen, so that only what the spawner sends is
        // judged.
        HashSet<NM2_FloatingObjects> seen = [.. Scenes.FindAll<NM2_FloatingObjects>()];
        string came = "";
        play.Until(() => came.Length >= 15, seconds: 120, meanwhile: () =>
        {
            // Each new thing adds one letter: D if it costs a heart, G if it is gentle. Lotuses
            // are left out, and sandbanks don't count because they carry no NM2_FloatingObjects.
            // Duck, lotus, hippo gives "GD".
            foreach (NM2_FloatingObjects it in Scenes.FindAll<NM2_FloatingObjects>())
                if (seen.Add(it) && it.Object.Find<NM2_GetLife>() is null) came += it.Object.Find<NM2_LooseLife>() is null ? "G" : "D";
            play.Fairly();
        });
        Assert.StartsWith("G", came);
        Assert.DoesNotContain("GGG", came);
        // From the ninth thing on, everything must be able to hurt; with 15 letters that checks
        // the last seven.
        Assert.DoesNotContain("G", came[8..]);
    }

    [Fact]
    public void The_basket_may_nudge_a_duck()
    {
        using Play play = Float();
        var basket = play.Find<NM2_MoisesManager>();
        // Puts the basket in the same column as a gentle thing, so that the two meet.
        basket.Object.X = Scenes.Find("Gentle")!.X;
        play.Press(Key.Left);
        play.Wait(5);
        Assert.Equal((3, true), (NM2_UIController.instance.lives, basket.GetMove()));
    }

    [Fact]
    public void A_flower_that_the_basket_only_brushes_is_taken()
    {
        using Play play = Float();
        SceneObject basket = play.Find<NM2_MoisesManager>().Object;
        play.Until(() => Scenes.FindAll<NM2_GetLife>().Count == 1, seconds: 10);     // the first one came by itself
        SceneObject flower = play.Find<NM2_GetLife>().Object;
        // The radii, 0.75 for the basket and 1.7 for the lotus, reach 2.45 together. At 2.1 to the
        // side they still overlap by 0.35, though the middles are far apart.
        basket.X = flower.X - 2.1f;
        play.Until(() => flower.WorldPosition.Y < basket.WorldPosition.Y, seconds: 10);
        // Compares the object itself, because other flowers may have come down meanwhile.
        Assert.DoesNotContain(Scenes.FindAll<NM2_GetLife>(), it => it.Object == flower);
    }

    /// <summary>A small child who can't read follows the hand, and nothing else; it takes half a second to see it.</summary>
    [Fact]
    public void The_hand_leads_around_what_is_in_the_way()
    {
        using Play play = Float();
        var help = play.Find<PressHere>();
        void Follow()
        {
            if (help.Shown is not SceneObject button) return;
            // The button was noted before the wait, so the child presses what the hand showed
            // then, even if it has moved on since.
            play.Wait(0.4f);
            play.Press(button.Name == "Left" ? Key.Left : Key.Right, 0.5f);
        }
        play.Until(() => play.Scene == "Victory", seconds: 200, meanwhile: Follow);
    }

    /// <summary>Pressed against the bank, the basket can still go back to the middle.</summary>
    [Fact]
    public void The_basket_stays_between_the_banks()
    {
        using Play play = Float();
        SceneObject basket = play.Find<NM2_MoisesManager>().Object;
        play.Press(Key.Left, 4);
        float atTheBank = basket.X;
        Assert.InRange(atTheBank, -6.9f, -5);
        play.Press(Key.Left, 1);
        // Exactly equal: another second against the bank must not move the basket at all.
        Assert.Equal(atTheBank, basket.X);
        // Holds the button on the screen instead of the key, so this way of steering is tried too.
        play.Hold(Scenes.Find("Right")!, 1);
        Assert.True(basket.X > atTheBank + 3);
    }

    /// <summary>To the moment when the basket begins to float.</summary>
    static Play Float(int luck = 1)
    {
        // The caller owns the Play that comes back and has to dispose of it.
        Play play = Play.Game(Game, luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game" && NM2_GameManager.instance.isPlaying, seconds: 40, meanwhile: play.ReadOn);
        play.Frame();
        return play;
    }
}
