/*
 * Sets up the colouring game and wires its parts together. The constructor makes the parts in the
 * order in which they need one another, All hangs them into the scene's tree, and Build runs both
 * and then calls PaintAhead. For each page of the theme book there is one drawing, one phrase and
 * one small picture, in the same order, so an index means the same page in all of them. Buttons
 * and panels ask the book for its state through lambdas, so they see it as it is when they are
 * used.
 */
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
sealed class SimpleScene
{
    /// <summary>
    /// PageScale is used for the white paper as well as for the page on it; the two must shrink
    /// alike or their edges part.
    /// </summary>
    const float WorldWidth = 10, PageScale = 0.86f;

    /// <summary>
    /// The picker and the listener in All must hold the same toolChanged, or OnToolChange isn't
    /// reached. Each phrase gets the same phrasePainted.
    /// </summary>
    static readonly GameEvents toolChanged = new(), phrasePainted = new();

    readonly ResolutionFix fix = new() { sceneWidth = WorldWidth };
    readonly Image ground = new(StoryLook.Now.LandAt(Daylight.Noon));
    readonly SceneObject tray, pencils;
    readonly SimpleColorPicker picker;
    readonly DrawingColoring colouring;
    readonly FCClassesScript book;
    readonly LeavingPanel leaving, others;
    readonly Showing showing;

    SimpleScene()
    {
        // Comes before the reads of MaxOrtoSize and UnitsOfScreen below.
        fix.Fix();
        tray = Pencils.Tray(out pencils);
        picker = new() { resoFix = fix, changeToolEvent = toolChanged, colorContent = pencils, palletes = Pencils.Colours, pencilTemplate = Pencils.Name };
        // Set in a step of its own because the zoom takes the picker: inside the initializer
        // above, the field would still be null.
        picker.cameraZoom = new CameraZoom { drawingScript = picker, gameBackground = ground, zoomOutMin = fix.MaxOrtoSize / 2.5f };
        colouring = new() { drawingScript = picker, splashes = Pencils.Splashes(1 / fix.UnitsOfScreen), stars = Bursts.Stars(2 / fix.UnitsOfScreen) };
        IReadOnlyList<PageToColour> pages = ThemeBook.Now.Drawings;
        // An array and not a bare Select, which would make new images at each pass: the book and
        // the choice panel must hold the same ones.
        Image[] pictures = [.. pages.Select(_ => new Image())];
        // Phrase reads the picker and the colouring, so both have to exist by now.
        book = new()
        {
            drawing = [.. pages.Select(Drawing)], phrases = [.. pages.Select(Phrase)], drawingsUI = pictures, selectDrawingPanel = Choice(pictures),
        };
        leaving = new(() => book.IsPainted) { Painting = () => book.Made };
        // This and the next object need each other. The lambda reads showing only when it is
        // called, after the next line has set it; others.Ask is bound at once, so others has to
        // come first.
        others = new(() => true) { GoOut = () => showing!.Celebrate(), Painting = () => book.AnotherMade };
        showing = new(() => book.Made, LastPicture.Of) { Question = (() => book.IsAnotherPainted, others.Ask) };
    }

    public static void Build(Scene scene)
    {
        var it = new SimpleScene();
        scene.Add(it.All());
        // Only after All has put showing into the scene.
        it.showing.PaintAhead();
    }

    SceneObject[] All() =>
    [
        DrawingEasy.Status(),
        new("Pools") { new ObjectPooler { Pools = [new("pencils", new Template(Pencils.One), Pencils.Colours.Length)] } },
        new("Painter") { fix, picker, picker.cameraZoom!, colouring, book, new GameEventListener { Event = toolChanged, Response = picker.OnToolChange } },
        new("Ground", scale: 1 / fix.UnitsOfScreen)
        {
            ground,
            Outside.Friends(),
            new SceneObject("Book") { new Prop(Pictures.Book), book.drawing, book.phrases },
        },
        new Canvas
        {
            tray, leaving.Home, Buttons(), book.selectDrawingPanel,
            new SceneObject("Help", order: 5) { new IdleHelp(ShowHow, first: 0.6f) { Runs = () => !book.IsPainted } },
        },
        new Canvas("Panels", order: 1500)
        {
            showing,
            new SceneObject("Leaving panel") { leaving, new AsksBeforeClosing(leaving, () => book.IsPainted) },
            new SceneObject("Other pages") { others },
        },
    ];

