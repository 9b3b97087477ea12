using Dravon.Mekto;

namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>The floor stays, while tutorial and mosaics take turns on it.</summary>
static class Floor
{
    public const string Scene = "TutorialNew", Tutorial = "Tutorial";

    const float Wandering = 90, Far = 150, BirdSize = 1.25f, FromEdge = 760, Along = -322;

    public static string Level(int number) => $"Level {number + 1}";

    public static void Build(Scene scene) => scene.Add(
        Look(), new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new SceneObject("Steps")
        {
            new BaseMinigameManager { _returnScene = "Menu", _scenes = new BasicFlowScenes([Tutorial, .. Mosaic.All.Select((_, i) => new SceneReference(Level(i)))]) },
        });

    /// <summary>Seen from above at noon: the shadows of columns wander over it, and a sparrow looks for crumbs.</summary>
    public static SceneObject Look()
    {
        SceneObject shadows = new Prop(Pictures.Shadows, at: (-Far / 2, 0), name: "Shadows") { new Wander() };
        return new SceneObject("Floor", order: -10) { new Prop(Pictures.Floor), shadows, new SceneObject("Sparrow", at: (FromEdge, Along), scale: BirdSize) { new AnimalView(Animals.Sparrow), new Sparrow() } };
    }

    /// <summary>Full of stones, which rattle under a finger.</summary>
    public static SceneObject Bowl(int number, Place at)
    {
        AudioClip rattle = Sounds.Effect("stone-drop");
        var bowl = new SceneObject("Bowl", at) { new Image(Pictures.Bowls[number]) { Touchable = true } };
        bowl.Add(new Tap(() =>
        {
            rattle.Play(0.3f);
            bowl.PunchScale(new Vector2(0.06f), 0.4f);
        }));
        return bowl;
    }

    sealed class Wander : Component
    {
        protected override void OnFirstFrame() => Object.SlideTo(new Vector2(Far / 2, 0), Wandering, Ease.Linear).Again(back: true);
    }

    /// <summary>Hops across, rests, and comes back from the other side.</summary>
    sealed class Sparrow : Component
    {
        const float Wide = 62, High = 30, HopSeconds = 0.3f;

        protected override void OnFirstFrame() => Run(HopAbout());

        IEnumerator<Wait> HopAbout()
        {
            while (true)
            {
                float way = -MathF.Sign(Object.X);
                do
                {
                    yield return Object.JumpTo(Object.Position + new Vector2(way * Wide, 0), High, HopSeconds);
                    yield return Wait.Seconds(Chance.Between(0.1f, 0.9f));
                }
                while (way * Object.X < FromEdge);
                yield return Wait.Seconds(4);
            }
        }
    }
}
