using Brotevo;
using Engine.Physics;
using Kelmo.Games.Generics;

namespace Kelmo.Tests.Games;

public sealed class AdventureTests
{
    public static TheoryData<int> Weeks => [.. Week.Playable.Select(week => week.Number)];

    [Theory, MemberData(nameof(Weeks))]
    public void From_the_map_through_laboratory_and_level_to_the_party_and_what_was_learned_is_kept(int week)
    {
        string kept = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()), key;
        int virtues;
        using (Play play = Play.Program())
        {
            World.Current.Preferences = new PreferenceFile(kept);
            Preferences.SetInt("LastPlayedTheme", week);              // the map opens there
            play.Until(() => play.CanTap("Age 6"), seconds: 2);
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
            Assert.Equal(PlayerInfo.Kiro.XpToUp.RuntimeValue, PlayerInfo.Kiro.CurrentXP.RuntimeValue);
            play.Until(() => play.Sees("Congratulations"), seconds: 30, meanwhile: play.Fairly);
            play.Until(() => play.Scene == "GameSelection", seconds: 11);
            WeekFile file = Week.Chosen.Read();
            virtues = file.People.SelectMany(person => person.Questions).Select(it => file.Asked(it).About).Distinct().Count();
            key = AppGradeManager.GetBaseKeyForInteractionGrade(week);
        }
        var grades = new PreferenceFile(kept);
        Assert.Equal(1, grades.Get(key + "completed", 0));
        Assert.Equal(1, grades.Get(key + "dirty_score", 0));
        Assert.Equal(virtues, grades.Get(key + "media", 0f));
        File.Delete(kept);
    }

    /// <summary>Five minutes of keys at random all over the level: he is always inside, never in a wall, and the way on stays open.</summary>
    [Theory, MemberData(nameof(Weeks))]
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
            int x = stretch.From + 1;
            while (map[x, map.Floor(x, map.Height)] != Sign.Air) x++;
            play.Find<KiroController>().Object.WorldPosition = new Vector2(x + 0.5f, map.Floor(x, map.Height));
            for (double end = Time.Now + 300f / map.Stretches.Count; Time.Now < end && play.Scene == level;)
            {
                if (play.Find<KiroController>().m_playerState == KiroController.PlayerStates.Talking) play.Fairly();
                else RunAndJump(play, luck);
                play.Frame();
                if (play.Scene == level) AssertIsWell(play.Find<KiroController>().Object.WorldPosition, map);
            }
            play.Until(() => play.Scene != level, seconds: 300, meanwhile: play.Fairly);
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

    /// <summary>What a child reads and hears: whole in three languages, and short.</summary>
    [Theory, MemberData(nameof(Weeks))]
    public void A_week_has_all_that_it_needs(int number)
    {
        using var world = new World();
        Week week = Week.Playable.First(it => it.Number == number);
        WeekFile file = week.Read();
        var map = Sign.Read(week.ReadLevel());
        Assert.All([file.Before, file.After], talk => Assert.True(talk.Length >= 2, "the doctor says two lines or more"));
        IEnumerable<Term> lines = file.People.SelectMany(it => it.Talks).SelectMany(talk => talk).Concat(file.Before).Concat(file.After);
        Kelmo.Question[] questions = [.. file.People.SelectMany(it => it.Questions).Select(file.Asked)];
        Assert.InRange(questions.Length, 4, week.Number is >= 3 and <= 7 ? 10 : 7);            // the people of the first weeks all ask twice
        Assert.All(lines, line => AssertShort(line, 90));
        Assert.All(questions.SelectMany(it => it.Answers.Take(2)), it => Assert.True(it.Drawn is not null, $"\"{it.Text.En}\" has no drawing for those who can't read"));
        Assert.Equal(Enumerable.Range(1, file.People.Length), map.Signs.Where(it => char.IsAsciiDigit(it.Sign)).Select(it => it.Sign - '0'));     // met in their order
        Assert.All(map.Signs.Where(it => it.Sign == Sign.Planks && map[it.X, it.Y - 1] != Sign.Ground), it =>
            Assert.True(map[it.X, it.Y - 2] != Sign.Ground, $"nobody can walk under the planks at {it.X}, {it.Y}: they need two free places below"));
        Assert.All(map.Signs.Where(it => it.Sign == Sign.Water && map[it.X, it.Y + 1] is not (Sign.Water or Sign.Ground)), it =>
            Assert.True(map[it.X, it.Y - 1] == Sign.Ground || (map[it.X - 1, it.Y] != Sign.Ground && map[it.X + 1, it.Y] != Sign.Ground), $"the bank at {it.X}, {it.Y} has no step below the surface"));

        static void AssertShort(Term text, int most) => Assert.All([text.Pt, text.En, text.Es], it => Assert.InRange(it.Length, 2, most));
    }

    /// <summary>A child remembers one thing of a week: the next one looks and plays in another way.</summary>
    [Fact]
    public void Weeks_side_by_side_differ_in_lands_light_and_pieces()
    {
        using var world = new World();
        var weeks = Week.Playable.Select(week =>
        {
            var map = Sign.Read(week.ReadLevel());
            Dictionary<char, string> signs = week.Read().Meanings;
            return (week.Number, Lands: string.Join(", ", map.Stretches.Select(it => $"{it.Vista} {it.Light}").Distinct()),
                Pieces: string.Join(", ", map.Signs.Select(it => signs.GetValueOrDefault(it.Sign, "")).Where(Mechanics.Has).Distinct().Order()));
        }).ToArray();
        foreach (var (one, next) in weeks.Zip(weeks.Skip(1)))
        {
            Assert.True(one.Lands != next.Lands, $"weeks {one.Number} and {next.Number} have the same lands: {one.Lands}");
            Assert.True(one.Pieces != next.Pieces, $"weeks {one.Number} and {next.Number} are played with the same pieces: {one.Pieces}");
        }
    }

    [Fact]
    public void A_theme_whose_week_is_not_made_does_not_offer_the_adventure()
    {
        Assert.Contains(GameShelf.For(AppConstants.Theme.obompastor), game => game.Key == "adventure");
        Assert.All(Week.All, week => Assert.Equal(Week.Playable.Contains(week), GameShelf.For((AppConstants.Theme)week.Number).Any(game => game.Key == "adventure")));
        Assert.Equal(52, Manager.CURRENT_WEEK_GAME_SCENE.Count);
        Assert.False(Manager.CURRENT_WEEK_GAME_SCENE.ContainsKey(AppConstants.Theme.none));
    }
}
