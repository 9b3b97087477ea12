using SkiaSharp;

namespace Kelmo.App;

/// <summary>The cards of the row. A child sees what is what by the picture: a game by its own, the film by its first scene on a strip of film.</summary>
static class SlotCards
{
    const float Width = 332, Height = 440, Window = 296;

    static readonly SKRect room = new(-Width / 2 - 8, -Height / 2 - 8, Width / 2 + 8, Height / 2 + 22);

    static readonly Picture selected = Ui.Seal(Icon.Trash, Pomegranate, radius: 42), missing = Ui.Seal(Icon.Download, Lake, radius: 34);

    /// <returns>Nothing for a game that isn't part of the program.</returns>
    public static (SceneObject Card, ClassSlot Slot)? Make(string key, Action click)
    {
        if (key == ClassSlot.Film)
        {
            ThemeRow theme = Themes.Of(AppController.SELECTED_WEEK);
            return Card("Film", new FilmCard(theme, ThemeBook.Of(theme.Theme).Film.Scenes[0].Place, click), Texts.Get("story-film"));
        }
        return GameShelf.Find(key) is GameCard game ? Card(key, new GameCardButton(game.Icon, click), game.Title) : null;
    }

    static (SceneObject, ClassSlot) Card(string name, Button button, string title)
    {
        var slot = new ClassSlot
        {
            downloadIcon = new SceneObject("Download", at: (Width / 2 - 38, Height / 2 - 38), active: false) { new Image(missing) },
            selectionToggler = new SceneObject("Selected", at: (0, 70), active: false) { new Image(selected) },
        };
        return (new SceneObject(name)
        {
            button,
            slot,
            new SceneObject("Title", at: (0, -158)) { new Label(title, new TextStyle(31, Cocoa, Weight.SemiBold) { Width = Width - 44, Height = 84 }) },
            slot.downloadIcon,
            slot.selectionToggler,
        }, slot);
    }

    /// <summary>Paper with a window; what is behind it is drawn from its middle.</summary>
    static void DrawCard(Pen pen, bool down, SKColor paper, Action<SKPath> draw)
    {
        const float Lip = 10;
        pen.At(0, down ? Lip * 0.75f : 0, 1, () =>
        {
            Wood.Box(pen, Width, Height, 34, paper, down ? Lip * 0.25f : Lip, gleam: false);
            SKPath window = Shape.Box(-Window / 2, -Height / 2 + 18, Window, Window, 24);
            pen.At(0, -Height / 2 + 18 + Window / 2, 1, () => draw(Shape.Box(-Window / 2, -Window / 2, Window, Window, 24)));
            pen.Stroke(window, Clear(Cocoa, 0.3f), 4);
        });
    }

    static void Fit(Pen pen, Picture picture, float width, float height, float y = 0)
    {
        SKRect drawn = picture.Seen;
        float size = MathF.Min(width / drawn.Width, height / drawn.Height);
        pen.At(-drawn.MidX * size, y - drawn.MidY * size, size, () => picture.Draw(pen.Canvas));
    }

    sealed class GameCardButton(Picture icon, Action click) : ToyButton(click, (pen, down) => DrawCard(pen, down, Milk, window =>
    {
        pen.Gradient(window, -Window / 2, Window / 2, Mix(Sky, Milk, 0.35f), Mix(Mint, Milk, 0.4f));
        pen.Inside(window, () => Fit(pen, icon, Window - 26, Window - 30));
    }), room);

    sealed class FilmCard(ThemeRow theme, Picture place, Action click) : ToyButton(click, (pen, down) => DrawCard(pen, down, Sun, window =>
    {
        pen.Mark(window, Night);
        pen.Inside(Shape.Box(-Window / 2, -Window / 2 + 38, Window, Window - 76, 0), () =>
        {
            pen.At(0, 0, 0.42f, () => place.Draw(pen.Canvas));
            Fit(pen, Art.ThemeMap.Landmark(theme.Number), 200, 180, y: 4);
        });
        for (int hole = 0; hole < 7; hole++)
            foreach (float y in new[] { -Window / 2 + 19, Window / 2 - 19 })
                pen.Mark(Shape.Box(-Window / 2 + 13 + hole * 41, y - 9, 24, 18, 6), Milk);
        pen.At(Window / 2 - 52, Window / 2 - 52, 1, () => Ui.Seal(Icon.Play, Olive, radius: 46).Draw(pen.Canvas));
    }), room);
}
