using Kelmo.Games.Generics;

namespace Kelmo.Games.OBomPastor2;

/// <summary>Explains the game over whatever is open, before the first round or when the child asks for help.</summary>
public sealed class OBP2_TutorialManager : PageTurner
{
    static readonly PerRun<Action?> onClose = new();

    static ref Action? s_onClose => ref onClose.Value;

    public static void Show(Action onClose)
    {
        s_onClose = onClose;
        Scenes.Add("Tutorial");
    }

    protected override void OnLastPanelDone()
    {
        s_onClose?.Invoke();
        Scenes.Remove("Tutorial");
    }
}
