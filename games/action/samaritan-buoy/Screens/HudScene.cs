namespace Kelmo.Games.OBomSamaritano;

/// <summary>Clock, buttons, and who is still in the water; it is there while the child plays.</summary>
static class HudScene
{
    public static void Build(Scene scene) => scene.Add(new Canvas("Hud") { Pieces() });

    /// <summary>While the animals come, so that nothing stutters when the child may begin.</summary>
    public static void PaintAhead() => Scenes.PaintAhead(new SceneObject("Hud", scale: 1 / Camera.Zoom) { Pieces() });

    static SceneObject[] Pieces()
    {
        var time = new Label("", Plate.Style);
        bool isLater = GameController.Found is { m_currentLevel: 2 };
        var safe = new Tally(Pictures.Swimmers[isLater ? Pictures.PurpleWolf : Pictures.Sheep].Head, goal: GameController.InLevel, at: Place.TopLeft(206, 54));
        var controls = new SceneObject("Controls");
        var hud = new HUDController { m_timerText = time, Safe = safe, Buttons = controls };
        var buttons = new Arrows(hud.OnLeftButton, hud.OnRightButton, act: (Icon.Drop, hud.OnShootButton));
        SceneObject lower = buttons.Child("Act")!;
        lower.Add(new Prop(Pictures.Buoy, scale: 0.8f));
        controls.Add(
        [
            buttons, new ShownWay(buttons.Child("Cross")!, () => Lookout.IsAbove ? default : new Vector2(Lookout.Way ?? 0, 0))
            {
                Walker = () => GameController.Found?.m_kiroScript.Object, Act = (lower, () => Lookout.IsAbove),
            },
        ]);
        return [new SceneObject("Time") { hud, new SoundWhile(Sounds.Effect("clock"), () => hud.IsEnding) { Volume = 0.5f } },
            safe, TopRow.Clock(time), controls];
    }
}
