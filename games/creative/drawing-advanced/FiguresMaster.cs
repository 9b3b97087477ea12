using Drawing;
using Drawing.Tools;
using Events;
using ObjectPool;
using Painting;
using Settings.Audio;

namespace Figures;

/// <summary>Brings stickers onto the wall, and moves, scales, turns round and colours them.</summary>
public sealed class FiguresMaster : Component, ITools
{
    /// <summary>Of three catalogues: finished stickers, some to colour, and the week's phrases.</summary>
    public required Figures[] availableFigures, coloredFigures, phrasesFigures;

    /// <summary>From which they are taken.</summary>
    public SceneObject figuresPanel = null!, coloredFiguresPanel = null!, phrasesFiguresPanel = null!;

    public required DrawingScript drawingScript;
    public required GameEvents figureSelectionEvent;

    /// <summary>Lies over the wall while a sticker is selected.</summary>
    public required SceneObject figureSelectionBg;

    /// <summary>The selected sticker's buttons.</summary>
    public required SceneObject figuresOptionsPanel;

    /// <summary>They rest while a sticker is selected.</summary>
    public required Button[] interfaceButtons;

    public readonly List<FigureObject> currentFiguresSpawned = [];
    public FigureObject? selectedFigure;
    public float selectionCd = 0.2f, doubleTapThreshold = 0.45f, moveFigureVelocity = 30;

    const float UnitsOfNotch = 0.08f, Smallest = 0.3f;

    /// <summary>Units of the screen between the first press and all that follows, if these are two taps on one thing and no strokes.</summary>
    const float SamePlace = 30;

    double selectionStamp, doubleTapTimer;
    int tapCount, strokesBefore;
    Vector2 tapped;

    /// <summary>Colours given to areas and stickers thrown away, the last one on top, and how many strokes there were by then.</summary>
    readonly Stack<(Paintable? Area, SKColor Before, FigureObject? Thrown, int Strokes)> changes = [];

    /// <summary>How many of them were there before the first of two quick taps.</summary>
    int changesBefore;

    Vector2 initialScale;
    float initialFingersDistance;

    public void HandleFigurePanel(bool Show) => Handle(figuresPanel, Show);

    public void HandleColoredFiguresPanel(bool Show) => Handle(coloredFiguresPanel, Show);

    public void HandlePhrasesFigurePanel(bool Show) => Handle(phrasesFiguresPanel, Show);

    public void SpawnFigureObject(int Id) => Spawn(availableFigures[Id], figuresPanel);

    public void SpawnColoredFigure(int Id) => Spawn(coloredFigures[Id], coloredFiguresPanel);

    public void SpawnFigurePhrase(int Id) => Spawn(phrasesFigures[Id], phrasesFiguresPanel);

    /// <summary>Drawn on the wall beforehand: a beginning that the child may colour, move or throw away.</summary>
    public void Sketch(Figures kind, Vector2 place, float size)
    {
        if (ObjectPooler.instance?.SpawnFromPool(kind.name, place) is not SceneObject made) return;
        made.Scale = new Vector2(size);
        var figure = made.Get<FigureObject>();
        figure.IsSketch = true;
        currentFiguresSpawned.Add(figure);
    }

    /// <summary>Lets the child change this figure from now on. Whatever was selected before sticks now.</summary>
    public void SelectFigure(FigureObject NewFigure)
    {
        drawingScript.SetTool((int)AllTools.FigureEditing);
        selectedFigure = NewFigure;
        NewFigure.IsSketch = false;
        NewFigure.ChangeSpriteLayer(true);
        NewFigure.HandleColoring(false);
        figuresOptionsPanel.Get<FixedScale>().SetParent(NewFigure.Object);
        ShowEditing(true);
        selectionStamp = Time.Now + selectionCd;
    }

    public void DeselectFigure()
    {
        selectedFigure?.ChangeSpriteLayer(false);
        selectedFigure?.Unselect();
        selectedFigure = null;
        ShowEditing(false);
    }

    public void OnToolChange() => DeselectFigure();

    public void ReturnToDrawing() => drawingScript.SetTool((int)AllTools.Drawing);

    public void StopEditing() => drawingScript.SetTool((int)AllTools.None);

    /// <summary>It sticks, and the brush is back in the hand.</summary>
    public void StickFigureButton()
    {
        DeselectFigure();
        ReturnToDrawing();
    }

    public void MirrorFigure() => selectedFigure?.MirrorFigure();

    public void DeleteFigure()
    {
        FigureObject? thrown = selectedFigure;
        DeselectFigure();
        thrown?.Object.Active = false;
        if (thrown is not null) changes.Push((null, default, thrown, drawingScript.brushes.Count));
        ReturnToDrawing();
    }

    /// <summary>Throws all of them away.</summary>
    public void RemoveFigures()
    {
        foreach (FigureObject figure in currentFiguresSpawned) figure.Object.Active = false;
        currentFiguresSpawned.Clear();
    }

