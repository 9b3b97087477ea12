using Dravon.Loading;
using Dravon.Services.Backend;

namespace Kelmo.App;

/// <summary>The card of a theme: a large window into its story, its title, which is said aloud, and one button that leads to its games.</summary>
public sealed class ThemeBanner : Component
{
    const float FadeSeconds = 1;

    /// <summary>Where people stand in the window, above its lower edge, and how large. Who is on the water is further away.</summary>
    const float Ground = 46, Size = 1.6f, Shore = 128, SizeAfloat = 1.24f;

    static readonly PerRun<ThemeBanner?> banner = new();
    static readonly PerRun<ContentHandle<Picture>?> thumb = new();

    public required Label _title;
    public required Image _thumb, _land;
    public required SpokenText _voice;

    /// <summary>Who look on; there is no ground for them on the open sea.</summary>
    public required SceneObject _friends;
    public Action? onBannerOpen;

    readonly FirstOnly leaves = new();
    float feet, size, cover;

    static ref ThemeBanner? _banner => ref banner.Value;

    static ref ContentHandle<Picture>? thumbOp => ref thumb.Value;

    /// <summary>Shows the theme that was just chosen; while the card is open nothing changes.</summary>
    public static void Open()
    {
        if (!_banner.Alive() || _banner.Object.Active) return;
        ThemeRow theme = Themes.Of(AppController.SELECTED_WEEK);
        string key = $"themeThumb{theme.Number:00}";
        if (!LoadingManager.Library.Has<Picture>(key))
        {
            _banner.Show(theme, Art.ThemeMap.Landmark(theme.Number));
            return;
        }
        GiveBackPicture();
        ContentHandle<Picture> load = thumbOp = LoadingManager.LoadReference<Picture>(key);      // whoever added one to the library wants another picture
        load.Completed += () => { if (_banner.Alive() && load == thumbOp) _banner.Show(theme, load.Result); };
    }

    /// <summary>Not any more when the child has chosen to play: the way there would end with the card.</summary>
    public static void Close()
    {
        if (_banner.Alive())
        {
            if (_banner.leaves.IsTaken) return;
            _banner.Object.Active = false;
        }
        GiveBackPicture();
    }

    /// <summary>
    /// A finger is down on a theme: its card is painted by the time it is lifted. A land that is seen for the first time is found
    /// beside the game.
    /// </summary>
    internal static IEnumerator<Wait> Expect(int theme)
    {
        if (!_banner.Alive() || _banner.Object.Active) yield break;
        Scenes.PaintAhead(_banner.Object);
        var land = Task.Run(() => ThemeLand.Of((AppConstants.Theme)theme));
        while (!land.IsCompleted) yield return Wait.Frame;
        if (!_banner.Alive() || _banner.Object.Active) yield break;
        Scenes.PaintAhead(new SceneObject("Window")
        {
            new Prop(land.Result, scale: _banner.cover), new Prop(Art.ThemeMap.Landmark(theme), scale: _banner.SizeOf(theme)),
        });
    }

    public void PlayButton()
    {
        if (!leaves.Take()) return;
        RemoteDataService.TryGetInstance()?.Fetch();
        Run(ExpectGames());
        Run(FadeController.FadeTo(1, FadeSeconds, () =>
        {
            GiveBackPicture();
            GameSelection.Show();
        }));
    }

    /// <summary>While the screen fades they are painted, as soon as it is known which ones there are.</summary>
    static IEnumerator<Wait> ExpectGames()
    {
        yield return Wait.Until(() => RemoteDataService.RemoteData is not null);
        Scenes.PaintAhead(GameSelectionScene.Name);
    }

    void Show(ThemeRow theme, Picture? picture)
    {
        _land.Picture = ThemeLand.Of(theme.Theme);
        _thumb.Picture = picture;
        _thumb.Object.Y = feet + (IsBehindShore(theme.Number) ? Shore - Ground : 0);
        _thumb.Object.Scale = new Vector2(SizeOf(theme.Number));
        _friends.Alpha = ThemeLand.IsAtSea(theme.Theme) ? 0 : 1;
        _title.Text = _voice.Text = theme.Title.Now;
        Object.Active = true;
        onBannerOpen?.Invoke();
    }

    static bool IsBehindShore(int theme) => Art.ThemeMap.IsAfloat(theme) && !ThemeLand.IsAtSea((AppConstants.Theme)theme);

    float SizeOf(int theme) => size * (IsBehindShore(theme) ? SizeAfloat / Size : 1);

    static void GiveBackPicture()
    {
        LoadingManager.Unload(thumbOp);
        thumbOp = null;
    }

    /// <summary>In a wide window the title stands beside the buttons, in an upright one above them.</summary>
    internal static SceneObject Card()
    {
        Vector2 screen = Camera.ScreenSize;
        bool isWide = !Camera.IsUpright;
        Vector2 size = isWide ? new(MathF.Min(screen.X - 170, 1200), MathF.Min(screen.Y - 60, 800)) : new(640, 900);
        float foot = isWide ? 170 : 360, play = isWide ? 104 : 96;
        Vector2 window = size - new Vector2(56, foot + 28);
        var title = new Label("", Ui.Reading(isWide ? size.X - 470 : 540, 52) with { Weight = Weight.Bold, Lines = 1 });
        Image picture = new(), land = new();
        var voice = new SpokenText();
        float cover = MathF.Max(window.X / 1280, window.Y / 720), feet = Ground - window.Y / 2;
        var friends = new SceneObject("Friends", active: isWide)
        {
            new Person(Cast.Kiro, at: (window.X / 2 - 110, feet - 14), scale: 1.3f, Gesture.Wave),
            new Person(Cast.Nuva, at: (110 - window.X / 2, feet - 14), scale: 1.3f, Gesture.Cheer),
        };
        var card = new ThemeBanner
        {
            _title = title, _thumb = picture, _land = land, _voice = voice, _friends = friends,
            feet = feet, cover = cover, size = isWide ? Size * window.Y / 460 : Size,
        };
        _banner = card;                                               // it is hidden, and wakes up only when it is opened
        var all = new SceneObject("Banner", active: false)
        {
            Ui.Dimmed(0.35f),
            new SceneObject("Card")
            {
                new Panel(size.X, size.Y),
                new PopIn(seconds: 0.35f),
                new SceneObject("Story", at: Place.Top(28 + window.Y / 2))
                {
                    new SceneWindow(window.X, window.Y,
                        new SceneObject("Land", at: (0, (720 * cover - window.Y) / 2), scale: cover) { land },
                        new SceneObject("Picture") { picture },
                        friends),
                },
                new SceneObject("Title", at: isWide ? Place.Bottom(foot / 2 + 4, x: -40) : Place.Bottom(foot - 60)) { title },
                new SceneObject("Play", at: isWide ? Place.BottomRight(play + 6, play + 2) : Place.Bottom(140))
                {
                    new RoundButton(Icon.Play, Olive, card.PlayButton, radius: play) { Key = Key.Enter }, new Beckon(),
                },
                new SceneObject("Say again", at: isWide ? Place.BottomLeft(92, foot / 2 + 4) : Place.BottomLeft(100, 140)) { voice.Button(52) },
                new SceneObject("Close", at: Place.TopLeft(30, 30)) { new RoundButton(Icon.Close, Pomegranate, Close, radius: 50) { Key = Key.Escape } },
            },
            voice,
            card,
        };
        all.IsRare = true;                                            // it takes as much as two screens, and is painted when a finger is down
        return all;
    }
}
