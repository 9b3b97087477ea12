namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>The rain is over. The shepherd stands before a puddle in which the sky lies, and on the other side his sheep's prints go on.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("desert", new Dress(Shift: 5, Lead: "kalimba"));

    static readonly Picture land = Above.Ground(16, 9, (_, y) => y is 4 or 5 ? Soil.Sand : Soil.Grass);
    static readonly Picture wall = Above.Wall(Fabric.Stone, Sides.Left | Sides.Right, Pictures.Stone);

    static readonly SKPath puddle = Shape.Blob(-560, 200, -420, 110, -180, 132, 40, 96, 300, 120, 500, 104, 610, 190, 560, 300, 300, 330, 40, 310, -260, 336, -500, 300);

    public static void Build(Scene scene)
    {
        scene.Add(
            new Prop(land),
            new SceneObject("Wall") { Enumerable.Range(0, 17).Select(i => new Prop(wall, at: (i * 80 - 640, 170))) },
            new Prop(Above.OliveTree, at: (-540, 60), scale: 2.2f), new Prop(Above.OliveTree, at: (560, 70), scale: 2.4f),
            new Prop(Above.Bush, at: (330, 90), scale: 1.6f),
            new SceneObject("Puddle")
            {
                new Clip(puddle), new Prop(Pictures.Sky, at: (0, -200)),
                Upside(new Person(Cast.Shepherd, at: (-300, -150), scale: 1.45f)), Upside(Sheep(y: -142)),
            },
            new Prop(Pictures.Rim(puddle)),
            new Person(Cast.Shepherd, at: (-300, -140), scale: 1.45f, Gesture.Think),
            Sheep(y: -130),
            new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Music }));
    }

    static SceneObject Sheep(float y) => new("Sheep", at: (330, y), scale: 1.7f) { new AnimalView(Animals.LostLamb) { FacesLeft = true } };

    /// <summary>As it is seen in the water: paler, and not as high.</summary>
    static SceneObject Upside(SceneObject it)
    {
        (it.Scale, it.Alpha) = (it.Scale * new Vector2(1, -0.64f), 0.6f);
        return it;
    }
}
