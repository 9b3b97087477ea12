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

    public bool IsPainted => drawing.Concat(phrases).SelectMany(it => it.Tree()).SelectMany(it => it.Components).OfType<Paintable>().Any(it => it.Colour != Paintable.White);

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
        for (int i = 0; i < drawingsUI.Length && Open; i++) drawingsUI[i].Picture = PageOf(i).Picture;
        selectDrawingPanel.Active = Open;
    }

    protected override void OnFirstFrame() => Show(true);

    PaintedPage PageOf(int number) => drawing[number].Children.OfType<PaintedPage>().First();

    void Show(bool isShown) => drawing[GameStatus.instance!.SelectedTheme].Active = phrases[GameStatus.instance.SelectedTheme].Active = isShown;
}
