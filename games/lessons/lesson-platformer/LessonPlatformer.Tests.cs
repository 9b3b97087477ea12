using Kelmo.Games.Generics;
using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;

namespace Kelmo.Tests.Games;

public sealed class LessonPlatformerTests
{
    static readonly int[] ready = ReadReady();

    public static TheoryData<int> Lessons => [.. ready];

    public static TheoryData<int, string> Blind
    {
        get
        {
            var all = new TheoryData<int, string>();
            foreach (int number in ready)
                foreach (string keys in new[] { "r", "R", "RRRRRRrr", "RRRrrr", "TRTR", "?" }) all.Add(number, keys);
            return all;
        }
    }

    [Theory, MemberData(nameof(Lessons))]
    public void The_fair_player_wins_each_lesson_in_two_to_four_minutes(int number)
    {
        using Play play = Open(number);
        double start = Time.Now;
        play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 240, meanwhile: play.Fairly);
        Assert.InRange(Time.Now - start, 90, 240);
    }

    /// <summary>Always the same keys, or any: gaps and doors stop who doesn't look.</summary>
    [Theory, MemberData(nameof(Blind))]
    public void Nobody_wins_a_lesson_blindly(int number, string keys)
    {
        const float Seconds = 300;
        using Play play = Open(number);
        var luck = new Random(5);
        LessonEvents.LessonStarts.Raise();                            // he is deaf, too: nothing that is said stops him
        for (int i = 0; i < Seconds / 0.15f; i++)
        {
            Attempt.Hold(keys == "?" ? Attempt.Keys[luck.Next(Attempt.Keys.Length)] : keys[i % keys.Length]);
            play.Wait(0.15f);
            Assert.NotEqual(DialogueScript.GamePhases.Ending, play.Find<DialogueScript>().gamePhase);
        }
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
    }

    /// <summary>A child wants to play. Counted with a slow reader, and with the ways of ways.keys.</summary>
    [Theory, MemberData(nameof(Lessons))]
    public void Most_of_a_lesson_is_play(int number)
    {
        using var world = new World();
        Lesson lesson = Lesson.Read(number);
        float play = Course.Of(lesson, Stock.Read()).Parts.Sum(part => LessonPlatformerWays.SecondsOf(part.Passage.Key));
        foreach (int age in new[] { 3, 4 })
        {
            float talk = lesson.Before.Concat(lesson.After).Sum(Seconds) + lesson.People.SelectMany(it => it.For(age)).Sum(line => line.Asks is null ? Seconds(line.Words) : 7);
            Assert.True(play / (play + talk) >= 0.6f, $"lesson {number}: {play:0} s of play, {talk:0} s of talk");
        }

        static float Seconds(Term line) => 0.6f + 0.05f * Term.Languages.Max(language => language(line).Length);
    }

    [Fact]
    public void Three_hits_or_a_bath_lead_back_to_the_last_lamp_with_all_hearts()
    {
        using Play play = Open(24);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        play.Until(() => kiro.gameStarted, seconds: 20, meanwhile: play.Fairly);
        var thorn = new SceneObject("Thorn");
        play.Press(Key.Right, 2);
        Vector2 lamp = kiro.checkPointPos;
        for (int left = 2; left >= 1; left--)
        {
            kiro.StartDamage(thorn);
            kiro.StartDamage(thorn);                                  // spared
            Assert.Equal(left, kiro.currentHealth);
            play.Wait(1.1f);
        }
        kiro.StartDamage(thorn);
        Assert.True(kiro.isDead);
        play.Wait(1.2f);
        Assert.Equal((false, 3), (kiro.isDead, kiro.currentHealth));
        Assert.Equal(lamp.X, kiro.Object.X, 0.1f);
    }

    static Play Open(int number)
    {
        Play play = Play.Game(LessonPlatformer.Folder);
        AppController.SELECTED_WEEK = (AppConstants.Theme)number;
        Scenes.Load($"Aula {number}");
        play.Until(() => Scenes.Find<DialogueScript>() is not null, seconds: 5);
        play.Wait(0.1f);
        return play;
    }

    static int[] ReadReady()
    {
        using var world = new World();
        return [.. Lesson.Ready];
    }
}
