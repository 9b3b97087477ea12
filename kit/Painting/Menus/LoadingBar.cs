using Settings;

namespace Painting;

/// <summary>A bar and a percentage, seen while the next scene of a drawing game is made.</summary>
public sealed class LoadingBar : SceneObject
{
    public LoadingBar(Place at) : base("Loading", at, active: false)
    {
        var bar = new ProgressBar(at: (0, 0), width: 420);
        var percent = new Label("", Ui.Reading(300, 34));
        Loader = new GameLoader { loadScenePanel = this, sceneLoadSlider = bar, sceneLoadText = percent };
        Add(bar);
        Add(new SceneObject("Percent", at: (0, -56)) { percent });
    }

    /// <summary>Belongs beside the menu, since the bar is switched off at first.</summary>
    public GameLoader Loader { get; }
}
