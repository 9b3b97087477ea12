using Brotevo;
using Engine.Physics;

namespace Kelmo.Tests.Games;

/// <summary>Plays every week. Classes run side by side, so the weeks are dealt out to eight of them.</summary>
public abstract class AdventureWeeks<TLot> where TLot : ILot
{
    const int Lots = 8;

    public static TheoryData<int> Weeks => [.. Week.Playable.Select(week => week.Number).Where(number => number % Lots == TLot.Number)];

    /// <summary>In week 9 he runs by himself.</summary>
    public static TheoryData<int> SteeredWeeks => [.. Week.Playable.Select(week => week.Number).Where(number => number % Lots == TLot.Number && number != 9)];

    [Theory, MemberData(nameof(Weeks))]
    public void From_the_map_through_laboratory_and_level_to_the_party_and_what_was_learned_is_kept(int week)
    {
        string folder = Directory.CreateTempSubdirectory("kelmo-week").FullName, kept = Path.Combine(folder, "settings.json"), key;
        int virtues;
        using (Play play = Play.Program())
        {
            World.Current.Preferences = new PreferenceFile(kept);
            Preferences.SetInt("LastPlayedTheme", week);              // the map opens there
            play.Until(() => play.CanTap("Age 6"), seconds: 5);
            play.Tap("Age 6");
            play.Until(() => play.CanTap($"Theme {week}") && FadeController.Alpha == 0, seconds: 3);
            play.Tap($"Theme {week}");
            play.Wait(0.5f);
            play.Tap("Play");
            play.Until(() => play.Scene == "GameSelection", seconds: 2);
            play.Until(() => play.CanTap("adventure"), seconds: 10, meanwhile: () => play.Drag(new Vector2(200, 0), new Vector2(-200, 0), 0.3f));
            play.Tap("adventure");
            play.Until(() => play.Scene == Week.Chosen.Scene, seconds: 30, meanwhile: play.Fairly);
            Assert.Equal(week, Week.Chosen.Number);
            play.Until(() => play.Scene == "LaboratorySelection", seconds: 300, meanwhile: play.Fairly);
            PlayerInfo learned = week == 9 ? WeekNineGameManager.Runner : PlayerInfo.Kiro;
            Assert.Equal(learned.XpToUp.RuntimeValue, learned.CurrentXP.RuntimeValue);
            play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 30, meanwhile: play.Fairly);
            play.Until(() => play.Scene == "GameSelection", seconds: 11);
            WeekFile file = Week.Chosen.Read();
            virtues = file.People.SelectMany(person => person.Questions).Select(it => file.Asked(it).About).Distinct().Count();
            key = AppGradeManager.GetBaseKeyForInteractionGrade(week);
        }
        var grades = new PreferenceFile(kept);
        Assert.Equal(1, grades.Get(key + "completed", 0));
        Assert.Equal(1, grades.Get(key + "dirty_score", 0));
        Assert.Equal(virtues, grades.Get(key + "media", 0f));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Five minutes of keys at random all over the level: he is always inside, never in a wall, and the way on stays open.</summary>
    [Theory, MemberData(nameof(SteeredWeeks))]
    public void Kiro_is_never_lost_or_stuck(int week)
    {
        using Play play = Play.Game("adventure");
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        string level = Week.Chosen.Scene;
        var luck = new Random(week);
        LevelMap map = Sign.Read(Week.Chosen.ReadLevel());
        foreach (Stretch stretch in map.Stretches)
        {
            Scenes.Load(level);
            play.Wait(0.5f);
            OpenPartWith(stretch);
            int x = stretch.From + 1;
            while (map[x, map.Floor(x, map.Height)] != Sign.Air) x++;
            play.Find<KiroController>().Object.WorldPosition = new Vector2(x + 0.5f, map.Floor(x, map.Height));
            for (double end = Time.Now + 300f / map.Stretches.Count; Time.Now < end && play.Scene == level;)
            {
                if (play.Find<KiroController>().m_playerState == KiroController.PlayerStates.Talking) play.Fairly();
                else RunAndJump(play, luck);
                play.Frame();
                if (play.Scene == level && play.Find<KiroController>() is { Enabled: true, IsCarriedBack: false } kiro)
                    AssertIsWell(kiro.Object.WorldPosition, map);
            }
            play.Until(() => play.Scene != level, seconds: 300, meanwhile: play.Fairly);
        }
    }

    /// <summary>Where time passes, the view stays in the part that is open.</summary>
    static void OpenPartWith(Stretch stretch)
    {
        TimeLapse? part = (PartsWeekManager.Instance as PartsWeekManager)?.m_startScene;
        while (part?.m_nextScene is TimeLapse next && next.m_KiroStartPosition.X < stretch.From + stretch.Width)
        {
            part.Object.Active = false;
            next.StarScene(false);
            part = next;
        }
    }

    static void RunAndJump(Play play, Random luck)
    {
        Key way = luck.Next(10) < 6 ? Key.Right : Key.Left;
        World.Current.Input.KeyDown(way);
        play.Wait(luck.NextSingle() * 0.8f);
        if (luck.Next(2) == 0) play.Press(Key.Space, luck.NextSingle() * 0.4f);
        World.Current.Input.KeyUp(way);
    }

    static void AssertIsWell(Vector2 kiro, LevelMap map)
    {
        Assert.InRange(kiro.X, 0, map.Width);
        Assert.InRange(kiro.Y, -0.1f, map.Height + 8);
        IReadOnlyList<Collider> solid = Colliders.InBox(kiro + new Vector2(0, 1), new Vector2(0.5f, 1.6f), layers: LayerMask.Of(Layers.Ground));
        Assert.True(solid.All(it => it.Object.Name != "Box"), $"Kiro is in the ground at {kiro}");
    }
}

public interface ILot
{
    static abstract int Number { get; }
}

public sealed class AdventureWeeks0 : AdventureWeeks<AdventureWeeks0>, ILot
{
    public static int Number => 0;
}

public sealed class AdventureWeeks1 : AdventureWeeks<AdventureWeeks1>, ILot
{
    public static int Number => 1;
}

public sealed class AdventureWeeks2 : AdventureWeeks<AdventureWeeks2>, ILot
{
    public static int Number => 2;
}

public sealed class AdventureWeeks3 : AdventureWeeks<AdventureWeeks3>, ILot
{
    public static int Number => 3;
}

public sealed class AdventureWeeks4 : AdventureWeeks<AdventureWeeks4>, ILot
{
    public static int Number => 4;
}

public sealed class AdventureWeeks5 : AdventureWeeks<AdventureWeeks5>, ILot
{
    public static int Number => 5;
}

public sealed class AdventureWeeks6 : AdventureWeeks<AdventureWeeks6>, ILot
{
    public static int Number => 6;
}

public sealed class AdventureWeeks7 : AdventureWeeks<AdventureWeeks7>, ILot
{
    public static int Number => 7;
}
