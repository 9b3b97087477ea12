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

    /// <summary>A child wants to play. Counted with a slow reader, and with the ways of ways.keys.</summary>
    [Theory, MemberData(nameof(Lessons))]
    public void Most_of_a_lesson_is_play(int number)
    {
        const float Armour = 10;                                      // what the doctor says about it, and the week's phrase
        using var world = new World();
        Lesson lesson = Lesson.Read(number);
        float play = Course.Of(lesson, Stock.Read()).Parts.Sum(part => LessonPlatformerWays.SecondsOf(part.Passage.Key));
        foreach (int age in new[] { 3, 4 })
        {
            float talk = Armour + lesson.Before.Concat(lesson.After).Sum(Seconds) + lesson.People.SelectMany(it => it.For(age)).Sum(line => line.Asks is null ? Seconds(line.Words) : 7);
            Assert.True(play / (play + talk) >= 0.6f, $"lesson {number}: {play:0} s of play, {talk:0} s of talk");
        }

        static float Seconds(Term line) => 0.6f + 0.05f * Term.Languages.Max(language => language(line).Length);
    }

    public static int[] ReadReady()
    {
        using var world = new World();
        return [.. Lesson.Ready];
    }
}
