using Dravon.Mekto;

namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>After the third broken heart the sea stands still, and the child tries again or goes back to the beginning.</summary>
public sealed class JAA2_GameOverController : Component
{
    public const string SceneName = "JAA2_GameOver";

    public static void Show() => LoadingManager.Scene.AddPathWithRemoteContent(SceneName);

    public void ReloadLevel()
    {
        Led.LosesAll();
        Leave(() => MinigameManager.instance!.Reload());
    }

    public void QuitLevel() => Leave(() => MinigameManager.GoToStep(0));

    /// <summary>Only what begins to move in this scene goes on while time stands still.</summary>
    protected override void OnFirstFrame() => (Tweens.AllInRealTime, Time.Scale) = (true, 0);

    static void Leave(Action go)
    {
        (Tweens.AllInRealTime, Time.Scale) = (false, 1);
        LoadingManager.Scene.Remove(SceneName);
        go();
    }
}

/// <summary>Kiro has fallen into the water, and Jesus has him by the hand already.</summary>
static class GameOverScene
{
    const int Above = 2000;

    static readonly AudioClip lost = Sounds.Effect("harp-down");

    public static void Build(Scene scene)
    {
        var over = new JAA2_GameOverController();
        scene.Add(new Canvas(order: Above)
        {
            new SceneObject("Game over") { over, new PlayAtStart(lost) },
            new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: over.ReloadLevel, leave: over.QuitLevel, why: Caught()) { Active = true },
        });
    }

    static Why Caught() => new(Why.Hearts,
        new Prop(Pictures.Sea, at: (-60, 20), scale: 0.6f),
        new SceneObject("Jesus and Kiro", at: (150, -98), scale: 0.95f) { new Pair(Cast.Jesus, Cast.Kiro, Touch.HandInHand).View() },
        new Prop(Pictures.Wave, at: (0, -76)));
}
