/*
 * Builds the bar of tools and the catalogues of stickers, and passes each press on to the colour
 * picker or the stickers' master. That master needs this bar's buttons and options when it is
 * made, so the bar comes first and gets only a function that fetches the master later. Undo is
 * decided here: the stickers are asked first, then the last stroke is removed, and a drop of its
 * colour flies back to the pot.
 */
using Drawing;
using Figures;
using Painting;

namespace Kelmo.Games.DrawingAdvanced;

/// <summary>What stands at the foot of the wall: pot, undo, width, three boxes of stickers and the way on. The magnifying glass hangs above.</summary>
sealed class Tools
{
    /// <summary>
    /// The sticker boxes stand 142 apart, at 86, 228 and 370, which leaves 8 units between them.
    /// </summary>
    const float Row = -294, BoxWide = 134, BoxHigh = 118, Apart = 102;

    readonly AdvancedColorPicker picker;
    /// <summary>
    /// Kept after building, because the drop of an undone stroke flies to it.
    /// </summary>
    readonly SceneObject pot;

    /// <param name="sticker">By which the box of finished stickers is known.</param>
    /// <param name="page">Stands for the stickers to colour.</param>
    /// <param name="ring">Shines around the magnifying glass while it is in use.</param>
    /// <param name="paint">In the pot: the colour in use.</param>
    public Tools(AdvancedColorPicker picker, Func<FiguresMaster> stickers, SceneObject ring, Image paint, Picture sticker, Picture page)
    {
        this.picker = picker;
        pot = new SceneObject("Pot", at: (-414, Row), scale: 1.12f)
        {
            new Image(Pictures.Pot) { Touchable = true }, new SceneObject("Paint") { paint }, new Prop(Pictures.BrushInPot),
            new Tap(picker.ColorPickingPanel),
        };
        // The tool is checked at the moment of the press. Leaving the glass leads to drawing,
        // whatever tool was in use before it.
        var glass = new RoundButton(Icon.Magnifier, Denim,
            () => picker.SetTool((int)(picker.CheckTool(AllTools.PanAndZoom) ? AllTools.Drawing : AllTools.PanAndZoom)), radius: 46);
        // The master is fetched inside the lambda, at the press. While this constructor runs it
        // does not exist yet, so calling the function here would give null.
        var finished = new CardButton(sticker, "", Mint, () => stickers().HandleFigurePanel(true), BoxWide, BoxHigh);
        var toColour = new CardButton(page, "", Milk, () => stickers().HandleColoredFiguresPanel(true), BoxWide, BoxHigh);
        var phrases = new CardButton(Saying.Sign, "", Sky, () => stickers().HandlePhrasesFigurePanel(true), BoxWide, BoxHigh);
        var undo = new RoundButton(Icon.Undo, Apricot, () => TakeBack(stickers()), radius: 46) { Key = Key.Backspace };
        // The lambda reads the property at the press. Handing over Done itself would fix the empty
        // action it holds now, and the one set after construction would never run.
        var done = new RoundButton(Icon.Next, Olive, () => Done(), radius: 54) { Key = Key.Enter };
        Buttons = [glass, finished, toColour, phrases, undo, done];
        // Hidden until a sticker is selected. The helping hand at 2 * Apart = 204 points to the
        // fifth button, the one that sticks the sticker.
        Options = new SceneObject("Options", active: false)
        {
            new FixedScale(), OptionButtons(stickers),
            new SceneObject("Help", at: (2 * Apart, 0), order: 5) { new IdleHelp(() => new PointingHand(new Vector2(20, -10)), first: 5) },
        };
        Bar = new SceneObject("Tools")
        {
            new Watcher().Cat,
            pot,
            new SceneObject("Undo", at: (-304, Row)) { undo },
            new SceneObject("Thin", at: (-238, Row)) { new Image(Pictures.Dot(8)) },
            new SceneObject("Width", at: (-132, Row))
            {
                new ToySlider(picker.SetBrushWidth, value: 1, track: 130, colour: Coral) { Least = picker.minBrushWidth, Most = picker.maxBrushWidth },
            },
            new SceneObject("Thick", at: (-20, Row)) { new Image(Pictures.Dot(36)) },
            new SceneObject("Stickers' box", at: (86, Row)) { finished },
            new SceneObject("Box to colour", at: (228, Row)) { toColour },
            new SceneObject("Phrases' box", at: (370, Row)) { phrases },
            new SceneObject("Glass", at: Place.TopRight(60, 56))
            {
                ring, new SceneObject("Button") { glass },
                new SceneObject("Help", order: 5) { new IdleHelp(() => new PointingHand(new Vector2(-8, -12)), first: 6) { Runs = () => ring.Active } },
            },
            Options,                                                  // before the way on: while a sticker is selected, Enter sticks it
            new SceneObject("Done", at: Place.BottomRight(88, 76)) { done },
        };
    }

    public SceneObject Bar { get; }

    /// <summary>What the selected sticker has below it.</summary>
    public SceneObject Options { get; }

    /// <summary>They rest while a sticker is selected.</summary>
    public Button[] Buttons { get; }

    /// <summary>
    /// Does nothing until the scene puts its own action here, so it can be called without a check
    /// for null.
    /// </summary>
    public Action Done { get; set; } = () => { };

