namespace Engine;

// What a component can do with the pointer. An event goes to the front-most thing that catches taps, and from
// there up to the nearest parent that listens. Order at a release: release, click or drop, end of the drag.

public interface IPressable
{
    void OnPress(Pointer pointer);

    /// <summary>Told to what was pressed, wherever the pointer is now.</summary>
    void OnRelease(Pointer pointer) { }
}

public interface IClickable
{
    /// <summary>Pressed and released over the same thing, or over where it was if it slipped away under a finger that held still.</summary>
    void OnClick(Pointer pointer);
}

/// <summary>Wants to know when the pointer comes and goes, pressed or not: letters that a finger runs over.</summary>
public interface IHoverable
{
    void OnEnter(Pointer pointer);

    void OnLeave(Pointer pointer) { }
}

public interface IDraggable
{
    /// <summary>What scrolls lets a small child's tap drift so far and still reach the thing below it.</summary>
    const float Scrolling = 40;

    /// <summary>So far a finger may slip on the screen and it is still a tap.</summary>
    float DragBegins => 12;

    void OnDragBegin(Pointer pointer) { }

    void OnDrag(Pointer pointer);

    void OnDragEnd(Pointer pointer) { }
}

public interface IDropTarget
{
    void OnDrop(SceneObject dragged, Pointer pointer);
}

/// <summary>Listens to the mouse wheel while the pointer is over it.</summary>
public interface IWheelable
{
    /// <param name="notches">Away from the hand counts up.</param>
    void OnWheel(Pointer pointer, float notches);
}

/// <summary>Gets letters and keys instead of the game, as long as it is <see cref="InputState.Writer"/>.</summary>
public interface IWriter
{
    void OnText(string typed);

    /// <summary>Told again and again while the key is held.</summary>
    void OnKey(Key key);

    /// <summary>Letters go to it from now on, or no longer.</summary>
    void OnFocus(bool isWriter);
}
