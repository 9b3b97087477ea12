namespace Kelmo.Games.Generics;

/// <summary>
/// Where there is nothing to do but jump: small fingers miss the button, or tap the hero himself, and he jumps all the same.
/// Of all that lies on the canvas it comes first, so that buttons and panels keep their taps.
/// <code>new Canvas { new JumpAnywhere(hud.Jump), TopRow.Pause("Game"), jump }</code>
/// </summary>
public sealed class JumpAnywhere : SceneObject
{
    const float BeyondAnyScreen = 4000;

    public JumpAnywhere(Action jump) : base("Anywhere")
    {
        Add(new TapArea(BeyondAnyScreen, BeyondAnyScreen));
        Add(new Press(jump));
    }
}
