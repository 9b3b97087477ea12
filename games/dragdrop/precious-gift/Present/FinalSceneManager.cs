namespace Kelmo.Games.PreciosoPresente;

/// <summary>Leaves time to look at the gift; then the game is over.</summary>
public sealed class FinalSceneManager : Component
{
    public const string SCENE_NAME = "Final";

    /// <summary>Seconds.</summary>
    public float DelayTime = 4;

    public static void Show() => Scenes.Add(SCENE_NAME);

    protected override void OnFirstFrame() => Object.Later(DelayTime, () => CongratulationsController.Show("GameSelection"));
}
