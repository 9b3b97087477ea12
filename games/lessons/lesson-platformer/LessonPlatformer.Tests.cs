using Kelmo.Games.Generics;
using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;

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
