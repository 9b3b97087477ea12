namespace Kelmo.Games.DaviEGolias;

/// <summary>Shows what to do, again and again: a ring comes to a jar and shines, a hand presses, a stone flies.</summary>
sealed class Lesson : SceneObject
{
    const float Comes = 1.6f, Presses = 1.75f, Hits = 2.15f, Whole = 3;

    readonly SceneObject ring = new Prop(JarScenery.LeftRing), shine = new Prop(JarScenery.LeftRingShining, active: false),
        jar = new Prop(Pictures.Jar, at: (110, 40), scale: 1.3f), stone = new Prop(Pictures.Stone, active: false),
        button = new Prop(RoundButton.Look(Icon.Throw, Coral, radius: 64), at: (-230, 0)),
        hand;

    float now;

    public Lesson() : base("Lesson")
    {
        hand = new SceneObject("Hand") { new PointingHand(new Vector2(-222, -14)) { PressesWhile = () => now is > Presses and < Hits } };
        Add([jar, ring, shine, button, stone, hand]);
        Add(new Animator("show") { { "show", new Motion(Whole, (_, t) => Show(t * Whole)).Again() } });
    }

    void Show(float time)
    {
        now = time;
        float way = Math.Clamp(time / Comes, 0, 1), flight = Math.Clamp((time - Presses) / (Hits - Presses), 0, 1);
        ring.Position = shine.Position = Vector2.Lerp(new(340, 40), jar.Position, way);
        ring.Active = way < 1;
        shine.Active = way == 1 && time < Hits;
        stone.Active = flight is > 0 and < 1;
        stone.Position = Vector2.Lerp(button.Position, jar.Position, flight) + new Vector2(0, 300 * flight * (1 - flight));
        jar.Active = time < Hits;
    }
}
