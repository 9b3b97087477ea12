using ObjectPool;
using Settings;

namespace Drawing;

/// <summary>A pencil in the row. Its paint has the colour that it gives.</summary>
public sealed class SimplePencil : Component, IPooledObjects
{
    /// <summary>Shows that this one is in use.</summary>
    public required SceneObject selectedImage;

    public required Image myImage;
    public bool isSelected;
    public int myId;

    /// <summary>Its place in the row, from 0 to 1.</summary>
    public float myScrollValue;

    public void OnObjectSpawn() { }

    public void Initialize(SKColor CurrentColor, int BtnId, float ScrollValue) => (myImage.Tint, myId, myScrollValue) = (CurrentColor, BtnId, ScrollValue);

    public void SelectPencil() => isSelected = selectedImage.Active = true;

    public void UnselectPencil() => isSelected = selectedImage.Active = false;

    /// <summary>It was tapped.</summary>
    public void PencilButton()
    {
        SwipeMenu row = SwipeMenu.instance!;
        row.UnselectPencil();
        SelectPencil();
        row.ForcePencil(myScrollValue, myId);
    }
}
