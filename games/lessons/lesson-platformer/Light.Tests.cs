using Art;
using EnemyScripts;
using Kelmo.Games.LessonPlatformer;
using PlayerScripts;

namespace Kelmo.Tests.Games;

/// <summary>What light does, and who notices Kiro.</summary>
public sealed class LessonPlatformerLight
{
    [Fact]
    public void Day_flies_ahead_with_each_light_and_a_lamp_wins_back_still_more()
    {
        using Play play = Begin(24);
        Evening evening = Scenes.Objects().OfType<Evening>().Single();
        PlayerCollider kiro = play.Find<PlayerCollider>();
        play.Wait(1);
        float before = evening.From;
        Assert.InRange(before - kiro.Object.X, 3, 8);
        play.Press(Key.X);
        play.Wait(1);
        float thrown = evening.From;
        Assert.True(thrown > before + 3);
        kiro.Object.WorldPosition = new(play.Find<Journey>().Course.Parts[0].Lamp + 0.5f, Course.Ground);
        play.Wait(1);
        Assert.True(evening.From > thrown + 3);
    }

    /// <summary>In lesson 7 a held button gathers a great light. Nobody saw that it did anything.</summary>
    [Fact]
    public void A_great_light_grows_in_his_hand_and_a_hand_shows_the_button_until_one_was_thrown()
    {
        using Play play = Begin(7);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        kiro.Object.WorldPosition = Scenes.FindAll<EnemyCollider>().MinBy(it => it.Object.X)!.Object.WorldPosition - new System.Numerics.Vector2(9, 0);
        play.Until(() => IsShown("Attack"), seconds: 3);
        play.Press(Key.X, 0.2f);
        Assert.False(kiro.HasThrownGreat);
        play.Wait(0.5f);
        World.Current.Input.KeyDown(Key.X);
        play.Wait(0.15f);
        float small = kiro.specialParticles!.Scale.X;
        play.Wait(0.2f);
        Assert.True(kiro.specialParticles is { IsActive: true } && kiro.specialParticles.Scale.X > small);
        play.Until(() => kiro.HasThrownGreat, seconds: 1);
        World.Current.Input.KeyUp(Key.X);
        play.Wait(3);
        Assert.False(IsShown("Attack"));
    }

    /// <summary>Where a light can be gathered the hand lay on that button, and nobody saw how to jump.</summary>
    [Fact]
    public void Before_the_first_water_a_hand_shows_the_jump()
    {
        using Play play = Begin(7);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        LevelMap map = play.Find<Journey>().Course.Map;
        int water = Enumerable.Range((int)kiro.Object.X, map.Width).First(x => map[x, Course.Ground - 1] == Sign.WildWater);
        kiro.Object.WorldPosition = new(water - 0.6f, Course.Ground);
        play.Until(() => IsShown("Jump"), seconds: 4);
        Assert.False(IsShown("Attack"));
        SteerCross arrows = Scenes.FindAll<SteerCross>().Single();
        kiro.Object.WorldPosition = new(water - 2, Course.Ground);
        play.Hold(Camera.ToScreen(arrows.Object.ToWorld(SteerCross.ArrowAt(Vector2.UnitX))), 2);
        Assert.Equal(water, kiro.Object.X, 0.6f);                     // a finger that holds the arrow can't jump
    }

    static bool IsShown(string button) => Scenes.FindAll<PressHere>().Any(it => it.Shown?.Name == button);

    /// <summary>His head left the picture whenever he jumped down from a height: the view sank before he did.</summary>
    [Fact]
    public void Kiros_head_stays_in_the_picture_when_he_jumps_from_a_height()
    {
        using Play play = Begin(5);
        PlayerCollider kiro = play.Find<PlayerCollider>();
        kiro.Object.WorldPosition = new(play.Find<Journey>().Course.Parts[0].From + 16.5f, Course.Ground + 5);
        play.Wait(1);
        World.Current.Input.KeyDown(Key.Right);
        World.Current.Input.KeyDown(Key.Space);
        for (int i = 0; i < 90; i++)
        {
            play.Frame();
            Assert.True(kiro.isDead || kiro.Object.Y + 2.3f <= Camera.Area.Most.Y);
        }
    }

    [Fact]
    public void Whoever_runs_through_a_bush_is_still_seen()
    {
        using Play play = Begin(24);
        BushCross bush = Scenes.FindAll<BushCross>().First();
        SceneObject kiro = play.Find<PlayerCollider>().Object;
        kiro.WorldPosition = bush.Object.WorldPosition + new System.Numerics.Vector2(0, 0.1f);
        play.Wait(0.5f);
        Assert.InRange(bush.mySpriteRenderer.Alpha, 0.1f, 0.6f);
        kiro.WorldPosition += new System.Numerics.Vector2(-5, 0);
        play.Wait(0.5f);
        Assert.Equal(1, bush.mySpriteRenderer.Alpha, 0.01f);
    }

    /// <summary>Who had talked went on looking to the left when Kiro had passed.</summary>
    [Fact]
    public void People_look_after_Kiro_and_a_place_is_heard_once()
    {
        using Play play = Begin(24);
        SceneObject kiro = play.Find<PlayerCollider>().Object;
        SoundTrigger heard = Scenes.FindAll<SoundTrigger>().MinBy(it => it.Object.WorldPosition.X)!;
        kiro.WorldPosition = new(heard.Object.WorldPosition.X, Course.Ground);
        play.Wait(0.1f);
        Assert.False(heard.myCollider.Enabled);
        heard.OnObjectSpawn();
        Assert.True(heard.myCollider.Enabled);

        SceneObject lamb = Scenes.Find("Person 1")!;
        Assert.True(lamb.Find<AnimalView>()!.FacesLeft);
        kiro.WorldPosition = lamb.WorldPosition;
        play.Until(() => Npc.NpcDialogue.instance!.dialogueStarted, seconds: 2);
        play.Until(() => !Npc.NpcDialogue.instance!.dialogueStarted, seconds: 60, meanwhile: play.Fairly);
        kiro.WorldPosition = lamb.WorldPosition + new System.Numerics.Vector2(3, 0);
        play.Wait(0.2f);
        Assert.False(lamb.Find<AnimalView>()!.FacesLeft);
    }

    /// <summary>The drop was suddenly there.</summary>
    [Fact]
    public void Somebody_gloomy_lifts_a_drop_before_he_throws_it()
    {
        using Play play = Begin(24);
        EnemyCollider helper = Scenes.FindAll<EnemyCollider>().MinBy(it => it.Object.X)!;
        play.Find<PlayerCollider>().Object.WorldPosition = helper.Object.WorldPosition - new System.Numerics.Vector2(6, 0);
        play.Until(() => Time.Now - helper.LastShot < 0.1, seconds: 5);
        play.Until(() => helper.IsAboutToThrow, seconds: 5);
        play.Wait(0.05f);
        Assert.True(helper.Object.Tree().First(it => it.Name == "Gesture").IsActive);
    }

    static Play Begin(int lesson)
    {
        Play play = LessonPlatformerTests.Open(lesson);
        LessonEvents.LessonStarts.Raise();
        play.Until(() => Scenes.Find("Input") is { IsActive: true }, seconds: 20, meanwhile: play.Fairly);
        return play;
    }
}
