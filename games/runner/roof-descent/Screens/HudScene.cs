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
        SceneObject warning = Warnings();
        var hud = new JCP2_HudManager { m_hearts = hearts, m_paraliticoAvatar = face, m_healthAvatar = healthy, m_damagedAvatar = damaged, m_warningImage = warning, m_timer = timer, Clock = clock };
        SceneObject left = Arrow("Left", Place.BottomLeft(70, 76), Icon.Left, Key.Left, -Vector2.UnitX, hud), right = Arrow("Right", Place.BottomLeft(190, 76), Icon.Right, Key.Right, Vector2.UnitX, hud),
            up = Arrow("Up", Place.BottomRight(78, 80), Icon.Up, Key.Up, Vector2.UnitY, hud);
        scene.Add(new Canvas("Hud")
        {
            hud, new JCP2_HudSeeThrough { m_seeThroughMaterial = [.. new[] { left, right }.Select(it => it.Find<Button>()!)] },
            TopRow.Pause("Game"), new SceneObject("Face", at: Place.TopLeft(160, 58)) { face }, hearts, clock, left, right, up, warning,
            new SceneObject("Help") { new PressHere(patience: 0.3f) { { left, () => Lookout.Way().X < 0 }, { right, () => Lookout.Way().X > 0 }, { up, () => Lookout.Way().Y > 0 } } },
        });
    }

    /// <summary>A sign for each kind of thing that flies and for each way that it takes.</summary>
    static SceneObject Warnings()
    {
        SceneObject all = new("Warning") { Sign("Bird", Pictures.BirdComes, fromLeft: true), Sign("Bird", Pictures.BirdComes, fromLeft: false), Sign("Plank", Pictures.PlankComes, fromLeft: true), Sign("Plank", Pictures.PlankComes, fromLeft: false) };
        all.Alpha = 0;
        return all;

        static Prop Sign(string name, Picture picture, bool fromLeft) =>
            new(picture, at: fromLeft ? Place.Left(128, -60) : Place.Right(128, -60), flip: !fromLeft, name: JCP2_HudManager.SignOf(name, fromLeft ? Flyer.MoveDirection.Right : Flyer.MoveDirection.Left), active: false);
    }

    /// <summary>All of them lie beside the way of the mat: what comes up from below isn't behind a button.</summary>
    static SceneObject Arrow(string name, Place at, Icon icon, Key key, Vector2 way, JCP2_HudManager hud)
    {
        var button = new RoundButton(icon, Denim, () => { }, radius: 58) { Key = key, Sound = null };
        return new SceneObject(name, at) { button, new JCP2_DPadButton(button) { Value = way, OnHold = hud.OnDPadButtonClicked } };
    }
}
