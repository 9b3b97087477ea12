using Drawing;
using Drawing.Phrases;
using Drawing.Tools;
using Events;
using ObjectPool;
using Painting;
using Settings;
using Settings.Classes;

namespace Kelmo.Games.DrawingEasy;

/// <summary>
/// A colouring book stands in the week's own land. Below it stand the pencils, on its left are the way out and the week's other
/// drawings, and on its right the phrase can be heard, a small coloured page shows what to do, and the drawing stands up.
/// </summary>
static class SimpleScene
{
    const float WorldWidth = 10, PageScale = 0.86f;

    static readonly GameEvents toolChanged = new(), phrasePainted = new();

    public static void Build(Scene scene)
    {
        var fix = new ResolutionFix { sceneWidth = WorldWidth };
        fix.Fix();
        IReadOnlyList<PageToColour> pages = ThemeBook.Now.Drawings;
        var ground = new Image(StoryLook.Now.LandAt(Daylight.Noon));
        SceneObject tray = Pencils.Tray(out SceneObject row);
        var picker = new SimpleColorPicker { resoFix = fix, changeToolEvent = toolChanged, colorContent = row, palletes = Pencils.Colours, pencilTemplate = Pencils.Name };
        picker.cameraZoom = new CameraZoom { drawingScript = picker, gameBackground = ground, zoomOutMin = fix.MaxOrtoSize / 2.5f };
        var colouring = new DrawingColoring { drawingScript = picker, splashes = Pencils.Splashes(1 / fix.UnitsOfScreen), stars = Bursts.Stars(2 / fix.UnitsOfScreen) };

        SceneObject[] drawings = [.. pages.Select(Drawing)];
        SceneObject[] phrases = [.. pages.Select(page => Phrase(page, new WeekPhrases { drawingScript = picker, drawingColoring = colouring, phrasePaintedEvent = phrasePainted }))];
        FCClassesScript book = null!;
        SceneObject choice = Choice(drawings.Length, out Image[] pictures, number => book.SelectDrawing(number), () => book.HandleSelectDrawingPanel(false));
        book = new FCClassesScript { drawing = drawings, phrases = phrases, drawingsUI = pictures, selectDrawingPanel = choice };
        var leaving = new LeavingPanel(() => book.IsPainted) { Painting = () => book.Made };
        Showing showing = null!;
        var others = new LeavingPanel(() => true) { GoOut = () => showing.Celebrate(), Painting = () => book.AnotherMade };
        showing = new Showing(() => book.Made, LastPicture.Of) { Question = (() => book.IsAnotherPainted, others.Ask) };

        scene.Add(
            DrawingEasy.Status(),
            new SceneObject("Pools") { new ObjectPooler { Pools = [new("pencils", new Template(Pencils.One), Pencils.Colours.Length)] } },
            new SceneObject("Painter") { fix, picker, picker.cameraZoom, colouring, book, new GameEventListener { Event = toolChanged, Response = picker.OnToolChange } },
            new SceneObject("Ground", scale: 1 / fix.UnitsOfScreen)
            {
                ground,
                Outside.Friends(),
                new SceneObject("Book") { new Prop(Pictures.Book), drawings, phrases },
            },
            new Canvas
            {
                tray,
                leaving.Home,
                new SceneObject("Drawings", at: Place.Left(66)) { new SignButton(Pictures.DrawPages, Denim, () => book.HandleSelectDrawingPanel(true), radius: 54) },
                new SceneObject("Say", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Sound, Plum, () => Scenes.Find<SpokenText>()?.Say(), radius: 44) { Sound = null } },
                new SceneObject("Done", at: Place.BottomRight(88, 96)) { new RoundButton(Icon.Next, Olive, showing.Open, radius: 62) { Key = Key.Enter } },
                choice,
                new SceneObject("Help", order: 5) { new IdleHelp(() => ShowHow(row, book), first: 0.6f) { Runs = () => !book.IsPainted } },
            },
            new Canvas("Panels", order: 1500) { showing, new SceneObject("Leaving panel") { leaving, new AsksBeforeClosing(leaving, () => book.IsPainted) }, new SceneObject("Other pages") { others } });
        showing.PaintAhead();
    }

    /// <summary>A pencil, and then an area.</summary>
    static PointingHand? ShowHow(SceneObject pencils, FCClassesScript book)
    {
        return book.Page.Areas.ToShowHow() is not PaintedArea area ? null : new PointingHand(pencils.Children[3].WorldPosition - Camera.Position + new Vector2(0, 50), Camera.ToScreen(area.Middle));
    }

    static SceneObject Drawing(PageToColour drawing) => new("Drawing", at: (0, 106), active: false)
    {
        new Prop(Pictures.Example(drawing.Coloured), at: (546, 24)) { new Sway(3, 4) },
        new SceneObject("Paper", scale: PageScale) { new PaintedShape(Shape.Box(-PageToColour.Size.X / 2, -PageToColour.Size.Y / 2, PageToColour.Size.X, PageToColour.Size.Y, 20), Paintable.White, edge: 5) },
        new PaintedPage(drawing.NewPage(), scale: PageScale),
    };

    static SceneObject Phrase(PageToColour drawing, WeekPhrases painter) => new("Phrase", at: (0, -168), active: false)
    {
        new PaintedPhrase(drawing.Phrase.Now, width: 830, size: 60) { painter },
        new SpokenText(drawing.Phrase.Now) { Delay = 0.5f },
    };

    static SceneObject Choice(int count, out Image[] pictures, Action<int> choose, Action close)
    {
        Image[] shown = pictures = [.. Enumerable.Range(0, count).Select(_ => new Image())];
        return new SceneObject("Choice", active: false)
        {
            Ui.Dimmed(0.45f),
            new SceneObject("Panel")
            {
                new PopIn(seconds: 0.3f),
                new Panel(1120, 380),
                shown.Select((image, i) => new SceneObject("Page", at: ((i - (count - 1) / 2f) * 350, 0))
                {
                    new Image(Pictures.Sheet) { Touchable = true },
                    new Tap(() => choose(i)),
                    new SceneObject("Drawing", scale: 0.34f) { image },
                }),
                new SceneObject("Close", at: (-545, 180)) { new RoundButton(Icon.Close, Pomegranate, close, radius: 40) { Key = Key.Escape } },
            },
        };
    }
}
