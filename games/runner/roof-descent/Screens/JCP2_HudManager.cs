namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Hearts, his face, the clock, the arrows, and the sign that something is coming.</summary>
public sealed class JCP2_HudManager : FoundSingleton<JCP2_HudManager>
{
    const int Healthy = 3;
    const float WarningComes = 0.5f, WarningGoes = 2;

    static readonly PerRun<Action<Vector2>?> steering = new();

    public required HeartRow m_hearts;
    public required Image m_paraliticoAvatar;
    public required Picture m_healthAvatar, m_damagedAvatar;
    public required SceneObject m_warningImage, Clock;
    public required Label m_timer;

    static ref Action<Vector2>? s_onDirectionalButtonClicked => ref steering.Value;

    /// <summary>Opens it over the house. From now on it follows the mat's hearts, and warns.</summary>
    public static void Show(Action<Vector2> onDirectionalButtonClicked, JCP2_PlayerCollisionEvent collisionEvent, JCP2_Event warningEvent)
    {
        s_onDirectionalButtonClicked = onDirectionalButtonClicked;
        collisionEvent.AddListener(hit => Found?.ShowLives(hit.Player.Lifes));
        warningEvent.AddListener(() => Found?.Warn());
        Scenes.Add("HUD");
    }

    public static void SetTimerText(string text)
    {
        if (Found is JCP2_HudManager hud) hud.m_timer.Text = text;
    }

    /// <summary>Everything on it fades; the clock is gone at once.</summary>
    public static void Fade(float value, float time)
    {
        if (Found is not JCP2_HudManager hud) return;
        hud.Clock.Alpha = 0;
        hud.Object.FadeTo(value, time);
    }

    public void OnDPadButtonClicked(Vector2 direction) => s_onDirectionalButtonClicked?.Invoke(direction);

    public void ShowLives(int lives)
    {
        m_hearts.Show(lives);
        m_paraliticoAvatar.Picture = lives < Healthy ? m_damagedAvatar : m_healthAvatar;
    }

    /// <summary>The name of the sign for what flies that way.</summary>
    public static string SignOf(string what, Flyer.MoveDirection way) => $"{what} to the {way}";

    void Warn()
    {
        if (Lookout.NextFlyer() is not Flyer next) return;            // it was told already: the mat has come up again
        foreach (SceneObject sign in m_warningImage.Children) sign.Active = sign.Name == SignOf(next.Object.Name, next.m_direction);
        m_warningImage.StopTweens();
        m_warningImage.FadeTo(1, WarningComes).Then(() => m_warningImage.FadeTo(0, WarningGoes));
    }
}