    /// <summary>Larger, or smaller with less than 0. A mirrored one stays mirrored.</summary>
    public void ScaleFigure(float Amount)
    {
        if (selectedFigure is null) return;
        Vector2 now = selectedFigure.Object.Scale;
        float size = MathF.Max(Smallest, now.Y + Amount);
        selectedFigure.Object.Scale = new(MathF.CopySign(size, now.X), size);
    }

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        if (finger.IsOverInterface) return;
        if (finger.IsDown && Vector2.Distance(finger.ScreenPosition, tapped) > SamePlace) tapCount = 0;
        if (finger.WentDown && selectedFigure is null && !drawingScript.CheckTool(AllTools.FigureEditing)) CountTaps(finger);
        if (Time.Now > doubleTapTimer) tapCount = 0;
        if (drawingScript.CheckTool(AllTools.Drawing)) PaintFigure();
        if (selectedFigure is null) return;
        if (Input.Wheel != 0) ScaleFigure(Input.Wheel * UnitsOfNotch);
        ScaleFigure(selectedFigure);
        if (Time.Now >= selectionStamp) MoveFigure(selectedFigure, finger);
    }

    public void PaintFigure()
    {
        if (!Input.Pointer.WentDown || World.Current.Input.HitAt(Input.Pointer.Position)?.Find<Paintable>() is not Paintable area) return;
        if (area.Colour == drawingScript.currentColor) return;
        changes.Push((area, area.Colour, null, drawingScript.brushes.Count));
        area.Paint(drawingScript.currentColor, null);
    }

    /// <summary>
    /// Takes back what came after the last stroke: a sticker leaves the bin as it was, or an area has its colour of before.
    /// </summary>
    /// <param name="drip">Told where a colour was, and which.</param>
    /// <returns>False if nothing came after it.</returns>
    public bool TakeBack(Action<Vector2, SKColor> drip)
    {
        while (changes.TryPeek(out var last) && last.Strokes >= drawingScript.brushes.Count)
        {
            changes.Pop();
            if (last.Thrown is { Object.Active: false } thrown)
            {
                thrown.Object.Active = true;
                thrown.Object.PunchScale(thrown.Object.Scale * 0.15f, 0.4f);
                return true;
            }
            if (last.Area is not { Object.IsActive: true } area) continue;             // its sticker was thrown away
            SKColor taken = area.Colour;
            area.Paint(last.Before, null);
            drip(area.Middle, taken);
            return true;
        }
        return false;
    }

    /// <summary>Two quick taps on a sticker that sticks select it again, and paint nothing.</summary>
    void CountTaps(Pointer finger)
    {
        tapCount++;
        World.Current.Log.Write($"Tap count {tapCount}");
        if (tapCount == 1)
        {
            (doubleTapTimer, tapped) = (Time.Now + doubleTapThreshold, finger.ScreenPosition);
            (strokesBefore, changesBefore) = (drawingScript.brushes.Count, changes.Count);
        }
        if (tapCount < 2 || Time.Now > doubleTapTimer) return;
        tapCount = 0;
        World.Current.Log.Write("Double Tap");
        if (currentFiguresSpawned.FindLast(figure => figure.IsAt(finger.Position)) is not FigureObject hit) return;
        while (drawingScript.brushes.Count > strokesBefore) drawingScript.RemoveLastBrush();       // the first tap has left a dot
        while (changes.Count > changesBefore) TakeBack((_, _) => { });                               // or a colour
        figureSelectionEvent.Raise();
        SelectFigure(hit);
    }

    /// <summary>As far as two fingers have parted since they came down.</summary>
    void ScaleFigure(FigureObject figure)
    {
        IReadOnlyList<Pointer> fingers = Input.Touches;
        if (fingers.Count < 2 || fingers[0].WentUp || fingers[1].WentUp) return;
        float distance = Vector2.Distance(fingers[0].ScreenPosition, fingers[1].ScreenPosition);
        if (fingers[0].WentDown || fingers[1].WentDown) (initialFingersDistance, initialScale) = (distance, figure.Object.Scale);
        else if (initialFingersDistance > 1) figure.Object.Scale = initialScale * MathF.Max(distance / initialFingersDistance, Smallest / initialScale.Y);
    }

    void MoveFigure(FigureObject figure, Pointer finger)
    {
        if (Input.Touches.Count > 1 || !finger.IsDown || !figure.IsAt(finger.Position)) return;
        figure.Object.WorldPosition = Vector2.Lerp(figure.Object.WorldPosition, finger.Position, Math.Clamp(moveFigureVelocity * Time.Delta, 0, 1));
    }

    void Spawn(Figures kind, SceneObject panel)
    {
        AudioHandler.instance!.PlaySfx(3);
        Handle(panel, false);
        if (ObjectPooler.instance?.SpawnFromPool(kind.name, Camera.Position) is not SceneObject made) return;
        var figure = made.Get<FigureObject>();
        currentFiguresSpawned.Remove(figure);                          // one that was thrown away
        currentFiguresSpawned.Add(figure);
        SelectFigure(figure);
    }

    void ShowEditing(bool isEditing)
    {
        figureSelectionBg.Active = figuresOptionsPanel.Active = isEditing;
        foreach (Button button in interfaceButtons) button.Interactable = !isEditing;
    }

    static void Handle(SceneObject panel, bool show)
    {
        AudioHandler.instance!.PlaySfx(1);
        panel.Active = show;
    }
}
