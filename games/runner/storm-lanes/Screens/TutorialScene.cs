namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>How to change lanes.</summary>
static class TutorialScene
{
    const float Far = -6, Near = -96;

    public static void Build(Scene scene)
    {
        var tutorial = new JAT1_TutorialController();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("steer"), Steering()),
        ];
        scene.Add(new Prop(Scenery.StormySea), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>A hand taps the arrows, and the boat does what they say.</summary>
    static SceneObject[] Steering()
    {
        var hand = new PointingHand(new(-290, 76), new(-290, -18));                // high enough to leave the words below free
        SceneObject boat = Kiro(0, Near);
        return
        [
            Sea(80, 560, boat),
            new Prop(RoundButton.Look(Icon.Up, Denim), at: (-290, 78), scale: 0.76f), new Prop(RoundButton.Look(Icon.Down, Denim), at: (-290, -22), scale: 0.76f),
            new SceneObject("Hand") { hand, new Follow(hand, boat) },
        ];
    }

    static SceneObject Sea(float x, float width, params SceneObject[] things) => new("Sea", at: (x, 0)) { new Clip(width, 250, 26), new Prop(Scenery.StormySea, at: (0, 76), scale: 0.6f), things };

    static SceneObject Kiro(float x, float y) => new("Kiro", at: (x, y), scale: 0.66f) { new Boat(Hull.Rowing, Cast.Kiro), new Prop(Pictures.Wake, at: (0, 4)) };

    /// <summary>Up at the first tap, down at the second.</summary>
    sealed class Follow(PointingHand hand, SceneObject boat) : Component
    {
        bool wasDown, isFar;

        protected override void OnFrame()
        {
            if (hand.IsDown && !wasDown) boat.SlideTo(new Vector2(0, (isFar = !isFar) ? Far : Near), 0.35f).InRealTime();
            wasDown = hand.IsDown;
        }
    }
}
