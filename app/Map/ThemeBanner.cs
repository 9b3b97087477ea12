using Dravon.Loading;
using Dravon.Services.Backend;

namespace Kelmo.App;

/// <summary>The card of a theme: its picture, its title, and a large button that leads to its games.</summary>
public sealed class ThemeBanner : Component
{
    const float FadeSeconds = 1;

    static readonly PerRun<ThemeBanner?> banner = new();
    static readonly PerRun<ContentHandle<Picture>?> thumb = new();

    public required Label _title;
    public required Image _thumb;
    public required SpokenText _voice;
    public Action? onBannerOpen;

    readonly FirstOnly leaves = new();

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

    public void PlayButton()
    {
        if (!leaves.Take()) return;
        RemoteDataService.TryGetInstance()?.Fetch();
        Run(FadeController.FadeTo(1, FadeSeconds, () =>
        {
            GiveBackPicture();
            GameSelection.Show();
        }));
    }

    void Show(ThemeRow theme, Picture? picture)
    {
        _thumb.Picture = picture;
        _title.Text = _voice.Text = theme.Title.Now;
        Object.Active = true;
        onBannerOpen?.Invoke();
    }

    static void GiveBackPicture()
    {
        LoadingManager.Unload(thumbOp);
        thumbOp = null;
    }

    internal static SceneObject Card()
    {
        var title = new Label("", Ui.Reading(540, 44) with { Weight = Weight.Bold, Lines = 1 });
        var picture = new Image();
        var voice = new SpokenText();
        var card = new ThemeBanner { _title = title, _thumb = picture, _voice = voice };
        _banner = card;                                               // it is hidden, and wakes up only when it is opened
        return new SceneObject("Banner", active: false)
        {
            Ui.Dimmed(0.35f),
            new SceneObject("Card")
            {
                new Panel(600, 760),
                new PopIn(seconds: 0.35f),
                new SceneObject("Window", at: (0, 130)) { new Image(window) },
                new SceneObject("Picture", at: (0, 10), scale: 2.1f) { picture },
                new SceneObject("Title", at: (0, -116)) { title },
                new SceneObject("Play", at: Place.Bottom(120)) { new RoundButton(Icon.Play, Olive, card.PlayButton, radius: 82) { Key = Key.Enter }, new Beckon() },
                new SceneObject("Say again", at: Place.BottomLeft(100, 120)) { voice.Button(48) },
                new SceneObject("Close", at: Place.TopLeft(26, 26)) { new RoundButton(Icon.Close, Pomegranate, Close, radius: 48) { Key = Key.Escape } },
            },
            voice,
            card,
        };
    }

    static readonly Picture window = Pen.Draw(pen =>
    {
        SKPath field = Shape.Box(-250, -180, 500, 360, 40);
        pen.Fill(field, Mix(Sky, Milk, 0.35f), 4);
        pen.Mark(Shape.Blob(-300, 90, -120, 60, 60, 84, 300, 50, 300, 260, -300, 260), Mix(Meadow, Mint, 0.3f), field);
    });
}
