namespace Brotevo;

/// <summary>
/// What lies over a level: buttons below, who speaks above. The speech stays while one chooses an answer, so that nobody has to
/// remember the question.
/// </summary>
static class HudScene
{
    static readonly AudioClip slide = Sounds.Effect("panel-in"), line = Sounds.Effect("pop");

    public static void Build(Scene scene, bool hasStars, bool isSteered = true)
    {
        var next = new SceneObject("Next", at: (490, 0), active: false);
        SceneObject controls = ControlsPanel.Make(isSteered), speech = SpeechPanel.Make(next), progress = ProgressPanel.Make(hasStars);
        var hud = new HudManager
        {
            m_controllerBehaviour = controls.Get<PanelControllerBehaviour>(),
            m_introductionBehaviour = speech.Get<PanelIntroductionBehaviour>(),
            m_levelBehaviour = progress.Get<PanelLevelBehaviour>(),
            m_hudDown = slide,
            m_textShowing = line,
            actionButton = next,
        };
        next.Add(new RoundButton(Icon.Next, Olive, hud.OnActionButtonPressed, radius: 46) { Key = Key.Right, OtherKey = Key.Enter, Sound = null });
        next.Add(new Beckon());
        next.Add(WayOn.HandFor(next));
        scene.Add(new Canvas
        {
            progress,
            controls,
            speech,
            TopRow.Pause(() => PauseModalController.Show(Scenes.Active.Name, TopRow.Menu)),
            new SceneObject("Hud") { hud },
        });
    }
}
