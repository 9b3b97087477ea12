using Art;

namespace Kelmo.Benchmarks;

/// <summary>A full screen of the kind that most games have.</summary>
static class People
{
    public static void Build(Scene scene)
    {
        Ground(scene);
        for (int i = 0; i < 10; i++)
            scene.Add(new SceneObject("Person", at: (-500 + 110 * i, -180 - i % 2 * 60)) { new FigureView(Cast.Crowd[i % Cast.Crowd.Count]) });
    }

    public static void Ground(Scene scene) => scene.Add(new Prop(Scenery.Hills));
}
