using Brotevo;

namespace Kelmo.Tests.Games;

/// <summary>Scenes that play by themselves in the middle of a week.</summary>
public sealed class AdventureSceneTests
{
    [Theory]
    [InlineData(14, "Andrew", "surprised Peter")]
    [InlineData(48, "Captain", "Paul")]
    public void The_storm_comes_and_goes_with_its_people(int week, string brings, string ends)
    {
        using Play play = Open(week);
        play.Until(() => Talked(brings), seconds: 150, meanwhile: () =>
        {
            Assert.False(Rains);
            play.Fairly();
        });
        play.Until(() => Rains, seconds: 30, meanwhile: play.Fairly);
        play.Until(() => Talked(ends), seconds: 150, meanwhile: play.Fairly);
        Assert.True(Rains);
        play.Until(() => !Rains, seconds: 60, meanwhile: play.Fairly);
    }

    /// <summary>Else nobody could go on from the boat.</summary>
    [Fact]
    public void Peter_Jesus_and_Kiro_land_together_and_Kiro_runs_on()
    {
        using Play play = Open(15);
        KiroController kiro = play.Find<KiroController>();
        play.Until(() => Talked("Peter"), seconds: 200, meanwhile: play.Fairly);
        float boat = kiro.Object.X;
        play.Until(() => kiro.Object.X > boat + 20, seconds: 90, meanwhile: play.Fairly);
        play.Wait(0.05f);
        Assert.Equal(kiro.Object.X, Camera.Position.X, 5f);           // the view is there before the curtain opens
        play.Until(() => kiro.m_playerState == KiroController.PlayerStates.Free, seconds: 90, meanwhile: play.Fairly);
        SceneObject peter = Scenes.Find("Peter")!, jesus = Scenes.Find("Jesus on the lake")!;
        Assert.Equal((2, 4), (MathF.Round(jesus.X - peter.X), MathF.Round(kiro.Object.X - peter.X)));
        Assert.Equal((peter.Y, 1), (jesus.Y, jesus.Alpha));
    }

    /// <summary>The doctor says that he stands in the middle of the twelve.</summary>
    [Fact]
    public void Who_goes_on_holding_the_arrow_does_not_run_out_of_the_last_scene()
    {
        using Play play = Open(6);
        KiroController kiro = play.Find<KiroController>();
        LevelMap map = Sign.Read(Week.Chosen.ReadLevel());
        kiro.Object.WorldPosition = map.PlaceOf('E') - new Vector2(3, 0);
        play.Wait(1);
        play.Down(play.PlaceOf("Right"));
        play.Until(() => play.Find<DrRavevodClassSixBehaviour>().State == NpcBehaviour.NPCstates.Conversation, seconds: 8);
        Assert.Equal(map.PlaceOf('Z').X, kiro.Object.X, 0.3f);
    }

    [Theory, InlineData(14), InlineData(15)]
    public void The_sea_of_the_last_picture_lies_behind_its_round_frame(int week)
    {
        using Play play = Play.Game("adventure");
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        World.Current.Scenes.Shell.Add("Test", LastPicture.Build);
        Scenes.Load("Test");
        play.Wait(0.1f);
        Assert.Equal(Scenes.Active.Objects[^1].Find<Visual>(), Visual.InDrawingOrder()[^1]);
    }

    /// <summary>A child still hammers on the buttons with which it has come.</summary>
    [Fact]
    public void Who_arrives_jumping_is_greeted_all_the_same()
    {
        using Play play = Open(24);
        NpcBehaviour shepherd = Scenes.FindAll<NpcBehaviour>().MinBy(it => it.Object.WorldPosition.X)!;
        play.Until(() => shepherd.State != NpcBehaviour.NPCstates.None, seconds: 90, meanwhile: play.Fairly);
        for (int i = 0; i < 4; i++)
        {
            play.Tap(new Vector2(530, -260));
            play.Wait(0.2f);
        }
        Assert.Equal(NpcBehaviour.NPCstates.Introduction, shepherd.State);
        play.Until(() => shepherd.State != NpcBehaviour.NPCstates.Introduction, seconds: 20, meanwhile: play.ReadOn);
    }

    /// <summary>Stars side by side, a crate below a fish: only Kiro finds things.</summary>
    [Fact]
    public void In_no_week_something_is_found_before_Kiro_has_moved()
    {
        using Play play = Play.Game("adventure");
        foreach (Week week in Week.Playable)
        {
            AppController.SELECTED_WEEK = (AppConstants.Theme)week.Number;
            Scenes.Load(week.Scene);
            play.Wait(0.5f);
            Assert.Equal((week.Number, 0, 0), (week.Number, play.Find<Harvest>().Found, PlayerInfo.Kiro.StarPoints.RuntimeValue));
        }
    }

    static bool Rains => Scenes.Find("Rain") is not null;

    static Play Open(int week)
    {
        Play play = Play.Game("adventure");
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        Scenes.Load(Week.Chosen.Scene);
        play.Wait(0.5f);
        return play;
    }

    static bool Talked(string name) => Scenes.Find(name)!.Get<NpcBehaviour>().PlayerAlreadyTalk;
}
