using Brotevo;

namespace Kelmo.Tests.Games;

/// <summary>What is seen in a level and not only told.</summary>
public sealed class AdventureMomentTests
{
    const string Gate = "Jesus at -100\nLazarus at 100, sleeps\n\n";

    /// <summary>Whoever writes a week is told where to look.</summary>
    [Theory]
    [InlineData("Jesus at 0\n\nLazarus jmps", "line 3, \"Lazarus jmps\": nobody knows how to \"jmps\"")]
    [InlineData("Jesus at 0\n# a note\nNobodyatall at 3", "line 3, \"Nobodyatall at 3\": nobody and nothing is called \"Nobodyatall at 3\"")]
    [InlineData(Gate + "tap Goliath", "line 4: nobody called \"goliath\" plays in it")]
    [InlineData(Gate + "tap Jesus 70 times", "line 4, \"tap Jesus 70 times\": 1 to 12 times")]
    [InlineData(Gate + "throw Bread", "line 4, \"throw Bread\": throw what at whom?")]
    [InlineData(Gate + "Come out! | Venha! | ¡Sal!", "line 4, \"Come out! | Venha! | ¡Sal!\": who says it?")]
    [InlineData(Gate + "Jesus: Come out! | Venha!", "line 4, \"Jesus: Come out! | Venha!\": words stand in three languages")]
    [InlineData(Gate + "Martha: Look! | Olhe! | ¡Mira!", "\"martha\" speaks, but doesn't play in it")]
    [InlineData("", "tells nothing")]
    public void A_mistake_is_told_with_its_file_and_line(string text, string fault)
    {
        string message = Assert.Throws<FormatException>(() => MomentFile.Read("weeks/13/moment.txt", text)).Message;
        Assert.StartsWith("weeks/13/moment.txt", message);
        Assert.Contains(fault, message);
    }

    [Fact]
    public void What_follows_a_tap_happens_each_time_and_after_then_once()
    {
        MomentFile file = MomentFile.Read("", Gate + "tap Jesus 3 times\nJesus points\n...\nJesus: Now! | Já! | ¡Ya!\nthen\nLazarus glad\nopen GW");
        Assert.Equal([(3, 2), (1, 1)], file.Steps.Select(step => (step.Cause?.Times ?? 1, step.Beats.Count)));
        Assert.Equal(("Jesus", "GW"), (file.Steps[0].Beats[1].Speaker, file.Steps[1].Beats[0].Opens));
    }

    /// <summary>The child lets him fall, and only then the talk goes on.</summary>
    [Fact]
    public void Goliath_falls_when_the_child_has_picked_a_stone_and_tapped_David_three_times()
    {
        using Play play = Play.Game("adventure");
        AppController.SELECTED_WEEK = (AppConstants.Theme)41;
        Scenes.Load(Week.Chosen.Scene);
        play.Wait(0.5f);
        Moment moment = play.Find<Moment>();
        play.Find<KiroController>().Object.WorldPosition = moment.Object.WorldPosition - new Vector2(9, 0);
        play.Until(() => moment.Wanted is not null, seconds: 40, meanwhile: play.Fairly);
        play.Wait(5);
        for (int i = 0; i < 4; i++)
        {
            Assert.False(play.Sees("Who helped me"));
            play.Until(() => moment.Wanted is not null, seconds: 5);
            play.Tap(moment.Wanted!);
        }
        play.Until(() => play.Sees("Who helped me"), seconds: 20, meanwhile: play.ReadOn);
    }

    /// <summary>A wall comes down, a lion gets bread: then Kiro runs on.</summary>
    [Theory]
    [InlineData("jump\nopen W\nsound walls-fall")]
    [InlineData("throw Loaf at Lion\nopen W\nLion hops, wait 1")]
    [InlineData("tap Lion 2 times\nLion shakes\nthen\nopen W\nLion: Roar! | Grr! | ¡Grr!")]
    public void A_jump_a_throw_or_a_tap_opens_the_way(string text)
    {
        using Play play = Level("Lion at 200\n\n" + text);
        Assert.NotNull(Scenes.Find("Rock"));
        play.Until(() => play.Find<KiroController>().Object.X > 30, seconds: 30, meanwhile: play.Fairly);
        Assert.Null(Scenes.Find("Rock"));
    }

