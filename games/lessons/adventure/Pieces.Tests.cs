using Brotevo;
using Controller2D = Brotevo.Controller2D;
using Engine.Physics;

namespace Kelmo.Tests.Games;

/// <summary>Pieces of levels by themselves, each with only what it needs around it.</summary>
public sealed class AdventurePieceTests
{
    [Fact]
    public void Stars_fly_to_the_counter_and_are_counted_there()
    {
        var slider = new Art.ToySlider(_ => { }) { Most = 10 };
        using Play play = Room(
            new SceneObject("Row") { slider, new UIController { sliderSlider = slider, initPivot = new SceneObject("Pivot", at: (8, 5)) } },
            Hero(new Vector2(1.5f, 0)),
            Taken(1), Taken(2), Taken(20));
        play.Wait(2);
        Assert.Equal((2, 2f), (play.Find<UIController>().Star, slider.Value));

        static SceneObject Taken(float x) => new("Star", at: (x, 0))
        {
            new BoxCollider(Vector2.One), new BT_StarCollectable { starTemplate = new Template(() => new SceneObject("Flying") { new StarTemplate() }) },
        };
    }

    [Fact]
    public void Clouds_that_leave_on_the_right_come_back_on_the_left()
    {
        SceneObject cloud = new("Cloud", at: (9.5f, 3)), eye = new("Eye", at: (50, 0));
        using Play play = Room(cloud, eye, new SceneObject("Sky")
        {
            new ParallaxContinuousSky
            {
                m_startPoint = new SceneObject("Start", at: (-10, 0)), m_endPoint = new SceneObject("End", at: (10, 0)),
                m_parallaxTarget = eye, m_layers = [new([cloud], 0.5f, 1)],
            },
        });
        play.Wait(0.4f);
        Assert.Equal(9.9f, cloud.X, 0.05f);                           // the first frame doesn't throw it away
        play.Wait(0.3f);
        Assert.Equal(-9.8f, cloud.X, 0.05f);
        eye.X += 2;
        play.Frame();
        Assert.Equal(-10.8f, cloud.X, 0.05f);
    }

    [Fact]
    public void The_gliding_camera_never_looks_higher_than_its_ceiling()
    {
        var target = new SceneObject("Target", at: (30, 90));
        var view = new CameraController { Target = target, Offset = new Vector2(0, 5), MaxX = new Vector2(0, 40) };
        using Play play = Room(target, new SceneObject("Camera") { view });
        play.Wait(3);
        Assert.Equal(new Vector2(30, 40), new Vector2(MathF.Round(Camera.Position.X), MathF.Round(Camera.Position.Y)));
        CameraController.Instance!.SetCameraPosition(new Vector2(-100, 0));
        Assert.Equal(-100, Camera.Position.X);
    }

    [Fact]
    public void A_crash_costs_a_few_steps_back()
    {
        SceneObject hero = Hero(new Vector2(5, 0)), back = new("Back", at: (-3, 0));
        var restarter = new ObstacleRestarter { RestartPoint = back };
        using Play play = Room(hero, back, new SceneObject("Wall", at: (5.5f, 1)) { new BoxCollider(Vector2.One), restarter });
        play.Wait(0.2f);
        Assert.True(hero.Find<Art.FigureView>()!.Object.Alpha < 1);
        play.Wait(3);
        Assert.Equal((-3, 1f), (MathF.Round(hero.X), hero.Find<Art.FigureView>()!.Object.Alpha));
    }

    /// <summary>A hero without ground under him, who therefore stays out of the way of gravity.</summary>
    static SceneObject Hero(Vector2 at) => new("Hero", at, tag: Tags.PLAYER_TAG, layer: Layers.Player)
    {
        new BoxCollider(Vector2.One), new Controller2D(), new KiroController { m_jumpHeight = 0.001f, m_timeToJumpApex = 10 },
        new SceneObject("Look") { new Art.FigureView(Art.Cast.Kiro) },
    };

    static Play Room(params SceneObject[] things)
    {
        Play play = Play.Game("adventure");
        World.Current.Scenes.Shell.Add("Test", scene => scene.Add(things));
        Scenes.Load("Test");
        play.Frame();
        return play;
    }
}
