using Dravon.Services.Backend;
using Dravon.UI;

namespace Kelmo.App;

/// <summary>A theme on the map: its story, and a cloud that bobs and shows its number or a lock. A tap opens the banner of the theme.</summary>
public sealed class ThemeSpot(int theme) : Component, IPressable, IClickable
{
    internal const string LastPlayed = "LastPlayedTheme";

    /// <summary>So far covered, the map is hardly seen.</summary>
    const float Hidden = 0.5f;

    /// <summary>How much is seen of a story that is still to come.</summary>
    const float Closed = 0.55f;

    static readonly PerRun<int?> unlocked = new();

    public required Image _img, _lock;
    public required Label _Lbl;

    /// <summary>People, animals and things of the story, who hop when they are tapped.</summary>
    public required SceneObject _story;

    /// <summary>How the theme that was played last looks.</summary>
    public Picture _lastCloud = Art.ThemeMap.LastCloud;
    public SKColor _lastColor = Art.ThemeMap.LastNumberColour;

    public float _bounceHeight = 6;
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
        _story.Alpha = value ? Closed : 1;
        _Lbl.Object.Active = !value;
    }

    void IPressable.OnPress(Pointer pointer)
    {
        if (!_locked) Run(ThemeBanner.Expect(ThemeNumber));
    }

    void IPressable.OnRelease(Pointer pointer) { }

    public void OnClick(Pointer pointer)
    {
        if (FadeController.Alpha > Hidden) return;                    // a second tap on the age isn't meant for a story
        _story.Hop(22, 0.35f);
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
        _img.Object.SlideTo(_img.Object.Position + new Vector2(0, _bounceHeight), _bounceDuration, Ease.InOutSine).After(-ThemeNumber % 7 * 0.3f).Again(back: true);
    }

    protected override void OnFirstFrame() => Run(FindLock());

    IEnumerator<Wait> FindLock()
    {
        yield return Wait.Until(() => RemoteDataService.RemoteData is not null);
        lastThemeUnlocked ??= int.TryParse(RemoteDataService.RemoteData!["themes-unlocked"]?.ToString(), out int told) ? told : Art.ThemeMap.Themes;
        SetLock(ThemeNumber > lastThemeUnlocked);
    }
}
