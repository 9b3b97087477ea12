using Brotevo;
using Engine.Physics;

namespace Kelmo.Tests.Games;

public sealed class AdventureTests
{
    public static TheoryData<int> Weeks => [.. Week.Playable.Select(week => week.Number)];

    [Theory, MemberData(nameof(Weeks))]
    public void Who_answers_everything_rightly_learns_all_and_comes_home_to_the_party(int week)
    {
        using Play play = Begin(week);
        play.Until(() => play.Scene == Week.Chosen.Scene, seconds: 30, meanwhile: play.Fairly);
        play.Until(() => play.Scene == "LaboratorySelection", seconds: 300, meanwhile: play.Fairly);
        Assert.Equal(PlayerInfo.Kiro.XpToUp.RuntimeValue, PlayerInfo.Kiro.CurrentXP.RuntimeValue);
        play.Until(() => play.Sees("Congratulations"), seconds: 30, meanwhile: play.Fairly);
        play.Until(() => play.Scene == "GameSelection", seconds: 11);
        string key = AppGradeManager.GetBaseKeyForInteractionGrade(week);
        Assert.Equal(1, Preferences.GetInt(key + "completed"));
        Assert.Equal(Week.Chosen.Read().People.SelectMany(person => person.Questions).Select(it => it.Virtue).Distinct().Count(), Preferences.GetFloat(key + "media"));
    }

    /// <summary>Five minutes of keys at random, in each week: he is always inside, never in a wall, and can go on.</summary>
    [Theory, MemberData(nameof(Weeks))]
    public void Kiro_is_never_lost_or_stuck(int week)
    {
        using Play play = Begin(week);
        var luck = new Random(week);
        Scenes.Load(Week.Chosen.Scene);
        play.Wait(1);
        var map = new LevelMap(Week.Chosen.ReadLevel());
        var ground = LayerMask.Of(Layers.Ground);
        for (double end = Time.Now + 300; Time.Now < end && play.Scene == Week.Chosen.Scene;)
        {
            if (play.Find<KiroController>().m_playerState == KiroController.PlayerStates.Talking) play.Fairly();
            else play.Press(luck.Next(10) switch { < 5 => Key.Right, < 8 => Key.Left, _ => Key.Space }, luck.NextSingle());
            play.Frame();
            if (play.Scene != Week.Chosen.Scene) return;
            Vector2 kiro = play.Find<KiroController>().Object.WorldPosition;
            Assert.InRange(kiro.X, 0, map.Width);
            Assert.InRange(kiro.Y, -0.1f, map.Height + 8);
            Assert.DoesNotContain(Colliders.InBox(kiro + new Vector2(0, 1), new Vector2(0.5f, 1.6f), layers: ground), it => it.Object.Name == "Box");
        }
    }

    static Play Begin(int week)
    {
        Play play = Play.Game("adventure");
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        return play;
    }
}
