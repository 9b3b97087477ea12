namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>What buttons of this game do with its scenes.</summary>
public sealed class JCP1_SceneController : StorySceneController
{
    /// <summary>The party at the end, whatever scene is named.</summary>
    public override void FinishGame(string name)
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        CongratulationsController.Show("GameSelection", vertical: false);
    }
}
