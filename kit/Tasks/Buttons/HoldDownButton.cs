namespace Kelmo.Generics;

/// <summary>Acts in every frame while its button is held, by a finger or by its key: steering, walking, rowing.</summary>
/// <param name="button">On the same object or anywhere else.</param>
public class HoldDownButton(Button button, Action m_clicked) : Component
{
    protected override void OnFrame()
    {
        if (button.IsHeld) m_clicked();
    }
}
