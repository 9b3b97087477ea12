namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Shows how the level ended, and leads on: to the next one, to the same one again, or to the party.</summary>
public sealed class JRL1_ResultController : Component
{
    /// <summary>Won, lost.</summary>
    public SceneObject[] m_panels = [];

    public static bool IsWon => JRL1_GameController.Found is { m_playerWon: true };

    public void LoadLevel()
    {
        if (JRL1_GameController.m_level <= JRL1_GameController.Levels)
        {
            JRL1_GameController.instance.StartRound();
            Scenes.Remove("GameResult");
            return;
        }
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        CongratulationsController.Show("GameSelection");
    }

    protected override void OnFirstFrame() => m_panels[IsWon ? 0 : 1].Active = true;
}
