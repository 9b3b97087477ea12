using Dravon.Mekto;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The yard in which all steps of the game take place: a garden by the lake.</summary>
static class Yard
{
    public const string Name = "Yard";

    /// <summary>Where everybody stands.</summary>
    public const float Ground = -250, Post = -486, Child = -392;

    public static readonly AudioClip Music = Sounds.Music("quiz-show", new Dress(Shift: -5, Pace: 1.04f, Lead: "whistle"));

    public static void Build(Scene scene) => scene.Add(
        Land(),
        new SceneObject("Steps") { new BaseMinigameManager { _returnScene = Name, _scenes = new BasicFlowScenes("Menu", "Tutorial", "Game", "Final") } });

    public static SceneObject Land() => new("Land") { new Prop(Pictures.Yard) };
}