    /// <summary>
    /// showing.Open is bound while the list is made, so this can't run before the constructor is
    /// through. The lambdas look up the book, or the spoken text, at each press; without a spoken
    /// text, Say does nothing.
    /// </summary>
    SceneObject[] Buttons() =>
    [
        new("Drawings", at: Place.Left(66)) { new SignButton(Pictures.DrawPages, Denim, () => book.HandleSelectDrawingPanel(true), radius: 54) },
        new("Say", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Sound, Plum, () => Scenes.Find<SpokenText>()?.Say(), radius: 44) { Sound = null } },
        new("Done", at: Place.BottomRight(88, 96)) { new RoundButton(Icon.Next, Olive, showing.Open, radius: 62) { Key = Key.Enter } },
    ];

    /// <summary>A pencil, and then an area.</summary>
    PointingHand? ShowHow() =>
        book.Page.Areas.ToShowHow() is not PaintedArea area
            ? null
            : new PointingHand(pencils.Children[3].WorldPosition - Camera.Position + new Vector2(0, 50), Camera.ToScreen(area.Middle));

    /// <summary>
    /// Needs only the page, whereas Phrase also needs the picker and the colouring. The box starts
    /// at minus half its size, which puts its middle at 0.
    /// </summary>
    static SceneObject Drawing(PageToColour drawing) => new("Drawing", at: (0, 106), active: false)
    {
        new Prop(Pictures.Example(drawing.Coloured), at: (546, 24)) { new Sway(3, 4) },
        new SceneObject("Paper", scale: PageScale)
        {
            new PaintedShape(Shape.Box(-PageToColour.Size.X / 2, -PageToColour.Size.Y / 2, PageToColour.Size.X, PageToColour.Size.Y, 20), Paintable.White, edge: 5),
        },
        new PaintedPage(drawing.NewPage(), scale: PageScale),
    };

    SceneObject Phrase(PageToColour drawing) => new("Phrase", at: (0, -168), active: false)
    {
        new PaintedPhrase(drawing.Phrase.Now, width: 830, size: 60)
        {
            // Sits on the painted phrase itself, as it paints only letters whose parent is its own
            // object.
            new WeekPhrases { drawingScript = picker, drawingColoring = colouring, phrasePaintedEvent = phrasePainted },
        },
        new SpokenText(drawing.Phrase.Now) { Delay = 0.5f },
    };

    /// <summary>
    /// The pages are spread evenly about the middle: three pictures lie at -350, 0 and 350, a
    /// single one at 0. A tap hands the book the index of its picture, so the order must stay that
    /// of the drawings.
    /// </summary>
    SceneObject Choice(Image[] pictures) => new("Choice", active: false)
    {
        Ui.Dimmed(0.45f),
        new SceneObject("Panel")
        {
            new PopIn(seconds: 0.3f),
            new Panel(1120, 380),
            pictures.Select((image, i) => new SceneObject("Page", at: ((i - (pictures.Length - 1) / 2f) * 350, 0))
            {
                // Touchable, so that the whole sheet takes the tap and not just the small drawing
                // on it.
                new Image(Pictures.Sheet) { Touchable = true },
                new Tap(() => book.SelectDrawing(i)),
                new SceneObject("Drawing", scale: 0.34f) { image },
            }),
            new SceneObject("Close", at: (-545, 180))
            {
                new RoundButton(Icon.Close, Pomegranate, () => book.HandleSelectDrawingPanel(false), radius: 40) { Key = Key.Escape },
            },
        },
    };
}
