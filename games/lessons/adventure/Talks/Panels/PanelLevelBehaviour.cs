using System.Globalization;

namespace Brotevo;

/// <summary>Kiro's level, his experience and his stars.</summary>
public sealed class PanelLevelBehaviour() : LowerPanel(raised: -30.69f, hidden: -696.22f)
{
    public required Label m_levelText, m_xpText;

    public AudioClip? m_levelUp;

    public required ProgressBar m_xpFillImage, m_starFillImage;

    /// <summary>All of it. It lies at the upper edge while Kiro runs, where no ground is behind it, and at the lower one below a question.</summary>
    public required SceneObject Strip { get; init; }

    public required Vector2 Above { get; init; }

    public required Vector2 Below { get; init; }

    PlayerInfo? m_playerInfo;
    int shown;

    protected override float RunningHeight => -186.16f;

    public override void SetPlayerInfo(PlayerInfo info) => m_playerInfo = info;

    /// <summary>It comes down from above.</summary>
    public override void HandleRunningMode()
    {
        Strip.Position = Above;
        Object.Y = MathF.Abs(Object.Y);
        base.HandleRunningMode();
    }

    public override void HandleQuizMode()
    {
        Strip.Position = Below;
        base.HandleQuizMode();
    }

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
