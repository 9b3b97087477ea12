namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Lies over the levels, on the left: who comes from above, ahead of the son, is seen.</summary>
sealed class HudScene
{
    /// <summary>From seeing the hand to pressing, for a small child.</summary>
    const float Late = 0.7f;

    readonly SteerCross cross = new();
    readonly Label hearts = new("1", Plate.Style);
    readonly FP2_HUDController hud;

    HudScene() => hud = new() { m_hud = Buttons(), m_gameOver = Lost(), cross = cross, m_heartText = hearts };

    public static void Build(Scene scene) => scene.Add(new HudScene().All());

    /// <summary>The manager comes first: it stops the son in each frame, before the hand leads him on who lets go too soon.</summary>
    SceneObject All() => new Canvas("Hud") { new SceneObject("Manager") { hud }, hud.m_hud, hud.m_gameOver };

    SceneObject Buttons()
    {
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        return new("Buttons", active: false)
        {
            steering, new ShownWay(steering, () => NextStep.Now(Late)) { Carried = (Son, way => FP2_GameController.Found?.MovePlayer(way)) }, new LostWay(Son),
            TopRow.Pause("Again"), new Plate(Icon.Heart, hearts, at: Place.TopLeft(196, 54), width: 130),
        };
    }

    static SceneObject? Son() => FP2_GameController.Found?.GetPlayer() is { IsGone: false } son ? son.Object : null;

    EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("again"),
        again: () => hud.RestartGame(), leave: () => Scenes.Load(TopRow.Menu), why: new Why(Why.Hearts, LastPicture.ByTheSignpost()));
}