    /// <summary>
    /// Each assignment stores the panel in the master and is also the element of the array, so one
    /// call both connects the panels and returns them for the canvas. The master's lists of figures
    /// must be filled before.
    /// </summary>
    public static SceneObject[] Catalogues(FiguresMaster stickers) =>
    [
        stickers.figuresPanel = Catalogue("Stickers", stickers.availableFigures, stickers.SpawnFigureObject, stickers.HandleFigurePanel),
        stickers.coloredFiguresPanel = Catalogue("Stickers to colour", stickers.coloredFigures,
            stickers.SpawnColoredFigure, stickers.HandleColoredFiguresPanel),
        stickers.phrasesFiguresPanel = Catalogue("Phrases", stickers.phrasesFigures, stickers.SpawnFigurePhrase, stickers.HandlePhrasesFigurePanel),
    ];

    /// <summary>
    /// The namespace and the type share one name, so the type is written from the global root. The
    /// same show that the master offers for opening is called with false by the closing button.
    /// </summary>
    static SceneObject Catalogue(string name, global::Figures.Figures[] kinds, Action<int> take, Action<bool> show)
    {
        // The number of kinds decides columns and cell size; each face is 12 smaller than its
        // cell, which leaves 6 free on every side.
        var (columns, cell) = CataloguePanel.RoomFor(kinds.Length);
        return CataloguePanel.Of(name, "", columns, cell,
            kinds.Select(kind => Cards.Face(kind.figureImage, "", Mix(Mint, Milk, 0.4f), cell.X - 12, cell.Y - 12)), take,
            new RoundButton(Icon.Close, Pomegranate, () => show(false), radius: 44));
    }

    static IEnumerable<SceneObject> OptionButtons(Func<FiguresMaster> stickers)
    {
        (string Name, Button Button)[] buttons =
        [
            ("Trash", new RoundButton(Icon.Trash, Pomegranate, () => stickers().DeleteFigure(), radius: 38)),
            ("Smaller", new RoundButton(Icon.Minus, Denim, () => stickers().ScaleFigure(-0.2f), radius: 38)),
            ("Larger", new RoundButton(Icon.Plus, Denim, () => stickers().ScaleFigure(0.2f), radius: 38)),
            ("Mirror", new MirrorButton(() => stickers().MirrorFigure())),
            ("Stick", new RoundButton(Icon.Check, Olive, () => stickers().StickFigureButton(), radius: 48) { Key = Key.Enter }),
        ];
        // Five buttons are centred on the sticker's middle: -204, -102, 0, 102, 204. With another
        // number of them, the 2 here and the place of the helping hand must change.
        return buttons.Select((button, i) => new SceneObject(button.Name, at: ((i - 2) * Apart, 0)) { button.Button });
    }

    /// <summary>Takes back the last stroke, or what became of the stickers if that came later.</summary>
    void TakeBack(FiguresMaster stickers)
    {
        // True from the stickers means that they have undone something, and the stroke stays.
        // Otherwise the last brush counts, if it has a line with points; with no brush the chain
        // gives null, the pattern fails and nothing happens.
        if (!stickers.TakeBack(Drip) && picker.brushes.LastOrDefault()?.Get<BrushScript>().myLineRenderer is Line { Points.Count: > 0 } stroke)
        {
            // Comes before the removal, while the stroke's last point and colour are still at
            // hand.
            Drip(stroke.Points[^1], stroke.Colour);
            picker.RemoveLastBrush();
        }
    }

    /// <summary>The paint goes back into its pot.</summary>
    void Drip(Vector2 place, SKColor colour)
    {
        // Strokes and stickers lie in the world, but the bar is laid out in units of the screen,
        // so the place is converted first.
        Vector2 from = Camera.ToScreen(place);
        var drop = new SceneObject("Drop", at: (from.X, from.Y)) { new Image(Pictures.Drop) { Tint = colour } };
        Bar.Add(drop);
        // Aims 40 above the pot's middle, about at its opening: the rim is 34 up, times the scale
        // of 1.12. The drop is removed on arrival, so none pile up in the bar.
        drop.JumpTo(pot.Position + new Vector2(0, 40), 60, 0.5f).Then(drop.Destroy);
    }
}

/// <summary>Turns a sticker round, so that it looks to the other side.</summary>
sealed class MirrorButton(Action onClick) : ToyButton(onClick, (pen, down) =>
{
    const float Radius = 38;
    /// <summary>
    /// Pressed, the face sinks by 5 and the block's depth shrinks from 6 to 1, so its lower edge
    /// stays where it was.
    /// </summary>
    Wood.Block(pen, inner => Shape.Oval(0, down ? 5 : 0, Radius - inner, Radius - inner), Plum, down ? 1 : 6);
    /// <summary>
    /// The sign sinks by the same 5, or it would slide on the face.
    /// </summary>
    pen.At(0, down ? 5 : 0, 1, () =>
    {
        // A filled triangle and, across the middle, its outlined mirror image. The outline is
        // drawn a little smaller, since its stroke adds 2 units all round.
        pen.Mark(Shape.Round(2, -6, -15, -6, 15, -25, 15), Milk);
        pen.Stroke(Shape.Round(2, 7, -14, 7, 14, 24, 14), Milk, 4);
    });
});
