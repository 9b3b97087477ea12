namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>How to change lanes, and what to keep away from.</summary>
static class TutorialScene
{
    const float Far = -16, Near = -106;

    public static void Build(Scene scene)
    {
        var tutorial = new JAT1_TutorialController();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("steer"), Steering()),
            new TutorialPage(tutorial, Texts.Get("avoid"), GoingAround(), Bumping()),
        ];
        scene.Add(new Prop(Scenery.StormySea), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>A hand taps the arrows, and the boat does what they say.</summary>
    static SceneObject[] Steering()
    {
        var hand = new PointingHand(new(-280, 66), new(-280, -48));
        SceneObject boat = Kiro(80, Near);
        return
        [
            Sea(0, TutorialPage.WindowWidth, boat),
            new Prop(RoundButton.Look(Icon.Up, Denim), at: (-280, 72), scale: 0.76f),
            new Prop(RoundButton.Look(Icon.Down, Denim), at: (-280, -32), scale: 0.76f),
            new SceneObject("Hand") { hand, new Follow(hand, boat) },
        ];
    }

    /// <summary>A rock comes, its shadow first, and the boat is in the other lane in time.</summary>
    static SceneObject GoingAround()
    {
        SceneObject boat = Kiro(-100, Near), rock = Rock(0);
        rock.Add(new Prop(Pictures.Shadow, at: (0, -6)));
        return Sea(-144, 472, boat, rock, new SceneObject("Way") { new Passes(boat, rock) });
    }

    static SceneObject Bumping()
    {
        SceneObject boat = Kiro(-36, Near, Mood.Surprised);
        boat.Angle = 9;
        return Sea(244, 272, boat, Rock(86), new Prop(Ui.LostHeart, at: (70, 62), scale: 1.7f));
    }

    static SceneObject Sea(float x, float width, params SceneObject[] things) => new("Sea", at: (x, 0))
    {
        new SceneWindow(width, TutorialPage.WindowHeight, [new Prop(Scenery.StormySea, at: (0, 76), scale: 0.62f), .. things]),
    };

    /// <summary>Without oars: in a still picture nothing would hide them below the water.</summary>
    static SceneObject Kiro(float x, float y, Mood mood = Mood.Happy) => new("Kiro", at: (x, y), scale: 0.66f)
    {
        new Boat(Hull.Rowing with { Oars = [] }, Cast.Kiro with { Mood = mood }), new Prop(Pictures.Wake, at: (0, 4)),
    };

    static SceneObject Rock(float x) => new("Rock", at: (x, Near), scale: 0.66f) { new Prop(Pictures.Rock), new Prop(Pictures.Wake, at: (0, 2), scale: 0.5f) };

    /// <summary>Up at the first tap, down at the second.</summary>
    sealed class Follow(PointingHand hand, SceneObject boat) : Component
    {
        bool wasDown, isFar;

        protected override void OnFrame()
        {
            if (hand.IsDown && !wasDown) boat.SlideTo(new Vector2(boat.X, (isFar = !isFar) ? Far : Near), 0.35f).InRealTime();
            wasDown = hand.IsDown;
        }
    }

    /// <summary>The rock runs through the picture again and again.</summary>
    sealed class Passes(SceneObject boat, SceneObject rock) : Component
    {
        const float From = 330, Speed = 190, Close = 170, Past = -210, To = -420, Steers = 260;

        protected override void OnCreated() => rock.X = From;

        protected override void OnFrame()
        {
            rock.X = rock.X < To ? From : rock.X - Speed * Time.RealDelta;
            boat.Y = Smooth.Towards(boat.Y, rock.X is < Close and > Past ? Far : Near, Steers * Time.RealDelta);
        }
    }
}
