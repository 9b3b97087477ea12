using Engine.Physics;
using EnemyScripts;
using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;
using Projectile;

namespace Kelmo.Tests.Games;

public sealed class LessonPlatformerTests
{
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

    /// <summary>Over the first wall of lesson 5 a cushion flings Kiro, and behind it there is water.</summary>
    [Fact]
    public void Before_a_high_wall_the_hand_leads_back_and_on_its_top_one_sees_the_water_behind()
    {
        using Play play = Open(5);
        LessonEvents.LessonStarts.Raise();
        play.Until(() => Scenes.Find("Input") is { IsActive: true }, seconds: 20, meanwhile: play.Fairly);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        int from = play.Find<Journey>().Course.Parts[0].From;
        kiro.Object.WorldPosition = new(from + 13.3f, Course.Ground);
        play.Wait(7);
        SceneObject arrow = Assert.Single(Scenes.FindAll<PressHere>().Select(it => it.Shown).OfType<SceneObject>());
        Assert.True(arrow.Position.X < 0, "the hand points at the wall");
        play.Press(Key.Right, 2);                                     // who goes on trying sees it too
        Assert.Contains(Scenes.FindAll<PressHere>(), it => it.Shown?.Name == "Back");
        kiro.Object.WorldPosition = new(from + 16.5f, Course.Ground + 5);
        play.Wait(1.5f);
        Assert.InRange(Camera.Position.Y - Camera.HalfHeight, 0, Course.Ground - 0.5f);
    }

    [Theory, InlineData(0.05f, true), InlineData(0.2f, false)]
    public void A_jump_counts_a_moment_after_the_edge(float late, bool counts)
    {
        using Play play = Open(5);
        LessonEvents.LessonStarts.Raise();
        play.Until(() => Scenes.Find("Input") is { IsActive: true }, seconds: 20, meanwhile: play.Fairly);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        kiro.Object.WorldPosition = new(play.Find<Journey>().Course.Parts[0].From + 16.5f, Course.Ground + 5);
        play.Wait(0.5f);
        play.Until(() => !kiro.grounded, seconds: 2, meanwhile: () => play.Press(Key.Right));
        play.Wait(late);
        play.Press(Key.Space);
        Assert.Equal(counts, kiro.Get<Body>().Velocity.Y > 0);
    }

    /// <summary>Over the first helper of lesson 24 one falls at once; he threw on at who rested beside the lamp.</summary>
    [Fact]
    public void Beside_his_lamp_Kiro_can_rest()
    {
        using Play play = Open(24);
        LessonEvents.LessonStarts.Raise();
        play.Until(() => Scenes.Find("Input") is { IsActive: true }, seconds: 20, meanwhile: play.Fairly);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        play.Until(() => kiro.isDead, seconds: 10, meanwhile: () => play.Press(Key.Right, 0.5f));
        play.Until(() => !kiro.isDead, seconds: 3);
        play.Wait(8);
        Assert.Equal((false, 3), (kiro.isDead, kiro.currentHealth));
    }

    [Fact]
    public void What_was_thrown_before_a_fall_meets_nobody_beside_the_lamp()
    {
        using Play play = Open(24);
        LessonEvents.LessonStarts.Raise();
        PlayerCollider kiro = play.Find<PlayerCollider>();
        ObjectPool.ObjectPooler.instance!.SpawnFromPool("Drop", kiro.checkPointPos + new Vector2(7.5f, 0.85f), 90);
        play.Wait(0.1f);
        kiro.StartDeath(false);
        play.Wait(2.5f);
        Assert.Equal((false, 3), (kiro.isDead, kiro.currentHealth));
    }

    [Fact]
    public void Who_runs_into_somebody_sees_all_his_hearts_fly_from_himself_to_their_places()
    {
        using Play play = Open(24);
        LessonEvents.LessonStarts.Raise();
        play.Until(() => Scenes.Find("Input") is { IsActive: true }, seconds: 20, meanwhile: play.Fairly);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        kiro.Object.WorldPosition = Scenes.FindAll<EnemyCollider>().MinBy(it => it.Object.X)!.Object.WorldPosition;
        play.Until(() => kiro.isDead, seconds: 2);
        play.Wait(0.04f);
        SceneObject[] flying = Lost();
        Assert.Equal(3, flying.Length);
        Assert.All(flying, it => Assert.InRange(Vector2.Distance(it.WorldPosition, kiro.Object.WorldPosition), 0, 2.5f));
        play.Wait(0.4f);
        Assert.All(flying, it => Assert.InRange(it.Position.Length(), 0, 400));
        play.Wait(0.6f);
        Assert.Empty(Lost());

        static SceneObject[] Lost() => [.. Scenes.Objects().Where(it => it.Name == "Lost heart")];
    }

    /// <summary>Under a low roof nobody can jump over it.</summary>
    [Fact]
    public void With_his_bad_mood_somebodys_last_drop_is_gone()
    {
        using Play play = Open(24);
        LessonEvents.LessonStarts.Raise();
        play.Until(() => Scenes.Find("Input") is { IsActive: true }, seconds: 20, meanwhile: play.Fairly);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        EnemyCollider helper = Scenes.FindAll<EnemyCollider>().MinBy(it => it.Object.X)!;
        kiro.Object.WorldPosition = helper.Object.WorldPosition - new Vector2(6, 0);
        play.Until(() => Scenes.FindAll<ProjectileScript>().Any(), seconds: 5);
        helper.Die();
        play.Wait(2.5f);
        Assert.Equal(kiro.myAttributes.maxHealth, kiro.currentHealth);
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
            play.Find<PlayerCollider>().Object.WorldPosition = new(course.Parts[lamp - 1].Lamp + 0.5f, Course.Ground);
            play.Wait(1.5f);
            Assert.Equal(lamp, Awake());
        }
        play.Find<PlayerCollider>().Object.WorldPosition = new(course.Parts[^1].Lamp + 0.5f, Course.Ground);
        play.Wait(3);
        Assert.Equal(4, Awake());

        static int Awake() => Scenes.Objects().OfType<FarLights>().Last(it => it.IsActive).Awake;
    }

    internal static Play Open(int number)
    {
        Play play = Play.Game(LessonPlatformer.Folder);
        AppController.SELECTED_WEEK = (AppConstants.Theme)number;
        Scenes.Load($"Aula {number}");
        play.Until(() => Scenes.Find<DialogueScript>() is not null, seconds: 5);
        play.Wait(0.1f);
        return play;
    }
}
