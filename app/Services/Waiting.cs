using Dravon.Loading;
using Dravon.UI;

namespace Kelmo.App;

/// <summary>Covers the screen while a server answers. The next screen or message takes the cover away.</summary>
static class Waiting
{
    /// <summary>Under an open message it would stay: further ones are dropped.</summary>
    public static void Show()
    {
        World.Current.Input.Writer = null;                            // a second Enter must not send once more
        if (!PopupModal._isOpen && LoadingManager.Scene.loadingScreen is SceneObject cover) cover.Active = true;
    }
}
