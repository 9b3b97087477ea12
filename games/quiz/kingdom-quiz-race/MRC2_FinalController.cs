using Dravon.Mekto;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The last step: everybody looks at how it ended, while the victory is played.</summary>
sealed class MRC2_FinalController : Component
{
    static readonly PerRun<MRC2_PlayerInfo?> player = new();

    readonly AudioClip m_musicClip = Sounds.Music("victory");

    /// <summary>The child that has won.</summary>
    public static MRC2_PlayerInfo s_player => player.Value ?? MRC2_PlayerInfo.All[0];

    public static void Show(MRC2_PlayerInfo winner)
    {
        player.Value = winner;
        MinigameManager.instance?.PlayNext();
    }

    protected override void OnFirstFrame()
    {
        AppGradeManager.SaveInteraction();
        AudioController.Instance.Play(m_musicClip, AudioController.SoundType.Music);
    }
}
