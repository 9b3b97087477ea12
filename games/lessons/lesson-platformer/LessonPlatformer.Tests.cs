using Kelmo.Games.Generics;
using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;

namespace Kelmo.Tests.Games;

public sealed class LessonPlatformerTests
{
    static readonly int[] ready = LessonFiles.ReadReady();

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

    /// <summary>A child counts on it: one more light for each lamp, also when it has come into another land.</summary>
    [Fact]
    public void Each_lamp_wakes_one_light_far_away()
    {
        using Play play = Open(24);
        LessonEvents.LessonStarts.Raise();
        Course course = play.Find<Journey>().Course;
        for (int lamp = 1; lamp <= 3; lamp++)
        {
            play.Find<PlayerCollider>().Object.WorldPosition = new(course.Parts[lamp - 1].From + 1.5f, Course.Ground);
            play.Wait(1.5f);
            Assert.Equal(lamp, Awake());
        }
        play.Find<PlayerCollider>().Object.WorldPosition = new(course.Parts[^1].From + 1.5f, Course.Ground);
        play.Wait(3);
        Assert.Equal(4, Awake());

        static int Awake() => Scenes.Objects().OfType<FarLights>().Last(it => it.IsActive).Awake;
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
}
