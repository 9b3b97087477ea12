/*
 * Moves its object to the finger's place, turned from screen to world, and takes back a step that
 * would leave the screen.
 */
using Dravon.Mekto.Mechanics;

namespace Dravon.Mekto.UI;

/// <summary>Follows the finger, and never leaves the screen, not even with a corner.</summary>
public class DragItemUI : DragItem
{
    public override void OnPress(Pointer pointer)
    {
        base.OnPress(pointer);
        // Kept as a screen place, since BackToOrigin hands it to UpdatePosition.
        originPosition = Camera.ToScreen(Object.WorldPosition);
    }

    public override void UpdatePosition(Vector2 dragPosition)
    {
        Vector2 before = Object.WorldPosition;
        Object.WorldPosition = Camera.ToWorld(dragPosition);
        // Tested after moving, because the room is measured where the object stands.
        if (!IsRectTransformInsideScreen(Object)) Object.WorldPosition = before;
    }

    protected static bool IsRectTransformInsideScreen(SceneObject rectTransform)
    {
        Area room = Room.Of(rectTransform), screen = Area.Of(Camera.ScreenSize);
        return screen.Contains(Camera.ToScreen(room.Least)) && screen.Contains(Camera.ToScreen(room.Most));
    }
}
