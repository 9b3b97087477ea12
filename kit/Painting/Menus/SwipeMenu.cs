using Drawing;
using Painting;

namespace Settings;

/// <summary>
/// A row of things that a finger pushes: pencils, drawings. The one in the middle is large and chosen, and the row comes to
/// rest on it. Its things are the children of its object.
/// </summary>
public sealed class SwipeMenu : Component, IDraggable, IWheelable
{
    /// <summary>What the row holds.</summary>
    public enum SwipeOptions { MainMenu, ColorSwap, FigureSelection }

    const float EasesPerFrame = 0.1f, CatchesUp = 14;

    static readonly PerRun<SwipeMenu?> first = new();

    public SimpleColorPicker? colorPicker;
    public SwipeOptions swipeOptions;
    public readonly List<ThemeButton> themeButtons = [];
    public readonly List<Image> pencilButtons = [];
    public int selectedPencilId;
    public Vector2 selectedObjectSize = new(1.2f), unselectedObjectSwize = new(0.8f);
    public float buttonClickCd = 0.25f;

    /// <summary>Where each thing is chosen, from 0 to 1.</summary>
    public float[] pos = [];

    /// <summary>The one that was chosen last by sliding.</summary>
    int scrollIndex;

    double butttonClickStamp;
    float scrollbar, scroll_pos, distance, shown;

    public static SwipeMenu? instance => first.Value.Alive() ? first.Value : null;

    /// <summary>From middle to middle.</summary>
    public required float Spacing { get; init; }

    public void AddImage(Image NewImage) => pencilButtons.Add(NewImage);

    public void AddThemeButton(ThemeButton NewButton) => themeButtons.Add(NewButton);

    /// <summary>Chooses what is in the middle. Exactly between two there is none.</summary>
    public void Initialize()
    {
        int middle = Array.FindIndex(pos, IsInMiddle);
        if (middle < 0) return;
        bool isNew = middle != scrollIndex || selectedPencilId != middle;
        Choose(selectedPencilId = scrollIndex = middle, isNew);
    }

    /// <summary>A thing was tapped: it comes to the middle at once, and for a moment the row can't be pushed.</summary>
    public void ForcePencil(float NewScrollValue, int PencilId)
    {
        selectedPencilId = scrollIndex = PencilId;
        scrollbar = scroll_pos = NewScrollValue;
        Choose(PencilId, isNew: true);
        butttonClickStamp = Time.Now + 2 * buttonClickCd;
    }

    /// <summary>Brings a thing of the row to the middle, where it can be opened.</summary>
    public void Take(int number)
    {
        if (number != selectedPencilId) ForcePencil(pos[number], number);
    }

    public void UnselectPencil() => colorPicker?.UnselectPencil(selectedPencilId);

    float IDraggable.DragBegins => IDraggable.Scrolling;

    void IDraggable.OnDragBegin(Pointer pointer) => pointer.TakeOver(Object);       // what was pressed is not meant any more

    void IDraggable.OnDrag(Pointer pointer) => Push(-Object.ToOwn(pointer.Position).X + Object.ToOwn(pointer.Position - pointer.Moved / Camera.Zoom).X);

    void IWheelable.OnWheel(Pointer pointer, float notches)
    {
        Push(-notches * Spacing);
        scroll_pos = scrollbar;
        Initialize();
    }

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
    }

    /// <summary>By now everything that belongs into the row is there.</summary>
    protected override void OnFirstFrame()
    {
        colorPicker = Scenes.Find<SimpleColorPicker>();
        int count = Object.Children.Count;
        distance = 1f / (count - 1);
        pos = [.. Enumerable.Range(0, count).Select(i => distance * i)];
        SimpleColorPicker.instance?.SetPencilsScrollValues();
        shown = scrollbar = scroll_pos = pos[selectedPencilId];
        Choose(selectedPencilId, isNew: true);
        LayOut();
    }

    protected override void OnFrame()
    {
        shown = Smooth.Approach(shown, scrollbar, CatchesUp);
        LayOut();
        if (Time.Now < butttonClickStamp) return;
        if (Input.Pointer.IsDown)
        {
            scroll_pos = scrollbar;
            Initialize();
        }
        else if (Array.FindIndex(pos, IsInMiddle) is >= 0 and int middle) scrollbar += (pos[middle] - scrollbar) * EasesPerFrame;
    }

    bool IsInMiddle(float place) => place - distance / 2 < scroll_pos && scroll_pos < place + distance / 2;

    void Push(float way)
    {
        if (Time.Now >= butttonClickStamp) scrollbar = Math.Clamp(scrollbar + way / Spacing * distance, 0, 1);
    }

    void Choose(int chosen, bool isNew)
    {
        if (!isNew) return;
        for (int i = 0; i < Object.Children.Count; i++)
        {
            Object.Children[i].Scale = i == chosen ? selectedObjectSize : unselectedObjectSwize;
            if (swipeOptions == SwipeOptions.MainMenu) themeButtons[i].SetInteractable(i == chosen);
            if (swipeOptions != SwipeOptions.ColorSwap) continue;
            if (i == chosen) colorPicker?.SetColorByButton(pencilButtons[i], i);
            else colorPicker?.UnselectPencil(i);
        }
    }

    void LayOut()
    {
        for (int i = 0; i < Object.Children.Count; i++) Object.Children[i].X = (i - shown / distance) * Spacing;
    }
}
