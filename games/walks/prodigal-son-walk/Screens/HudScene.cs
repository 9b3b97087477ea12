namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Lies over the levels, on the left: who comes from above, ahead of the son, is seen.</summary>
sealed class HudScene
{
    readonly SteerCross cross = new();
    readonly Label hearts = new("1", Plate.Style);
    readonly FP2_HUDController hud;

    HudScene() => hud = new() { m_hud = Buttons(), m_gameOver = Lost(), cross = cross, m_heartText = hearts };

    public static void Build(Scene scene) => scene.Add(new HudScene().All());

    SceneObject All() => new Canvas("Hud") { hud.m_hud, hud.m_gameOver, new SceneObject("Manager") { hud } };

    SceneObject Buttons()
    {
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        return new("Buttons", active: false)
        {
            steering, new ShownWay(steering, NextStep.Now) { Walker = () => Scenes.Find("Player") },
            TopRow.Pause("Again"), new Plate(Icon.Heart, hearts, at: Place.TopLeft(196, 54), width: 130),
        };
    }

    EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("again"),
        again: () => hud.RestartGame(), leave: () => Scenes.Load(TopRow.Menu), why: new Why(Why.Hearts, LastPicture.ByTheSignpost()));
}
