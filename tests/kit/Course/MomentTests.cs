/*
 * Checks small pieces of the kit that could easily count one event twice: a touched coin, a hit, a
 * key press, the way to the party and a clock. The first three tests build a Bench around a few
 * objects and move its time on by hand. The last two start a whole game through Play, because they
 * need its scenes.
 */
using Engine.Physics;
using Kelmo.Tests.Engine;

namespace Kelmo.Tests.Kit;

/// <summary>What happens once though it is asked for twice.</summary>
public sealed class MomentTests
{
    /// <summary>A hero has a box for his feet and a circle for his head, and both touch the coin.</summary>
    [Theory]
    [InlineData(true, false, 1)]
    [InlineData(false, true, 1)]
    [InlineData(false, false, 2)]
    public void A_hero_of_two_parts_takes_a_coin_once_and_others_never(bool goes, bool once, int times)
    {
        // The stone lies on the coin from the start without the tag "Player", so taken must still
        // be 0 after the first wait.
        int taken = 0, left = 0;
        SceneObject hero = new("Hero", at: (0, 200), tag: "Player") { new CircleCollider(20), new SceneObject("Feet", at: (0, -10), tag: "Player") { new CircleCollider(20) } };
        SceneObject stone = new("Stone") { new CircleCollider(20) };
        using var bench = new Bench(hero, stone, new SceneObject("Coin") { new CircleCollider(20), new WhenTouched(() => taken++) { Goes = goes, Once = once, Left = () => left++ } });
        bench.Seconds(0.2f);
        Assert.Equal(0, taken);
        for (int time = 0; time < 2; time++)
        {
            // At 10 the head reaches the coin and the feet lie right on it; at 200 both are clear.
            // Without Goes or Once each part counts, which gives 2 after the first visit and 4
            // after the second.
            hero.Y = 10;
            bench.Seconds(0.2f);
            hero.Y = 200;
            bench.Seconds(0.2f);
            if (times == 2) Assert.Equal((time + 1) * 2, taken);
        }
        if (times == 1) Assert.Equal(1, taken);
        // Two parts leave on two visits, so left is 4 even where Once has ended the taking; a coin
        // that goes is left by nobody.
        Assert.Equal(goes ? 0 : 4, left);
    }

    [Fact]
    public void After_a_hit_the_next_ones_are_spared_until_the_look_is_whole_again()
    {
        var spared = new Spared(seconds: 1);
        var hero = new SceneObject("Hero") { spared };
        using var bench = new Bench(hero);
        Assert.True(spared.Take());
        bench.Seconds(0.9f);
        Assert.False(spared.Take());
        // Now 1.1 seconds have passed since the first hit. The refused one at 0.9 must not have
        // started the second anew.
        bench.Seconds(0.2f);
        Assert.Equal(1, hero.Alpha);
        Assert.True(spared.Take());
    }

    /// <summary>One press never counts twice.</summary>
    [Theory]
    [InlineData(Key.Enter, false)]
    [InlineData(Key.Right, false)]
    [InlineData(Key.Left, true)]
    public void A_key_that_presses_a_button_is_no_press_on_the_screen(Key key, bool leadsOn)
    {
        bool led = false;
        SceneObject button = new("Button") { new Art.RoundButton(Art.Icon.Next, Art.Pal.Olive, () => { }) { Key = Key.Enter, OtherKey = Key.Right } };
        // The result is gathered with |= because two frames run and the press may show in only one
        // of them. Left belongs to neither key of the button, so it alone reaches the screen.
        using var bench = new Bench(button, new SceneObject("Screen") { new EachFrame(() => led |= AnyPress.On(button.Scene)) });
        bench.World.Input.KeyDown(key);
        bench.Frames(2);
        Assert.Equal(leadsOn, led);
    }

    [Fact]
    public void A_last_picture_leads_to_one_party()
    {
        using Play play = Play.Game("kit-demo");
        var party = new PartyAfter(seconds: 2, arrow: 0.5f);
        Scenes.Active.Add(new Canvas { party });
        play.Wait(1.9f);
        Assert.Equal("Menu", play.Scene);
        play.Wait(0.2f);
        Assert.Equal(CongratulationsController.SceneKey, play.Scene);
    }

    /// <summary>Ten seconds lost of the last three: no clock shows -0:07.</summary>
    [Theory]
    [InlineData(15, "3:15")]
    [InlineData(-10, "2:50")]
    [InlineData(-500, "0:00")]
    public void A_clock_gains_and_loses_time(int seconds, string shown)
    {
        using Play play = Play.Game("river-basket");
        Scenes.Load("Game");
        play.Frame();
        TimedHud hud = Scenes.FindAll<TimedHud>().First();
        // The clock stands at 3:00 here: 180 + 15 gives 3:15, and 180 - 500 is held at zero.
        hud.Gain(seconds);
        Assert.Equal(shown, ClockText.Short(hud.min * 60 + hud.sec));
    }
}
