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
