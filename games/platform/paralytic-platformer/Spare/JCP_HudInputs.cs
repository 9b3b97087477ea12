/*
 * Hands steering and jumps on to the JCP_GameController, if there is one, and remembers whether
 * the last direction was other than zero.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Passes on what the child steers.</summary>
public sealed class JCP_HudInputs : FoundSingleton<JCP_HudInputs>
{
    bool m_screenPressing;

    public static JCP_HudInputs? Instance => Found;

    public void MoveCharacter(int direction)
    {
        JCP_GameController.Instance?.MoveCharacter(direction);
        // Set even when no controller took the call: -1 or 1 sets it, 0 clears it.
        m_screenPressing = direction != 0;
    }

    /// <summary>False asks for a jump.</summary>
    public void JumpCharacter(bool shouldJump) => JCP_GameController.Instance?.JumpCharacter(shouldJump);

    public bool GetScreenPressing() => m_screenPressing;
}
