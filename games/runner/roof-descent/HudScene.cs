namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>What lies over the house while the child steers.</summary>
static class HudScene
{
    static readonly Picture healthy = Portraits.Round(Cast.Paralytic with { Mood = Mood.Happy }, Pal.Sky, radius: 44), damaged = Portraits.Round(Cast.Paralytic with { Mood = Mood.Surprised }, Rose, radius: 44);

    public static void Build(Scene scene)
    {
        var timer = new Label("", Plate.Style);
        var hearts = new HeartRow(5, at: Place.TopLeft(246, 54));
        var face = new Image(healthy);
        Plate clock = TopRow.Clock(timer);
        SceneObject warning = new("Warning") { new Prop(Pictures.Warning, at: Place.Left(86)), new Prop(Pictures.Warning, at: Place.Right(86)) };
        warning.Alpha = 0;
        var hud = new JCP2_HudManager { m_hearts = hearts, m_paraliticoAvatar = face, m_healthAvatar = healthy, m_damagedAvatar = damaged, m_warningImage = warning, m_timer = timer, Clock = clock };
        SceneObject left = Arrow("Left", Place.BottomLeft(94, 92), Icon.Left, Key.Left, -Vector2.UnitX, hud), right = Arrow("Right", Place.BottomLeft(254, 92), Icon.Right, Key.Right, Vector2.UnitX, hud),
            up = Arrow("Up", Place.BottomRight(100, 92), Icon.Up, Key.Up, Vector2.UnitY, hud);
        scene.Add(new Canvas("Hud")
        {
            hud, new JCP2_HudSeeThrough { m_seeThroughMaterial = [.. new[] { left, right }.Select(it => it.Find<Button>()!)] },
            TopRow.Pause("Game"), new SceneObject("Face", at: Place.TopLeft(160, 58)) { face }, hearts, clock, left, right, up, warning,
            new SceneObject("Help") { new PressHere(patience: 0.6f) { { left, () => Lookout.Way().X < 0 }, { right, () => Lookout.Way().X > 0 }, { up, () => Lookout.Way().Y > 0 } } },
        });
    }

    static SceneObject Arrow(string name, Place at, Icon icon, Key key, Vector2 way, JCP2_HudManager hud)
    {
        var button = new RoundButton(icon, Denim, () => { }, radius: 72) { Key = key, Sound = null };
        return new SceneObject(name, at) { button, new JCP2_DPadButton(button) { Value = way, OnHold = hud.OnDPadButtonClicked } };
    }
}
