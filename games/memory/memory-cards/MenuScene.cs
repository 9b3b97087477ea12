/*
 * Shows the start menu in front of a landscape with depth. A looping tween moves the bird and,
 * more gently, an empty object called glance. The camera follows glance, and each layer gets it
 * together with a factor of its own, so this one object drives the whole view.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Jesus sits on the mountain, and everybody listens. A bird flies by and the view follows it a little.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: 3, Lead: "flute"));

    public static void Build(Scene scene)
    {
        SceneObject bird = new("Bird", scale: 0.7f) { new AnimalView(Animals.Sparrow) }, glance = new("Glance");
        glance.Add(new TweenPlayer("Fly", 16, (_, t) =>
        {
            // Goes from 1 to -1 and back, so the bird flies from x -520 to 520 and returns while
            // glance goes from -60 to 60.
            float way = MathF.Cos(t * MathF.Tau);
            // Seven whole waves in one round: the height ends where it began, and the repeat shows
            // no jump.
            bird.Position = new Vector2(-520 * way, 40 + 22 * MathF.Sin(t * 7 * MathF.Tau));
            glance.X = -60 * way;
        }, Ease.Linear)
        { PlaysWhenShown = true, Again = true });
        scene.Add(
            glance,
            new SceneObject("View") { new FollowCamera(glance) },
            Layer("Sky", 0.9f, order: -3, new Prop(Pictures.Sky, scale: 1.16f)),
            Layer("Lake", 0.6f, order: -2, new Prop(Pictures.Lake, scale: 1.16f)),
            Layer("Mountain", 0, order: -1, new Prop(Pictures.Mountain, scale: 1.16f),
                new Person(Cast.Jesus, at: (0, -300), scale: 1.85f, Gesture.Sit),
                new Person(Cast.Peter, at: (-490, -300), scale: 1.5f), new Person(Cast.OldManWithTwoSticks, at: (-280, -345), scale: 1.5f),
                new Person(Cast.WomanWithLamp, at: (280, -345), scale: 1.5f), new Person(Cast.Kiro, at: (490, -300), scale: 1.5f)),
            bird,
            new Canvas("Front") { Mountainside.Grass(-1), Mountainside.Grass(1) },
            new StartMenu(new SM1_MenuController { m_soundTrack = music }));

        SceneObject Layer(string name, float follows, int order, params SceneObject[] content) =>
            new(name, order: order) { new SM1_Parallax { m_player = glance, m_parallaxSpeed = follows }, content };
    }
}
