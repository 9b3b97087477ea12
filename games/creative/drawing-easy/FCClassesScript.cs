using Painting;

namespace Settings.Classes;

/// <summary>Changes between the week's drawings. Each keeps its colours until the book is closed.</summary>
public sealed class FCClassesScript : Component
{
    /// <summary>One for each drawing of the week, all hidden at first.</summary>
    public required SceneObject[] drawing, phrases;

    /// <summary>The pictures on the panel, by which a drawing is chosen.</summary>
    public required Image[] drawingsUI;

    public required SceneObject selectDrawingPanel;

    /// <summary>The one that is open.</summary>
    public PaintedPage Page => PageOf(GameStatus.instance!.SelectedTheme);

    /// <summary>What the child has made of it.</summary>
    public Picture Made => MadeOf(GameStatus.instance!.SelectedTheme);

    public bool IsPainted => Enumerable.Range(0, drawing.Length).Any(IsPagePainted);

    /// <summary>A page that isn't open has colours too.</summary>
    public bool IsAnotherPainted => OthersPainted.Any();

    /// <summary>What the child has made of that one.</summary>
    public Picture AnotherMade => MadeOf(OthersPainted.First());

    IEnumerable<int> OthersPainted => Enumerable.Range(0, drawing.Length).Where(page => page != GameStatus.instance!.SelectedTheme && IsPagePainted(page));

    public void SelectDrawing(int DrawingId)
    {
        Show(false);
        GameStatus.instance!.SelectedTheme = DrawingId;
        Show(true);
        selectDrawingPanel.Active = false;
    }

    /// <summary>Its pictures show the colours that the child has given so far.</summary>
    public void HandleSelectDrawingPanel(bool Open)
    {
        for (int i = 0; i < drawingsUI.Length && Open; i++) drawingsUI[i].Picture = MadeOf(i);
        selectDrawingPanel.Active = Open;
    }

    protected override void OnFirstFrame() => Show(true);

    /// <summary>The drawing on its paper, and the letters if they are coloured too. It is as high as the page alone.</summary>
    Picture MadeOf(int number)
    {
        const float Room = 96;
        Picture drawn = PageOf(number).Picture;
        Paintable paper = drawing[number].Tree().SelectMany(it => it.Components).OfType<PaintedShape>().First();
        PaintedPhrase phrase = phrases[number].Tree().OfType<PaintedPhrase>().First();
        bool isWritten = phrase.Letters.Any(letter => letter.IsPainted);
        Vector2 size = PageToColour.Size;
        float high = size.Y + (isWritten ? Room : 0);
        return Pen.Draw(pen => pen.At(0, size.Y / 2, size.Y / high, () =>
        {
            pen.Mark(Shape.Box(-size.X / 2, -high, size.X, high, 20), paper.Colour);
            pen.At(0, size.Y / 2 - high, 1, () => drawn.Draw(pen.Canvas));
            if (isWritten) pen.At(0, -Room / 2, 1, () => phrase.Picture.Draw(pen.Canvas));
        }));
    }

    bool IsPagePainted(int number) =>
        new[] { drawing[number], phrases[number] }.SelectMany(it => it.Tree()).SelectMany(it => it.Components)
            .OfType<Paintable>().Any(it => it.Colour != Paintable.White);

    PaintedPage PageOf(int number) => drawing[number].Children.OfType<PaintedPage>().First();

    void Show(bool isShown) => drawing[GameStatus.instance!.SelectedTheme].Active = phrases[GameStatus.instance.SelectedTheme].Active = isShown;
}
