using Dravon.Loading.AssetBundles;
using SkiaSharp;

namespace Kelmo.App;

/// <summary>
/// What stands in the theme's land: the film on a cloth between two posts, and each game as what happens in it. A tap on the picture opens
/// it, one on the name below says the name, for who can't read.
/// </summary>
static class SlotCards
{
    /// <summary>From the middle of the row: where things stand, and where their names hang.</summary>
    const float Ground = -176, NameHeight = -232;

    const float GameRoom = 346, GameWidth = 296, GameHeight = 330, MostGrown = 1.9f;

    const float FilmRoom = 510, ClothWidth = 420, ClothHeight = 336;

    static readonly Picture selected = Ui.Seal(Icon.Trash, Pomegranate, radius: 42), missing = Ui.Seal(Icon.Download, Lake, radius: 34);

    /// <returns>Nothing for a game that isn't part of the program.</returns>
    public static (SceneObject Card, ClassSlot Slot)? Make(string key, Action click)
    {
        if (key == ClassSlot.Film)
        {
            ThemeRow theme = Themes.Of(AppController.SELECTED_WEEK);
            return Card("Film", new FilmCloth(theme, ThemeLand.Of(theme.Theme), click), Texts.Get("story-film"), FilmRoom);
        }
        return GameShelf.Find(key) is GameCard game ? Card(key, new GameToy(game.Icon, click), AssetBundleController.Instance.TitleOf(game), GameRoom) : null;
    }

    static (SceneObject, ClassSlot) Card(string name, Button button, string title, float room)
    {
        var slot = new ClassSlot
        {
            downloadIcon = new SceneObject("Download", at: (room / 2 - 66, 130), active: false) { new Image(missing) },
            selectionToggler = new SceneObject("Selected", at: (0, 20), active: false) { new Image(selected) },
        };
        var card = new SceneObject(name)
        {
            button, slot, new NamePlate(title) { Position = new Vector2(0, NameHeight) }, slot.downloadIcon, slot.selectionToggler,
        };
        card.Size = new Vector2(room, 0);
        return (card, slot);
    }

    /// <summary>A game, as large as there is room, on its own feet.</summary>
    sealed class GameToy(Picture icon, Action click) : ToyButton(click, (pen, down) =>
    {
        SKRect drawn = icon.Seen;
        float size = MathF.Min(MostGrown, MathF.Min(GameWidth / drawn.Width, GameHeight / drawn.Height)) * (down ? 0.95f : 1);
        pen.Shadow(0, -Ground - 2, drawn.Width * size * 0.46f);
        pen.At(-drawn.MidX * size, -Ground - drawn.Bottom * size, size, () => icon.Draw(pen.Canvas));
    }, SKRect.Create(-GameRoom / 2, -Ground - GameHeight - 14, GameRoom, GameHeight + 40));

    /// <summary>Where the film is shown: the theme as it was seen on its card.</summary>
    sealed class FilmCloth(ThemeRow theme, Picture place, Action click) : ToyButton(click, (pen, down) =>
    {
        float left = -ClothWidth / 2, top = -Ground - 26 - ClothHeight;
        pen.Shadow(left - 20, -Ground + 4, 44);
        pen.Shadow(-left + 20, -Ground + 4, 44);
        foreach (float x in new[] { left - 20, -left + 20 })
        {
            pen.Fill(Shape.Box(x - 14, top - 12, 28, ClothHeight + 40, 12), Clay, 6);
            pen.Fill(Shape.Oval(x, top - 20, 22, 22), Sun, 5);
        }
        SKPath cloth = Shape.Svg($"M{left} {top}Q0 {top + 16} {-left} {top}V{top + ClothHeight}Q0 {top + ClothHeight + 16} {left} {top + ClothHeight}Z");
        pen.Fill(cloth, Milk, 6);
        SKPath window = Shape.Svg($"M{left + 22} {top + 24}Q0 {top + 38} {-left - 22} {top + 24}V{top + ClothHeight - 18}Q0 {top + ClothHeight - 4} {left + 22} {top + ClothHeight - 18}Z");
        pen.Mark(window, Night);
        pen.Inside(window, () =>
        {
            pen.At(0, top + ClothHeight / 2 - 20, 0.52f, () => place.Draw(pen.Canvas));
            pen.At(-26, top + ClothHeight - 34, 1.04f, () => Art.ThemeMap.Landmark(theme.Number).Draw(pen.Canvas));
        });
        pen.Stroke(window, Clear(Cocoa, 0.3f), 4);
        pen.At(-left - 46, top + ClothHeight - 36, down ? 0.95f : 1, () => RoundButton.Look(Icon.Play, Olive, 74, down).Draw(pen.Canvas));
    }, SKRect.Create(-FilmRoom / 2, -Ground - ClothHeight - 80, FilmRoom, ClothHeight + 130));
}
