using System.Globalization;

namespace Brotevo;

/// <summary>Kiro's level, his experience and his stars.</summary>
public sealed class PanelLevelBehaviour() : LowerPanel(raised: -30.69f, hidden: -696.22f)
{
    public required Label m_levelText, m_xpText;

    public AudioClip? m_levelUp;

    public required ProgressBar m_xpFillImage, m_starFillImage;

    PlayerInfo? m_playerInfo;
    int shown;

    protected override float RunningHeight => -186.16f;

    public override void SetPlayerInfo(PlayerInfo info) => m_playerInfo = info;

    protected override void OnFrame()
    {
        if (m_playerInfo is not PlayerInfo info) return;
        float experience = info.CurrentXP.RuntimeValue, most = info.XpToUp.RuntimeValue;
        m_levelText.Text = string.Format(CultureInfo.InvariantCulture, Texts.Get("level"), info.Level.RuntimeValue);
        if (shown != 0 && shown != info.Level.RuntimeValue) Celebrate();
        shown = info.Level.RuntimeValue;
        m_xpText.Text = string.Create(CultureInfo.InvariantCulture, $"{experience}/{most}");
        m_xpFillImage.Value = experience / most;
        m_starFillImage.Value = info.StarPoints.RuntimeValue / info.StarsMaxPoints.RuntimeValue;
    }

    void Celebrate()
    {
        m_levelUp.Play();
        m_levelText.Object.PunchScale(new Vector2(0.4f), 0.6f);
    }
}
