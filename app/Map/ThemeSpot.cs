using Dravon.Services.Backend;
using Dravon.UI;
using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>A theme's cloud on the map. It bobs, shows its number or a lock, and opens the banner of its theme.</summary>
public sealed class ThemeSpot(int theme) : Component, IClickable
{
    internal const string LastPlayed = "LastPlayedTheme";

    /// <summary>So far covered, the map is hardly seen.</summary>
    const float Hidden = 0.5f;

    static readonly PerRun<int?> unlocked = new();

    public required Image _img, _lock;
    public required Label _Lbl;

    /// <summary>How the theme that was played last looks.</summary>
    public Picture _lastCloud = Art.ThemeMap.LastCloud;
    public SKColor _lastColor = Art.ThemeMap.LastNumberColour;

    public float _bounceHeight = 7;
    public float _bounceDuration = 1.3f;

    /// <summary>A tap on an open theme.</summary>
    public Action? onClick;

    bool _locked;

    public int ThemeNumber { get; } = theme;

    bool IsLast => Preferences.GetInt(LastPlayed) == ThemeNumber;

    /// <summary>How many themes are open. What was told first holds for the whole run.</summary>
    static ref int? lastThemeUnlocked => ref unlocked.Value;

    public void SetLock(bool value)
    {
        _locked = value;
        _img.Picture = value ? Art.ThemeMap.LockedCloud : IsLast ? _lastCloud : Art.ThemeMap.Cloud;
        _lock.Object.Active = value;
        _Lbl.Object.Active = !value;
    }

    public void OnClick(Pointer pointer)
    {
        if (FadeController.Alpha > Hidden) return;                    // a second tap on the age isn't meant for a story
        Object.PunchScale(new Vector2(0.12f), 0.3f);
        if (_locked)
        {
            PopupModal.Show(LocalizationText2021.GetCorrectTextLocalized(
                "Desculpe-nos, estes conteúdos ainda não estão disponíveis.",
                "We apologize, these contents are not yet available.",
                "Perdónanos, estos contenidos aún no están disponibles."));
            return;
        }
        World.Current.Log.Write($"Access theme: {ThemeNumber}");
        AppController.SELECTED_WEEK = (AppConstants.Theme)ThemeNumber;
        Sounds.Effect("pop").Play();
        ThemeBanner.Open();
        onClick?.Invoke();
    }

    protected override void OnCreated()
    {
        SetLock(false);
        if (IsLast) _Lbl.Style = Art.ThemeMap.Number(_lastColor);
        Object.SlideTo(Object.Position + new Vector2(0, _bounceHeight), _bounceDuration, Ease.InOutSine).After(-ThemeNumber % 7 * 0.3f).Again(back: true);
    }

    protected override void OnFirstFrame() => Run(FindLock());

    IEnumerator<Wait> FindLock()
    {
        yield return Wait.Until(() => RemoteDataService.RemoteData is not null);
        lastThemeUnlocked ??= int.TryParse(RemoteDataService.RemoteData!["themes-unlocked"]?.ToString(), out int told) ? told : Art.ThemeMap.Themes;
        SetLock(ThemeNumber > lastThemeUnlocked);
    }
}
