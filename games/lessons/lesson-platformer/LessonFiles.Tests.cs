using Kelmo.Games.LessonPlatformer;

namespace Kelmo.Tests.Games;

/// <summary>For who writes lessons: what is wrong in them, in two seconds.</summary>
public sealed class LessonFiles
{
    static readonly int[] ready = ReadReady();

    public static TheoryData<int> Lessons => [.. ready];

    [Theory, MemberData(nameof(Lessons))]
    public void A_lesson_has_no_mistake(int number)
    {
        using var world = new World();
        Assert.Equal(number, Lesson.Read(number).Number);
    }

    [Fact]
    public void A_lesson_may_name_its_tune_and_leave_out_the_wind_and_somebody_may_go_away_to_music_of_his_own()
    {
        using var world = new World();
        List<string> lines = [.. new GameFiles(LessonPlatformer.Folder).Lines("lessons/24.txt")];
        lines.InsertRange(lines.FindIndex(line => line.StartsWith("Lamb =", StringComparison.Ordinal)) + 1, ["~ goes away", "~ music lullaby"]);
        Lesson lesson = new LessonReader(24, "lessons/24.txt").Read(["music: desert", "wind: none", .. lines]);
        Assert.Equal(("desert", false), (lesson.Music, lesson.HasWind));
        Assert.Equal([("lullaby", true), (null, false)], lesson.People.Take(2).Select(it => (it.Music, it.GoesAway)));
    }

    /// <summary>A child remembers one lesson from the next.</summary>
    [Fact]
    public void Lessons_differ()
    {
        using var world = new World();
        Lesson[] all = [.. ready.Select(Lesson.Read)];
        var alike = from one in all
                    from other in all
                    let apart = other.Number - one.Number
                    where apart > 0
                    let skills = one.Skills.Intersect(other.Skills).Count()
                    let people = one.People.Select(it => it.Who).Intersect(other.People.Select(it => it.Who)).Count()
                    where skills == 3 || (apart == 1 && (skills > 1 || one.Lands[0] == other.Lands[0])) || (apart <= 3 && people > 1)
                    select $"{one.Number} and {other.Number}";
        Assert.Empty(alike);
        var names = from person in all.SelectMany(it => it.People)
                    group person.Name by person.Who into one
                    where one.Distinct().Count() > 1
                    select $"{one.Key} has several names: {string.Join(", ", one.Select(it => it.En).Distinct())}";
        Assert.Empty(names);
    }

    public static int[] ReadReady()
    {
        using var world = new World();
        return [.. Lesson.Ready];
    }
}
