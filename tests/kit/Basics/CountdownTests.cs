using Kelmo.Generics;
using GameTimer = Kelmo.GamesCommon.Utils.Timer;
using KitTimer = Dravon.Mekto.Timer;

namespace Kelmo.Tests.Kit;

public sealed class CountdownTests
{
    [Fact]
    public void A_game_s_timer_ends_once_and_stands_still_with_the_game()
    {
        int ends = 0;
        var text = new Label("", new TextStyle(20, default));
        var timer = new GameTimer { TextSink = text };
        using var bench = new Engine.Bench(new SceneObject("Clock") { timer, text });
        timer.Setup(null, () => ends++);
        bench.Seconds(1);
        Assert.Equal("", text.Text);
        timer.Reset(90);
        bench.Frames(1);
        Assert.Equal("1:29", text.Text);
        Time.Scale = 0;
        bench.Seconds(100);
        Assert.Equal(0, ends);
        Time.Scale = 1;
        bench.Seconds(200);
        Assert.Equal((1, true), (ends, timer.Stopped));
    }

    [Fact]
    public void A_minigame_s_timer_begins_anew_with_its_object()
    {
        int ends = 0;
        var text = new Label("", new TextStyle(20, default));
        var timer = new KitTimer { _startTimeInSeconds = 65, _timeText = text, onTimeout = () => ends++ };
        using var bench = new Engine.Bench(new SceneObject("Clock") { timer, text });
        bench.Seconds(30);
        Assert.Equal("0:35", text.Text);
        timer.Object.Active = false;
        timer.Object.Active = true;
        bench.Seconds(64);
        Assert.Equal((0, "0:01"), (ends, text.Text));
        bench.Seconds(5);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_button_that_acts_on_the_press_can_be_switched_off()
    {
        int clicks = 0;
        var button = new DownClickButton { OnClick = () => clicks++ };
        using var bench = new Engine.Bench(new SceneObject("Button") { new Image(Art.Ui.Star), button });
        bench.World.Input.PointerDown(default);
        bench.World.Input.PointerDown(default, finger: 1);
        bench.Frames(3);
        Assert.Equal(1, clicks);                                      // a whole hand is one press
        button.Interactable = false;
        bench.World.Input.PointerUp(default);
        bench.World.Input.PointerDown(default);
        bench.Frames(3);
        Assert.Equal(1, clicks);
    }
}
