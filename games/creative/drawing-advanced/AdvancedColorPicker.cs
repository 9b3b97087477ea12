namespace Drawing;

/// <summary>Takes the colour that lies under the finger in a picture of all colours.</summary>
public sealed class AdvancedColorPicker : SimpleColorPicker
{
    public required SceneObject colorPickerPanel;

    /// <summary>They show the colour in use.</summary>
    public required Image[] colorButton;

    /// <summary>The picture of colours. What is transparent there gives none.</summary>
    public required Image textureRectangle;

    public bool showingPanel;

    SKColor previousColor = new(255, 255, 255);

    /// <summary>Opens the picture of colours, or closes it.</summary>
    public void ColorPickingPanel()
    {
        showingPanel = !showingPanel;
        colorPickerPanel.Active = showingPanel;
        SetTool((int)AllTools.Drawing);
    }

    public override void OnToolChange()
    {
        base.OnToolChange();
        if (currentTool != AllTools.Drawing) HideUi();
    }

    public void HideUi() => showingPanel = colorPickerPanel.Active = false;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ChangeColor();
        previousColor = currentColor;
    }

    protected override void OnFrame()
    {
        if (figureSelected && Time.Now < figureSelectionTimestamp) return;
        figureSelected = false;
        base.OnFrame();
        // Who paints has found his colour, and needs the whole wall.
        if (showingPanel && Input.Pointer is { WentDown: true, IsOverInterface: false }) HideUi();
        if (showingPanel && Input.Pointer.IsDown && textureRectangle.Extent.Contains(Input.Pointer.Position)) ColorPicker();
    }

    void ColorPicker()
    {
        Vector2 place = textureRectangle.Object.ToOwn(Input.Pointer.Position);
        SKColor found = textureRectangle.Picture!.ColourAt(place.X, -place.Y);
        currentColor = found.Alpha == 255 ? found : previousColor;
        ChangeColor();
        previousColor = currentColor;
    }

    void ChangeColor()
    {
        foreach (Image image in colorButton) image.Tint = currentColor;
        UpdateLine(currentColor);
    }
}
