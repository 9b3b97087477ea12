namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Lies over the levels, on the left: who comes from above, ahead of the son, is seen.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        FP2_HUDController hud = null!;
        var cross = new SteerCross();
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        var hearts = new Label("1", Plate.Style);
        SceneObject panel = new("Buttons", active: false)
        {
            steering, Arrows.HowTo(steering, WayToGo), TopRow.Pause("Again"), new Plate(Icon.Heart, hearts, at: Place.TopLeft(196, 54), width: 130),
        };
        SceneObject gameOver = new EndPanel(Texts.Get("lost"), Texts.Get("again"), again: () => hud.RestartGame(), leave: () => Scenes.Load(TopRow.Menu), why: new Why(Why.Hearts, LastPicture.ByTheSignpost()));
        hud = new FP2_HUDController { m_hud = panel, m_gameOver = gameOver, cross = cross, m_heartText = hearts };
        scene.Add(new Canvas("Hud") { panel, gameOver, new SceneObject("Manager") { hud } });
    }

    /// <summary>Until he has taken the first heart, which lies ahead.</summary>
    static Vector2 WayToGo() => Dravon.Mekto.MinigameManager.CurrentScene == 1 && Scenes.Find("Heart") is SceneObject heart && Scenes.Find("Player") is SceneObject player ? heart.Position - player.Position : default;
}