    /// <summary>Kiro stands left of the middle, so that the stage's two sides aren't seen equally far.</summary>
    [Theory, InlineData("left"), InlineData("right")]
    public void Whoever_leaves_is_seen_until_he_is_out_of_the_view_and_nowhere_later(string side)
    {
        using Play play = Level($"Lion at 100\n\ntap Lion\nLion leaves to the {side}");
        SceneObject lion = Scenes.Find("lion")!;
        Area last = default;
        play.Until(() => play.Find<KiroController>().Object.X > 30, seconds: 30, meanwhile: () =>
        {
            if (lion.Alpha == 1) last = new Area(lion.WorldPosition - Camera.Area.Least, Camera.Area.Most - lion.WorldPosition);
            play.Fairly();
        });
        Assert.Equal(0, lion.Alpha);
        Assert.True(side == "left" ? last.Least.X < -1 : last.Most.X < -1, $"He vanished in the middle of the view: {last}");
    }

    [Fact]
    public void The_plain_name_is_the_first_one_and_another_the_second()
    {
        using Play play = Level("Lion at 100\nAnother lion at 300\n\ntap Lion\nLion hops\n\ntap Another lion\nAnother lion hops\n\ntap Lion\nAnother lion at 500, hops");
        Moment moment = play.Find<Moment>();
        var tapped = new List<float>();
        for (int i = 0; i < 3; i++)
        {
            play.Until(() => moment.Wanted is SceneObject wanted && play.CanTap(wanted), seconds: 10, meanwhile: () =>
            {
                if (moment.Wanted is null) play.Fairly();
            });
            tapped.Add(moment.Wanted!.Parent!.X);
            play.Tap(moment.Wanted);
        }
        Assert.Equal([100, 300, 100], tapped);
    }

    /// <summary>The second half of a double tap doesn't: then nobody would see what comes of the first.</summary>
    [Fact]
    public void A_tap_leads_on_what_is_only_looked_at()
    {
        using Play play = Level("Lion at 100\n\ntap Lion\nLion waits 20, go to 300 in 9\n...\nLion waits 20, hops");
        Moment moment = play.Find<Moment>();
        SceneObject lion = Scenes.Find("lion")!;
        play.Until(() => moment.Wanted is not null, seconds: 30, meanwhile: play.Fairly);
        play.Tap(moment.Wanted!);
        play.Tap(Vector2.Zero);
        play.Wait(1);
        Assert.Equal(100, lion.X);
        play.Until(() => play.Find<KiroController>().m_playerState == KiroController.PlayerStates.Free, seconds: 6, meanwhile: () => play.Tap(Vector2.Zero));
        Assert.Equal(300, lion.X);
    }

    [Fact]
    public void The_hand_on_who_is_to_be_tapped_lies_before_all_that_grows_there()
    {
        using Play play = Level("Lion at 200 back\nAnother lion at 200 front\n\ntap Lion\nLion hops");
        play.Until(() => play.Find<Moment>().Wanted is not null, seconds: 30, meanwhile: play.Fairly);
        play.Wait(0.5f);
        Assert.IsType<Art.PointingHand>(Visual.InDrawingOrder().Last(it => it.Object.Scene == Scenes.Active));
    }

    static Play Level(string moment)
    {
        Play play = Play.Game("adventure");
        var file = new WeekFile("run", [], [], [])
        {
            Signs = { ['M'] = "moment", ['W'] = "Rock", ['f'] = "front bush" },
            Moments = new Dictionary<string, MomentFile> { ["moment"] = MomentFile.Read("", moment) },
        };
        LevelMap map = Sign.Read(["[Test: Meadow, grass]", " @               M f W               ", "########################################"]);
        World.Current.Scenes.Shell.Add("Test", scene => LevelScene.Build(scene, map, file, new WeekTwentyFourGameManager()));
        Scenes.Load("Test");
        play.Wait(0.3f);
        return play;
    }
}
