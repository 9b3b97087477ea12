using Drawing;

namespace Painting.Settings;

/// <summary>An upright bar of pencils beside a picture that shows the chosen colour. It keeps that colour for itself.</summary>
public sealed class ColorUI : Component
{
    static readonly PerRun<ColorUI?> first = new();

    /// <summary>Shows the colour.</summary>
    public Image? currentColorImage;

    public SKColor[] palletes = [];

    /// <summary>Where the pencils lie.</summary>
    public SceneObject? colorContent;

    /// <summary>One for each colour, in the same order.</summary>
    public List<SimplePencil> pencils = [];

    public SKColor curretColor = Paintable.White;

    public static ColorUI? instance => first.Value.Alive() ? first.Value : null;

    /// <param name="button">Has the colour as its tint.</param>
    public void SetCurrentColor(Image button)
    {
        curretColor = button.Tint;
        currentColorImage?.Tint = curretColor;
    }

    public SKColor GetCurrentColor() => curretColor;

    protected override void OnCreated()
    {
        if (currentColorImage is null) World.Current.Log.Write("No image component founded at " + Object.Name);
        if (instance is null) first.Value = this;
        else Object.Destroy();
    }
}

/// <summary>Chooses a pencil of the <see cref="ColorUI"/> by a scrollbar: each has an equal part of it. The chosen one gets another size.</summary>
public sealed class ColorSwap : Component
{
    static readonly PerRun<ColorSwap?> first = new();

    /// <summary>Tells <see cref="SliderChage"/> of its changes.</summary>
    public required Slider verticalSlider;

    public Vector2 selectedScale, unselectedScale;

    /// <summary>Seconds in which further changes don't count.</summary>
    public float swipeCooldown = 0.1f;

    public List<SimplePencil> pencils = [];
    public float currentStep = 1;
    public int lastStep;

    double swipeTimeStamp;

    public static ColorSwap? instance => first.Value.Alive() ? first.Value : null;

    public int maxPencils { get; private set; }

    public float pencilsFactor { get; private set; }

    /// <summary>Where the part of each pencil ends.</summary>
    public float[] pencilsValues { get; private set; } = [];

    public void SliderChage()
    {
        if (Time.Now < swipeTimeStamp) return;
        currentStep = verticalSlider.Value;
        for (int i = 0; i < pencils.Count; i++)
        {
            lastStep = Math.Max(i - 1, 0);
            bool isChosen = currentStep <= pencilsValues[i] && (i == 0 || currentStep > pencilsValues[lastStep]);
            pencils[i].Object.Scale = isChosen ? selectedScale : unselectedScale;
            if (isChosen) ColorUI.instance?.SetCurrentColor(pencils[i].myImage);
        }
        swipeTimeStamp = Time.Now + swipeCooldown;
    }

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
        maxPencils = ColorUI.instance?.palletes.Length ?? 0;
        pencilsFactor = 1f / Math.Max(1, maxPencils);
        pencilsValues = [.. Enumerable.Range(1, maxPencils).Select(i => (float)i / maxPencils)];      // the last one is exactly 1
    }

    protected override void OnFirstFrame() => pencils = ColorUI.instance?.pencils ?? [];
}
