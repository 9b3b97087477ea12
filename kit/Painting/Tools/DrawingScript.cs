using Drawing.Tools;
using Events;
using ObjectPool;
using Settings;

namespace Drawing;

public enum AllTools
{
    /// <summary>Strokes, and taps that colour.</summary>
    Drawing,
    Erasing,
    Floodfill,
    PanAndZoom,

    /// <summary>A sticker is moved, scaled and turned round.</summary>
    FigureEditing,
    Paused,
    None,
}

/// <summary>
/// The heart of a scene in which a child draws or colours: it holds the tool, the colour and the width of the brush, draws the
/// strokes of the free drawing and takes them back. Everything else in the scene asks it.
/// </summary>
public class DrawingScript : Component, ITools
{
    const float StandsStill = 1e-5f;

    public required ResolutionFix resoFix;
    public required GameEvents changeToolEvent;

    public AllTools currentTool;
    public bool isSelected = true;

    /// <summary>The name of the stroke's template in the pool.</summary>
    public string brushTemplate = "";

    /// <summary>The stroke that the finger is drawing.</summary>
    public Engine.Line? currentLineRenderer;

    public float minBrushWidth = 0.2f, maxBrushWidth = 1, currentBrushWidth;

    /// <summary>In the order in which they were drawn.</summary>
    public readonly List<SceneObject> brushes = [];

    public SKColor currentColor = new(0, 255, 255);

    /// <summary>A sticker has just been picked: for a moment the same finger draws nothing.</summary>
    public bool figureSelected;

    public float figureSelectionCd = 0.5f;

    protected double figureSelectionTimestamp;

    Vector2 lastPosition;

    /// <summary>Strokes are drawn here; in the other scenes it only holds tool and colour.</summary>
    public bool AdvancedScene { get; init; }

    /// <summary>A stroke begins only here: what lies beyond can't be painted.</summary>
    public Area? Sheet { get; init; }

    public AllTools GetCurrentTool() => currentTool;

    public bool CheckTool(AllTools WhichTool) => WhichTool == currentTool;

    public virtual void SetTool(int NewTool)
    {
        if (NewTool is >= (int)AllTools.Drawing and <= (int)AllTools.None)
        {
            string name = (AllTools)NewTool == AllTools.Paused ? "FIGUREEDITING" : $"{(AllTools)NewTool}".ToUpperInvariant();
            World.Current.Log.Write($"Tool set to {name}");
            currentTool = (AllTools)NewTool;
        }
        changeToolEvent.Raise();
    }

    public virtual void OnToolChange() => isSelected = currentTool == AllTools.Drawing;

    /// <summary>Takes the last stroke back. Its object waits in the pool for its next turn.</summary>
    public void RemoveLastBrush()
    {
        if (brushes.Count == 0) return;
        brushes[^1].Active = false;
        brushes.RemoveAt(brushes.Count - 1);
    }

    public void SetBrushWidth(float NewWidth) => currentBrushWidth = NewWidth;

    public void ChangeBrushWidth(float Size) => currentBrushWidth = Size;

    public void FigureSelection()
    {
        figureSelected = true;
        figureSelectionTimestamp = Time.Now + figureSelectionCd;
    }

    protected override void OnFirstFrame()
    {
        GameStatus.instance!.AdvancedScene = AdvancedScene;
        if (AdvancedScene) currentBrushWidth = 1;
    }

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        if (!finger.IsDown) currentLineRenderer = null;                // also over a button, or the next stroke would begin there
        if (figureSelected || !AdvancedScene || !isSelected || finger.IsOverInterface || Input.Touches.Count > 1) return;
        bool isOnSheet = finger.Under.Count == 0 && Sheet?.Contains(finger.Position) != false;       // an area takes the colour instead
        if (finger.WentDown && isOnSheet) CreateBrush(finger.Position);
        if (!finger.IsDown || Vector2.Distance(finger.Position, lastPosition) < StandsStill) return;
        currentLineRenderer?.Add(finger.Position);
        lastPosition = finger.Position;
    }

    /// <summary>Gives the stroke that is being drawn the width and colour of now.</summary>
    protected virtual void UpdateLine(SKColor NewColor)
    {
        if (currentLineRenderer is Engine.Line line) (line.Width, line.Colour) = (currentBrushWidth, NewColor);
    }

    void CreateBrush(Vector2 place)
    {
        if (ObjectPooler.instance?.SpawnFromPool(brushTemplate, Object.WorldPosition) is not SceneObject stroke) return;
        currentLineRenderer = stroke.Get<BrushScript>().myLineRenderer;
        UpdateLine(currentColor);
        currentLineRenderer.Add(place);
        currentLineRenderer.Add(place);
        brushes.Add(stroke);
    }
}

/// <summary>A stroke out of the pool. The last one lies on top of all others.</summary>
public sealed class BrushScript : Component, IPooledObjects
{
    public readonly Engine.Line myLineRenderer = new(1, Milk) { Soft = true };

    public static SceneObject Stroke(string name)
    {
        var brush = new BrushScript();
        return new SceneObject(name) { brush, brush.myLineRenderer };
    }

    void IPooledObjects.OnObjectSpawn()
    {
        myLineRenderer.Clear();
        myLineRenderer.Colour = Milk;
        Object.Position = default;
        Object.ToFront();
    }
}
